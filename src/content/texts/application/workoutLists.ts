import type { LocalizedTexts } from '../LocalizedText';

/** The lists of workouts, their cards, and the parts that a workout consists of. */
export const workoutLists = {
  workouts: { de_DE: 'Workouts', en_GB: 'Workouts', es_ES: 'Entrenos', pt_PT: 'Treinos' },
  workout_list_title: {
    de_DE: 'Trainiere mit $flavor',
    en_GB: 'Train with $flavor',
    es_ES: 'Entrena con $flavor',
    pt_PT: 'Treina com $flavor',
  },
  workout_intro: {
    de_DE:
      'Die Workouts von $flavor passen zu jedem Tag, vom kurzen Aufwärmen bis zum fordernden Cardio. Such dir aus, was dir heute guttut.',
    en_GB:
      '$flavor has a workout for every kind of day, from a short warm-up to tough cardio. Pick the one that suits you today.',
    es_ES:
      '$flavor tiene un entrenamiento para cada día, desde un calentamiento corto hasta un cardio exigente. Elige el que te siente bien hoy.',
    pt_PT:
      '$flavor tem um treino para cada dia, desde um aquecimento curto até um cardio exigente. Escolhe o que te faz bem hoje.',
  },
  free_training: {
    de_DE: 'Freies Training',
    en_GB: 'Free training',
    es_ES: 'Entrenamiento libre',
    pt_PT: 'Treino livre',
  },
  training_day: { de_DE: 'Trainingstag', en_GB: 'Training day', es_ES: 'Día', pt_PT: 'Dia de treino' },
  progression: { de_DE: 'Variante', en_GB: 'variation', es_ES: 'variante', pt_PT: 'variante' },
  progressions: { de_DE: 'Varianten', en_GB: 'variations', es_ES: 'variantes', pt_PT: 'variantes' },

  warmup: { de_DE: 'Aufwärmen', en_GB: 'Warm-up', es_ES: 'Calentamiento', pt_PT: 'Aquecimento' },
  workout: { de_DE: 'Workout', en_GB: 'Workout', es_ES: 'Entrenamiento', pt_PT: 'Treino' },
  cooldown: { de_DE: 'Cool-down', en_GB: 'Cool-down', es_ES: 'Vuelta a la calma', pt_PT: 'Retorno à calma' },

  full_body: { de_DE: 'Ganzer Körper', en_GB: 'Whole body', es_ES: 'Todo el cuerpo', pt_PT: 'Corpo todo' },
  lower_body: { de_DE: 'Unterkörper', en_GB: 'Lower body', es_ES: 'Tren inferior', pt_PT: 'Pernas e glúteos' },
  upper_body: { de_DE: 'Oberkörper', en_GB: 'Upper body', es_ES: 'Tren superior', pt_PT: 'Tronco e braços' },
  core: { de_DE: 'Rumpf', en_GB: 'Trunk', es_ES: 'Tronco', pt_PT: 'Tronco' },
  ankle_region: { de_DE: 'Sprunggelenke', en_GB: 'Ankles', es_ES: 'Tobillos', pt_PT: 'Tornozelos' },
  arms_wrists: {
    de_DE: 'Arme und Handgelenke',
    en_GB: 'Arms and wrists',
    es_ES: 'Brazos y muñecas',
    pt_PT: 'Braços e pulsos',
  },
  lower_back_region: { de_DE: 'Unterer Rücken', en_GB: 'Lower back', es_ES: 'Zona lumbar', pt_PT: 'Zona lombar' },
} satisfies LocalizedTexts;
