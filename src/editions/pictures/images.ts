import blueHeart from 'fluentui-emoji/icons/flat/blue-heart.svg';
import chequeredFlag from 'fluentui-emoji/icons/flat/chequered-flag.svg';
import crown from 'fluentui-emoji/icons/flat/crown.svg';
import hourglassNotDone from 'fluentui-emoji/icons/flat/hourglass-not-done.svg';
import personRunning from 'fluentui-emoji/icons/flat/person-running-default.svg';
import redHeart from 'fluentui-emoji/icons/flat/red-heart.svg';
import star from 'fluentui-emoji/icons/flat/star.svg';
import sunflower from 'fluentui-emoji/icons/flat/sunflower.svg';
import trophy from 'fluentui-emoji/icons/flat/trophy.svg';
import corvenaGroupDetails from '@/resources/pictures/brands/corvena_org/group-details.svg';
import corvenaGroup from '@/resources/pictures/brands/corvena_org/group.svg';
import kestraneCoinButtonEmpty from '@/resources/pictures/brands/kestrane/coin-button-empty.svg';
import kestraneCoinButton from '@/resources/pictures/brands/kestrane/coin-button.svg';
import merovaGroup from '@/resources/pictures/brands/merova/group.svg';
import pendrixCoinButtonEmpty from '@/resources/pictures/brands/pendrix/coin-button-empty.svg';
import pendrixCoinButtonUpperLogo from '@/resources/pictures/brands/pendrix/coin-button-upper-logo.svg';
import pendrixCoinButton from '@/resources/pictures/brands/pendrix/coin-button.svg';
import sorvikCoinButtonEmpty from '@/resources/pictures/brands/sorvik_life/coin-button-empty.svg';
import sorvikCoinButtonUpperLogo from '@/resources/pictures/brands/sorvik_life/coin-button-upper-logo.svg';
import sorvikCoinButton from '@/resources/pictures/brands/sorvik_life/coin-button.svg';
import halvrenCoin from '@/resources/pictures/coins/halvren.svg';
import kestraneCoin from '@/resources/pictures/coins/kestrane.svg';
import merovaCoin from '@/resources/pictures/coins/merova.svg';
import tuslanCoin from '@/resources/pictures/coins/tuslan.svg';
import closeGlyph from '@/resources/pictures/glyphs/close.svg';
import dotsGlyph from '@/resources/pictures/glyphs/dots.svg';
import homeGlyph from '@/resources/pictures/glyphs/home.svg';
import personAddGlyph from '@/resources/pictures/glyphs/person-add.svg';
import phoneGlyph from '@/resources/pictures/glyphs/phone.svg';
import stepsGlyph from '@/resources/pictures/glyphs/steps.svg';
import auctionError from '@/resources/pictures/shared/auction-error.svg';
import auctionWarning from '@/resources/pictures/shared/auction-warning.svg';
import auctionsEmpty from '@/resources/pictures/shared/auctions-empty.svg';
import avatar from '@/resources/pictures/shared/avatar.svg';
import clockWithGift from '@/resources/pictures/shared/clock-with-gift.svg';
import coinsHeap from '@/resources/pictures/shared/coins-heap.svg';
import creditCardLock from '@/resources/pictures/shared/credit-card-lock.svg';
import creditCard from '@/resources/pictures/shared/credit-card.svg';
import emptyLiked from '@/resources/pictures/shared/empty-liked.svg';
import emptyPurchased from '@/resources/pictures/shared/empty-purchased.svg';
import emptyWallet from '@/resources/pictures/shared/empty-wallet.svg';
import gavelWhite from '@/resources/pictures/shared/gavel-white.svg';
import gavel from '@/resources/pictures/shared/gavel.svg';
import giftCodeAccepted from '@/resources/pictures/shared/gift-code-accepted.svg';
import giftCodeError from '@/resources/pictures/shared/gift-code-error.svg';
import giftCode from '@/resources/pictures/shared/gift-code.svg';
import groupDetails from '@/resources/pictures/shared/group-details.svg';
import groupMember from '@/resources/pictures/shared/group-member.svg';
import group from '@/resources/pictures/shared/group.svg';
import gymPassLogo from '@/resources/pictures/shared/gym-pass-logo.svg';
import gymPass from '@/resources/pictures/shared/gym-pass.svg';
import lockedGift from '@/resources/pictures/shared/locked-gift.svg';
import medalWhite from '@/resources/pictures/shared/medal-white.svg';
import selfRecord from '@/resources/pictures/shared/self-record.svg';
import smallPhone from '@/resources/pictures/shared/small-phone.svg';
import soldStamp from '@/resources/pictures/shared/sold-stamp.svg';
import starsLeft from '@/resources/pictures/shared/stars-left.svg';
import starsRight from '@/resources/pictures/shared/stars-right.svg';
import tickCircle from '@/resources/pictures/shared/tick-circle.svg';
import { byEdition } from '../byEdition';

