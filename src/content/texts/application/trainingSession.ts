import type { LocalizedTexts } from '../LocalizedText';

/** A workout's page and the guided session. */
export const trainingSession = {
  exercise_preview: { de_DE: 'Übungen', en_GB: 'Exercises', es_ES: 'Ejercicios', pt_PT: 'Exercícios' },
  start_workout: {
    de_DE: 'Workout starten',
    en_GB: 'Start workout',
    es_ES: 'Empezar el entrenamiento',
    pt_PT: 'Começar o treino',
  },
  start_kata: { de_DE: 'Kata starten', en_GB: 'Start kata', es_ES: 'Empezar el kata', pt_PT: 'Começar o kata' },
  continue_workout: {
    de_DE: 'Workout fortsetzen',
    en_GB: 'Continue workout',
    es_ES: 'Seguir entrenando',
    pt_PT: 'Continuar o treino',
  },
  pause: { de_DE: 'Pause', en_GB: 'pause', es_ES: 'pausa', pt_PT: 'pausa' },

  your_warmup: {
    de_DE: 'Dein Warm-up',
    en_GB: 'Your warm-up',
    es_ES: 'Tu calentamiento',
    pt_PT: 'O teu aquecimento',
  },
  your_cooldown: {
    de_DE: 'Dein Cool-down',
    en_GB: 'Your cool-down',
    es_ES: 'Para terminar',
    pt_PT: 'Para terminar',
  },
  workout_plan_description_varno: {
    de_DE:
      'RPE ist deine Anstrengung von 1 bis 10. Bei RPE 8 wären noch zwei Wiederholungen möglich. ∞ heißt: so viele, wie du mit dieser Anstrengung schaffst. Wärm dich zuerst auf. Zwischen den Sätzen machst du Pause, bis du wieder ruhig atmest. Hör auf, wenn es wehtut.',
    en_GB:
      'RPE is your effort, from 1 to 10. At RPE 8, two more would still have been clean. ∞ means: as many as you can at that effort. Warm up first. Between sets, rest until your breathing is calm again. Stop if it hurts.',
    es_ES:
      'RPE es tu esfuerzo, del 1 al 10. Con RPE 8 aún te saldrían bien dos repeticiones. ∞ significa: todas las que puedas con ese esfuerzo. Calienta primero. Entre series, descansa hasta volver a respirar con calma. Si te duele, para.',
    pt_PT:
      'RPE é o teu esforço, de 1 a 10. Com RPE 8 ainda conseguirias fazer mais duas bem. ∞ quer dizer: todas as que conseguires com esse esforço. Aquece primeiro. Entre séries, descansa até voltares a respirar com calma. Se te doer, para.',
  },
  workout_warmup_description_varno: {
    de_DE:
      'Damit machst du Muskeln und Gelenke warm, bevor es an den Plan geht. Danach darfst du leicht schwitzen, aber noch nicht müde sein. Hör auf, wenn es wehtut.',
    en_GB:
      "This gets your muscles and joints warm before a day of your plan. Afterwards you may be sweating a little, but you shouldn't be tired. Stop if it hurts.",
    es_ES:
      'Prepara los músculos y las articulaciones antes de un día de tu plan. Al acabar puedes sudar un poco, pero sin cansancio. Si te duele, para.',
    pt_PT:
      'Prepara os músculos e as articulações antes de um dia do teu plano. No fim, podes estar a suar um pouco, mas sem cansaço. Se te doer, para.',
  },
  workout_cooldown_description_varno: {
    de_DE: 'Damit kommst du nach dem Training zur Ruhe. Atme ruhig und lass die Spannung nach und nach los.',
    en_GB: 'This helps you to wind down after training. Breathe calmly and let go of the tension bit by bit.',
    es_ES: 'Te ayuda a bajar el ritmo después de entrenar. Respira con calma y suelta la tensión poco a poco.',
    pt_PT: 'Ajuda-te a abrandar depois do treino. Respira com calma e solta a tensão aos poucos.',
  },

  workout_complete: {
    de_DE: 'Workout geschafft',
    en_GB: 'Workout complete',
    es_ES: 'Entrenamiento terminado',
    pt_PT: 'Treino concluído',
  },
  workout_complete_subtext: {
    de_DE: 'Gut gemacht. Bestätige, damit das Workout zählt.',
    en_GB: 'Well done. Confirm, and the workout counts.',
    es_ES: 'Buen trabajo. Confirma para que cuente.',
    pt_PT: 'Bom trabalho. Confirma, e o treino conta.',
  },
  go_back_to_workout: {
    de_DE: 'Zurück zum Workout',
    en_GB: 'Back to the workout',
    es_ES: 'Volver al entrenamiento',
    pt_PT: 'Voltar ao treino',
  },
} satisfies LocalizedTexts;
