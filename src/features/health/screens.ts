import type { Screens } from '@/navigation/registry';
import { routes } from '@/navigation/routes';
import type { BmiBonus } from './bmi/contract';

declare module '@/navigation/params' {
  interface RouteParams {
    [routes.BMI_RESULTS]: BmiBonus & { userBMI?: number | string };
    [routes.NUTRITION_GOAL_EXPLANATION]: { isShowFirstTime?: boolean; isFromNutritionHelpScreen?: boolean };
  }
}

export const healthScreens: Screens = {
  [routes.BMI]: async () => (await import('./bmi/ScreenBMI')).ScreenBMI,
  [routes.BMI_RESULTS]: async () => (await import('./bmi/ScreenBmiResults')).ScreenBmiResults,
  [routes.NUTRITION_GOAL_EXPLANATION]: async () =>
    (await import('./nutrition/ScreenNutritionGoalExplanation')).ScreenNutritionGoalExplanation,
  [routes.NUTRITION_HELP]: async () => (await import('./nutrition/ScreenNutritionHelp')).ScreenNutritionHelp,
};
