import { observer } from 'mobx-react-lite';
import { ScrollView, View } from 'react-native';
import { useDependencies } from '../../dependencies/useDependencies';
import { Configuration } from '../../edition/Configuration';
import { Assets } from '../../resources/Assets';
import { Translations } from '../../services/Translations';
import { Padding } from '../../ui/Padding';
import { Reanimated } from '../../ui/Reanimated';
import { roomForTabBar } from '../../ui/ScreenFooter';
import { Spacer } from '../../ui/Spacer';
import { Spacing } from '../../ui/Spacing';
import { AccountDialog } from './AccountDialog';
import { AchievementsDialog } from './AchievementsDialog';
import { GuidesDialog } from './GuidesDialog';
import { ImageTeaserCard } from './ImageTeaserCard';
import { InAppReviewDialog } from './InAppReviewDialog';
import { LegalDialog } from './LegalDialog';
import { MenuItem } from './MenuItem';
import { ProgressionCard } from './ProgressionCard';
import { RankCard } from './RankCard';
import { RanksDialog } from './RanksDialog';
import { SettingsDialog } from './SettingsDialog';

/** Where the user stands, and everything that isn't training. */
export const MenuScreen = observer(() => {
  const { accountStore, environmentService, guidesStore, legalStore, settingsStore } = useDependencies();
  const { buildFlavor } = environmentService;
  const { shortName } = Configuration.metadata(buildFlavor);
  return (
    <>
      <InAppReviewDialog />
      <AccountDialog />
      <LegalDialog />
      <SettingsDialog />
      <GuidesDialog />
      <RanksDialog />
      <AchievementsDialog />
      <ScrollView style={roomForTabBar}>
        <Padding>
          {guidesStore.guides.length > 0 && (
            <Reanimated type="from-right" magnitude={10} opacity={0.5} duration={350} active>
              <ImageTeaserCard
                label={Translations.application('ruvo_explains')}
                title={Translations.application('training_with_varno').replace('$flavor', shortName).toUpperCase()}
                source={Assets.image(buildFlavor).ruvo_explains_rpe_warm_up}
                onPress={guidesStore.guidesDialog.open}
              />
              <Spacer spacing={Spacing.S12} />
            </Reanimated>
          )}
          <Reanimated type="from-left" magnitude={10} opacity={0.5} duration={250} delay={120} active>
            <RankCard />
          </Reanimated>
          <Spacer spacing={Spacing.S12} />
          <Reanimated type="from-right" magnitude={10} opacity={0.5} duration={250} delay={180} active>
            <ProgressionCard />
          </Reanimated>
          <Spacer spacing={Spacing.S12} />
          <MenuItem
            icon="person"
            label={Translations.application('account')}
            onPress={accountStore.accountDialog.open}
          />
          <Spacer spacing={Spacing.S12} showLine />
          <MenuItem
            icon="settings"
            label={Translations.application('settings')}
            onPress={settingsStore.settingsDialog.open}
          />
          <Spacer spacing={Spacing.S12} showLine />
          <MenuItem
            icon="library-books"
            label={Translations.application('legal')}
            onPress={legalStore.legalDialog.open}
          />
          <View style={{ height: 95 }} />
        </Padding>
      </ScrollView>
    </>
  );
});
