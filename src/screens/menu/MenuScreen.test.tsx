import { act, fireEvent, screen } from '@testing-library/react-native';
import { DialogState } from '../../model/DialogState';
import { AccountStore } from '../../stores/AccountStore';
import { GuidesStore } from '../../stores/GuidesStore';
import { InAppReviewStore } from '../../stores/InAppReviewStore';
import { LegalStore } from '../../stores/LegalStore';
import { RequestState } from '../../stores/RequestState';
import { SettingsStore } from '../../stores/SettingsStore';
import { drawInApp } from '../../testing/drawInApp';
import { openTrainingApp } from '../../testing/openTrainingApp';
import { MenuScreen } from './MenuScreen';

async function open(areGuidesFilmed = true) {
  const { firestore, lists, notifications, progression } = await openTrainingApp();
  const settingsStore = new SettingsStore(firestore, lists, notifications, {});
  const edition = { buildFlavor: 'varno', isFlavorQuellin: false } as const;
  const dependencies = {
    accountStore: new AccountStore(),
    authenticationStore: {
      resetWarningDialog: new DialogState(),
      signOutRequest: new RequestState(),
      deleteAccountRequest: new RequestState(),
    },
    guidesStore: new GuidesStore(edition, settingsStore, {
      guide: (_edition, name) => (areGuidesFilmed ? { filename: name, url: name } : undefined),
    }),
    inAppReviewStore: new InAppReviewStore(notifications, firestore),
    legalStore: new LegalStore(edition, ''),
    progressionStore: progression,
    settingsStore,
    userStore: {},
  };
  drawInApp(<MenuScreen />, { dependencies });
  return progression;
}

const press = (name: RegExp) => fireEvent.press(screen.getByRole('button', { name }));

test.each([
  { item: /HOW TO TRAIN WITH VARNO/, title: 'Trainer Ruvo explains', content: 'Before using Yorimu' },
  { item: /^Account/, title: 'Account', content: 'name@example.com' },
  { item: /^Settings/, title: 'Settings', content: 'Dark mode' },
  { item: /^Legal/, title: 'Legal', content: 'What the app is for' },
])('$title opens', async ({ item, title, content }) => {
  await open();
  press(item);
  screen.getByRole('heading', { name: title });
  screen.getByText(content);
});

test('guides that have not been filmed are not offered', async () => {
  await open(false);
  screen.getByRole('button', { name: /^Account/ });
  expect(screen.queryByText(/HOW TO TRAIN/)).toBeNull();
});

test('the cards follow the progress', async () => {
  const progression = await open();
  for (const text of [/Level 1 Beginner/, '0/500', '0.0']) screen.getByText(text);

  act(() => Object.assign(progression, { currentXp: 750, workoutsCompleted: 3, hoursExercised: 958 / 60 }));
  for (const text of [/Level 2 Beginner/, '250/500', '50%', '3', '15.9']) screen.getByText(text);
});

test('each card opens its steps, which count as they are done', async () => {
  const progression = await open();
  press(/RANKS/);
  for (const name of ['Beginner', 'Intermediate (0/2)', 'Grandmaster (0/3)']) screen.getByRole('heading', { name });
  act(() => progression.ranksDialog.close());

  progression.repetitionsPerformed = 340;
  press(/ACHIEVEMENTS ➞/);
  screen.getByText('Do 1,000 repetitions (340/1000)');
  act(() => {
    progression.repetitionsPerformed = 1200;
    progression.calculateAchievements();
  });
  screen.getByRole('heading', { name: 'Practice Makes Perfect (1/3)' });
  screen.getByText(/^Do 1,000 repetitions\s*$/);
});
