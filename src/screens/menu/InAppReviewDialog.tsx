import { observer } from 'mobx-react-lite';
import { Image, StyleSheet } from 'react-native';
import { useDependencies } from '../../dependencies/useDependencies';
import { Configuration } from '../../edition/Configuration';
import { Assets } from '../../resources/Assets';
import { Translations } from '../../services/Translations';
import { ButtonFilled } from '../../ui/ButtonFilled';
import { Dialog } from '../../ui/Dialog';
import { Padding } from '../../ui/Padding';
import { Paragraph } from '../../ui/Paragraph';
import { Spacer } from '../../ui/Spacer';
import { Spacing } from '../../ui/Spacing';
import { Touchable } from '../../ui/Touchable';

/** Asks for a review in the store. */
export const InAppReviewDialog = observer(() => {
  const { environmentService, inAppReviewStore } = useDependencies();
  const { buildFlavor } = environmentService;
  const { shortName, assistantName } = Configuration.metadata(buildFlavor);
  return (
    <Dialog
      state={inAppReviewStore.inAppReviewDialog}
      // The texts speak of the martial-arts edition.
      title={Translations.application('in-app-review-heading').replace('Varno', shortName)}
    >
      <Padding>
        <Spacer />
        <Paragraph>{Translations.application('in-app-review-text').replace('Yorimu', assistantName)}</Paragraph>
        <Spacer spacing={Spacing.S20} />
        <Image
          source={Assets.image(buildFlavor).rank_grandmaster}
          resizeMode="contain"
          style={[styles.picture, { height: environmentService.getAdjustedViewSize(320) }]}
        />
        <Spacer spacing={Spacing.S20} />
        <ButtonFilled
          label={Translations.application('review-app')}
          width="100%"
          onPress={inAppReviewStore.initiateReview}
        />
        <Spacer spacing={Spacing.S12} />
        <Touchable
          hasWords
          hitSlop={12}
          onPress={inAppReviewStore.setlastTimeInAppReviewWasDisplayed}
          style={styles.later}
        >
          <Paragraph>{Translations.application('remind-me-later')}</Paragraph>
        </Touchable>
      </Padding>
    </Dialog>
  );
});

const styles = StyleSheet.create({
  picture: { width: '100%', flexShrink: 1 },
  later: { alignSelf: 'center' },
});