/** Pictures that several features draw, as sources for `CommonImage`. Glyphs are one colour and take a `tintColor`. */
export const images = {
  // Controls
  closeIcon: closeGlyph,
  extraDots: dotsGlyph,

  // Coins and rewards
  coinButton: byEdition({ default: pendrixCoinButton, KESTRANE: kestraneCoinButton, SORVIK_LIFE: sorvikCoinButton }),
  coinButtonEmpty: byEdition({
    default: pendrixCoinButtonEmpty,
    KESTRANE: kestraneCoinButtonEmpty,
    SORVIK_LIFE: sorvikCoinButtonEmpty,
  }),
  coinButtonUpperLogo: byEdition({ default: pendrixCoinButtonUpperLogo, SORVIK_LIFE: sorvikCoinButtonUpperLogo }),
  coinsImage: byEdition({
    default: coinsHeap,
    KESTRANE: kestraneCoin,
    HALVREN: halvrenCoin,
    MEROVA: merovaCoin,
    TUSLAN: tuslanCoin,
  }),
  star,
  starsLeft,
  starsRight,
  trophy,
  victoryFlag: chequeredFlag,
  whiteMedal: medalWhite,
  heart: redHeart,
  viCircle: tickCircle,

  // Coupons, payments and gift codes
  emptyWallet,
  emptyLikedImg: emptyLiked,
  emptyPurchasedImg: emptyPurchased,
  lockedGift,
  clockWithGift,
  giftCode,
  giftCodeErrorImg: giftCodeError,
  giftCodePopup: giftCodeAccepted,
  CreditCardIcon: creditCard,
  creditCardLock,
  groupRun: personRunning,
  flower: sunflower,
  soon: hourglassNotDone,
  gymPass,
  gymPassLogo,

  // Auctions
  auctionsEmptyImg: auctionsEmpty,
  auctionWhiteHummer: gavelWhite,
  auctionWillStartHummer: gavel,
  auctionWinnerCrown: crown,
  pendrixAuctionHammer: gavel,
  pendrixAuctionErrorHammer: auctionError,
  pendrixAuctionErrorSecondHammer: auctionWarning,
  soldRectangle: soldStamp,
  smallPhoneIcon: smallPhone,

  // Groups
  groupDetailsHands: byEdition({ default: groupDetails, CORVENA_ORG: corvenaGroupDetails }),
  groupIconCommunity: byEdition({ default: group, MEROVA: merovaGroup, CORVENA_ORG: corvenaGroup }),
  groupJoinUser: personAddGlyph,
  groupMemberGreen: groupMember,
  stepsBlack: stepsGlyph,

  // Personal details and settings
  phone: phoneGlyph,
  home: homeGlyph,
  user: avatar,

  // Others
  heartIconMerovaReferral: blueHeart,
  trainingSelfRecordNewIcon: selfRecord,
};
