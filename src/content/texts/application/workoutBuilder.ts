import type { LocalizedTexts } from '../LocalizedText';

/** The builder of the user's own workouts, with the kinds of exercise and body regions that its search filters by. */
export const workoutBuilder = {
  builder: { de_DE: 'Builder', en_GB: 'Builder', es_ES: 'Builder', pt_PT: 'Builder' },
  workout_builder: {
    de_DE: 'Workout Builder',
    en_GB: 'Workout Builder',
    es_ES: 'Workout Builder',
    pt_PT: 'Workout Builder',
  },
  builder_intro: {
    de_DE:
      'Stell dir hier eigene Workouts aus deinen Lieblingsübungen zusammen. Du bestimmst Sets, Runden und Anstrengung.',
    en_GB:
      'Build your own workouts here from the exercises you like. You decide on the sets, the rounds and the effort.',
    es_ES:
      'Crea aquí tus propios entrenamientos con los ejercicios que te gustan. Tú decides las series, las rondas y el esfuerzo.',
    pt_PT:
      'Cria aqui os teus próprios treinos com os exercícios de que gostas. Tu decides as séries, as rondas e o esforço.',
  },

  // The workout
  add_first_workout: {
    de_DE: 'Erstes Workout erstellen',
    en_GB: 'Create your first Workout',
    es_ES: 'Crear tu primer entrenamiento',
    pt_PT: 'Criar o primeiro treino',
  },
  create_workout: {
    de_DE: 'Workout erstellen',
    en_GB: 'Create workout',
    es_ES: 'Crear entrenamiento',
    pt_PT: 'Criar treino',
  },
  custom_workout: {
    de_DE: 'Eigenes Workout',
    en_GB: 'Your own workout',
    es_ES: 'Tu entrenamiento',
    pt_PT: 'O teu treino',
  },
  workout_name: {
    de_DE: 'Name des Workouts',
    en_GB: 'Workout name',
    es_ES: 'Nombre del entrenamiento',
    pt_PT: 'Nome do treino',
  },
  enter_workout_title: {
    de_DE: 'Gib dem Workout einen Namen, um es zu speichern',
    en_GB: 'Enter a workout title if you want to save',
    es_ES: 'Ponle un nombre al entrenamiento para guardarlo',
    pt_PT: 'Dá um nome ao treino para o guardares',
  },
  delete_workout: {
    de_DE: 'Workout löschen',
    en_GB: 'Delete workout',
    es_ES: 'Eliminar entrenamiento',
    pt_PT: 'Eliminar treino',
  },
  delete_workout_headline: {
    de_DE: 'Möchtest du dieses Workout wirklich löschen?',
    en_GB: 'Are you sure you want to delete this Workout?',
    es_ES: '¿Seguro que quieres eliminar este entrenamiento?',
    pt_PT: 'Queres mesmo eliminar este treino?',
  },

  // Its sets
  add_set: { de_DE: 'Set hinzufügen', en_GB: 'Add Set', es_ES: 'Añadir serie', pt_PT: 'Adicionar série' },
  create_set: { de_DE: 'Set erstellen', en_GB: 'Create set', es_ES: 'Crear serie', pt_PT: 'Criar série' },
  new_set: { de_DE: 'Neues Set', en_GB: 'New set', es_ES: 'Serie nueva', pt_PT: 'Nova série' },
  clean_set: { de_DE: 'Einheitliches Set', en_GB: 'Even set', es_ES: 'Serie uniforme', pt_PT: 'Série uniforme' },
  set_being_created: {
    de_DE: 'Dein neues Set',
    en_GB: 'Your new set',
    es_ES: 'Tu serie nueva',
    pt_PT: 'A tua nova série',
  },
  category: { de_DE: 'Abschnitt', en_GB: 'category', es_ES: 'parte', pt_PT: 'parte' },
  set_set_category: {
    de_DE: 'Abschnitt im Workout',
    en_GB: 'Set Category',
    es_ES: 'Parte del entrenamiento',
    pt_PT: 'Parte do treino',
  },
  set_rounds: { de_DE: 'Runden des Sets', en_GB: 'Set Rounds', es_ES: 'Rondas de la serie', pt_PT: 'Rondas da série' },
  number_of_rounds: {
    de_DE: 'Zahl der Runden',
    en_GB: 'Number of rounds',
    es_ES: 'Número de rondas',
    pt_PT: 'Número de rondas',
  },
  delete_set: { de_DE: 'Set löschen', en_GB: 'Delete Set', es_ES: 'Eliminar serie', pt_PT: 'Eliminar série' },
  delete_set_headline: {
    de_DE: 'Möchtest du dieses Set wirklich löschen?',
    en_GB: 'Are you sure you want to delete this Set?',
    es_ES: '¿Seguro que quieres eliminar esta serie?',
    pt_PT: 'Queres mesmo eliminar esta série?',
  },

  // Its exercises
  add_exercise: {
    de_DE: 'Übung hinzufügen',
    en_GB: 'Add exercise',
    es_ES: 'Añadir ejercicio',
    pt_PT: 'Adicionar exercício',
  },
  delete_exercise: {
    de_DE: 'Übung löschen',
    en_GB: 'Delete Exercise',
    es_ES: 'Eliminar ejercicio',
    pt_PT: 'Eliminar exercício',
  },
  duration_or_repetition: {
    de_DE: 'Dauer oder Wiederholungen',
    en_GB: 'Duration or repetitions',
    es_ES: 'Duración o repeticiones',
    pt_PT: 'Duração ou repetições',
  },
  duration_in_seconds: {
    de_DE: 'Dauer in Sekunden',
    en_GB: 'Duration in seconds',
    es_ES: 'Duración en segundos',
    pt_PT: 'Duração em segundos',
  },
  repetition_amount: {
    de_DE: 'Zahl der Wiederholungen',
    en_GB: 'Repetition amount',
    es_ES: 'Número de repeticiones',
    pt_PT: 'Número de repetições',
  },
  advanced: { de_DE: 'Mehr Optionen', en_GB: 'advanced', es_ES: 'más opciones', pt_PT: 'mais opções' },
  add_extra_weight: {
    de_DE: 'Mit Zusatzgewicht',
    en_GB: 'Add extra weight',
    es_ES: 'Añadir peso',
    pt_PT: 'Acrescentar peso',
  },
  extra_weight: {
    de_DE: 'Zusatzgewicht (kg)',
    en_GB: 'Extra weight (kg)',
    es_ES: 'Peso adicional (kg)',
    pt_PT: 'Peso adicional (kg)',
  },

  // The search
  search_exercise: {
    de_DE: 'Übung suchen',
    en_GB: 'Search exercises',
    es_ES: 'Buscar ejercicio',
    pt_PT: 'Procurar exercício',
  },
  search_for_exercise: {
    de_DE: 'Nach einer Übung suchen',
    en_GB: 'Search for an exercise',
    es_ES: 'Buscar un ejercicio',
    pt_PT: 'Procurar um exercício',
  },
  exercise_search_list: {
    de_DE: 'Gefundene Übungen',
    en_GB: 'Exercises found',
    es_ES: 'Ejercicios encontrados',
    pt_PT: 'Exercícios encontrados',
  },
  exercise_name: {
    de_DE: 'Name der Übung',
    en_GB: 'Exercise name',
    es_ES: 'Nombre del ejercicio',
    pt_PT: 'Nome do exercício',
  },
  exercise_type: {
    de_DE: 'Art der Übung',
    en_GB: 'Exercise type',
    es_ES: 'Tipo de ejercicio',
    pt_PT: 'Tipo de exercício',
  },
  filter_exercise_type: {
    de_DE: 'Nach Art der Übung filtern',
    en_GB: 'Filter by Exercise Type',
    es_ES: 'Filtrar por tipo de ejercicio',
    pt_PT: 'Filtrar por tipo de exercício',
  },
  body_region: { de_DE: 'Körperregion', en_GB: 'Body region', es_ES: 'Zona del cuerpo', pt_PT: 'Zona do corpo' },
  filter_body_region: {
    de_DE: 'Nach Körperregion filtern',
    en_GB: 'Filter by Bodyregion',
    es_ES: 'Filtrar por zona del cuerpo',
    pt_PT: 'Filtrar por zona do corpo',
  },

  // Kinds of exercise
  stretch: { de_DE: 'Dehnung', en_GB: 'Stretch', es_ES: 'Estiramiento', pt_PT: 'Alongamento' },
  trigger: { de_DE: 'Triggerpunkte', en_GB: 'Trigger', es_ES: 'Puntos gatillo', pt_PT: 'Pontos-gatilho' },
  stretch_and_strength: {
    de_DE: 'Dehnung und Kraft',
    en_GB: 'Stretch and Strength',
    es_ES: 'Estiramiento y fuerza',
    pt_PT: 'Alongamento e força',
  },
  skill_and_strength: {
    de_DE: 'Technik und Kraft',
    en_GB: 'Skill and Strength',
    es_ES: 'Técnica y fuerza',
    pt_PT: 'Técnica e força',
  },
  skill_tricking: {
    de_DE: 'Skill Tricking',
    en_GB: 'Skill Tricking',
    es_ES: 'Skill Tricking',
    pt_PT: 'Skill Tricking',
  },
  skill_gymnastics: {
    de_DE: 'Turntechnik',
    en_GB: 'Skill Gymnastics',
    es_ES: 'Skill Gimnasia',
    pt_PT: 'Técnica de ginástica',
  },
  skill_karate: { de_DE: 'Skill Karate', en_GB: 'Skill Karate', es_ES: 'Skill Karate', pt_PT: 'Skill Karate' },
  skill_tennis: { de_DE: 'Skill Tennis', en_GB: 'Skill Tennis', es_ES: 'Skill Tennis', pt_PT: 'Skill Tennis' },
  skill_football: {
    de_DE: 'Fußballtechnik',
    en_GB: 'Skill Football',
    es_ES: 'Skill Fútbol',
    pt_PT: 'Técnica de futebol',
  },
  skill_boxing: { de_DE: 'Boxtechnik', en_GB: 'Skill Boxing', es_ES: 'Skill Boxeo', pt_PT: 'Técnica de boxe' },
  skill_mma: { de_DE: 'Skill MMA', en_GB: 'Skill MMA', es_ES: 'Skill MMA', pt_PT: 'Skill MMA' },

  // Body regions
  lower_leg_calf: { de_DE: 'Wade', en_GB: 'Lower Leg Calf', es_ES: 'Gemelos', pt_PT: 'Gémeos' },
  thigh_inner: {
    de_DE: 'Oberschenkelinnenseite',
    en_GB: 'Thigh Inner',
    es_ES: 'Cara interna del muslo',
    pt_PT: 'Parte interna da coxa',
  },
  abdominals_side: {
    de_DE: 'Schräge Bauchmuskeln',
    en_GB: 'Abdominals Side',
    es_ES: 'Abdominales laterales',
    pt_PT: 'Abdominais laterais',
  },
  glutes_back: { de_DE: 'Gesäß', en_GB: 'Glutes Back', es_ES: 'Glúteos', pt_PT: 'Glúteos' },
  thigh_back: {
    de_DE: 'Oberschenkelrückseite',
    en_GB: 'Thigh Back',
    es_ES: 'Parte posterior del muslo',
    pt_PT: 'Parte de trás da coxa',
  },
  lower_back: { de_DE: 'Unterer Rücken', en_GB: 'Lower Back', es_ES: 'Zona lumbar', pt_PT: 'Zona lombar' },
  thigh_front: {
    de_DE: 'Oberschenkelvorderseite',
    en_GB: 'Thigh Front',
    es_ES: 'Parte delantera del muslo',
    pt_PT: 'Parte da frente da coxa',
  },
  upper_back: {
    de_DE: 'Oberer Rücken',
    en_GB: 'Upper Back',
    es_ES: 'Parte alta de la espalda',
    pt_PT: 'Parte superior das costas',
  },
  shoulder: { de_DE: 'Schulter', en_GB: 'Shoulder', es_ES: 'Hombro', pt_PT: 'Ombro' },
  shoulder_front: {
    de_DE: 'Vordere Schulter',
    en_GB: 'Shoulder Front',
    es_ES: 'Parte delantera del hombro',
    pt_PT: 'Parte da frente do ombro',
  },
  shoulder_outer: {
    de_DE: 'Seitliche Schulter',
    en_GB: 'Shoulder Outer',
    es_ES: 'Parte lateral del hombro',
    pt_PT: 'Parte lateral do ombro',
  },
  shoulder_back: {
    de_DE: 'Hintere Schulter',
    en_GB: 'Shoulder Back',
    es_ES: 'Parte posterior del hombro',
    pt_PT: 'Parte de trás do ombro',
  },
  upper_arm_back: {
    de_DE: 'Oberarmrückseite',
    en_GB: 'Upper Arm Back',
    es_ES: 'Parte posterior del brazo',
    pt_PT: 'Parte de trás do braço',
  },
  chest: { de_DE: 'Brust', en_GB: 'Chest', es_ES: 'Pecho', pt_PT: 'Peito' },
  upper_arm_front: {
    de_DE: 'Oberarmvorderseite',
    en_GB: 'Upper Arm Front',
    es_ES: 'Parte delantera del brazo',
    pt_PT: 'Parte da frente do braço',
  },
  forearm: { de_DE: 'Unterarm', en_GB: 'Forearm', es_ES: 'Antebrazo', pt_PT: 'Antebraço' },
  abdominals_front: { de_DE: 'Bauchmuskeln', en_GB: 'Abdominals Front', es_ES: 'Abdominales', pt_PT: 'Abdominais' },
  lower_leg_shin: { de_DE: 'Schienbein', en_GB: 'Lower Leg Shin', es_ES: 'Espinilla', pt_PT: 'Canela' },
  foot_sole: { de_DE: 'Fußsohle', en_GB: 'Foot Sole', es_ES: 'Planta del pie', pt_PT: 'Planta do pé' },
  glutes_outer: {
    de_DE: 'Seitliches Gesäß',
    en_GB: 'Glutes Outer',
    es_ES: 'Parte lateral del glúteo',
    pt_PT: 'Parte lateral do glúteo',
  },
  thigh_outer: {
    de_DE: 'Oberschenkelaußenseite',
    en_GB: 'Thigh Outer',
    es_ES: 'Cara externa del muslo',
    pt_PT: 'Parte externa da coxa',
  },
} satisfies LocalizedTexts;
