import admissionTickets from 'fluentui-emoji/icons/flat/admission-tickets.svg';
import balloon from 'fluentui-emoji/icons/flat/balloon.svg';
import blueHeart from 'fluentui-emoji/icons/flat/blue-heart.svg';
import buildingConstruction from 'fluentui-emoji/icons/flat/building-construction.svg';
import footprints from 'fluentui-emoji/icons/flat/footprints.svg';
import gear from 'fluentui-emoji/icons/flat/gear.svg';
import mobilePhoneWithArrow from 'fluentui-emoji/icons/flat/mobile-phone-with-arrow.svg';
import mobilePhone from 'fluentui-emoji/icons/flat/mobile-phone.svg';
import noEntry from 'fluentui-emoji/icons/flat/no-entry.svg';
import partyPopper from 'fluentui-emoji/icons/flat/party-popper.svg';
import peopleHugging from 'fluentui-emoji/icons/flat/people-hugging.svg';
import purse from 'fluentui-emoji/icons/flat/purse.svg';
import runningShoe from 'fluentui-emoji/icons/flat/running-shoe.svg';
import smilingFaceWithHearts from 'fluentui-emoji/icons/flat/smiling-face-with-hearts.svg';
import spiralCalendar from 'fluentui-emoji/icons/flat/spiral-calendar.svg';
import thumbsUp from 'fluentui-emoji/icons/flat/thumbs-up-default.svg';
import warning from 'fluentui-emoji/icons/flat/warning.svg';
import wastebasket from 'fluentui-emoji/icons/flat/wastebasket.svg';
import worldMap from 'fluentui-emoji/icons/flat/world-map.svg';
import wrappedGift from 'fluentui-emoji/icons/flat/wrapped-gift.svg';
import { t } from '@/core/i18n/t';
import pendrixCoin from '@/resources/pictures/coins/pendrix.svg';
import banknoteShekel from '@/resources/pictures/shared/banknote-shekel.svg';
import coinsHeap from '@/resources/pictures/shared/coins-heap.svg';
import mapPin from '@/resources/pictures/shared/map-pin.svg';
import tickCircle from '@/resources/pictures/shared/tick-circle.svg';
import { byEdition } from '../byEdition';
import { BLACK_HEX, MAIN_GREEN_1 } from '../colors';
import { withOpacity } from '../contrast';
import { brands } from '../pictures/brands';
import { images } from '../pictures/images';
import { translateImage } from '../pictures/translateImage';
import { COIN_BUTTON_SIZE, PULSE_COLOR, SPACED } from './measures';
import { oncePerLanguage } from './oncePerLanguage';
import { tabIcons } from './tabIcons';
import type { EditionComponents, PictureName } from './types';

// Other editions take these pictures too.
const brand = byEdition({ default: brands.PENDRIX, SORVIK_LIFE: brands.SORVIK_LIFE });

const getPendrixHebrewComponents = (): EditionComponents => ({
  moneyTicketIcon: { source: banknoteShekel, width: 41, height: 22 },
  modalImgFacebookLike1: { scene: [thumbsUp, blueHeart], widthPercentage: 36, served: 'likeUs' },
  modalImgFacebookLike2: { scene: [smilingFaceWithHearts, thumbsUp], widthPercentage: 36, served: 'likeUsAgain' },
  modalTotalMoneySavedImg: { scene: [purse, banknoteShekel, footprints], widthPercentage: 40, served: 'moneySaved' },
});

const getPendrixEnglishComponents = (): EditionComponents => ({
  modalImgFacebookLike2: getPendrixHebrewComponents().modalImgFacebookLike1,
  modalTotalMoneySavedImg: { scene: [purse, banknoteShekel, footprints], widthPercentage: 40 },
});

const translated = (name: PictureName) =>
  translateImage(name, getPendrixHebrewComponents, getPendrixEnglishComponents) ?? undefined;

export const getPendrixComponents = oncePerLanguage(() => ({
  ...tabIcons(MAIN_GREEN_1),
  coinImage: { source: pendrixCoin },
  moneyBagImage: { source: banknoteShekel, width: 41, height: 22 },
  topBarLogo: { source: brand.whiteLogo, width: 103, height: 40 },
  coinButtonImage: { source: images.coinButton, ...COIN_BUTTON_SIZE },
  coinButtonImgSrc: images.coinButtonEmpty,
  coinButtonImageWithText: {
    source: images.coinButtonUpperLogo,
    caption: t('editions:coinButton.convertSteps'),
    served: 'coinButton',
    ...COIN_BUTTON_SIZE,
  },
  coinButtonUpperLogo: { source: images.coinButtonUpperLogo, ...COIN_BUTTON_SIZE },
  pulseCircleBackgroundColor: PULSE_COLOR,
  shortcutToMonthly: true,
  notEnoughStepsShoes: { scene: [runningShoe, footprints], widthPercentage: 40 },
  depositModalImg: { scene: [coinsHeap, partyPopper], widthPercentage: 40, served: 'depositDone' },
  modalWeeklyBonusImg: { scene: [spiralCalendar, pendrixCoin], widthPercentage: 34 },
  modalTotalCouponsImg: { scene: [wrappedGift, admissionTickets], widthPercentage: 34 },
  modalTotalCoinsImg: { scene: [coinsHeap, pendrixCoin, pendrixCoin], widthPercentage: 40 },
  modalMandatoryJsImg: { scene: [buildingConstruction, gear], widthPercentage: 40 },
  locationModalImg: { scene: [worldMap, mapPin], widthPercentage: 32, style: SPACED },
  deleteActiveCouponImg: { scene: [wrappedGift, tickCircle], widthPercentage: 32 },
  deleteCouponImg: { source: wastebasket, widthPercentage: 15, ratio: 1, style: { marginStart: 15 } },
  switchDeviceModalImg: { scene: [mobilePhoneWithArrow, brand.mark], widthPercentage: 32 },
  switchDeviceBlockedErrorIcon: { scene: [mobilePhone, noEntry], widthPercentage: 32 },
  errorPhoneIcon: { scene: [mobilePhone, warning], widthPercentage: 32 },
  modalRegistrationGiftImg: { scene: [wrappedGift, partyPopper], widthPercentage: 34 },
  modalRegistrationGiftOutOfStockImg: { scene: [peopleHugging, balloon], widthPercentage: 40 },
  moneyTicketIcon: translated('moneyTicketIcon'),
  modalImgFacebookLike1: translated('modalImgFacebookLike1'),
  modalImgFacebookLike2: translated('modalImgFacebookLike2'),
  modalTotalMoneySavedImg: translated('modalTotalMoneySavedImg'),
}));

export const getCorvenaOrgComponents = oncePerLanguage(() => ({
  ...getPendrixComponents(),
  deleteActiveCouponImg: {
    scene: [admissionTickets, wastebasket],
    widthPercentage: 35,
    served: 'deleteActiveCoupon',
    style: { marginTop: 20 },
  },
  btnStyle: { borderRadius: 20, borderWidth: 0, boxShadow: `0 2px 3.84px ${withOpacity(BLACK_HEX, 0.25)}` },
  cancelText: t('home:activeCouponsList:modalDeleteActiveCoupon.notRelevantButton.corvenaOrg'),
  isNoBottomComponent: true,
  reverseButtons: true,
}));
