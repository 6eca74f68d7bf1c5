/*
 * Defines the side kicks and their progressions, and holds the one rule that adapts an exercise to
 * the weaker side. Most kicks are plain exercises passed through ladder() in order of difficulty.
 * YokoGeriHoldHigh instead reads the left and right heights from the survey, sets its own
 * laterality from them and reports whether it is needed. Its ladder is also the only one here
 * built with withSide.
 */
import type { Edition } from '../../edition/Edition';
import { BodyRegion } from '../../model/BodyRegion';
import { ExerciseLaterality } from '../../model/ExerciseLaterality';
import { ExerciseType } from '../../model/ExerciseType';
import { ExercisePriority } from '../../model/PlanParameters';
import type { SurveyAnswers } from '../../survey/answers';
import { exercise } from '../exercise';
import { ladder, withSide } from '../ladder';
import { isAbove, isAtMost, sideWhere } from '../prescription';
import { progression } from '../progression';

const { UNI } = ExerciseLaterality;
const { SKILL_KARATE } = ExerciseType;
const { ABDOMINALS_SIDE, GLUTES_OUTER, THIGH_OUTER } = BodyRegion;

const yokoGeriMuscles = [ABDOMINALS_SIDE, THIGH_OUTER, GLUTES_OUTER];

export const KansetsuGeriStandard = exercise('kansetsu_geri_standard', { laterality: UNI });
export const KansetsuGeriFast = exercise('kansetsu_geri_fast', { laterality: UNI });
/**
 * Registered with an empty region list, so it contributes no worked muscles. The fifth argument
 * gives the identifier explicitly, and it writes kansetsugeri as one word, unlike the exercise
 * ids, which separate the parts with an underscore.
 */
export const KansetsuGeriProgression = progression(
  'Kansetsu-Geri',
  SKILL_KARATE,
  [],
  ladder([KansetsuGeriStandard, KansetsuGeriFast]),
  'kansetsugeri_progression',
);

export const YokoGeriFrontStandard = exercise('yoko_geri_front_standard', { laterality: UNI });
export const YokoGeriFrontFast = exercise('yoko_geri_front_fast', { laterality: UNI });
export const YokoGeriProgression = progression(
  'Yoko Geri',
  SKILL_KARATE,
  [ABDOMINALS_SIDE, GLUTES_OUTER, THIGH_OUTER],
  ladder([YokoGeriFrontStandard, YokoGeriFrontFast]),
);

/**
 * The constants say knee and bend while the ids say low and medium. Together with hold_high the
 * ids form the series low, medium, high.
 */
export const YokoGeriHoldKnee = exercise('yoko_geri_hold_low', { laterality: UNI, takesSide: true });
export const YokoGeriBend = exercise('yoko_geri_hold_medium', { laterality: UNI, takesSide: true });

/**
 * Held leg raise offered when at least one side reaches no higher than 3. It is a class because
 * the side to train depends on the survey, so laterality starts as UNI and is overwritten during
 * the inclusion check.
 */
export class YokoGeriHoldHigh extends exercise('yoko_geri_hold_high', {
  laterality: UNI,
  takesSide: true,
  duration: 15,
  plan: { priority: ExercisePriority.PERFORMANCE_2, sets: 2 },
}) {
  /**
   * Besides answering the question this changes the instance: laterality is right for a survey
   * only after this method has run with it. The assignment is unconditional, so a side chosen in
   * an earlier call does not linger.
   */
  override shouldBeIncluded(survey: SurveyAnswers) {
    const isLeftLow = isAtMost(survey.answer('yoko_geri_height'), 3);
    const isRightLow = isAtMost(survey.answer('yoko_geri_height_right'), 3);
    // High is tested separately instead of being taken as the opposite of low, because a height
    // can be missing. With 3 on the left and no answer on the right, the right must not count as
    // high, and the exercise stays UNI.
    const isLeftHigh = isAbove(survey.answer('yoko_geri_height'), 3);
    const isRightHigh = isAbove(survey.answer('yoko_geri_height_right'), 3);
    // A single side is chosen only when one is low and the other high. Heights 3 and 4 give LEFT,
    // 4 and 3 give RIGHT, while 1 and 3 are both low, make both arguments false and give UNI.
    this.laterality = sideWhere(isLeftLow && isRightHigh, isRightLow && isLeftHigh);
    // One low side is enough. With 4 and 4 both flags are false and the exercise is left out,
    // whatever laterality was just assigned.
    return isLeftLow || isRightLow;
  }

  /**
   * Depends on the edition alone; the survey heights have no say here.
   */
  override shouldBeExcluded(_survey: SurveyAnswers, { isFlavorQuellin }: Edition) {
    return isFlavorQuellin;
  }
}

