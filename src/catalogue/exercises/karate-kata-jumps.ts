import { BodyRegion } from '../../model/BodyRegion';
import { ExerciseType } from '../../model/ExerciseType';
import { exercise } from '../exercise';
import { ladder } from '../ladder';
import { progression } from '../progression';

const { SKILL_KARATE } = ExerciseType;
const { GLUTES_BACK, LOWER_LEG_CALF, THIGH_FRONT } = BodyRegion;

const jumpMuscles = [GLUTES_BACK, THIGH_FRONT, LOWER_LEG_CALF];

export const JumpEnpiPrep1Slow = exercise('jump_enpi_prep_1_slow');
export const JumpEnpiPrep1 = exercise('jump_enpi_prep_1');
export const JumpEnpiPrep2Slow = exercise('jump_enpi_prep_2_slow');
export const JumpEnpiPrep2 = exercise('jump_enpi_prep_2');
export const JumpEnpiSlow = exercise('jump_enpi_slow');
export const JumpEnpiStandard = exercise('jump_enpi_standard');
export const JumpEnpiProgression = progression(
  'Jump Enpi',
  SKILL_KARATE,
  jumpMuscles,
  ladder([JumpEnpiPrep1Slow, JumpEnpiPrep1, JumpEnpiPrep2Slow, JumpEnpiPrep2, JumpEnpiSlow, JumpEnpiStandard]),
);

export const JumpGankakuPrep1Slow = exercise('jump_gankaku_prep_1_slow');
export const JumpGankakuPrep1 = exercise('jump_gankaku_prep_1');
export const JumpGankakuPrep2Slow = exercise('jump_gankaku_prep_2_slow');
export const JumpGankakuPrep2 = exercise('jump_gankaku_prep_2');
export const JumpGankakuSlow = exercise('jump_gankaku_slow');
export const JumpGankakuStandard = exercise('jump_gankaku_standard');
export const JumpGankakuProgression = progression(
  'Jump Gankaku',
  SKILL_KARATE,
  jumpMuscles,
  ladder([
    JumpGankakuPrep1Slow,
    JumpGankakuPrep1,
    JumpGankakuPrep2Slow,
    JumpGankakuPrep2,
    JumpGankakuSlow,
    JumpGankakuStandard,
  ]),
);

export const JumpHeianGodanPrep1Slow = exercise('jump_heian_godan_prep_1_slow');
export const JumpHeianGodanPrep1 = exercise('jump_heian_godan_prep_1');
export const JumpHeianGodanPrep2Slow = exercise('jump_heian_godan_prep_2_slow');
export const JumpHeianGodanPrep2 = exercise('jump_heian_godan_prep_2');
export const JumpHeianGodanSlow = exercise('jump_heian_godan_slow');
export const JumpHeianGodanStandard = exercise('jump_heian_godan_standard');
export const JumpHeianGodanProgression = progression(
  'Jump Heian Godan',
  SKILL_KARATE,
  jumpMuscles,
  ladder([
    JumpHeianGodanPrep1Slow,
    JumpHeianGodanPrep1,
    JumpHeianGodanPrep2Slow,
    JumpHeianGodanPrep2,
    JumpHeianGodanSlow,
    JumpHeianGodanStandard,
  ]),
);

export const JumpKankuDaiSlow = exercise('jump_kanku_dai_slow');
export const JumpKankuDaiStandard = exercise('jump_kanku_dai_standard');
export const JumpKankuDaiProgression = progression(
  'Jump Kanku Dai',
  SKILL_KARATE,
  jumpMuscles,
  ladder([JumpKankuDaiSlow, JumpKankuDaiStandard]),
);

