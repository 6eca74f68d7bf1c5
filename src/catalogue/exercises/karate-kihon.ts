import { ExerciseType } from '../../model/ExerciseType';
import { exercise } from '../exercise';
import { ladder } from '../ladder';
import { karateMuscles } from '../muscles';
import { progression } from '../progression';

const { SKILL_KARATE } = ExerciseType;

export const KihonShitoRyu10Standard = exercise('kihon_shito_ryu_10_standard');
export const KihonShitoRyu10Fast = exercise('kihon_shito_ryu_10_fast');
export const KihonShitoRyuProgression = progression(
  'Kihon Shito Ryu',
  SKILL_KARATE,
  karateMuscles,
  ladder([KihonShitoRyu10Standard, KihonShitoRyu10Fast]),
);

export const KihonShitoRyu11Standard = exercise('kihon_shito_ryu_11_standard');
export const KihonShitoRyu11Fast = exercise('kihon_shito_ryu_11_fast');
export const KihonShitoRyu11FastProgression = progression(
  'Kihon Shito Ryu 11 Fast',
  SKILL_KARATE,
  karateMuscles,
  ladder([KihonShitoRyu11Standard, KihonShitoRyu11Fast]),
);

export const KihonShitoRyu12Standard = exercise('kihon_shito_ryu_12_standard');
export const KihonShitoRyu12Fast = exercise('kihon_shito_ryu_12_fast');
export const KihonShitoRyu12FastProgression = progression(
  'Kihon Shito Ryu 12 Fast',
  SKILL_KARATE,
  karateMuscles,
  ladder([KihonShitoRyu12Standard, KihonShitoRyu12Fast]),
);

export const KihonShitoRyu13Standard = exercise('kihon_shito_ryu_13_standard');
export const KihonShitoRyu13Fast = exercise('kihon_shito_ryu_13_fast');
export const KihonShitoRyu13FastProgression = progression(
  'Kihon Shito Ryu 13 Fast',
  SKILL_KARATE,
  karateMuscles,
  ladder([KihonShitoRyu13Standard, KihonShitoRyu13Fast]),
);

export const KihonShitoRyu14Standard = exercise('kihon_shito_ryu_14_standard');
export const KihonShitoRyu14Fast = exercise('kihon_shito_ryu_14_fast');
export const KihonShitoRyu14FastProgression = progression(
  'Kihon Shito Ryu 14 Fast',
  SKILL_KARATE,
  karateMuscles,
  ladder([KihonShitoRyu14Standard, KihonShitoRyu14Fast]),
);

export const KihonShitoRyu1Standard = exercise('kihon_shito_ryu_1_standard');
export const KihonShitoRyu1Fast = exercise('kihon_shito_ryu_1_fast');
export const KihonShitoRyu1FastProgression = progression(
  'Kihon Shito Ryu 1 Fast',
  SKILL_KARATE,
  karateMuscles,
  ladder([KihonShitoRyu1Standard, KihonShitoRyu1Fast]),
);

export const KihonShitoRyu2Standard = exercise('kihon_shito_ryu_2_standard');
export const KihonShitoRyu2Fast = exercise('kihon_shito_ryu_2_fast');
export const KihonShitoRyu2FastProgression = progression(
  'Kihon Shito Ryu 2 Fast',
  SKILL_KARATE,
  karateMuscles,
  ladder([KihonShitoRyu2Standard, KihonShitoRyu2Fast]),
);

export const KihonShitoRyu3Standard = exercise('kihon_shito_ryu_3_standard');
export const KihonShitoRyu3Fast = exercise('kihon_shito_ryu_3_fast');
export const KihonShitoRyu3FastProgression = progression(
  'Kihon Shito Ryu 3 Fast',
  SKILL_KARATE,
  karateMuscles,
  ladder([KihonShitoRyu3Standard, KihonShitoRyu3Fast]),
);

export const KihonShitoRyu4Standard = exercise('kihon_shito_ryu_4_standard');
export const KihonShitoRyu4Fast = exercise('kihon_shito_ryu_4_fast');
export const KihonShitoRyu4FastProgression = progression(
  'Kihon Shito Ryu 4 Fast',
  SKILL_KARATE,
  karateMuscles,
  ladder([KihonShitoRyu4Standard, KihonShitoRyu4Fast]),
);

export const KihonShitoRyu5Standard = exercise('kihon_shito_ryu_5_standard');
export const KihonShitoRyu5Fast = exercise('kihon_shito_ryu_5_fast');
export const KihonShitoRyu5FastProgression = progression(
  'Kihon Shito Ryu 5 Fast',
  SKILL_KARATE,
  karateMuscles,
  ladder([KihonShitoRyu5Standard, KihonShitoRyu5Fast]),
);

export const KihonShitoRyu6Standard = exercise('kihon_shito_ryu_6_standard');
export const KihonShitoRyu6Fast = exercise('kihon_shito_ryu_6_fast');
export const KihonShitoRyu6FastProgression = progression(
  'Kihon Shito Ryu 6 Fast',
  SKILL_KARATE,
  karateMuscles,
  ladder([KihonShitoRyu6Standard, KihonShitoRyu6Fast]),
);

