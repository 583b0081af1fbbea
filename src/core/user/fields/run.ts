import type { AppStartData } from '@/core/startup/contract';
import { optional } from './optional';

/** What holds for this run of the app only, and is never stored. */
export const runFields = {
  appStartData: optional<AppStartData>(),
  maintenanceMode: false,
  showSelfServiceBottomBar: false,
  isPublicProfileSending: false,
  isMailingListOptInSending: false,
  modalHalvrenAppErrorIsVisible: false,
};
