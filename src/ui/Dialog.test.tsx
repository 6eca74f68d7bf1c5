import { act, fireEvent, screen } from '@testing-library/react-native';
import { Modal } from 'react-native';
import { DialogState } from '../model/DialogState';
import { drawInApp } from '../testing/drawInApp';
import { Dialog } from './Dialog';
import { Picker } from './Picker';
import { Text } from './Text';

test('follows its state', () => {
  const state = new DialogState();
  const onClose = jest.fn();
  drawInApp(<Dialog state={state} title="settings" onClose={onClose} />);
  expect(screen.queryByText('Settings')).toBeNull();

  act(() => void state.open());
  screen.getByText('Settings');
  expect(screen.queryByRole('button', { name: 'back' })).toBeNull();

  act(() => state.close());
  expect(screen.queryByText('Settings')).toBeNull();
  expect(onClose).not.toHaveBeenCalled();
});

test.each([
  { way: 'the underlay', close: () => fireEvent.press(screen.getByRole('button', { name: 'close' })) },
  { way: 'the back arrow', close: () => fireEvent.press(screen.getByRole('button', { name: 'back' })) },
  { way: "the phone's back button", close: () => fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose') },
])('$way closes it and says so once', ({ close }) => {
  const state = new DialogState(true);
  const onClose = jest.fn(() => expect(state.isVisible).toBe(true));
  drawInApp(<Dialog state={state} title="settings" fullscreen onClose={onClose} />);
  close();
  expect(state.isVisible).toBe(false);
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('a state that several places draw opens once, in the topmost', () => {
  const guide = new DialogState();
  const survey = new DialogState();
  drawInApp(
    <>
      <Dialog state={survey} label="Survey">
        <Dialog state={guide} label="Guide">
          <Text>in the survey</Text>
        </Dialog>
      </Dialog>
      <Dialog state={guide} label="Guide">
        <Text>on the page</Text>
      </Dialog>
    </>,
  );
  const shown = () => screen.queryAllByText(/in the survey|on the page/).map(text => text.props.children);

  act(() => void guide.open());
  expect(shown()).toEqual(['on the page']);
  act(() => guide.close());

  act(() => void survey.open());
  act(() => void guide.open());
  expect(shown()).toEqual(['in the survey']);
});

test('a notification shows above an open dialog', () => {
  const { app } = drawInApp(<Dialog state={new DialogState(true)} label="Settings" />);
  act(() => app.notificationStore.pushErrorNotification(new Error('Not saved.')));
  screen.getByText('Not saved.');
});

test('a picker hands back one choice and closes', () => {
  const onSelect = jest.fn();
  const [english, german] = [
    { id: 'en', label: 'English' },
    { id: 'de', label: 'Deutsch' },
  ];
  drawInApp(<Picker label="Language" selection={english} selectables={[english, german]} onSelect={onSelect} />);

  fireEvent.press(screen.getByRole('button', { name: /Language/ }));
  fireEvent.press(screen.getByRole('button', { name: 'close' }));
  expect(screen.queryByText('Deutsch')).toBeNull();
  expect(onSelect).not.toHaveBeenCalled();

  fireEvent.press(screen.getByRole('button', { name: /Language/ }));
  fireEvent.press(screen.getByRole('radio', { name: 'Deutsch' }));
  expect(onSelect.mock.calls).toEqual([[german]]);
  expect(screen.queryByText('Deutsch')).toBeNull();
});