export const JumpKankuSho1Prep1Slow = exercise('jump_kanku_sho1_prep_1_slow');
export const JumpKankuSho1Prep1 = exercise('jump_kanku_sho1_prep_1');
export const JumpKankuSho1Prep2Slow = exercise('jump_kanku_sho1_prep_2_slow');
export const JumpKankuSho1Prep2 = exercise('jump_kanku_sho1_prep_2');
export const JumpKankuSho1Slow = exercise('jump_kanku_sho1_slow');
export const JumpKankuSho1Standard = exercise('jump_kanku_sho1_standard');
export const JumpKankuSho1Progression = progression(
  'Jump Kanku Sho 1',
  SKILL_KARATE,
  jumpMuscles,
  ladder([
    JumpKankuSho1Prep1Slow,
    JumpKankuSho1Prep1,
    JumpKankuSho1Prep2Slow,
    JumpKankuSho1Prep2,
    JumpKankuSho1Slow,
    JumpKankuSho1Standard,
  ]),
);

export const JumpKankuSho2Prep1Slow = exercise('jump_kanku_sho2_prep_1_slow');
export const JumpKankuSho2Prep1 = exercise('jump_kanku_sho2_prep_1');
export const JumpKankuSho2Prep2Slow = exercise('jump_kanku_sho2_prep_2_slow');
export const JumpKankuSho2Prep2 = exercise('jump_kanku_sho2_prep_2');
export const JumpKankuSho2Prep3Slow = exercise('jump_kanku_sho2_prep_3_slow');
export const JumpKankuSho2Prep3 = exercise('jump_kanku_sho2_prep_3');
export const JumpKankuSho2Slow = exercise('jump_kanku_sho2_slow');
export const JumpKankuSho2Standard = exercise('jump_kanku_sho2_standard');
export const JumpKankuSho2Progression = progression(
  'Jump Kanku Sho2',
  SKILL_KARATE,
  jumpMuscles,
  ladder([
    JumpKankuSho2Prep1Slow,
    JumpKankuSho2Prep1,
    JumpKankuSho2Prep2Slow,
    JumpKankuSho2Prep2,
    JumpKankuSho2Prep3Slow,
    JumpKankuSho2Prep3,
    JumpKankuSho2Slow,
    JumpKankuSho2Standard,
  ]),
);

export const JumpMeikyoPrep1Slow = exercise('jump_meikyo_prep_1_slow');
export const JumpMeikyoPrep1 = exercise('jump_meikyo_prep_1');
export const JumpMeikyoSlow = exercise('jump_meikyo_slow');
export const JumpMeikyoStandard = exercise('jump_meikyo_standard');
export const JumpMeikyoProgression = progression(
  'Jump Meikyo',
  SKILL_KARATE,
  jumpMuscles,
  ladder([JumpMeikyoPrep1Slow, JumpMeikyoPrep1, JumpMeikyoSlow, JumpMeikyoStandard]),
);

export const JumpSansaiSlow = exercise('jump_sansai_slow');
export const JumpSansaiStandard = exercise('jump_sansai_standard');
export const JumpSansaiProgression = progression(
  'Jump Sansai',
  SKILL_KARATE,
  jumpMuscles,
  ladder([JumpSansaiSlow, JumpSansaiStandard]),
);

export const JumpUnsuPrep1Slow = exercise('jump_unsu_prep_1_slow');
export const JumpUnsuPrep1 = exercise('jump_unsu_prep_1');
export const JumpUnsuPrep2Slow = exercise('jump_unsu_prep_2_slow');
export const JumpUnsuPrep2 = exercise('jump_unsu_prep_2');
export const JumpUnsuSlow = exercise('jump_unsu_slow');
export const JumpUnsuStandard = exercise('jump_unsu_standard');
export const JumpUnsuProgression = progression(
  'Jump Unsu',
  SKILL_KARATE,
  jumpMuscles,
  ladder([JumpUnsuPrep1Slow, JumpUnsuPrep1, JumpUnsuPrep2Slow, JumpUnsuPrep2, JumpUnsuSlow, JumpUnsuStandard]),
);
