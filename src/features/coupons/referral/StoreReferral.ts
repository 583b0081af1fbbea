import { httpCall } from '@/core/server/httpCall';
import { extraOf } from '@/core/server/refusal';
import { Load } from '@/core/state/Load';

/** The user's referral code, and what it has brought in. */
export class StoreReferral {
  readonly load = new Load('StoreReferral-getScreenData', () => httpCall('screens/referral/getData').then(extraOf));

  /** Never rejects. What an earlier visit loaded stays in sight meanwhile. */
  readonly getScreenData = () => this.load.refresh();
}
