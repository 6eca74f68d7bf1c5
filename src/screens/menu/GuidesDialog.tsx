import { observer } from 'mobx-react-lite';
import { Fragment } from 'react';
import { useDependencies } from '../../dependencies/useDependencies';
import { Configuration } from '../../edition/Configuration';
import { Assets } from '../../resources/Assets';
import { Translations } from '../../services/Translations';
import { Spacer } from '../../ui/Spacer';
import { Spacing } from '../../ui/Spacing';
import { GuideVideoDialog } from './GuideVideoDialog';
import { ImageTeaserCard } from './ImageTeaserCard';
import { MenuPage } from './MenuPage';

/** The coach's explanation videos. */
export const GuidesDialog = observer(() => {
  const { environmentService, guidesStore } = useDependencies();
  const { buildFlavor } = environmentService;
  const { assistantName } = Configuration.metadata(buildFlavor);
  return (
    <MenuPage state={guidesStore.guidesDialog} title={Translations.application('ruvo_explains')}>
      <GuideVideoDialog />
      {guidesStore.guides.map((guide, index) => (
        <Fragment key={guide}>
          {index > 0 && <Spacer spacing={Spacing.S12} />}
          <ImageTeaserCard
            source={Assets.image(buildFlavor)[guide]}
            title={Translations.application(guide).replace('$assistant', assistantName)}
            height={140}
            onPress={() => guidesStore.openVideoDialog(guide)}
          />
        </Fragment>
      ))}
    </MenuPage>
  );
});
