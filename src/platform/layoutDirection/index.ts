import { locale } from '../locale';
import { hasDocument } from '../simulator/setup';
import { changePhone, readPhone } from '../simulator/state';
import type { LayoutDirection } from './types';

const readDirection = () => readPhone().isForcedRtl ?? locale.getLocales()[0]?.isRTL ?? false;
const isRtlAtStart = readDirection();

export const layoutDirection: LayoutDirection = {
  get isRtl() {
    // Without a page there is no reload, so a forced direction holds at once.
    return hasDocument ? isRtlAtStart : readDirection();
  },
  force: (isRtl) => changePhone({ isForcedRtl: isRtl }),
  toScrollOffset: (fromStart) => (isRtlAtStart ? -fromStart : fromStart),
  getMoved: ({ contentOffset }) => Math.abs(contentOffset.x),
  rootProps: { dir: isRtlAtStart ? 'rtl' : 'ltr' },
};
