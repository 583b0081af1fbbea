/*
 * Chooses the artwork of the auction screens along two separate axes. Small icons and banners
 * depend on the edition and are settled once, when `byEdition` runs at import, so components read
 * `editionPictures` as a plain constant. The large scenes depend on the segment, so
 * `getSegmentScenes` has to be called with the current id, which may still be undefined. On both
 * axes a shared default set comes first, and an entry either spreads it and overrides some keys or
 * replaces it whole.
 */
import mobilePhone from 'fluentui-emoji/icons/flat/mobile-phone.svg';
import purse from 'fluentui-emoji/icons/flat/purse.svg';
import warning from 'fluentui-emoji/icons/flat/warning.svg';
import wrappedGift from 'fluentui-emoji/icons/flat/wrapped-gift.svg';
import type { SegmentId } from '@/core/segmentIds';
import { byEdition } from '@/editions/byEdition';
import { halvrenImages } from '@/editions/pictures/halvrenImages';
import { images } from '@/editions/pictures/images';
import { bySegment } from '@/editions/segments';
import type { Scene } from '@/editions/sets/types';
import crownCorvena from '@/resources/pictures/auctions/crown-corvena.svg';
import crownTuslan from '@/resources/pictures/auctions/crown-tuslan.svg';
import gavelEnded from '@/resources/pictures/auctions/gavel-ended.svg';
import gavelGrey from '@/resources/pictures/auctions/gavel-grey.svg';
import gavelHalvren from '@/resources/pictures/auctions/gavel-halvren.svg';
import gavelTuslanEnded from '@/resources/pictures/auctions/gavel-tuslan-ended.svg';
import gavelTuslan from '@/resources/pictures/auctions/gavel-tuslan.svg';
import soldCorvena from '@/resources/pictures/auctions/sold-corvena.svg';
import soldTuslan from '@/resources/pictures/auctions/sold-tuslan.svg';
import kestraneCoin from '@/resources/pictures/coins/kestrane.svg';
import merovaCoin from '@/resources/pictures/coins/merova.svg';
import pendrixCoin from '@/resources/pictures/coins/pendrix.svg';
import tuslanCoin from '@/resources/pictures/coins/tuslan.svg';

/**
 * Serves as the default and as the base that CORVENA_ORG spreads, so a change here also reaches
 * that edition wherever it has no override. TUSLAN lists its own values and takes nothing from
 * here.
 */
const COMMON = {
  /** On white, beside the leading bid. */
  hammer: images.auctionWillStartHummer,
  /** On the strip of the leading bid. */
  stripHammer: images.auctionWhiteHummer,
  /** These two lie on a dark veil. */
  comingHammer: images.auctionWillStartHummer,
  endedHammer: gavelEnded,
  crown: images.auctionWinnerCrown,
  soldBanner: images.soldRectangle,
};

/**
 * TUSLAN uses a coloured file for `stripHammer`, while the other sets keep the white one.
 * `LeadingBid` compares that value with `images.auctionWhiteHummer` to decide on tinting, so
 * swapping the file here also changes whether it is tinted there.
 */
export const editionPictures = byEdition({
  default: COMMON,
  CORVENA_ORG: {
    ...COMMON,
    hammer: gavelGrey,
    comingHammer: images.auctionWhiteHummer,
    crown: crownCorvena,
    soldBanner: soldCorvena,
  },
  TUSLAN: {
    hammer: gavelTuslan,
    stripHammer: gavelTuslan,
    comingHammer: images.auctionWhiteHummer,
    endedHammer: gavelTuslanEnded,
    crown: crownTuslan,
    soldBanner: soldTuslan,
  },
});

/**
 * `satisfies` checks that each value is a file or a scene and still keeps the exact keys, from
 * which `SceneName` is derived. A plain `Record<string, …>` annotation would widen the keys to any
 * string.
 */
const COMMON_SCENES = {
  approveBidHammer: [images.pendrixAuctionHammer, pendrixCoin],
  emptyWallet: [images.emptyWallet],
  auctionHammerErrorImg: [images.pendrixAuctionErrorSecondHammer],
  auctionSecondHammerErrorImg: [images.pendrixAuctionErrorHammer],
  auctionsListEmptyStateImg: images.auctionsEmptyImg,
  bigPhoneImg: [mobilePhone, wrappedGift],
  hammerImage: images.auctionWillStartHummer,
} satisfies Record<string, number | Scene>;

/**
 * Replaces the second picture of `approveBidHammer` and leaves the other scenes at their defaults:
 * with `merovaCoin` the pair becomes the Pendrix hammer and the Merova coin.
 */
const withCoin = (coin: number) =>
  ({ ...COMMON_SCENES, approveBidHammer: [images.pendrixAuctionHammer, coin] }) as const;

/**
 * Derived from the default set, so a scene added there becomes a valid name here and in the record
 * type of `getSegmentScenes`.
 */
export type SceneName = keyof typeof COMMON_SCENES;

/** The large pictures of the modals and the empty list: each a file, or a scene to compose. */
export const getSegmentScenes = (segmentId: SegmentId | undefined) =>
  bySegment<Record<SceneName, number | Scene>>(segmentId, {
    default: COMMON_SCENES,
    KESTRANE: withCoin(kestraneCoin),
    MEROVA: withCoin(merovaCoin),
    TUSLAN: withCoin(tuslanCoin),
    HALVREN: {
      approveBidHammer: [gavelHalvren, halvrenImages.halvrenCoin],
      emptyWallet: [purse, warning],
      auctionHammerErrorImg: [gavelHalvren, warning],
      auctionSecondHammerErrorImg: [gavelHalvren, warning],
      auctionsListEmptyStateImg: halvrenImages.halvrenAuctionsEmptyStateImg,
      bigPhoneImg: [mobilePhone, gavelHalvren],
      hammerImage: gavelHalvren,
    },
  });
