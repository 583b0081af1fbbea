import { appTypes, getAppType } from '@/core/appTypes';
import { HALVREN_SEGMENT_ID, type SegmentId, TUSLAN_APP_SEGMENT_ID } from '@/core/segmentIds';
import {
  HALVREN_DARK_BLUE_2,
  TEXT_BLACK,
  TEXT_LIGHT_BLACK,
  TUSLAN_DARK_BLUE,
  TUSLAN_PURPLE_3,
} from '@/editions/colors';
import { FONT_EXTRA, FONT_SEMI } from '@/editions/fonts';
import { theme } from '@/editions/theme';

export interface CarouselLook {
  title: { fontFamily: string; fontSize: number; color: string };
  titleEnding?: string;
  linkColor: string;
  /** Whose wording the show-all link takes; the user's unless given. */
  linkSegmentId?: SegmentId;
  /** The wide cards and an underlined link, in place of the store's cards and a chevron. */
  isOlder?: boolean;
  /** A category's carousel asks for more coupons at its end. */
  hasPaging?: boolean;
}

const LOOKS = {
  older: {
    title: { fontFamily: FONT_EXTRA, fontSize: 18, color: theme.accentText },
    linkColor: TEXT_BLACK,
    isOlder: true,
    hasPaging: true,
  },
  pendrix: {
    title: { fontFamily: FONT_SEMI, fontSize: 21, color: theme.text },
    linkColor: TEXT_LIGHT_BLACK,
    linkSegmentId: TUSLAN_APP_SEGMENT_ID,
  },
  halvren: {
    title: { fontFamily: FONT_SEMI, fontSize: 18, color: HALVREN_DARK_BLUE_2 },
    linkColor: HALVREN_DARK_BLUE_2,
    linkSegmentId: TUSLAN_APP_SEGMENT_ID,
  },
  tuslan: {
    title: { fontFamily: FONT_SEMI, fontSize: 20, color: TUSLAN_DARK_BLUE },
    titleEnding: ':',
    linkColor: TUSLAN_PURPLE_3,
    hasPaging: true,
  },
  corvenaOrg: {
    title: { fontFamily: FONT_SEMI, fontSize: 20, color: TEXT_LIGHT_BLACK },
    titleEnding: ':',
    linkColor: TEXT_LIGHT_BLACK,
    hasPaging: true,
  },
} satisfies Record<string, CarouselLook>;

export function getCarouselLook(segmentId: SegmentId | undefined): CarouselLook {
  const appType = getAppType();
  if (appType === appTypes.TUSLAN) return LOOKS.tuslan;
  if (appType === appTypes.CORVENA_ORG) return LOOKS.corvenaOrg;
  if (segmentId === HALVREN_SEGMENT_ID) return LOOKS.halvren;
  return appType === appTypes.PENDRIX ? LOOKS.pendrix : LOOKS.older;
}
