import { use } from 'react';
import { ScrollView } from 'react-native';
import { isIos } from '../device';
import { layoutDirection } from '../layoutDirection';
import type { UsePressRetention } from './types';

// oxlint-disable-next-line project/logical-sides -- React Native knows no start and end here
const ANYWHERE_IN_ITS_LINE = { left: 1e5, right: 1e5 };

/**
 * Right to left, React Native looks for what stands in a sideways scrolling row of an iPhone in another place, and gives up
 * a press there whose finger moves, if only by a hair.
 */
export const usePressRetention: UsePressRetention = () => {
  const isInSidewaysRow = use(ScrollView.Context)?.horizontal;
  return isInSidewaysRow && isIos() && layoutDirection.isRtl ? ANYWHERE_IN_ITS_LINE : undefined;
};
