import type { LocalizedTexts } from '../LocalizedText';

/** The list of katas and the styles that it is filtered by. */
export const katas = {
  kata: { de_DE: 'Kata', en_GB: 'Kata', es_ES: 'Kata', pt_PT: 'Kata' },
  katas: { de_DE: 'Katas', en_GB: 'Katas', es_ES: 'Katas', pt_PT: 'Katas' },
  kata_list_title: {
    de_DE: 'Katas im Überblick',
    en_GB: 'The Kata Guide',
    es_ES: 'La guía de katas',
    pt_PT: 'O guia dos katas',
  },
  kata_intro: {
    de_DE:
      'Hier findest du eine große Sammlung von Katas. Jede kannst du Sequenz für Sequenz trainieren, die meisten zeigt dir ein Film von vier Seiten.',
    en_GB:
      "Here's a large collection of katas. You can train each one sequence by sequence, and watch most of them from four sides.",
    es_ES:
      'Aquí tienes una gran colección de katas. Puedes entrenar cada uno secuencia a secuencia y ver la mayoría desde cuatro lados.',
    pt_PT:
      'Aqui tens uma grande coleção de katas. Podes treinar cada um sequência a sequência e ver a maioria de quatro lados.',
  },
  shotokan: { de_DE: 'Shotokan', en_GB: 'Shotokan', es_ES: 'Shotokan', pt_PT: 'Shotokan' },
  shito_ryu: { de_DE: 'Shito Ryu', en_GB: 'Shito Ryu', es_ES: 'Shito Ryu', pt_PT: 'Shito Ryu' },
  goju_ryu: { de_DE: 'Goju Ryu', en_GB: 'Goju Ryu', es_ES: 'Goju Ryu', pt_PT: 'Goju Ryu' },
} satisfies LocalizedTexts;
