import type { PhoneControls, PhoneSetup } from './types';

declare global {
  var phoneSetup: PhoneSetup;
  var phone: PhoneControls;
}

export const setup: PhoneSetup = globalThis.phoneSetup;

/** False under Jest, where the phone has no screen of its own. */
export const hasDocument = typeof document !== 'undefined';
