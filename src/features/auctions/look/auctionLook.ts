/*
 * Works out the colours and button shapes of the auction screens in layers. The common look comes
 * from the theme and the user's segment, and an edition spreads it and replaces single entries.
 * Everything is computed anew on each call from the user store and the main colour.
 */
import type { TextStyle } from 'react-native';
import { useRootStore } from '@/core/rootStore';
import { HALVREN_SEGMENT_ID } from '@/core/segmentIds';
import { byEdition } from '@/editions/byEdition';
import {
  DARK_GREEN,
  HALVREN_COLOR,
  HALVREN_GRADIENT_COLOR_TO,
  ORANGE_1,
  TUSLAN_DARK_BLUE,
  TUSLAN_ORANGE,
  TUSLAN_PINK_1,
  TUSLAN_PINK_2,
  YELLOW_1,
  YELLOW_SAND,
} from '@/editions/colors';
import { readableOnWhite, withOpacity } from '@/editions/contrast';
import { theme } from '@/editions/theme';
import bidStepCorvena from '@/resources/pictures/auctions/bid-step-corvena.svg';
import bidStepTuslan from '@/resources/pictures/auctions/bid-step-tuslan.svg';
import { useMainColor } from '@/ui/useMainColor';

interface AuctionLook {
  bidButton: { backgroundColor: string; borderRadius: number };
  /**
   * Optional because the editions fill it differently: the common look gives a ground colour,
   * CORVENA_ORG a picture, TUSLAN a picture and a text colour.
   */
  stepButton: { backgroundColor?: string; picture?: number; color?: string };
  affiliateButton: { older: string; newer: string; border?: string };
  /** The leading-bid strip, from top to bottom. */
  strip: [string, string];
  /** The links to the business's coupons. */
  link: TextStyle;
  sprintText: string;
  winnerName: string;
  /** The ground of the user's own bids. */
  ownRow: string;
}

const PILL = 50;

/**
 * Spread over the common look one level deep, so each entry replaces the whole one. That is why
 * bidButton repeats both of its fields.
 */
const HALVREN_SEGMENT_LOOK: Partial<AuctionLook> = {
  bidButton: { backgroundColor: HALVREN_COLOR, borderRadius: 5 },
  affiliateButton: { older: HALVREN_COLOR, newer: YELLOW_SAND },
  winnerName: HALVREN_GRADIENT_COLOR_TO,
};

/** The colours of the auction screens. The edition's choice wins over the segment's. Call it in an observer. */
export function useAuctionLook(): AuctionLook {
  const { segmentId, secondaryColor } = useRootStore().userInfoStore;
  const mainColor = useMainColor();
  // The main colour is used unchanged as a ground, but goes through readableOnWhite where it
  // colours letters.
  const mainTextColor = readableOnWhite(mainColor, theme.accentText);

  // The segment's look comes last so that it wins over the entries above it; for other segments
  // the spread gets false and adds nothing. In ownRow a segment id of 0 still counts as a segment.
  const common: AuctionLook = {
    bidButton: { backgroundColor: theme.accent, borderRadius: PILL },
    stepButton: { backgroundColor: YELLOW_1 },
    affiliateButton: { older: YELLOW_SAND, newer: YELLOW_SAND },
    strip: [theme.accent, theme.accent],
    link: { color: theme.accentText, textDecorationLine: 'underline' },
    sprintText: DARK_GREEN,
    winnerName: DARK_GREEN,
    ownRow: segmentId == null ? 'rgba(78, 209, 167, 0.1)' : withOpacity(secondaryColor ?? theme.highlight, 0.2),
    ...(segmentId === HALVREN_SEGMENT_ID && HALVREN_SEGMENT_LOOK),
  };
  // Read after the segment's look is in, so both editions keep HALVREN_COLOR for that segment and
  // YELLOW_SAND for the others, while they replace newer.
  const { older } = common.affiliateButton;

  // What an edition doesn't name stays the segment's: in TUSLAN a HALVREN user gets the orange bid
  // button but keeps HALVREN_GRADIENT_COLOR_TO for the winner's name.
  return byEdition<AuctionLook>({
    default: common,
    CORVENA_ORG: {
      ...common,
      bidButton: { backgroundColor: mainColor, borderRadius: PILL },
      stepButton: { picture: bidStepCorvena },
      affiliateButton: { older, newer: ORANGE_1 },
      strip: [mainColor, mainColor],
      link: { color: mainTextColor, fontFamily: theme.fonts.semi },
      sprintText: mainTextColor,
    },
    TUSLAN: {
      ...common,
      bidButton: { backgroundColor: TUSLAN_ORANGE, borderRadius: PILL },
      stepButton: { picture: bidStepTuslan, color: TUSLAN_DARK_BLUE },
      affiliateButton: { older, newer: theme.surface, border: TUSLAN_DARK_BLUE },
      strip: [TUSLAN_PINK_2, TUSLAN_PINK_1],
      link: { color: TUSLAN_DARK_BLUE, fontFamily: theme.fonts.bold },
      sprintText: mainTextColor,
      ownRow: '#EEEDF8',
    },
  });
}
