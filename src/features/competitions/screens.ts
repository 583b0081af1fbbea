import type { GroupId } from '@/features/groups/contract';
import type { Screens } from '@/navigation/registry';
import { routes } from '@/navigation/routes';
import type { WinnerDetails } from './contract';
import type { CompetitionParams } from './live/StoreCompetitions';

declare module '@/navigation/params' {
  interface RouteParams {
    [routes.COMPETITIONS]: CompetitionParams;
    [routes.END_COMPETITIONS]: CompetitionParams;
    [routes.COMPETITION_DESCRIPTION]: { competitionId: number; isFromNotification?: boolean };
    [routes.EDIT_GROUP_DETAILS]: { groupId: GroupId };
    [routes.USER_DETAILS_FORM]: { competitionId: number; winnerDetails?: WinnerDetails };
  }
}

export const competitionScreens: Screens = {
  [routes.COMPETITIONS]: async () => (await import('./live/ScreenCompetitions')).ScreenCompetitions,
  [routes.END_COMPETITIONS]: async () => (await import('./ended/ScreenEndCompetitions')).ScreenEndCompetitions,
  [routes.COMPETITION_DESCRIPTION]: async () =>
    (await import('./description/ScreenCompetitionDescription')).ScreenCompetitionDescription,
  [routes.LEADERBOARD]: {
    default: async () => (await import('./leaders/ScreenLeaderboard')).LeaderboardContainer,
    CORVENA_ORG: async () => (await import('./leaders/ScreenLeaderboard')).ScreenLeaderboard,
  },
  [routes.EDIT_GROUP_DETAILS]: async () =>
    (await import('./groupPicture/ScreenEditGroupDetails')).ScreenEditGroupDetails,
  [routes.USER_DETAILS_FORM]: async () => (await import('./winner/UserDetailsFormScreen')).UserDetailsFormScreen,
  [routes.REFERRAL_COMPETITION]: async () =>
    (await import('./pages/ScreenReferralCompetition')).ScreenReferralCompetition,
  [routes.WALKING_DAY_COMPETITION]: async () =>
    (await import('./pages/ScreenWalkingDayCompetition')).ScreenWalkingDayCompetition,
};
