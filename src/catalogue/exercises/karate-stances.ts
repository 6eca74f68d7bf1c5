/*
 * Defines the karate stances and their progressions. Most stances are broken into a preparation
 * drill, a push drill, the standard form and the fast form, which ladder() receives in that order.
 * For neko ashi dachi and sanshin dachi some of these pieces also have a progression of their own,
 * so one exercise constant can appear in two progressions. Because constants cannot be read before
 * their declaration has run, those pieces must stay above the ladder that gathers them.
 */
import { BodyRegion } from '../../model/BodyRegion';
import { ExerciseLaterality } from '../../model/ExerciseLaterality';
import { ExerciseType } from '../../model/ExerciseType';
import { exercise } from '../exercise';
import { ladder } from '../ladder';
import { everyMuscle } from '../muscles';
import { progression } from '../progression';

const { UNI } = ExerciseLaterality;
const { SKILL_KARATE } = ExerciseType;
const { GLUTES_BACK, GLUTES_OUTER, LOWER_LEG_CALF, THIGH_BACK, THIGH_FRONT, THIGH_INNER, THIGH_OUTER } = BodyRegion;

/**
 * Shared by four of the five neko ashi dachi progressions. The fast one is the exception and lists
 * the back of the glutes with the front of the thigh.
 */
const nekoAshiDachiMuscles = [THIGH_FRONT, GLUTES_OUTER, THIGH_INNER, THIGH_OUTER, LOWER_LEG_CALF];

export const HanZenkutsuDachiPrepFast = exercise('han_zenkutsu_dachi_prep_fast', { laterality: UNI });
export const HanZenkutsuDachiPushFast = exercise('han_zenkutsu_dachi_push_fast', { laterality: UNI });
export const HanZenkutsuDachiStandard = exercise('han_zenkutsu_dachi_standard', { laterality: UNI });
export const HanZenkutsuDachiFast = exercise('han_zenkutsu_dachi_fast', { laterality: UNI });
/**
 * Both drills that open this ladder are fast ones; no slower preparation or push is defined,
 * unlike kokutsu and zenkutsu dachi.
 */
export const HanZenkutsuDachiProgression = progression(
  'Han Zenkutsu Dachi',
  SKILL_KARATE,
  [LOWER_LEG_CALF, THIGH_FRONT, THIGH_BACK],
  ladder([HanZenkutsuDachiPrepFast, HanZenkutsuDachiPushFast, HanZenkutsuDachiStandard, HanZenkutsuDachiFast]),
);

/**
 * Trained without UNI and in one form only, so no ladder is needed.
 */
export const KibaDachiStandard = exercise('kiba_dachi_standard');
export const KibaDachiStandardProgression = progression(
  'Kiba Dachi Standard',
  SKILL_KARATE,
  [THIGH_FRONT, GLUTES_BACK],
  [KibaDachiStandard],
);

export const KokutsuDachiPrepStandard = exercise('kokutsu_dachi_prep_standard', { laterality: UNI });
export const KokutsuDachiPrepFast = exercise('kokutsu_dachi_prep_fast', { laterality: UNI });
export const KokutsuDachiPushStandard = exercise('kokutsu_dachi_push_standard', { laterality: UNI });
export const KokutsuDachiPushFast = exercise('kokutsu_dachi_push_fast', { laterality: UNI });
/**
 * From here the UNI option is dropped: the four drills above carry it, the full stance does not.
 * The ladder below therefore mixes both kinds, and zenkutsu dachi follows the same split.
 */
export const KokutsuDachiStandard = exercise('kokutsu_dachi_standard');
export const KokutsuDachiFast = exercise('kokutsu_dachi_fast');
/**
 * The only stance registered with everyMuscle, where the others name particular regions.
 */
export const KokutsuDachiProgression = progression(
  'Kokutsu Dachi',
  SKILL_KARATE,
  everyMuscle,
  ladder([
    KokutsuDachiPrepStandard,
    KokutsuDachiPrepFast,
    KokutsuDachiPushStandard,
    KokutsuDachiPushFast,
    KokutsuDachiStandard,
    KokutsuDachiFast,
  ]),
);

/**
 * Declared before its preparation and push drills although it is the last rung of the ladder
 * further down. The ladder's array sets the order, not the position of the declarations.
 */
export const NekoAshiDachiFast = exercise('neko_ashi_dachi_fast', { laterality: UNI });
export const NekoAshiDachiFastProgression = progression(
  'Neko Ashi Dachi Fast',
  SKILL_KARATE,
  [GLUTES_BACK, THIGH_FRONT],
  [NekoAshiDachiFast],
);

export const NekoAshiDachiPrepFast = exercise('neko_ashi_dachi_prep_fast', { laterality: UNI });
export const NekoAshiDachiPrepFastProgression = progression(
  'Neko Ashi Dachi Prep Fast',
  SKILL_KARATE,
  nekoAshiDachiMuscles,
  [NekoAshiDachiPrepFast],
);

export const NekoAshiDachiPushFast = exercise('neko_ashi_dachi_push_fast', { laterality: UNI });
export const NekoAshiDachiPushFastProgression = progression(
  'Neko Ashi Dachi Push Fast',
  SKILL_KARATE,
  nekoAshiDachiMuscles,
  [NekoAshiDachiPushFast],
);

