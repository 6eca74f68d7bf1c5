import { BodyRegion } from '../../model/BodyRegion';
import { ExerciseLaterality } from '../../model/ExerciseLaterality';
import { ExerciseType } from '../../model/ExerciseType';
import { ExerciseDifficulty, ExercisePriority } from '../../model/PlanParameters';
import type { PlanSlot } from '../../model/PlanSlot';
import type { SurveyAnswers } from '../../survey/answers';
import { exercise } from '../exercise';
import { prescribeLoad } from '../heavyLoad';
import { ladder } from '../ladder';
import { liftWarmUp } from '../liftWarmUp';
import { matchesDays } from '../matchesDays';
import { calculateReps, difficultyFits, isAnyYes } from '../prescription';
import { progression } from '../progression';

const { UNI } = ExerciseLaterality;
const { STRENGTH } = ExerciseType;
const { GLUTES_BACK, LOWER_BACK, THIGH_FRONT } = BodyRegion;

const squatMuscles = [LOWER_BACK, GLUTES_BACK, THIGH_FRONT];

export const LegExtensionBand = exercise('leg_extension_band');
export const LegExtensionStandard = exercise('leg_extension_standard');
export const LegExtensionProgression = progression(
  'Leg Extension',
  STRENGTH,
  [THIGH_FRONT],
  ladder([LegExtensionBand, LegExtensionStandard]),
);

export const LegExtensionSupport = exercise('leg_extension_support');
export const LegExtensionSupportProgression = progression(
  'Leg Extension Support',
  STRENGTH,
  [THIGH_FRONT],
  [LegExtensionSupport],
);

export const SquatBarbell = exercise('squat_barbell');
export const SquatBarbellProgression = progression('Squat Barbell', STRENGTH, squatMuscles, [SquatBarbell]);

export const SquatElevatedBarbell = exercise('squat_elevated_barbell');
export const SquatElevatedBarbellProgression = progression('Squat Elevated Barbell', STRENGTH, squatMuscles, [
  SquatElevatedBarbell,
]);

export class SquatElevatedStandard extends exercise('squat_elevated_standard', {
  plan: { priority: ExercisePriority.PERFORMANCE_1, difficulty: ExerciseDifficulty.MEDIUM, sets: 4 },
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    const squats = survey.answer('squats');
    this.repetitions = calculateReps(squats);
    return survey.isBasic && !survey.answer('squats_deep') && difficultyFits(this, squats);
  }
}

export class SquatElevatedGoblet extends exercise('squat_elevated_goblet', {
  repetitions: 10,
  plan: {
    priority: ExercisePriority.PERFORMANCE_1,
    difficulty: ExerciseDifficulty.HIGH,
    sets: 4,
    equipment: ['weight'],
  },
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    return survey.isBasic && !survey.answer('squats_deep') && difficultyFits(this, survey.answer('squats'));
  }
}

export const SquatElevatedProgression = progression(
  'Squat Elevated',
  STRENGTH,
  squatMuscles,
  ladder([SquatElevatedStandard, SquatElevatedGoblet]),
);

export const SquatElevatedPause = exercise('squat_elevated_pause');
export const SquatElevatedPauseProgression = progression('Squat Elevated Pause', STRENGTH, squatMuscles, [
  SquatElevatedPause,
]);

export const SquatElevatedTempo = exercise('squat_elevated_tempo');
export const SquatElevatedTempoProgression = progression('Squat Elevated Tempo', STRENGTH, squatMuscles, [
  SquatElevatedTempo,
]);

export const SquatElevatedZombie = exercise('squat_elevated_zombie');
export const SquatElevatedZombieProgression = progression('Squat Elevated Zombie', STRENGTH, squatMuscles, [
  SquatElevatedZombie,
]);

export const SquatFlossElevated = exercise('squat_floss_elevated');
export const SquatFlossStandard = exercise('squat_floss_standard');
export const SquatFlossProgression = progression(
  'Squat Floss',
  STRENGTH,
  squatMuscles,
  ladder([SquatFlossElevated, SquatFlossStandard]),
);

export const SquatFrontBarbell = exercise('squat_front_barbell');
export const SquatFrontBarbellProgression = progression('Squat Front Barbell', STRENGTH, squatMuscles, [
  SquatFrontBarbell,
]);

export const SquatFrontElevatedBarbell = exercise('squat_front_elevated_barbell');
export const SquatFrontElevatedBarbellProgression = progression(
  'Squat Front Elevated Barbell',
  STRENGTH,
  squatMuscles,
  [SquatFrontElevatedBarbell],
);

