/*
 * Builds the sets of pictures and styles that give four clients their own look. Each set is
 * written as a function and handed to `oncePerLanguage`, and the exported getters are what that
 * returns. A picture is either a single `source` or a `scene` of several drawings; `served` adds
 * the name of an entry in the served tables, which ties the drawing to a file on the operator's
 * content server. The sets differ in size, so a key found in one cannot be expected in another.
 */
import admissionTickets from 'fluentui-emoji/icons/flat/admission-tickets.svg';
import balloon from 'fluentui-emoji/icons/flat/balloon.svg';
import chequeredFlag from 'fluentui-emoji/icons/flat/chequered-flag.svg';
import compass from 'fluentui-emoji/icons/flat/compass.svg';
import construction from 'fluentui-emoji/icons/flat/construction.svg';
import gear from 'fluentui-emoji/icons/flat/gear.svg';
import manRunning from 'fluentui-emoji/icons/flat/man-running-default.svg';
import mobilePhoneWithArrow from 'fluentui-emoji/icons/flat/mobile-phone-with-arrow.svg';
import mobilePhone from 'fluentui-emoji/icons/flat/mobile-phone.svg';
import noEntry from 'fluentui-emoji/icons/flat/no-entry.svg';
import partyPopper from 'fluentui-emoji/icons/flat/party-popper.svg';
import peopleHugging from 'fluentui-emoji/icons/flat/people-hugging.svg';
import personRunning from 'fluentui-emoji/icons/flat/person-running-default.svg';
import pig from 'fluentui-emoji/icons/flat/pig.svg';
import purse from 'fluentui-emoji/icons/flat/purse.svg';
import runningShoe from 'fluentui-emoji/icons/flat/running-shoe.svg';
import spiralCalendar from 'fluentui-emoji/icons/flat/spiral-calendar.svg';
import stopwatch from 'fluentui-emoji/icons/flat/stopwatch.svg';
import sun from 'fluentui-emoji/icons/flat/sun.svg';
import warning from 'fluentui-emoji/icons/flat/warning.svg';
import wastebasket from 'fluentui-emoji/icons/flat/wastebasket.svg';
import womanRunning from 'fluentui-emoji/icons/flat/woman-running-default.svg';
import worldMap from 'fluentui-emoji/icons/flat/world-map.svg';
import halvrenCoinButton from '@/resources/pictures/brands/halvren/coin-button.svg';
import halvrenGiftCode from '@/resources/pictures/brands/halvren/gift-code.svg';
import kestraneCoinButton from '@/resources/pictures/brands/kestrane/coin-button.svg';
import kestraneGiftCode from '@/resources/pictures/brands/kestrane/gift-code.svg';
import kestraneSideArrows from '@/resources/pictures/brands/kestrane/side-arrows.svg';
import kestraneWatch from '@/resources/pictures/brands/kestrane/watch.svg';
import halvrenCoin from '@/resources/pictures/coins/halvren.svg';
import kestraneCoin from '@/resources/pictures/coins/kestrane.svg';
import merovaCoin from '@/resources/pictures/coins/merova.svg';
import tuslanCoin from '@/resources/pictures/coins/tuslan.svg';
import bagGlyph from '@/resources/pictures/glyphs/bag.svg';
import banknoteShekel from '@/resources/pictures/shared/banknote-shekel.svg';
import mapPin from '@/resources/pictures/shared/map-pin.svg';
import { HALVREN_COLOR, KESTRANE_BLUE } from '../colors';
import { brands } from '../pictures/brands';
import { COIN_BUTTON_SIZE, PULSE_COLOR, SPACED } from './measures';
import { oncePerLanguage } from './oncePerLanguage';
import { tabIcons } from './tabIcons';
import type { Picture } from './types';

/**
 * `side` becomes the style's key, so the arrows follow the writing direction: `start` is the right
 * edge in a right-to-left layout and the left edge otherwise. Both sides use the same drawing at
 * the same size, and nothing here mirrors it. The absolute position keeps them out of the flow, 7
 * percent in from the edge of their container.
 */
const sideArrows = (side: 'start' | 'end'): Picture => ({
  source: kestraneSideArrows,
  width: 39,
  height: 96,
  style: { position: 'absolute', top: 40, [side]: '7%' },
});

/**
 * The tab icons come first, so a key written below them would win over one of the same name.
 * `rightSideComponent` takes `start`, which matches its name in a right-to-left layout. The coin
 * button pairs its drawing with the served `kestraneCoinButton`, whose path has no condition on
 * client or language. `depositModalImg` has no served name, in line with `depositDone`, which
 * removes its file for KESTRANE. The coin stands three times in `modalTotalCoinsImg` because each
 * item of a scene is a drawing of its own.
 */
