import { SupportedLanguage } from '../edition/languages';
import { GuidesStore } from './GuidesStore';

function setUp(flavor: 'varno' | 'quellin', language: SupportedLanguage, filmed: string[]) {
  const edition = { buildFlavor: flavor, isFlavorQuellin: flavor === 'quellin' };
  const guide = (folder: string, name: string) =>
    filmed.includes(`${folder}/${name}`) ? { filename: name, url: `https://films/${folder}/${name}` } : undefined;
  return new GuidesStore(edition, { selectedLanguage: { id: language, label: '' } }, { guide });
}

test.each([
  { flavor: 'varno', language: SupportedLanguage.de_DE, film: 'varno/ruvo_explains_what_is_rpe_de' },
  { flavor: 'varno', language: SupportedLanguage.es_ES, film: 'varno/ruvo_explains_what_is_rpe_en' },
  { flavor: 'quellin', language: SupportedLanguage.de_DE, film: 'quellin/ruvo_explains_what_is_rpe_en' },
] as const)('$flavor in $language plays $film, and offers no other', ({ flavor, language, film }) => {
  const store = setUp(flavor, language, [film]);
  expect(store.guides).toEqual(['ruvo_explains_what_is_rpe']);
  store.openVideoDialog('ruvo_explains_what_is_rpe');
  expect([store.currentUrl, store.videoDialog.isVisible]).toEqual([`https://films/${film}`, true]);
});
