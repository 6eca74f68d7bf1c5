import type { LocalizedTexts } from '../LocalizedText';

/** What an exercise needs, in plain words: no brand names. */
export const equipment = {
  box: { de_DE: 'Box', en_GB: 'Box', es_ES: 'Cajón', pt_PT: 'Caixa' },
  dumbbells: { de_DE: 'Kurzhanteln', en_GB: 'Dumbbells', es_ES: 'Mancuernas', pt_PT: 'Halteres' },
  fitness_band: { de_DE: 'Fitnessband', en_GB: 'Resistance band', es_ES: 'Banda elástica', pt_PT: 'Banda elástica' },
  gym_equipment: {
    de_DE: 'Hanteln und Geräte im Fitnessstudio',
    en_GB: 'Weights and machines at the gym',
    es_ES: 'Pesas y máquinas del gimnasio',
    pt_PT: 'Pesos e máquinas do ginásio',
  },
  jump_rope: { de_DE: 'Springseil', en_GB: 'Skipping rope', es_ES: 'Comba', pt_PT: 'Corda de saltar' },
  mini_band: { de_DE: 'Miniband', en_GB: 'Mini band', es_ES: 'Minibanda', pt_PT: 'Mini band' },
  piece_of_fabric: {
    de_DE: 'Handtuch zum Rutschen',
    en_GB: 'Towel to slide on',
    es_ES: 'Toalla para deslizar',
    pt_PT: 'Toalha para deslizar',
  },
  stick: { de_DE: 'Stab', en_GB: 'Stick', es_ES: 'Pica', pt_PT: 'Bastão' },
  thera_band: { de_DE: 'Fitnessband', en_GB: 'Resistance band', es_ES: 'Banda elástica', pt_PT: 'Banda elástica' },
  trigger_ball: { de_DE: 'Massageball', en_GB: 'Massage ball', es_ES: 'Pelota de masaje', pt_PT: 'Bola de massagem' },
  trigger_roll: {
    de_DE: 'Massagerolle',
    en_GB: 'Massage roller',
    es_ES: 'Rodillo de masaje',
    pt_PT: 'Rolo de massagem',
  },
  trigger_roll_or_ball: {
    de_DE: 'Massagerolle oder Massageball',
    en_GB: 'Massage roller or ball',
    es_ES: 'Rodillo o pelota de masaje',
    pt_PT: 'Rolo ou bola de massagem',
  },
  trx_or_rings: {
    de_DE: 'Schlingentrainer oder Turnringe',
    en_GB: 'Suspension trainer or rings',
    es_ES: 'Cintas de suspensión o anillas',
    pt_PT: 'Fitas de suspensão ou argolas',
  },
  weight: { de_DE: 'Gewicht', en_GB: 'Weight', es_ES: 'Peso', pt_PT: 'Peso' },
} satisfies LocalizedTexts;