export const getKestraneComponents = oncePerLanguage(() => ({
  ...tabIcons(KESTRANE_BLUE),
  coinImage: { source: kestraneCoin },
  moneyBagImage: { source: banknoteShekel, width: 41, height: 22 },
  bottomLeftImage: { source: kestraneWatch, widthPercentage: 5, ratio: 0.5 },
  topBarLogo: { source: brands.KESTRANE.whiteLogo, widthPercentage: 30, ratio: 3.45, style: { marginTop: 20 } },
  coinButtonImage: { source: kestraneCoinButton, ...COIN_BUTTON_SIZE, served: 'kestraneCoinButton' },
  rightSideComponent: sideArrows('start'),
  leftSideComponent: sideArrows('end'),
  pulseCircleBackgroundColor: PULSE_COLOR,
  notEnoughStepsShoes: { scene: [runningShoe, kestraneWatch], widthPercentage: 40 },
  depositModalImg: { scene: [pig, kestraneCoin], widthPercentage: 40 },
  modalWeeklyBonusImg: { scene: [spiralCalendar, kestraneCoin], widthPercentage: 40, style: SPACED },
  modalTotalCouponsImg: { scene: [kestraneGiftCode, admissionTickets], widthPercentage: 40, style: SPACED },
  modalTotalCoinsImg: { scene: [kestraneCoin, kestraneCoin, kestraneCoin], widthPercentage: 40, style: SPACED },
  locationModalImg: { scene: [compass, mapPin], widthPercentage: 32, style: SPACED },
  deleteActiveCouponImg: { scene: [wastebasket, admissionTickets], widthPercentage: 32 },
}));

/**
 * Unlike the Kestrane set, this one passes its own bag glyph to the tab icons, and its pictures
 * have no served names, so a file on the content server is not tied to them here. A single
 * `source` sized by width needs a ratio for its height: `topBarLogo` takes 40 percent of 360, so
 * 144, and 144 / 4.16 is about 35 high. `deleteCouponImg` uses `marginStart`, so its gap changes
 * sides with the writing direction.
 */
export const getHalvrenComponents = oncePerLanguage(() => ({
  ...tabIcons(HALVREN_COLOR, bagGlyph),
  coinImage: { source: halvrenCoin },
  topBarLogo: { source: brands.HALVREN.whiteLogo, widthPercentage: 40, ratio: 4.16, style: { marginTop: 5 } },
  coinButtonImage: { source: halvrenCoinButton, ...COIN_BUTTON_SIZE },
  pulseCircleBackgroundColor: PULSE_COLOR,
  notEnoughStepsShoes: { scene: [runningShoe, stopwatch], widthPercentage: 40 },
  depositModalImg: { scene: [personRunning, halvrenCoin, chequeredFlag], widthPercentage: 40 },
  modalWeeklyBonusImg: { scene: [spiralCalendar, halvrenCoin], widthPercentage: 34 },
  modalTotalCouponsImg: { scene: [halvrenGiftCode, admissionTickets], widthPercentage: 34, style: SPACED },
  modalTotalCoinsImg: { scene: [halvrenCoin, halvrenCoin, halvrenCoin], widthPercentage: 34 },
  modalTotalMoneySavedImg: { scene: [purse, halvrenCoin], widthPercentage: 40, style: SPACED },
  modalRegistrationGiftImg: { scene: [halvrenGiftCode, partyPopper], widthPercentage: 34 },
  modalRegistrationGiftOutOfStockImg: { scene: [peopleHugging, balloon], widthPercentage: 40 },
  modalMandatoryJsImg: { scene: [construction, gear], widthPercentage: 40 },
  locationModalImg: { scene: [worldMap, mapPin], widthPercentage: 32, style: SPACED },
  deleteActiveCouponImg: { scene: [wastebasket, admissionTickets], widthPercentage: 32 },
  deleteCouponImg: { source: wastebasket, widthPercentage: 15, ratio: 1, style: { marginStart: 15 } },
  switchDeviceModalImg: { scene: [mobilePhoneWithArrow, brands.HALVREN.mark], widthPercentage: 32 },
  switchDeviceBlockedErrorIcon: { scene: [mobilePhone, noEntry], widthPercentage: 32 },
  errorPhoneIcon: { scene: [mobilePhone, warning], widthPercentage: 32 },
}));

/**
 * Sets the coin alone, without tab icons, so whoever reads this set must get other keys from
 * elsewhere or do without them.
 */
export const getMerovaComponents = oncePerLanguage(() => ({ coinImage: { source: merovaCoin } }));

/**
 * The served names lead to entries with a file for TUSLAN: `notEnoughSteps` has a path for no
 * other client, and `depositDone` gives TUSLAN a file of its own. Those entries carry 33.3 as
 * their width, while the scenes here have 36, so the two are sized separately. `btnStyle` and
 * `reverseButtons` are not pictures, so code that walks through this set cannot treat each value
 * as one.
 */
export const getTuslanComponents = oncePerLanguage(() => ({
  coinImage: { source: tuslanCoin },
  notEnoughStepsShoes: { scene: [runningShoe, sun], widthPercentage: 36, served: 'notEnoughSteps' },
  depositModalImg: { scene: [womanRunning, tuslanCoin, manRunning], widthPercentage: 36, served: 'depositDone' },
  locationModalImg: { scene: [mapPin], widthPercentage: 30 },
  deleteActiveCouponImg: { scene: [wastebasket], widthPercentage: 30, served: 'deleteActiveCoupon' },
  btnStyle: { flex: 1, borderRadius: 50 },
  reverseButtons: true,
}));
