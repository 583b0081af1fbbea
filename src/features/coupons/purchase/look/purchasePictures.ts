/*
 * Maps each picture name of the purchase modals to a scene, which is a short list of pictures. The
 * `pendrix` table is complete and defines which names exist; `sets` holds only what a segment
 * shows differently. `getPurchasePicture` looks in the segment's set first and falls back to
 * `pendrix`, so each valid name yields a scene. For example, `errorModalImg` gives a ticket and a
 * warning in TUSLAN, but the plain warning in MEROVA, whose set has no such entry.
 */
import bank from 'fluentui-emoji/icons/flat/bank.svg';
import checkMarkButton from 'fluentui-emoji/icons/flat/check-mark-button.svg';
import confettiBall from 'fluentui-emoji/icons/flat/confetti-ball.svg';
import convenienceStore from 'fluentui-emoji/icons/flat/convenience-store.svg';
import deliveryTruck from 'fluentui-emoji/icons/flat/delivery-truck.svg';
import flexedBiceps from 'fluentui-emoji/icons/flat/flexed-biceps-default.svg';
import footprints from 'fluentui-emoji/icons/flat/footprints.svg';
import globe from 'fluentui-emoji/icons/flat/globe-showing-europe-africa.svg';
import heartHands from 'fluentui-emoji/icons/flat/heart-hands-default.svg';
import hourglassDone from 'fluentui-emoji/icons/flat/hourglass-done.svg';
import locked from 'fluentui-emoji/icons/flat/locked.svg';
import noEntry from 'fluentui-emoji/icons/flat/no-entry.svg';
import parcel from 'fluentui-emoji/icons/flat/package.svg';
import partyPopper from 'fluentui-emoji/icons/flat/party-popper.svg';
import purse from 'fluentui-emoji/icons/flat/purse.svg';
import roundPushpin from 'fluentui-emoji/icons/flat/round-pushpin.svg';
import runningShoe from 'fluentui-emoji/icons/flat/running-shoe.svg';
import seedling from 'fluentui-emoji/icons/flat/seedling.svg';
import shoppingBags from 'fluentui-emoji/icons/flat/shopping-bags.svg';
import shoppingCart from 'fluentui-emoji/icons/flat/shopping-cart.svg';
import sparkles from 'fluentui-emoji/icons/flat/sparkles.svg';
import spiralCalendar from 'fluentui-emoji/icons/flat/spiral-calendar.svg';
import sportsMedal from 'fluentui-emoji/icons/flat/sports-medal.svg';
import ticket from 'fluentui-emoji/icons/flat/ticket.svg';
import warning from 'fluentui-emoji/icons/flat/warning.svg';
import worldMap from 'fluentui-emoji/icons/flat/world-map.svg';
import wrappedGift from 'fluentui-emoji/icons/flat/wrapped-gift.svg';
import type { SegmentId } from '@/core/segmentIds';
import { images } from '@/editions/pictures/images';
import { bySegment } from '@/editions/segments';
import type { Scene } from '@/editions/sets/types';
import halvrenCoin from '@/resources/pictures/coins/halvren.svg';
import kestraneCoin from '@/resources/pictures/coins/kestrane.svg';
import merovaCoin from '@/resources/pictures/coins/merova.svg';
import pendrixCoin from '@/resources/pictures/coins/pendrix.svg';
import tuslanCoin from '@/resources/pictures/coins/tuslan.svg';

/**
 * The base scenes, and the fallback for every segment, so an entry may not be removed while a
 * modal still asks for it. Position in a scene counts: the `undefined` in `notEnoughCoinsModalImg`
 * leaves the second place empty and keeps the footprints third. The spelling `citerion` is shared
 * with the keys in `getNotMetContent`, so both have to change together. `parcel` is the file
 * package.svg, as `package` is a reserved word in modules.
 */