export const KihonShitoRyu7Standard = exercise('kihon_shito_ryu_7_standard');
export const KihonShitoRyu7Fast = exercise('kihon_shito_ryu_7_fast');
export const KihonShitoRyu7FastProgression = progression(
  'Kihon Shito Ryu 7 Fast',
  SKILL_KARATE,
  karateMuscles,
  ladder([KihonShitoRyu7Standard, KihonShitoRyu7Fast]),
);

export const KihonShitoRyu8Standard = exercise('kihon_shito_ryu_8_standard');
export const KihonShitoRyu8Fast = exercise('kihon_shito_ryu_8_fast');
export const KihonShitoRyu8FastProgression = progression(
  'Kihon Shito Ryu 8 Fast',
  SKILL_KARATE,
  karateMuscles,
  ladder([KihonShitoRyu8Standard, KihonShitoRyu8Fast]),
);

export const KihonShitoRyu9Standard = exercise('kihon_shito_ryu_9_standard');
export const KihonShitoRyu9Fast = exercise('kihon_shito_ryu_9_fast');
export const KihonShitoRyuFastProgression = progression(
  'Kihon Shito Ryu Fast',
  SKILL_KARATE,
  karateMuscles,
  ladder([KihonShitoRyu9Standard, KihonShitoRyu9Fast]),
);

export const KihonShotokan1Standard = exercise('kihon_shotokan_1_standard');
export const KihonShotokan1StandardProgression = progression('Kihon Shotokan 1 Standard', SKILL_KARATE, karateMuscles, [
  KihonShotokan1Standard,
]);

export const KihonShotokan2Standard = exercise('kihon_shotokan_2_standard');
export const KihonShotokan2Fast = exercise('kihon_shotokan_2_fast');
export const KihonShotokanProgression = progression(
  'Kihon Shotokan',
  SKILL_KARATE,
  karateMuscles,
  ladder([KihonShotokan2Standard, KihonShotokan2Fast]),
);

export const KihonShotokan3Standard = exercise('kihon_shotokan_3_standard');
export const KihonShotokan3Fast = exercise('kihon_shotokan_3_fast');
export const KihonShotokan3FastProgression = progression(
  'Kihon Shotokan 3 Fast',
  SKILL_KARATE,
  karateMuscles,
  ladder([KihonShotokan3Standard, KihonShotokan3Fast]),
);

export const KihonShotokan4Standard = exercise('kihon_shotokan_4_standard');
export const KihonShotokan4Fast = exercise('kihon_shotokan_4_fast');
export const KihonShotokan4FastProgression = progression(
  'Kihon Shotokan 4 Fast',
  SKILL_KARATE,
  karateMuscles,
  ladder([KihonShotokan4Standard, KihonShotokan4Fast]),
);

export const KihonShotokan5Standard = exercise('kihon_shotokan_5_standard');
export const KihonShotokan5Fast = exercise('kihon_shotokan_5_fast');
export const KihonShotokan5FastProgression = progression(
  'Kihon Shotokan 5 Fast',
  SKILL_KARATE,
  karateMuscles,
  ladder([KihonShotokan5Standard, KihonShotokan5Fast]),
);

export const KihonShotokan6Standard = exercise('kihon_shotokan_6_standard');
export const KihonShotokan6Fast = exercise('kihon_shotokan_6_fast');
export const KihonShotokan6FastProgression = progression(
  'Kihon Shotokan 6 Fast',
  SKILL_KARATE,
  karateMuscles,
  ladder([KihonShotokan6Standard, KihonShotokan6Fast]),
);

export const KihonShotokan7Standard = exercise('kihon_shotokan_7_standard');
export const KihonShotokan7Fast = exercise('kihon_shotokan_7_fast');
export const KihonShotokan7FastProgression = progression(
  'Kihon Shotokan 7 Fast',
  SKILL_KARATE,
  karateMuscles,
  ladder([KihonShotokan7Standard, KihonShotokan7Fast]),
);

export const KihonShotokan8Standard = exercise('kihon_shotokan_8_standard');
export const KihonShotokan8Fast = exercise('kihon_shotokan_8_fast');
export const KihonShotokan8FastProgression = progression(
  'Kihon Shotokan 8 Fast',
  SKILL_KARATE,
  karateMuscles,
  ladder([KihonShotokan8Standard, KihonShotokan8Fast]),
);

export const KihonShotokan9Standard = exercise('kihon_shotokan_9_standard');
export const KihonShotokan9Fast = exercise('kihon_shotokan_9_fast');
export const KihonShotokanFastProgression = progression(
  'Kihon Shotokan Fast',
  SKILL_KARATE,
  karateMuscles,
  ladder([KihonShotokan9Standard, KihonShotokan9Fast]),
);
