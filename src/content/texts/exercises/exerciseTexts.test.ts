import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { getProgressions } from '../../../catalogue/registry';
import type { ExerciseText, ExerciseTextFile } from './ExerciseText';
import { exerciseTextFiles } from './exerciseTextFiles';
import { exerciseTextShapes } from './exerciseTextShapes';
import { exerciseTexts } from './exerciseTexts';
import titles from './titles.json';

// On phones all texts are there at once.
jest.mock('./exerciseTextFiles', () => jest.requireActual('./exerciseTextFiles.native'));

const languages = ['en_GB', 'de_DE', 'es_ES', 'pt_PT'] as const;
const lists = ['summary', 'reason', 'description'] as const;
const fields = ['like', 'name', 'variation', 'purpose', ...lists];
const ids = Object.values(titles).flatMap(variations => Object.keys(variations));
const files = languages.flatMap(language =>
  readdirSync(join(__dirname, language)).map(file => ({
    language,
    family: file,
    entries: JSON.parse(readFileSync(join(__dirname, language, file), 'utf8')) as ExerciseTextFile,
  })),
);

/** Here German makes its points in another number of paragraphs than the other languages. */
const countedOtherwiseInGerman = [
  'arm_adductor_standard',
  'chin_up_false_grip',
  'chin_up_false_grip_rings',
  'chin_up_standard',
  'copenhagen_plank_support',
  'fibularis_stretch_plate',
  'glut_bridge_high_long',
  'glut_bridge_high_medium',
  'glut_bridge_high_standard',
  'gyaku_zuki_kumite_fast',
  'gyaku_zuki_kumite_standard',
  'hollow_body_rocks',
  'it_band_trigger_standard',
  'kizami_zuki_kumite_fast',
  'kizami_zuki_kumite_standard',
  'l_sit_parallettes_weight',
  'mae_geri_hold_active',
  'mae_geri_hold_bend',
  'mae_geri_hold_knee',
  'pectoralis_stretch_bench_high',
  'saifa_seq_01',
];

test('an exercise has a title of its own and shares the texts of the one it is like', () => {
  const standard = exerciseTexts('es_ES', 'lunge_rnt_standard');
  const support = exerciseTexts('es_ES', 'lunge_rnt_support');
  expect(support).toMatchObject({ name: 'Lunge RNT', variation: 'Support' });
  expect(support?.purpose).not.toBe('');
  expect(support?.summary).toBe(standard?.summary);
  expect(exerciseTexts('de_DE', 'placeholder')?.name).toBe('Platzhalterübung');
  expect(exerciseTexts('de_DE', 'constructor')).toBeUndefined();
});

test('every exercise of the catalogue has its entry', () => {
  const exercises = getProgressions().flatMap(progression => progression.exercises);
  expect(exercises.length).toBeGreaterThan(1500);
  expect(exercises.map(({ id }) => id).filter(id => !ids.includes(id))).toEqual([]);
});

test('the app finds every text that stands in the files', () => {
  const faults: string[] = [];
  for (const language of languages) {
    const loaded = (exerciseTextFiles(language) ?? []).flatMap(entries => Object.keys(entries));
    for (const { family, entries } of files.filter(file => file.language === language)) {
      for (const [id, entry] of Object.entries(entries)) {
        const fault = (what: string) => faults.push(`${language}/${family} ${id}: ${what}`);
        if (!ids.includes(id)) fault('no such exercise in titles.json');
        if (!loaded.includes(id)) fault(`its file is not in ${language}.ts`);
        if (loaded.indexOf(id) !== loaded.lastIndexOf(id)) fault('stands in two files');
        for (const field of Object.keys(entry)) if (!fields.includes(field)) fault(`unknown field "${field}"`);
        if (!leadsToTexts(entries, id)) fault(`is like "${entry.like}", which leads to no texts in this file`);
      }
    }
  }
  expect(faults).toEqual([]);
});

function leadsToTexts(entries: ExerciseTextFile, id: string) {
  const passed = new Set<string>();
  for (let next: string | undefined = id; next; next = entries[next]?.like) {
    if (passed.has(next) || !entries[next]) return false;
    passed.add(next);
  }
  return true;
}

test('every page says as much as it should', () => {
  const expected = Object.entries(exerciseTextShapes).flatMap(([shape, shaped]) =>
    shaped
      .trim()
      .split(/\s+/)
      .map(id => [id, shape]),
  );
  const written = ids.map(id => {
    const { purpose = '', summary = [], reason = [], description = [] } = exerciseTexts('en_GB', id) ?? {};
    return [id, [Number(purpose !== ''), summary.length, reason.length, description.length].join(' ')];
  });
  expect(Object.fromEntries(written)).toEqual(Object.fromEntries(expected));
});

test('the languages say the same, each in its own words', () => {
  const faults: string[] = [];
  const families = new Map(files.flatMap(({ family, entries }) => Object.keys(entries).map(id => [id, family])));
  for (const [id, family] of families) {
    const english = exerciseTexts('en_GB', id);
    for (const language of languages) {
      const fault = (what: string) => faults.push(`${language}/${family} ${id}: ${what}`);
      const text = exerciseTexts(language, id);
      if (!text || !english) continue;
      if (!text.purpose !== !english.purpose) fault('purpose is not filled as in English');
      for (const list of lists) {
        const [count, expected] = [text[list].length, english[list].length];
        const isFree = language === 'de_DE' && countedOtherwiseInGerman.includes(id) && count > 0 && expected > 0;
        if (count !== expected && !isFree) fault(`${list} has ${count} items, in English ${expected}`);
      }
      for (const paragraph of paragraphs(text)) {
        const start = `"${paragraph.slice(0, 40)}"`;
        if (!paragraph || /^\s|\s$|\s\s|[\n\t$<>{}[\]*_#]/.test(paragraph))
          fault(`${start} is empty or not plain text`);
        if (text !== english && paragraphs(english).includes(paragraph)) fault(`${start} is the English text`);
      }
    }
  }
  expect(faults).toEqual([]);
});

function paragraphs(text: ExerciseText) {
  const all = lists.flatMap(list => text[list]);
  return text.purpose ? [text.purpose, ...all] : all;
}