const pendrix = {
  notEnoughCoinsModalImg: [images.emptyWallet, undefined, footprints],
  outOfStockModalImg: [shoppingCart, hourglassDone],
  afterPurchaseModalImg: [images.viCircle, partyPopper],
  purchaseErrorModalImg: [images.lockedGift],
  errorModalImg: [warning],
  confirmationModalImg: [ticket, pendrixCoin],
  clockModalImg: [images.clockWithGift],
  citerionNotMetImg: [runningShoe, footprints],
  citerionNotMetNotEnoughDaysImg: [spiralCalendar, runningShoe],
  challengeCouponAlreadyPurchasedImg: [sportsMedal, checkMarkButton],
  victoryFlagImg: [images.victoryFlag, images.trophy, partyPopper],
  outOfStockCorvenaOrgImg: [shoppingBags, hourglassDone],
  outOfStockSelfServiceImg: [parcel, hourglassDone],
  farFromStoreImg: [worldMap, roundPushpin, convenienceStore],
  blockedImg: [convenienceStore, noEntry],
  outOfBudgetImg: [bank, hourglassDone],
  giftImg: [wrappedGift, sparkles],
  celebrationImg: [wrappedGift, partyPopper, confettiBall],
  basketImg: [wrappedGift, partyPopper, confettiBall],
  donationImg: [heartHands, images.heart],
  donationThanksImg: [globe, images.heart, seedling],
  orderImg: [parcel, deliveryTruck, checkMarkButton],
  fitCreditImg: [images.CreditCardIcon, flexedBiceps, sparkles],
} satisfies Record<string, Scene>;

/**
 * Works because `pendrix` is checked with `satisfies` and not annotated: an annotation as
 * `Record<string, Scene>` would widen this type to plain `string`, and misspelled names would then
 * compile.
 */
export type PurchasePictureName = keyof typeof pendrix;

/**
 * An entry here replaces the whole base scene; the two are not merged. MEROVA's
 * `outOfStockModalImg` shows the gift and the hourglass, without the base's shopping cart. The
 * empty `default` set leaves every name to `pendrix`. A picture name that `pendrix` lacks is a
 * type error here, but the segment keys are checked as plain strings only, so take care with their
 * spelling.
 */
const sets = {
  default: {},
  KESTRANE: {
    notEnoughCoinsModalImg: [purse, kestraneCoin],
    outOfStockModalImg: [shoppingBags, hourglassDone],
    afterPurchaseModalImg: [checkMarkButton, confettiBall],
    confirmationModalImg: [ticket, kestraneCoin],
  },
  HALVREN: {
    notEnoughCoinsModalImg: [purse, runningShoe],
    outOfStockModalImg: [convenienceStore, hourglassDone],
    afterPurchaseModalImg: [checkMarkButton, sparkles],
    purchaseErrorModalImg: [wrappedGift, locked],
    confirmationModalImg: [ticket, halvrenCoin],
  },
  MEROVA: {
    notEnoughCoinsModalImg: [images.emptyWallet, undefined, images.heartIconMerovaReferral],
    outOfStockModalImg: [wrappedGift, hourglassDone],
    purchaseErrorModalImg: [images.lockedGift, undefined, images.heartIconMerovaReferral],
    confirmationModalImg: [ticket, merovaCoin],
  },
  TUSLAN: {
    notEnoughCoinsModalImg: [purse, footprints, tuslanCoin],
    outOfStockModalImg: [parcel, noEntry],
    afterPurchaseModalImg: [ticket, checkMarkButton, partyPopper],
    errorModalImg: [ticket, warning],
    confirmationModalImg: [shoppingBags, ticket],
  },
} satisfies Record<string, Partial<Record<PurchasePictureName, Scene>>>;

/** A picture of the purchase modals, from the segment's set where it has one of its own. */
export const getPurchasePicture = (segmentId: SegmentId | undefined, name: PurchasePictureName): Scene =>
  bySegment<Partial<Record<PurchasePictureName, Scene>>>(segmentId, sets)[name] ?? pendrix[name];