export const SquatFrontHeavyBarbell = exercise('squat_front_heavy_barbell');
export const SquatFrontHeavyBarbellProgression = progression('Squat Front Heavy Barbell', STRENGTH, squatMuscles, [
  SquatFrontHeavyBarbell,
]);

export const SquatFrontPauseBarbell = exercise('squat_front_pause_barbell');
export const SquatFrontPauseBarbellProgression = progression('Squat Front Pause Barbell', STRENGTH, squatMuscles, [
  SquatFrontPauseBarbell,
]);

export const SquatFrontTempoBarbell = exercise('squat_front_tempo_barbell');
export const SquatFrontTempoBarbellProgression = progression('Squat Front Tempo Barbell', STRENGTH, squatMuscles, [
  SquatFrontTempoBarbell,
]);

export class SquatSupport extends exercise('squat_support', {
  repetitions: 10,
  plan: { priority: ExercisePriority.PERFORMANCE_1, difficulty: ExerciseDifficulty.LOW, sets: 4 },
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    return survey.isBasic && difficultyFits(this, survey.answer('squats'));
  }
}

export class SquatStandard extends exercise('squat_standard', {
  plan: { priority: ExercisePriority.PERFORMANCE_1, difficulty: ExerciseDifficulty.MEDIUM, sets: 4 },
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    const squats = survey.answer('squats');
    this.repetitions = calculateReps(squats);
    return survey.isBasic && difficultyFits(this, squats);
  }

  override shouldBeExcluded(survey: SurveyAnswers) {
    return !survey.answer('squats_deep');
  }
}

export class SquatGobletBackpack extends exercise('squat_goblet_backpack', {
  repetitions: 10,
  plan: {
    priority: ExercisePriority.PERFORMANCE_1,
    difficulty: ExerciseDifficulty.HIGH,
    sets: 4,
    equipment: ['weight'],
  },
}) {
  override shouldBeIncluded(survey: SurveyAnswers) {
    return survey.isBasic && difficultyFits(this, survey.answer('squats'));
  }

  override shouldBeExcluded(survey: SurveyAnswers) {
    return !survey.answer('squats_deep');
  }
}

export const SquatSingleLeg = exercise('squat_single_leg', { laterality: UNI });
export const SquatPistol = exercise('squat_pistol', { laterality: UNI });

export class SquatHeavyBarbell extends exercise('squat_heavy_barbell', {
  plan: { priority: ExercisePriority.PERFORMANCE_1, highIntensityThreshold: 1.5, sets: 5 },
}) {
  override shouldBeIncluded(survey: SurveyAnswers, slot: PlanSlot = {}) {
    const tested = {
      repetitions: survey.answer('squats_max_weight_reps'),
      weight: survey.answer('squats_max_weight'),
    };
    prescribeLoad(this, survey, tested, slot, { 1: 1, 2: 1, 3: 1, 4: 1 });
    return survey.isAdvanced && matchesDays(this.id, slot);
  }

  override shouldBeExcluded(survey: SurveyAnswers) {
    return isAnyYes(survey, 'lower_back_problems', 'knee_pain', 'hip_pain');
  }

  override warmUpExercises() {
    return liftWarmUp();
  }
}

export const SquatGobletProgression = progression(
  'Squat',
  STRENGTH,
  squatMuscles,
  ladder([SquatSupport, SquatStandard, SquatGobletBackpack, SquatSingleLeg, SquatPistol, SquatHeavyBarbell]),
  'squat_goblet_progression',
);

export const SquatGobletBand = exercise('squat_goblet_band');
export const SquatGobletBandProgression = progression('Squat Goblet Band', STRENGTH, squatMuscles, [SquatGobletBand]);

export const SquatPauseBarbell = exercise('squat_pause_barbell');
export const SquatPauseBarbellProgression = progression('Squat Pause Barbell', STRENGTH, squatMuscles, [
  SquatPauseBarbell,
]);

export const SquatSingleSupport = exercise('squat_single_support', { laterality: UNI });
export const SquatSingleSupportProgression = progression('Squat Single Support', STRENGTH, squatMuscles, [
  SquatSingleSupport,
]);

export const SquatSpanish = exercise('squat_spanish');
export const SquatSpanishProgression = progression('Squat Spanish', STRENGTH, squatMuscles, [SquatSpanish]);

export const SquatTempo = exercise('squat_tempo');
export const SquatTempoProgression = progression('Squat Tempo', STRENGTH, squatMuscles, [SquatTempo]);
