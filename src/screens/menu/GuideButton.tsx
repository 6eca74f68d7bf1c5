import { observer } from 'mobx-react-lite';
import type { ComponentProps } from 'react';
import { useDependencies } from '../../dependencies/useDependencies';
import { Translations } from '../../services/Translations';
import { HelpButton } from '../../ui/HelpButton';

interface Props extends Pick<ComponentProps<typeof HelpButton>, 'size' | 'hitSlop'> {
  guide: 'ruvo_explains_after_questionnaire' | 'ruvo_explains_what_is_rpe';
}

/** Plays a guide on its page, which has the player. */
export const GuideButton = observer(({ guide, ...look }: Props) => {
  const { guidesStore } = useDependencies();
  if (!guidesStore.hasGuide(guide)) return null;
  return (
    <HelpButton
      {...look}
      subject={Translations.application(guide)}
      onPress={() => guidesStore.openVideoDialog(guide)}
    />
  );
});
