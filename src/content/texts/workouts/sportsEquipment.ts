import type { LocalizedTexts } from '../LocalizedText';

/** What only the built-in workouts need, beside the equipment of the plan. */
export const sportsEquipment = {
  backpack: { de_DE: 'Rucksack', en_GB: 'Backpack', es_ES: 'Mochila', pt_PT: 'Mochila' },
  bandAndDumbbell: {
    de_DE: 'Fitnessband und Kurzhantel',
    en_GB: 'Resistance band and dumbbell',
    es_ES: 'Banda elástica y mancuerna',
    pt_PT: 'Banda elástica e haltere',
  },
  bandAndWeightPlate: {
    de_DE: 'Fitnessband und Hantelscheibe',
    en_GB: 'Resistance band and weight plate',
    es_ES: 'Banda elástica y disco',
    pt_PT: 'Banda elástica e disco',
  },
  bench: { de_DE: 'Bank oder Stuhl', en_GB: 'Bench or chair', es_ES: 'Banco o silla', pt_PT: 'Banco ou cadeira' },
  cones: { de_DE: 'Hütchen', en_GB: 'Cones', es_ES: 'Conos', pt_PT: 'Cones' },
  parallettes: { de_DE: 'Parallettes', en_GB: 'Parallettes', es_ES: 'Paralelas bajas', pt_PT: 'Paralelas baixas' },
  racket: { de_DE: 'Schläger', en_GB: 'Racket', es_ES: 'Raqueta', pt_PT: 'Raquete' },
  rings: { de_DE: 'Turnringe', en_GB: 'Rings', es_ES: 'Anillas', pt_PT: 'Argolas' },
  tennisBalls: { de_DE: 'Tennisbälle', en_GB: 'Tennis balls', es_ES: 'Pelotas de tenis', pt_PT: 'Bolas de ténis' },
} satisfies LocalizedTexts;