export const NekoAshiDachiStandard = exercise('neko_ashi_dachi_standard');
/**
 * Reuses the three exercises that already have single progressions and adds the standard form,
 * which appears nowhere else. The identifier is spelled out because it contains standard while the
 * title does not; renaming the title leaves it unchanged.
 */
export const NekoAshiDachiStandardProgression = progression(
  'Neko Ashi Dachi',
  SKILL_KARATE,
  nekoAshiDachiMuscles,
  ladder([NekoAshiDachiPrepFast, NekoAshiDachiPushFast, NekoAshiDachiStandard, NekoAshiDachiFast]),
  'neko_ashi_dachi_standard_progression',
);

/**
 * Stands apart from the ladder above: it shares the regions but is not one of the rungs.
 */
export const NekoAshiDachiUnsu = exercise('neko_ashi_dachi_unsu');
export const NekoAshiDachiUnsuProgression = progression('Neko Ashi Dachi Unsu', SKILL_KARATE, nekoAshiDachiMuscles, [
  NekoAshiDachiUnsu,
]);

/**
 * The sanshin dachi pieces follow the neko ashi dachi scheme, except that every one of them,
 * including the standard form, is UNI.
 */
export const SanshinDachiFast = exercise('sanshin_dachi_fast', { laterality: UNI });
export const SanshinDachiFastProgression = progression(
  'Sanshin Dachi Fast',
  SKILL_KARATE,
  [THIGH_FRONT, LOWER_LEG_CALF],
  [SanshinDachiFast],
);

export const SanshinDachiPrepFast = exercise('sanshin_dachi_prep_fast', { laterality: UNI });
export const SanshinDachiPrepFastProgression = progression(
  'Sanshin Dachi Prep Fast',
  SKILL_KARATE,
  [THIGH_FRONT, LOWER_LEG_CALF],
  [SanshinDachiPrepFast],
);

export const SanshinDachiPushFast = exercise('sanshin_dachi_push_fast', { laterality: UNI });
export const SanshinDachiPushFastProgression = progression(
  'Sanshin Dachi Push Fast',
  SKILL_KARATE,
  [THIGH_FRONT, LOWER_LEG_CALF],
  [SanshinDachiPushFast],
);

export const SanshinDachiStandard = exercise('sanshin_dachi_standard', { laterality: UNI });
/**
 * The region pair is written out again in each sanshin dachi progression and in shiko dachi, with
 * no shared constant, so a correction has to be repeated in all five places.
 */
export const SanshinDachiStandardProgression = progression(
  'Sanshin Dachi',
  SKILL_KARATE,
  [THIGH_FRONT, LOWER_LEG_CALF],
  ladder([SanshinDachiPrepFast, SanshinDachiPushFast, SanshinDachiStandard, SanshinDachiFast]),
  'sanshin_dachi_standard_progression',
);

export const ShikoDachiPrepFast = exercise('shiko_dachi_prep_fast', { laterality: UNI });
export const ShikoDachiPushFast = exercise('shiko_dachi_push_fast', { laterality: UNI });
export const ShikoDachiStandard = exercise('shiko_dachi_standard', { laterality: UNI });
export const ShikoDachiFast = exercise('shiko_dachi_fast', { laterality: UNI });
/**
 * Its preparation, push and fast exercises have no progressions of their own and are reached
 * through this ladder alone.
 */
export const ShikoDachiStandardProgression = progression(
  'Shiko Dachi',
  SKILL_KARATE,
  [THIGH_FRONT, LOWER_LEG_CALF],
  ladder([ShikoDachiPrepFast, ShikoDachiPushFast, ShikoDachiStandard, ShikoDachiFast]),
  'shiko_dachi_standard_progression',
);

export const ZenkutsuDachiPrepStandard = exercise('zenkutsu_dachi_prep_standard', { laterality: UNI });
export const ZenkutsuDachiPrepFast = exercise('zenkutsu_dachi_prep_fast', { laterality: UNI });
export const ZenkutsuDachiPushStandard = exercise('zenkutsu_dachi_push_standard', { laterality: UNI });
export const ZenkutsuDachiPushFast = exercise('zenkutsu_dachi_push_fast', { laterality: UNI });
export const ZenkutsuDachiStandard = exercise('zenkutsu_dachi_standard');
export const ZenkutsuDachiFast = exercise('zenkutsu_dachi_fast');
/**
 * Six rungs in three pairs, each slow then fast: preparation, push, full stance. A learner's fast
 * preparation thus precedes the standard push.
 */
export const ZenkutsuDachiProgression = progression(
  'Zenkutsu Dachi',
  SKILL_KARATE,
  [THIGH_FRONT, GLUTES_BACK],
  ladder([
    ZenkutsuDachiPrepStandard,
    ZenkutsuDachiPrepFast,
    ZenkutsuDachiPushStandard,
    ZenkutsuDachiPushFast,
    ZenkutsuDachiStandard,
    ZenkutsuDachiFast,
  ]),
);
