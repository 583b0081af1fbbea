import type { Screens } from '@/navigation/registry';
import { routes } from '@/navigation/routes';

declare module '@/navigation/params' {
  interface RouteParams {
    [routes.MINDFULNESS_SESSION]: { sessionId: string };
    /** Without `coins` the session had already paid today. */
    [routes.MINDFULNESS_END]: { coins?: number };
  }
}

export const trainingScreens: Screens = {
  [routes.TRAINING_OPTIONS]: async () => (await import('./options/ScreenTrainingOptions')).ScreenTrainingOptions,
  [routes.TRAINING_SELF_RECORD]: async () =>
    (await import('./selfRecord/first/ScreenTrainingSelfRecord')).ScreenTrainingSelfRecord,
  [routes.TRAINING_SELF_RECORD_NEW]: async () =>
    (await import('./selfRecord/ScreenTrainingSelfRecordNew')).ScreenTrainingSelfRecordNew,
  [routes.TRAINING_APPROVAL]: async () => (await import('./approval/ScreenTrainingApproval')).ScreenTrainingApproval,
  [routes.TRAINING_APPROVAL_NEW]: async () =>
    (await import('./approval/ScreenTrainingApprovalNew')).ScreenTrainingApprovalNew,
  [routes.MINDFULNESS_START]: async () => (await import('./mindfulness/ScreenMindfulnessStart')).ScreenMindfulnessStart,
  [routes.MINDFULNESS_END]: async () => (await import('./mindfulness/ScreenMindfulnessEnd')).ScreenMindfulnessEnd,
  [routes.MINDFULNESS_SESSIONS_LIST]: async () =>
    (await import('./mindfulness/list/ScreenMindfulnessSessionsList')).ScreenMindfulnessSessionsList,
  [routes.MINDFULNESS_SESSION]: async () =>
    (await import('./mindfulness/session/ScreenMindfulnessSession')).ScreenMindfulnessSession,
};
