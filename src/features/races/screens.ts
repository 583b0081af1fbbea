/*
 * Connects the race routes to their screens and declares what some of them receive. The type half
 * merges into the app's RouteParams, and the other half is a table of loaders that import a
 * screen's module when called. A route's key in the two halves must be the same constant, or the
 * parameters and the screen drift apart.
 */
import type { Screens } from '@/navigation/registry';
import { routes } from '@/navigation/routes';
import type { Heat, OfRace, RaceGift, Registration } from './contract';

/**
 * The approval screen gets the registration together with the full chosen heat.
 */
export type ApprovalParams = Registration & { selectedHeat: Heat };
/**
 * The pre-message screen passes this object on unchanged, and the count-in reads heatGoal from it
 * for its title.
 */
export type StartupParams = OfRace & { heatGoal: number };

/**
 * Declaration merging adds these keys to the interface for the type checker and produces no code.
 * Routes listed in the table but not here, such as DURING_RACE, have no parameters declared in
 * this block.
 */
declare module '@/navigation/params' {
  interface RouteParams {
    [routes.REGISTER_TO_RACE_FINAL]: ApprovalParams;
    [routes.RACE_GIFT_DESCRIPTION]: RaceGift & { isWithBackButton?: boolean };
    [routes.RACE_STARTUP_INFO]: OfRace & { isWithBackButton?: boolean };
    [routes.RACE_STARTUP_PRE_MESSAGE]: StartupParams;
    [routes.RACE_STARTUP_FINAL]: StartupParams;
    [routes.RACE_STARTUP_ANIMATION]: StartupParams;
    [routes.RACE_HEAT_SUMMARY]: OfRace;
    [routes.RACE_SUMMARY]: OfRace;
  }
}

/**
 * Each loader resolves to the component itself, not to its module, which is why the named export
 * is picked after the await. Renaming a screen means changing its name here as well.
 */
export const raceScreens: Screens = {
  [routes.REGISTER_TO_RACE_DESCRIPTION]: async () =>
    (await import('./description/ScreenRegisterToRaceDescription')).ScreenRegisterToRaceDescription,
  [routes.REGISTER_TO_RACE_CHOOSE_HEAT]: async () =>
    (await import('./heats/ScreenRegisterToRaceChooseHeat')).ScreenRegisterToRaceChooseHeat,
  [routes.REGISTER_TO_RACE_FINAL]: async () =>
    (await import('./approval/ScreenRegisterToRaceFinal')).ScreenRegisterToRaceFinal,
  [routes.RACE_GIFT_DESCRIPTION]: async () =>
    (await import('./approval/ScreenRaceGiftDescription')).ScreenRaceGiftDescription,
  [routes.RACE_STARTUP_INFO]: async () => (await import('./startup/ScreenRaceStartupInfo')).ScreenRaceStartupInfo,
  [routes.RACE_STARTUP_PRE_MESSAGE]: async () => (await import('./startup/PreStartupMessage')).PreStartupMessage,
  [routes.RACE_STARTUP_FINAL]: async () => (await import('./startup/ScreenRaceStartupFinal')).ScreenRaceStartupFinal,
  [routes.RACE_STARTUP_ANIMATION]: async () =>
    (await import('./startup/ScreenRaceStartupAnimation')).ScreenRaceStartupAnimation,
  [routes.DURING_RACE]: async () => (await import('./run/ScreenDuringRace')).ScreenDuringRace,
  [routes.RACE_HEAT_SUMMARY]: async () =>
    (await import('./heatSummary/ScreenMemberHeatSummary')).ScreenMemberHeatSummary,
  [routes.RACE_SUMMARY]: async () => (await import('./summary/ScreenRaceSummary')).ScreenRaceSummary,
  [routes.ORGANIZATION_RACE]: async () =>
    (await import('./organization/ScreenOrganizationRace')).ScreenOrganizationRace,
};
