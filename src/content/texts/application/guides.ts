import type { LocalizedTexts } from '../LocalizedText';

/** The titles of the coach's explanation videos. */
export const guides = {
  ruvo_explains: {
    de_DE: 'Ruvo erklärt',
    en_GB: 'Trainer Ruvo explains',
    es_ES: 'Ruvo te lo explica',
    pt_PT: 'Ruvo explica',
  },
  training_with_varno: {
    de_DE: 'So trainierst du mit $flavor',
    en_GB: 'How to train with $flavor',
    es_ES: 'Cómo entrenar con $flavor',
    pt_PT: 'Como treinar com $flavor',
  },
  ruvo_explains_before_using_yorimu: {
    de_DE: 'Bevor du mit $assistant beginnst',
    en_GB: 'Before using $assistant',
    es_ES: 'Antes de usar $assistant',
    pt_PT: 'Antes de usares $assistant',
  },
  ruvo_explains_after_questionnaire: { de_DE: 'Zyklen', en_GB: 'Cycles', es_ES: 'Ciclos', pt_PT: 'Ciclos' },
  ruvo_explains_progression_system: {
    de_DE: 'So steigerst du dich',
    en_GB: 'The progression system',
    es_ES: 'El sistema de progresión',
    pt_PT: 'O sistema de progressão',
  },
  ruvo_explains_what_is_rpe: {
    de_DE: 'Was ist RPE?',
    en_GB: 'What is RPE?',
    es_ES: '¿Qué es RPE?',
    pt_PT: 'O que é RPE?',
  },
  ruvo_explains_rpe_example_01: {
    de_DE: 'RPE: Beispiel 1',
    en_GB: 'RPE: Example 1',
    es_ES: 'RPE: ejemplo 1',
    pt_PT: 'RPE: exemplo 1',
  },
  ruvo_explains_rpe_example_02: {
    de_DE: 'RPE: Beispiel 2',
    en_GB: 'RPE: Example 2',
    es_ES: 'RPE: ejemplo 2',
    pt_PT: 'RPE: exemplo 2',
  },
  ruvo_explains_rpe_example_03: {
    de_DE: 'RPE: Beispiel 3',
    en_GB: 'RPE: Example 3',
    es_ES: 'RPE: ejemplo 3',
    pt_PT: 'RPE: exemplo 3',
  },
  ruvo_explains_rpe_example_04: {
    de_DE: 'RPE: Beispiel 4',
    en_GB: 'RPE: Example 4',
    es_ES: 'RPE: ejemplo 4',
    pt_PT: 'RPE: exemplo 4',
  },
  ruvo_explains_rpe_warm_up: {
    de_DE: 'RPE: Aufwärmen',
    en_GB: 'RPE: Warm up',
    es_ES: 'RPE: calentamiento',
    pt_PT: 'RPE: aquecimento',
  },
  ruvo_explains_rpe_workout: {
    de_DE: 'RPE: das Workout',
    en_GB: 'RPE: Workout',
    es_ES: 'RPE: entrenamiento',
    pt_PT: 'RPE: treino',
  },
  ruvo_explains_rpe_cool_down: {
    de_DE: 'RPE: das Cool-down',
    en_GB: 'RPE: Cool down',
    es_ES: 'RPE: vuelta a la calma',
    pt_PT: 'RPE: retorno à calma',
  },
} satisfies LocalizedTexts;
