import type { ProgramFinishedScreenData } from '@/core/startup/contract';
import type { RegistrationWizardInfo } from '@/features/signup/contract';
import { navigate, reset } from './actions';
import { routes } from './routes';

/** Shows the home tab, discarding the start or login screens. */
export const navigateToHomeNew = () => navigate(routes.BOTTOM_TAB_HOME);

/** Shows the loading screen that precedes the home. */
export const navigateToLoadingScreen = () => navigate(routes.LOADING_SCREEN);

/** Shows a public event's page. */
export const navigateToPublicEventInfo = (publicEventId: number) =>
  navigate(routes.PUBLIC_EVENT_INFO, { publicEventId });

/** Shows a group's details, which hold its settings. */
export const navigateToGroupSettings = (groupId: number) => navigate(routes.GROUP_DETAILS, { groupId });

/** Shows the settings screen. */
export const navigateToMore = () => navigate(routes.PRIVACY);

export const navigateToHelp = () => navigate(routes.HELP);

/** Shows the screen on which an administrator writes to the members. */
export const navigateToAdminMessages = () => navigate(routes.ADMIN_MESSAGES);

/** Shows the page of the business last chosen with `setBusinessId`. */
export const navigateToChooseCouponType = () => navigate(routes.CHOOSE_COUPON_TYPE);

/** Shows the last sign-up step to a Facebook user who has no account yet. */
export const navigateToRegisterStep2 = (registrationWizardInfo: RegistrationWizardInfo) =>
  navigate(routes.REGISTER_STEP_2, { registrationWizardInfo });

/** Leaves only the screen that says the organisation's programme has ended. */
export const navigateToBlockSegmentMode = (params: { programFinishedScreenData?: ProgramFinishedScreenData | null }) =>
  reset(routes.BLOCK_SEGMENT, params);

/** Leaves only the maintenance screen, with the server's own words. */
export const navigateToMaintenanceMode = (params: { headLine?: string; textMessage?: string }) =>
  reset(routes.MAINTENANCE_MODE, params);
