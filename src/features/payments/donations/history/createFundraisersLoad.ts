import { setActiveFundraiser, setPastFundraisers } from '@/core/actions/slices/donations';
import { httpCall } from '@/core/server/httpCall';
import { Load } from '@/core/state/Load';
import type { RootStore } from '@/shell/RootStore';

/** Brings the open fundraiser and those that have ended to the action store. */
export const createFundraisersLoad = ({ reduxStore }: RootStore) =>
  new Load(
    'getFundraisingInfo',
    () => httpCall('fundraising/getinfo'),
    ({ activeFundraiser, pastFundraisers }) => {
      reduxStore.dispatch(setActiveFundraiser(activeFundraiser ?? null));
      reduxStore.dispatch(setPastFundraisers(pastFundraisers ?? []));
    },
  );
