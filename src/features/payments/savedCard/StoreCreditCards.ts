import { makeAutoObservable } from 'mobx';
import { httpCall } from '@/core/server/httpCall';
import { throwIfRefused } from '@/core/server/refusal';
import { createStoreContext } from '@/core/state/createStoreContext';
import { Load } from '@/core/state/Load';
import { OneAtATime } from '@/core/state/OneAtATime';

/** The card that the server keeps for later purchases. */
export class StoreCreditCards {
  lastFourDigits: string | null | undefined = undefined;

  readonly load = new Load(
    'getScreenData creditCards',
    () => httpCall('screens/creditCards/getData'),
    ({ lastFourDigits }) => {
      this.lastFourDigits = lastFourDigits;
    },
  );

  readonly deleteCreditCard = new OneAtATime('deleteCreditCard', async () => {
    throwIfRefused(await httpCall('screens/creditCards/deleteCreditCard'));
    this.lastFourDigits = undefined;
  });

  constructor() {
    makeAutoObservable(this);
  }

  onMount() {
    void this.load.run();
  }
}

export const [CreditCardsStoreProvider, useCreditCardsStore] = createStoreContext(() => new StoreCreditCards());
