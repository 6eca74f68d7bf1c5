import type { MediaEntry, MediaFile } from '../../content/media/MediaEntry';
import type { Edition } from '../../edition/Edition';
import { SupportedLanguage } from '../../edition/languages';

interface ChosenMedia {
  /** A silent film of the test, over a still of it. */
  clip?: { video: MediaFile; placeholder: MediaFile };
  picture?: MediaFile;
  /** Where the film lies in which the trainer explains the question. */
  explanationUrl?: string;
}

/** What an edition shows of a question's media. Those made for tennis players carry the edition's name. */
export function chooseMedia(
  { videos, placeholders, images, explanations }: MediaEntry = {},
  { isFlavorQuellin }: Edition,
  language: SupportedLanguage,
): ChosenMedia {
  const [video] = videos ?? [];
  const [placeholder] = placeholders ?? [];
  const ownPicture = images?.find(({ filename }) => filename.includes('quellin') === isFlavorQuellin);

  const spoken = explanations?.[language === SupportedLanguage.de_DE ? language : SupportedLanguage.en_GB] ?? [];
  const forTennis = spoken.find(({ url }) => url.includes('quellin'));
  const forEveryone = spoken.find(({ url }) => !url.includes('quellin'));

  return {
    clip: video && placeholder && { video, placeholder },
    picture: videos ? undefined : (ownPicture ?? images?.[0]),
    explanationUrl: ((isFlavorQuellin && forTennis) || forEveryone)?.url || undefined,
  };
}
