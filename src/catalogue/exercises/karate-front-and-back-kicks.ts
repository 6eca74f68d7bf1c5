import type { Edition } from '../../edition/Edition';
import { BodyRegion } from '../../model/BodyRegion';
import { ExerciseLaterality } from '../../model/ExerciseLaterality';
import { ExerciseType } from '../../model/ExerciseType';
import { ExercisePriority } from '../../model/PlanParameters';
import type { SurveyAnswers } from '../../survey/answers';
import { exercise } from '../exercise';
import { ladder } from '../ladder';
import { isAbove } from '../prescription';
import { progression } from '../progression';

const { UNI } = ExerciseLaterality;
const { SKILL_KARATE, SKILL_MMA, SKILL_TENNIS, SKILL_TRICKING } = ExerciseType;
const { GLUTES_BACK, LOWER_BACK, THIGH_BACK, THIGH_FRONT } = BodyRegion;

export const FrontKickLowSlow = exercise('front_kick_low_slow', { laterality: UNI });
export const FrontKickStandard = exercise('front_kick_low', { laterality: UNI });
export const FrontKickSlow = exercise('front_kick_high_slow', { laterality: UNI });
export const FrontKickHigh = exercise('front_kick_high', { laterality: UNI });
export const FrontKickStandardProgression = progression(
  'Front Kick',
  [SKILL_TENNIS, SKILL_MMA, SKILL_KARATE, SKILL_TRICKING],
  [THIGH_FRONT],
  ladder([FrontKickLowSlow, FrontKickStandard, FrontKickSlow, FrontKickHigh]),
  'front_kick_standard_progression',
);

export const MaeAshiGeriStandard = exercise('mae_ashi_geri_standard');
export const MaeAshiGeriFast = exercise('mae_ashi_geri_fast');
export const MaeAshiGeriProgression = progression(
  'Mae Ashi Geri',
  SKILL_KARATE,
  [THIGH_FRONT],
  ladder([MaeAshiGeriStandard, MaeAshiGeriFast]),
);

export const MaeGeriStandard = exercise('mae_geri_standard');
export const MaeGeriFast = exercise('mae_geri_fast');
export const MaeGeriProgression = progression(
  'Mae Geri',
  SKILL_KARATE,
  [THIGH_FRONT],
  ladder([MaeGeriStandard, MaeGeriFast]),
);

export const MaeGeriHoldKnee = exercise('mae_geri_hold_low', { laterality: UNI });
export const MaeGeriBend = exercise('mae_geri_hold_medium', { laterality: UNI });
export const MaeGeriActive = exercise('mae_geri_hold_high', { laterality: UNI });
export const MaeGeriHoldHighProgression = progression(
  'Mae Geri Hold High',
  SKILL_KARATE,
  [THIGH_FRONT],
  ladder([MaeGeriHoldKnee, MaeGeriBend, MaeGeriActive]),
);

export const SquatMaeGeriStandard = exercise('squat_mae_geri_standard');

export class SquatMaeGeriFast extends exercise('squat_mae_geri_fast', {
  duration: 60,
  plan: { priority: ExercisePriority.OPTIONAL_2, sets: 2 },
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    return isAbove(survey.answer('squats'), 2);
  }

  override shouldBeExcluded(_survey: SurveyAnswers, { isFlavorQuellin }: Edition) {
    return isFlavorQuellin;
  }
}

export const SquatMaeGeriProgression = progression(
  'Squat Mae Geri',
  SKILL_KARATE,
  [LOWER_BACK, GLUTES_BACK, THIGH_FRONT, THIGH_BACK],
  ladder([SquatMaeGeriStandard, SquatMaeGeriFast]),
);

export const UshiroGeriKihonStandard = exercise('ushiro_geri_kihon_standard', { laterality: UNI });
export const UshiroGeriKihonFast = exercise('ushiro_geri_kihon_fast', { laterality: UNI });
export const UshiroGeriKihonProgression = progression(
  'Ushiro Geri Kihon',
  SKILL_KARATE,
  [LOWER_BACK, GLUTES_BACK, THIGH_FRONT],
  ladder([UshiroGeriKihonStandard, UshiroGeriKihonFast]),
);
