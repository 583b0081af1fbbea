import type { Screens } from '@/navigation/registry';
import { routes } from '@/navigation/routes';
import type { BmiBonus } from './bmi/contract';
import type { ChallengeIds } from './challenge/progress/contract';

declare module '@/navigation/params' {
  interface RouteParams {
    [routes.BMI_RESULTS]: BmiBonus & { userBMI?: number | string };
    [routes.CHALLENGE_MEROVA]: Partial<ChallengeIds>;
    [routes.NUTRITION_GOAL_EXPLANATION]: { isShowFirstTime?: boolean; isFromNutritionHelpScreen?: boolean };
  }
}

export const healthScreens: Screens = {
  [routes.BMI]: async () => (await import('./bmi/ScreenBMI')).ScreenBMI,
  [routes.BMI_RESULTS]: async () => (await import('./bmi/ScreenBmiResults')).ScreenBmiResults,
  [routes.NUTRITION_GOAL_EXPLANATION]: async () =>
    (await import('./nutrition/ScreenNutritionGoalExplanation')).ScreenNutritionGoalExplanation,
  [routes.CHALLENGE_MEROVA]: async () =>
    (await import('./challenge/progress/ScreenChallengeMerova')).ScreenChallengeMerova,
  [routes.HISTORY]: async () => (await import('./history/ScreenHistoryMerova')).ScreenHistoryMerova,
  [routes.NUTRITION_HELP]: async () => (await import('./nutrition/ScreenNutritionHelp')).ScreenNutritionHelp,
};
