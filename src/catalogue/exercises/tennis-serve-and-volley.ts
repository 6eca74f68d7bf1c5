import { BodyRegion } from '../../model/BodyRegion';
import { ExerciseType } from '../../model/ExerciseType';
import { exercise } from '../exercise';
import { ladder } from '../ladder';
import { everyMuscle, footworkMuscles } from '../muscles';
import { progression } from '../progression';

const { SKILL_TENNIS } = ExerciseType;
const {
  ABDOMINALS_FRONT,
  ABDOMINALS_SIDE,
  CHEST,
  FOOT_SOLE,
  FOREARM,
  GLUTES_BACK,
  GLUTES_OUTER,
  LOWER_BACK,
  LOWER_LEG_CALF,
  LOWER_LEG_SHIN,
  SHOULDER_BACK,
  SHOULDER_FRONT,
  SHOULDER_OUTER,
  THIGH_BACK,
  THIGH_FRONT,
  THIGH_INNER,
  THIGH_OUTER,
  UPPER_ARM_BACK,
  UPPER_ARM_FRONT,
  UPPER_BACK,
} = BodyRegion;

const returnMuscles = [
  UPPER_ARM_BACK,
  UPPER_BACK,
  SHOULDER_FRONT,
  SHOULDER_BACK,
  SHOULDER_OUTER,
  UPPER_ARM_FRONT,
  FOREARM,
  CHEST,
  LOWER_BACK,
  ABDOMINALS_FRONT,
  ABDOMINALS_SIDE,
  GLUTES_BACK,
  GLUTES_OUTER,
  THIGH_FRONT,
  THIGH_BACK,
  THIGH_INNER,
  THIGH_OUTER,
  LOWER_LEG_SHIN,
  LOWER_LEG_CALF,
  FOOT_SOLE,
];

export const BackhandForehandVolleyStandard = exercise('backhand_forehand_volley_standard');
export const BackhandForehandVolleyStandardProgression = progression(
  'Backhand Forehand Volley Standard',
  SKILL_TENNIS,
  footworkMuscles,
  [BackhandForehandVolleyStandard],
);

export const BackhandVolleyBalance = exercise('backhand_volley_balance');
export const BackhandVolleyBalanceProgression = progression('Backhand Volley Balance', SKILL_TENNIS, footworkMuscles, [
  BackhandVolleyBalance,
]);

export const BackhandVolleyStandard = exercise('backhand_volley_standard');
export const BackhandVolleyStandardProgression = progression(
  'Backhand Volley Standard',
  SKILL_TENNIS,
  footworkMuscles,
  [BackhandVolleyStandard],
);

export const ForehandtoBackhandVolleyStandard = exercise('forehand_to_backhand_volley_standard');
export const ForehandtoBackhandVolleyPartner = exercise('forehand_to_backhand_volley_partner');
export const ForehandtoBackhandVolleyPartnerFast = exercise('forehand_to_backhand_volley_partner_fast');
export const ForehandtoBackhandProgression = progression(
  'Forehand to Backhand',
  SKILL_TENNIS,
  footworkMuscles,
  ladder([ForehandtoBackhandVolleyStandard, ForehandtoBackhandVolleyPartner, ForehandtoBackhandVolleyPartnerFast]),
);

export const ForehandVolleyBalance = exercise('forehand_volley_balance');
export const ForehandVolleyBalanceProgression = progression('Forehand Volley Balance', SKILL_TENNIS, footworkMuscles, [
  ForehandVolleyBalance,
]);

export const ForehandVolleyStandard = exercise('forehand_volley_standard');
export const ForehandVolleyStandardProgression = progression(
  'Forehand Volley Standard',
  SKILL_TENNIS,
  footworkMuscles,
  [ForehandVolleyStandard],
);

export const ReturnBackhandPreparation = exercise('return_backhand_preparation');
export const ReturnBackhandCrossover = exercise('return_backhand_crossover');
export const ReturnBackhandProgression = progression(
  'Return Backhand',
  SKILL_TENNIS,
  returnMuscles,
  ladder([ReturnBackhandPreparation, ReturnBackhandCrossover]),
);

export const ReturnForehandPreparation = exercise('return_forehand_preparation');
export const ReturnForehandCrossover = exercise('return_forehand_crossover');
export const ReturnForehandProgression = progression(
  'Return Forehand',
  SKILL_TENNIS,
  returnMuscles,
  ladder([ReturnForehandPreparation, ReturnForehandCrossover]),
);

export const ServeBackhandDefense = exercise('serve_backhand_defense');
export const ServeBackhandDefenseProgression = progression('Serve Backhand Defense', SKILL_TENNIS, everyMuscle, [
  ServeBackhandDefense,
]);

export const ServeBall = exercise('serve_ball');
export const ServeBallProgression = progression('Serve Ball', SKILL_TENNIS, everyMuscle, [ServeBall]);

export const ServeForehandDefense = exercise('serve_forehand_defense');
export const ServeForehandDefenseProgression = progression('Serve Forehand Defense', SKILL_TENNIS, everyMuscle, [
  ServeForehandDefense,
]);

export const ServeForehandOffense = exercise('serve_forehand_offense');
export const ServeForehandOffenseProgression = progression('Serve Forehand Offense', SKILL_TENNIS, everyMuscle, [
  ServeForehandOffense,
]);

export const ServeWarmup = exercise('serve_warmup');
export const ServeWarmupProgression = progression(
  'Serve Warmup',
  SKILL_TENNIS,
  [SHOULDER_FRONT, SHOULDER_BACK, SHOULDER_OUTER, UPPER_BACK],
  [ServeWarmup],
);
