import type { MediaEntry } from '../../content/media/MediaEntry';
import { SupportedLanguage } from '../../edition/languages';
import { chooseMedia } from './chooseMedia';

const { de_DE, en_GB, es_ES } = SupportedLanguage;
const file = (name: string) => ({ filename: name, url: name });
const common = file('common');
const tennis = file('quellin');
const german = file('german');
const empty = file('');

function choose(entry: MediaEntry | undefined, isFlavorQuellin: boolean, language: SupportedLanguage = en_GB) {
  const { clip, picture, explanationUrl } = chooseMedia(
    entry,
    { isFlavorQuellin, isFlavorVarno: !isFlavorQuellin },
    language,
  );
  return { clip: clip?.video.url, picture: picture?.url, explanation: explanationUrl };
}

test.each([
  { entry: undefined, martialArts: undefined, tennisEdition: undefined },
  { entry: { images: [common] }, martialArts: 'common', tennisEdition: 'common' },
  { entry: { images: [tennis] }, martialArts: 'quellin', tennisEdition: 'quellin' },
  { entry: { images: [common, tennis] }, martialArts: 'common', tennisEdition: 'quellin' },
  { entry: { images: [tennis, common] }, martialArts: 'common', tennisEdition: 'quellin' },
  { entry: { images: [common], videos: [common] }, martialArts: undefined, tennisEdition: undefined },
])('of the pictures in $entry each edition shows its own', ({ entry, martialArts, tennisEdition }) => {
  expect(choose(entry, false).picture).toBe(martialArts);
  expect(choose(entry, true).picture).toBe(tennisEdition);
});

test('a film needs a still', () => {
  expect(choose({ videos: [common] }, false).clip).toBeUndefined();
  expect(choose({ videos: [common], placeholders: [tennis] }, false).clip).toBe('common');
});

test.each([
  { files: [common, tennis], martialArts: 'common', tennisEdition: 'quellin' },
  { files: [tennis], martialArts: undefined, tennisEdition: 'quellin' },
  { files: [common], martialArts: 'common', tennisEdition: 'common' },
  { files: [empty], martialArts: undefined, tennisEdition: undefined },
])('of the explanations $files each edition offers its own', ({ files, martialArts, tennisEdition }) => {
  const entry = { explanations: { en_GB: files, de_DE: [german] } };
  expect(choose(entry, false).explanation).toBe(martialArts);
  expect(choose(entry, true, es_ES).explanation).toBe(tennisEdition);
  expect(choose(entry, false, de_DE).explanation).toBe('german');
});
