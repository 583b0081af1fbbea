import { optional } from '@/core/user/fields/optional';

const noDates: Partial<Record<string, string>> = {};

/** What only this phone knows, and keeps across restarts. */
export const deviceFields = {
  isDontShowPressedForModalCity: false,
  /** When the banner of each encourage type was last closed, as ISO text. */
  encourageStepsPopupsSeenDates: noDates,
  /** When the user last closed each popup, as ISO text. */
  popupsClosedAt: noDates,
  isDontShowPressedForisApproveNotificationModal: false,
  /** ISO text. */
  approveNotificationModalLastSeen: optional<string>(),
  isSeenRegistrationGiftPopup: false,
};
