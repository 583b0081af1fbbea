import { analyticsEvents } from '@/core/analytics/analyticsEvents';
import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { getIsCorvenaOrg } from '@/core/appTypes';
import { t } from '@/core/i18n/t';
import { getClientName } from '@/editions/appName';
import { byEdition } from '@/editions/byEdition';
import { images } from '@/editions/pictures/images';
import { navigate } from '@/navigation/actions';
import { type Route, routes } from '@/navigation/routes';
import { hasEditionCloseButton } from '@/ui/modals/closeButtons';
import type { SimpleModalProps } from '@/ui/modals/SimpleModal';
import { isDonation } from '../../catalogue/activationTypes';
import { getCriterionModal } from '../criterion/getCriterionModal';
import type { PurchasePictureName } from '../look/purchasePictures';
import type { StoreCouponInfo } from '../StoreCouponInfo';
import type { Refusal } from './checkErrorCode';
import { EarlierPurchases } from './EarlierPurchases';
import { getModalIsFarOrNoLocationMode, modalIsFarOrNoLocationModes } from './proximity';

export interface RefusalContent extends Omit<SimpleModalProps, 'isVisible' | 'mainImage'> {
  picture: PurchasePictureName;
  /** Runs after the modal has closed, whichever way it was closed. */
  onClosed?: () => void;
}

/** The three that are not in the table have a frame of their own. */
type PlainRefusal = Exclude<Refusal, 'personalDetails' | 'notEligibleHalvren' | 'notEligibleTuslan'>;

const withCloseButton = hasEditionCloseButton()
  ? {}
  : { closeButtonImg: images.closeIcon, closeButtonWidthPercentageValue: 5 };

const FAR_TEXTS = {
  [modalIsFarOrNoLocationModes.IS_FAR_AWAY]: 'farAway',
  [modalIsFarOrNoLocationModes.NO_PERMISSION]: 'noPermission',
  [modalIsFarOrNoLocationModes.NO_LOCATION]: 'noLocation',
} as const;

/** Where the edition shows its other offers. Merova has no store: they are on its home. */
const getOffersRoute = () =>
  byEdition<Route>({ default: routes.FIND_COUPONS, TUSLAN: routes.FIND_COUPONS_NEW, MEROVA: routes.BOTTOM_TAB_HOME });

function getDescriptionToApply({ isRace, description }: { isRace?: boolean; description: string }) {
  if (getIsCorvenaOrg()) return t('CorvenaOrg:couponInfo:modalNotEnoughCoins.body');
  return isRace ? t('Halvren:Race:modalNotEnoughCoins.body') : description;
}

/** What the not-enough-coins modal says; `isRace` for a purchase that belongs to a race. */
export const getNotEnoughCoinsModal = (segmentId: number | null | undefined, isRace?: boolean): RefusalContent => ({
  picture: 'notEnoughCoinsModalImg',
  title: t('couponInfo:modalNotEnoughCoins.title'),
  description: getDescriptionToApply({ isRace, description: t('couponInfo:modalNotEnoughCoins.body') }),
  okText: t('couponInfo:modalNotEnoughCoins.Btn', null, segmentId),
});

/** What each refusal's modal shows. Every button closes it. */
export const refusalModals: Record<PlainRefusal, (store: StoreCouponInfo) => RefusalContent> = {
  criterionNotMet: (store) => getCriterionModal(store, false),
  alreadyPurchased: (store) => getCriterionModal(store, true),

  notEnoughCoins: ({ rootStore, params, coupon }) => ({
    ...getNotEnoughCoinsModal(rootStore.userInfoStore.segmentId, params.isFromPostRaceCouponPopup),
    ...(coupon && isDonation(coupon) && { description: t('couponInfo:modalNotEnoughCoins.donation') }),
  }),

  outOfStock({ rootStore }) {
    const { segmentId, isSelfServiceSegment } = rootStore.userInfoStore;
    const prefix = getIsCorvenaOrg() ? 'CorvenaOrg:couponInfo' : 'couponInfo';
    const corvenaPicture = isSelfServiceSegment ? 'outOfStockSelfServiceImg' : 'outOfStockCorvenaOrgImg';
    return {
      picture: getIsCorvenaOrg() ? corvenaPicture : 'outOfStockModalImg',
      title: t(`${prefix}:modalOutOfStock.title`, null, segmentId),
      description: t(`${prefix}:modalOutOfStock.body`, null, segmentId),
      okText: t('couponInfo:modalOutOfStock.okButton', null, segmentId),
      onOkPress: () => navigate(getOffersRoute()),
      cancelText: t('couponInfo:modalOutOfStock.cancelButton'),
      onClosed: () => sendAnalyticsEvent(analyticsEvents.COUPON_INFO_MODAL_OUT_OF_STOCK),
    };
  },

  purchaseError: ({ extraInfo: { purchases } }) => ({
    picture: purchases?.length ? 'clockModalImg' : 'purchaseErrorModalImg',
    title: t('couponInfo:modalPurchaseError.title'),
    description: t('couponInfo:modalPurchaseError.body'),
    bottomComponent: purchases?.length ? <EarlierPurchases purchases={purchases} /> : null,
    okText: t('couponInfo:modalError.okButton'),
  }),

  farOrNoLocation(store) {
    const texts = FAR_TEXTS[getModalIsFarOrNoLocationMode(store) ?? modalIsFarOrNoLocationModes.IS_FAR_AWAY];
    const parameters = { businessId: store.coupon?.businessId, couponTypeId: store.couponTypeId };
    return {
      picture: 'farFromStoreImg',
      title: t(`couponInfo:modalFarFromStore.${texts}.title`),
      description: t(`couponInfo:modalFarFromStore.${texts}.body`),
      okText: t('couponInfo:modalFarFromStore.BtnGoToSettings'),
      onClosed: () => sendAnalyticsEvent(analyticsEvents.COUPON_INFO_MODAL_FAR_FROM_STORE_CLOSED, parameters),
    };
  },

  blocked: ({ extraInfo: { segmentName = getClientName() } }) => ({
    picture: 'blockedImg',
    isPopupCorvena: true,
    title: t('home:modalUserIsBlockForPurchaseSegmentBusiness.title'),
    description: t('home:modalUserIsBlockForPurchaseSegmentBusiness.description', { segmentName }),
    okText: t('home:modalUserIsBlockForPurchaseSegmentBusiness.button'),
  }),

  outOfBudget: () => ({
    ...(!getIsCorvenaOrg() && withCloseButton),
    picture: 'outOfBudgetImg',
    title: t('CouponInfo:error.SelfService.noBudget.title'),
    description: t('CouponInfo:error.SelfService.noBudget.text'),
    okText: t('home:modalExplain.commonButton'),
  }),

  basketFailed: () => ({
    picture: 'purchaseErrorModalImg',
    title: t('multiCouponPurchase:FailedPopUp.title'),
    description: t('multiCouponPurchase:FailedPopUp.body'),
    okText: t('couponInfo:modalError.okButton'),
  }),

  error: () => ({
    picture: 'errorModalImg',
    title: t('couponInfo:modalError.title'),
    description: t('couponInfo:modalError.body'),
    okText: t('couponInfo:modalError.okButton'),
  }),
};
