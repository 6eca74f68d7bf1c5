import type { LocalizedTexts } from '../LocalizedText';

/** The plan, its cycles, and what the user reads while a new plan is made. */
export const trainingPlan = {
  training_plan: {
    de_DE: 'Trainingsplan',
    en_GB: 'Training plan',
    es_ES: 'Plan de entreno',
    pt_PT: 'Plano de treino',
  },
  plan: { de_DE: 'Plan', en_GB: 'Plan', es_ES: 'Plan', pt_PT: 'Plano' },
  complementary: { de_DE: 'Ergänzung', en_GB: 'Extras', es_ES: 'Complementos', pt_PT: 'Complementos' },
  cycles: { de_DE: 'Zyklen', en_GB: 'Cycles', es_ES: 'Ciclos', pt_PT: 'Ciclos' },
  training_intro: {
    de_DE:
      '$assistant hat diese vier Wochen aus deinen Antworten für dich geplant. Nimm dir die Trainingstage der Reihe nach vor, in deinem Rhythmus.',
    en_GB:
      '$assistant has planned these four weeks from your answers. Take the training days in order, at the pace that suits you.',
    es_ES:
      '$assistant ha planificado estas cuatro semanas a partir de tus respuestas. Sigue los días de entrenamiento en orden, a tu ritmo.',
    pt_PT:
      '$assistant planeou estas quatro semanas a partir das tuas respostas. Segue os dias de treino pela ordem, ao teu ritmo.',
  },
  complementary_intro: {
    de_DE:
      'Mit diesem Aufwärmen und diesem Cool-down rundet $assistant deinen Plan ab. Beide passen auch gut zu deinem übrigen Training.',
    en_GB:
      '$assistant has added a warm-up and a cool-down to your plan. Both go well with the rest of your training, too.',
    es_ES:
      '$assistant completa tu plan con un calentamiento y una vuelta a la calma. También te sirven para el resto de tus entrenamientos.',
    pt_PT:
      '$assistant completa o teu plano com um aquecimento e um retorno à calma. Também te servem para os outros treinos.',
  },
  cycle_intro: {
    de_DE: 'Jeder Zyklus beginnt mit einem Fragebogen. Hier siehst du, was sich seit dem letzten verändert hat.',
    en_GB: "Every cycle starts with a questionnaire. Here you can see what's changed since the last one.",
    es_ES: 'Cada ciclo empieza con un cuestionario. Aquí ves qué ha cambiado desde el anterior.',
    pt_PT: 'Cada ciclo começa com um questionário. Aqui vês o que mudou desde o anterior.',
  },

  create_training_plan: {
    de_DE: 'Plan erstellen',
    en_GB: 'Create plan',
    es_ES: 'Crear el plan',
    pt_PT: 'Criar o plano',
  },
  nothing_changed: {
    de_DE: 'Seit deinem letzten Plan hat sich nichts geändert. Ändere eine Antwort, dann bekommst du einen neuen.',
    en_GB: 'Nothing has changed since your last plan. Change an answer to get a new one.',
    es_ES: 'No ha cambiado nada desde tu último plan. Cambia una respuesta y tendrás uno nuevo.',
    pt_PT: 'Nada mudou desde o teu último plano. Muda uma resposta e terás um novo.',
  },
  start_new_cycle: {
    de_DE: 'Neuen Zyklus beginnen',
    en_GB: 'Start a new cycle',
    es_ES: 'Empezar un ciclo nuevo',
    pt_PT: 'Começar um novo ciclo',
  },
  start_new_cycle_description: {
    de_DE: 'Du bekommst einen neuen Plan für vier Wochen und siehst, was sich seit dem letzten Zyklus verändert hat.',
    en_GB: "You'll get a new plan for four weeks and see what's changed since the last cycle.",
    es_ES: 'Tendrás un plan nuevo de cuatro semanas y verás qué ha cambiado desde el ciclo anterior.',
    pt_PT: 'Vais ter um plano novo de quatro semanas e ver o que mudou desde o ciclo anterior.',
  },
  adjust_current_plan: {
    de_DE: 'Diesen Plan anpassen',
    en_GB: 'Adjust this plan',
    es_ES: 'Ajustar este plan',
    pt_PT: 'Ajustar este plano',
  },
  adjust_current_plan_description: {
    de_DE: 'Dein Zyklus läuft weiter. Nur die Übungen richten sich nach deinen neuen Antworten.',
    en_GB: 'Your cycle continues. Only the exercises change to fit your new answers.',
    es_ES: 'Tu ciclo sigue adelante. Solo cambian los ejercicios, según tus nuevas respuestas.',
    pt_PT: 'O teu ciclo continua. Só mudam os exercícios, de acordo com as tuas novas respostas.',
  },
  training_plan_is_being_created: {
    de_DE: 'Dein Plan entsteht',
    en_GB: 'Your plan is on its way',
    es_ES: 'Tu plan está en camino',
    pt_PT: 'O teu plano está a caminho',
  },
  training_plan_is_being_created_description: {
    de_DE: '$assistant sucht die Übungen aus, die zu deinen Antworten passen.',
    en_GB: '$assistant is choosing the exercises that fit your answers.',
    es_ES: '$assistant está eligiendo los ejercicios que encajan con tus respuestas.',
    pt_PT: '$assistant está a escolher os exercícios que encaixam nas tuas respostas.',
  },
  training_plan_is_ready: {
    de_DE: 'Dein Plan ist fertig',
    en_GB: 'Your plan is ready',
    es_ES: 'Tu plan está listo',
    pt_PT: 'O teu plano está pronto',
  },
  training_plan_differences_initial: {
    de_DE: 'Vier Wochen Training warten auf dich. Lass es ruhig angehen.',
    en_GB: 'Four weeks of training are waiting for you. Take it easy at first.',
    es_ES: 'Te esperan cuatro semanas de entrenamiento. Empieza con calma.',
    pt_PT: 'Tens quatro semanas de treino à tua espera. Começa com calma.',
  },
  training_plan_differences_none: {
    de_DE: 'Deine Übungen bleiben, wie sie waren.',
    en_GB: 'Your exercises stay as they were.',
    es_ES: 'Tus ejercicios siguen como estaban.',
    pt_PT: 'Os teus exercícios ficam como estavam.',
  },
  training_plan_differences_none_for_day: {
    de_DE: 'Keine Änderung',
    en_GB: 'No change',
    es_ES: 'Sin cambios',
    pt_PT: 'Sem alterações',
  },
  training_plan_differences_some: {
    de_DE: 'Das ändert sich in deiner Trainingswoche:',
    en_GB: "Here's what changes in your training week:",
    es_ES: 'Esto es lo que cambia en tu semana de entrenamiento:',
    pt_PT: 'É isto que muda na tua semana de treino:',
  },

  cycle_teaser_card_question: {
    de_DE: 'Vier Wochen geschafft?',
    en_GB: 'Four weeks done?',
    es_ES: '¿Ya has hecho las cuatro semanas?',
    pt_PT: 'Já fizeste as quatro semanas?',
  },
  cycle_teaser_card_title: {
    de_DE: 'Sieh, was sich getan hat',
    en_GB: "See how far you've come",
    es_ES: 'Mira cuánto has avanzado',
    pt_PT: 'Vê quanto já avançaste',
  },
  cycle_teaser_card_description: {
    de_DE: 'Füll den Fragebogen noch einmal aus. Danach richtet sich dein nächster Zyklus.',
    en_GB: 'Fill in the questionnaire again, and your next cycle will build on where you are now.',
    es_ES: 'Vuelve a rellenar el cuestionario y tu próximo ciclo partirá de donde estás ahora.',
    pt_PT: 'Volta a preencher o questionário, e o teu próximo ciclo parte de onde estás agora.',
  },
  end_cycle: {
    de_DE: 'Zyklus abschließen',
    en_GB: 'End the cycle',
    es_ES: 'Terminar el ciclo',
    pt_PT: 'Terminar o ciclo',
  },
  delete_cycle: {
    de_DE: 'Zyklus löschen',
    en_GB: 'Delete cycle',
    es_ES: 'Eliminar el ciclo',
    pt_PT: 'Eliminar o ciclo',
  },
  delete_cycle_warning: {
    de_DE:
      'Damit löschst du auch die Antworten dieses Zyklus. Ist es dein aktueller, gilt wieder der Plan des Zyklus davor. Das lässt sich nicht rückgängig machen.',
    en_GB:
      "This also deletes the answers of this cycle. If it's your current one, the plan of the cycle before it comes back. It can't be undone.",
    es_ES:
      'También se eliminarán las respuestas de este ciclo. Si es el actual, volverá el plan del ciclo anterior. Esto no se puede deshacer.',
    pt_PT:
      'As respostas deste ciclo também vão ser eliminadas. Se for o atual, volta o plano do ciclo anterior. Não é possível voltar atrás.',
  },
} satisfies LocalizedTexts;
