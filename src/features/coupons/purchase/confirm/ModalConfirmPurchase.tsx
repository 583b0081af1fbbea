import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { analyticsEvents } from '@/core/analytics/analyticsEvents';
import { appTypes, getAppType, getIsCorvenaOrg } from '@/core/appTypes';
import { formatWithCommas } from '@/core/format/numbers';
import { t } from '@/core/i18n/t';
import { images } from '@/editions/pictures/images';
import { theme } from '@/editions/theme';
import { WarningBox } from '@/ui/cards/WarningBox';
import { CommonImage } from '@/ui/images/CommonImage';
import { DremwellWarning } from '@/ui/modals/DremwellWarning';
import { SimpleModal, type SimpleModalProps } from '@/ui/modals/SimpleModal';
import { TextMed, TextRegular } from '@/ui/text/texts';
import { activationTypeCodes, isDonation } from '../../catalogue/activationTypes';
import type { CouponInfo } from '../contract';
import { isShipped } from '../deliveryMethods';
import { getWarningsText } from '../getWarningsText';
import { Price } from '../look/Price';
import { PurchasePicture } from '../look/PurchasePicture';
import { sendPurchaseEvent } from '../roads';
import { type StoreCouponInfo, useCouponInfoStore } from '../StoreCouponInfo';
import { CouponInfoLogoAndNameCorvenaOrg, PriceConfirmModalCorvenaOrg } from './ConfirmationCorvenaOrg';
import { formatMinutesToDisplay, getDeliveryTypeText } from './confirmationTexts';

type Content = Pick<SimpleModalProps, 'mainImage' | 'title' | 'description' | 'okText'>;

function getModalMerovaContentByActivationType(coupon: CouponInfo, duration: string | undefined): Content {
  const { couponTitle, couponCoins } = coupon;
  if (isDonation(coupon)) {
    return {
      mainImage: <PurchasePicture name="donationImg" />,
      title: t('CouponInfo:ModalConfirmPurchase.Merova.donation.title'),
      description: t('CouponInfo:ModalConfirmPurchase.Merova.donation.description', {
        coins: formatWithCommas(couponCoins),
      }),
      okText: t('CouponInfo:ModalConfirmPurchase.Merova.donation.okButton'),
    };
  }
  return {
    mainImage: <PurchasePicture name="giftImg" isSmall />,
    title: t('CouponInfo:ModalConfirmPurchase.Merova.title'),
    description: duration
      ? t('CouponInfo:ModalConfirmPurchase.Merova.description', { couponTitle, duration })
      : couponTitle,
    okText: t('CouponInfo:ModalConfirmPurchase.Merova.okButton'),
  };
}

function getContent(coupon: CouponInfo): Content {
  const texts = {
    title: t(`CouponInfo:ModalConfirmPurchase.title${isDonation(coupon) ? '.donation' : ''}`),
    okText: t('CouponInfo:ModalConfirmPurchase.okButton'),
  };
  if (getIsCorvenaOrg()) return { ...texts, description: <CouponInfoLogoAndNameCorvenaOrg {...coupon} /> };
  const mainImage = coupon.isGymPass ? (
    <CommonImage source={images.gymPass} widthPercentage={50} ratio={1.35} />
  ) : (
    <PurchasePicture name="confirmationModalImg" />
  );
  return { ...texts, mainImage, description: coupon.couponTitle };
}

function cancel(store: StoreCouponInfo) {
  // A request that has left cannot be called back.
  if (store.isPurchasing) return;
  store.isModalConfirmPurchaseVisible = false;
  sendPurchaseEvent(store, analyticsEvents.COUPON_INFO_MODAL_CONFIRM_PURCHASE_CANCEL);
}

/** Repeats what is about to be bought and what it costs. */
export const ModalConfirmPurchase = observer(function ModalConfirmPurchase({ coupon }: { coupon: CouponInfo }) {
  const store = useCouponInfoStore();
  if (!store.isModalConfirmPurchaseVisible) return null;

  const isMerova = getAppType() === appTypes.MEROVA;
  const isMultiOption = coupon.activationType === activationTypeCodes.MULTI_OPTION;
  // There is no date by which to use what was given away or is sent.
  const minutes = !isDonation(coupon) && !isShipped(store.roadType) && coupon.couponDuration;
  const duration = minutes ? formatMinutesToDisplay(minutes) : undefined;
  const hasDurationLine = !isMerova && !(getIsCorvenaOrg() && store.rootStore.userInfoStore.isSelfServiceSegment);
  const PriceLine = getIsCorvenaOrg() ? PriceConfirmModalCorvenaOrg : Price;

  return (
    <SimpleModal
      {...(isMerova ? getModalMerovaContentByActivationType(coupon, duration) : getContent(coupon))}
      isVisible
      isLoading={store.isPurchasing || store.load.isRefreshing}
      testIdOkBtn="confirmPurchase"
      onOkPress={store.purchase.run}
      testID="cancelPurchase"
      cancelText={t('CouponInfo:ModalConfirmPurchase.cancelButton')}
      onCancelPress={() => cancel(store)}
      isCancelDisabled={store.isPurchasing}
      onBackdropPress={() => cancel(store)}
      bottomComponent={
        <View style={styles.terms}>
          {!(isMerova && isDonation(coupon)) && (
            <PriceLine coins={coupon.couponCoins} priceInCurrency={store.priceInCurrency} />
          )}
          {isMultiOption && (
            <TextMed isCentered color={theme.text}>
              {getDeliveryTypeText(store.selectedDeliveryMethod)}
            </TextMed>
          )}
          <WarningBox text={getWarningsText(coupon.couponWarnings, 'isShowInConfirm').join('\n')} />
          {duration && hasDurationLine ? (
            <TextRegular isCentered color={theme.danger}>
              {t(`${getIsCorvenaOrg() ? 'CorvenaOrg:' : ''}CouponInfo:ModalConfirmPurchase.textAlert`, { duration })}
            </TextRegular>
          ) : null}
          <DremwellWarning isDonation={isDonation(coupon)} />
        </View>
      }
    />
  );
});

const styles = StyleSheet.create({ terms: { alignSelf: 'stretch', alignItems: 'center', gap: 10 } });