/**
 * All three rungs declare takesSide, in step with the withSide argument. A rung added here without
 * that option would break the pattern the others share.
 */
export const YokoGeriHoldHighProgression = progression(
  'Yoko Geri Hold High',
  SKILL_KARATE,
  [GLUTES_OUTER, THIGH_OUTER, ABDOMINALS_SIDE],
  ladder([YokoGeriHoldKnee, YokoGeriBend, YokoGeriHoldHigh], withSide),
);

export const YokoGeriKeageChudanWall = exercise('yoko_geri_keage_chudan_wall', { laterality: UNI });
export const YokoGeriKeageChudanFastWall = exercise('yoko_geri_keage_chudan_fast_wall', { laterality: UNI });
export const YokoGeriKeageChudan = exercise('yoko_geri_keage_chudan', { laterality: UNI });
export const YokoGeriKeageChudanFast = exercise('yoko_geri_keage_chudan_fast', { laterality: UNI });
/**
 * Wall-supported kicks come first, slow then fast, followed by the unsupported pair. The jodan and
 * kekomi ladders below keep this order.
 */
export const YokoGeriKeageProgression = progression(
  'Yoko Geri Keage',
  SKILL_KARATE,
  yokoGeriMuscles,
  ladder([YokoGeriKeageChudanWall, YokoGeriKeageChudanFastWall, YokoGeriKeageChudan, YokoGeriKeageChudanFast]),
);

export const YokoGeriKeageJodanWall = exercise('yoko_geri_keage_jodan_wall', { laterality: UNI });
export const YokoGeriKeageJodanFastWall = exercise('yoko_geri_keage_jodan_fast_wall', { laterality: UNI });
export const YokoGeriKeageJodan = exercise('yoko_geri_keage_jodan', { laterality: UNI });
export const YokoGeriKeageJodanFast = exercise('yoko_geri_keage_jodan_fast', { laterality: UNI });
export const YokoGeriKeageJodanProgression = progression(
  'Yoko Geri Keage Jodan',
  SKILL_KARATE,
  yokoGeriMuscles,
  ladder([YokoGeriKeageJodanWall, YokoGeriKeageJodanFastWall, YokoGeriKeageJodan, YokoGeriKeageJodanFast]),
);

export const YokoGeriKekomiChudanWall = exercise('yoko_geri_kekomi_chudan_wall', { laterality: UNI });
export const YokoGeriKekomiChudanFastWall = exercise('yoko_geri_kekomi_chudan_fast_wall', { laterality: UNI });
export const YokoGeriKekomiChudan = exercise('yoko_geri_kekomi_chudan', { laterality: UNI });
export const YokoGeriKekomiChudanFast = exercise('yoko_geri_kekomi_chudan_fast', { laterality: UNI });
export const YokoGeriKekomiProgression = progression(
  'Yoko Geri Kekomi',
  SKILL_KARATE,
  yokoGeriMuscles,
  ladder([YokoGeriKekomiChudanWall, YokoGeriKekomiChudanFastWall, YokoGeriKekomiChudan, YokoGeriKekomiChudanFast]),
);

/**
 * The constant puts Wall before Jodan, the reverse of its neighbours, but the id follows the usual
 * jodan_wall pattern.
 */
export const YokoGeriKekomiWallJodan = exercise('yoko_geri_kekomi_jodan_wall', { laterality: UNI });
export const YokoGeriKekomiJodanFastWall = exercise('yoko_geri_kekomi_jodan_fast_wall', { laterality: UNI });
export const YokoGeriKekomiJodan = exercise('yoko_geri_kekomi_jodan', { laterality: UNI });
export const YokoGeriKekomiJodanFast = exercise('yoko_geri_kekomi_jodan_fast', { laterality: UNI });
export const YokoGeriKekomiJodanProgression = progression(
  'Yoko Geri Kekomi Jodan',
  SKILL_KARATE,
  yokoGeriMuscles,
  ladder([YokoGeriKekomiWallJodan, YokoGeriKekomiJodanFastWall, YokoGeriKekomiJodan, YokoGeriKekomiJodanFast]),
);
