import { getIsCorvenaOrg } from '@/core/appTypes';
import { MEROVA_SEGMENT_ID, TUSLAN_APP_SEGMENT_ID } from '@/core/segmentIds';
import { MEROVA_LIGHT_BLUE_3, TUSLAN_DARK_BLUE } from '@/editions/colors';
import { getMainColorByAppType } from '@/editions/mainColor';
import { theme } from '@/editions/theme';
import type { RootStore } from '@/shell/RootStore';

/** The colour of a spinner for a segment. */
export function getSpinnerColorBySegmentId(segmentId: number | null | undefined, rootStore?: RootStore) {
  if (segmentId === MEROVA_SEGMENT_ID) return MEROVA_LIGHT_BLUE_3;
  if (segmentId === TUSLAN_APP_SEGMENT_ID) return TUSLAN_DARK_BLUE;
  // Corvena's uncoloured main colour is white, which would not show before a login brings the organisation's.
  if (getIsCorvenaOrg()) return rootStore?.userInfoStore.mainColor || theme.accentText;
  return getMainColorByAppType();
}
