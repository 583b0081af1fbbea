/*
 * Renders an owned coupon and picks the variant: nothing while hidden, a thank-you for a donation,
 * otherwise one shared frame around either of two contents, chosen by app type. The frame's button
 * hands the whole props to `redeem`, which does the coupon's work and then calls `onPressOk`,
 * while the cross and the backdrop call `onPressClose` directly. Visibility belongs to the parent.
 * An ended coupon still shows its code and terms components, but with an hourglass and without the
 * celebrating title or the usage text.
 */
import hourglassDone from 'fluentui-emoji/icons/flat/hourglass-done.svg';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { appTypes, getAppType, getIsCorvenaOrg } from '@/core/appTypes';
import { getRandomInt } from '@/core/getRandomInt';
import { t } from '@/core/i18n/t';
import { getWebAddress, openWebLink } from '@/core/links/openLink';
import { useRootStore } from '@/core/rootStore';
import { scale } from '@/editions/scale';
import { theme } from '@/editions/theme';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { BusinessLogo } from '@/ui/images/BusinessLogo';
import { Illustration } from '@/ui/images/Illustration';
import { CloseIconButton } from '@/ui/modals/closeButtons';
import { PendrixCommonModal } from '@/ui/modals/PendrixCommonModal';
import { directionStyles } from '@/ui/text/direction';
import { TextMed, TextRegular, TitleBig, TitleBigMerova } from '@/ui/text/texts';
import { activationTypeCodes, isDonation } from '../../catalogue/activationTypes';
import { usePurchaseLook } from '../look/purchaseLook';
import { PurchasePicture } from '../look/PurchasePicture';
import type { AfterPurchaseProps } from './afterPurchaseProps';
import { CouponCode } from './CouponCode';
import { CouponTerms } from './CouponTerms';
import { ModalAfterPurchaseDonationMerova } from './ModalAfterPurchaseDonationMerova';
import { getButtonText, getTextBody, hasLink, redeem } from './redeem';

/**
 * Shows a coupon that the user owns, and lets them use it. A donation has nothing to use, and is thanked for again. Spread
 * `getAfterPurchaseProps(coupon)` into it.
 */
export function ModalAfterPurchaseCoupon(props: AfterPurchaseProps) {
  // Returning null unmounts the contents, so the title that `MerovaContent` draws at random is
  // drawn anew at the next opening.
  if (!props.isVisible) return null;
  // Has to come before the frame: a donation's button calls `onPressOk` itself and never passes
  // through `redeem`, so no link is opened and no missing link is logged. A tap on the backdrop
  // counts as OK here too, not as `onPressClose`.
  if (isDonation(props)) return <ModalAfterPurchaseDonationMerova isVisible onOkPress={props.onPressOk} />;
  const isMerova = getAppType() === appTypes.MEROVA;
  return (
    <PendrixCommonModal
      isVisible
      isSmallerFontSize
      btnStyle={styles.button}
      accessibilityLabel={props.couponTitle}
      testID="modalAfterPurchase"
      okText={getButtonText(props)}
      testIdOkBtn="afterPurchaseOk"
      onOkPress={() => redeem(props)}
      onBackdropPress={props.onPressClose}
    >
      <CloseIconButton onPressClose={props.onPressClose} testID="afterPurchaseClose" />
      {isMerova ? <MerovaContent {...props} /> : <GeneralContent {...props} />}
    </PendrixCommonModal>
  );
}

function MerovaContent(props: AfterPurchaseProps) {
  // The initializer runs once per mount. Drawn during render instead, the title could change under
  // the reader's eyes whenever new props arrive, for instance with the code.
  const [isFirstTitle] = useState(() => getRandomInt(1, 2) === 1);
  return (
    <View style={styles.content}>
      {props.hasEnded ? <EndedPicture /> : <PurchasePicture name="celebrationImg" />}
      <TitleBigMerova role="heading">
        {props.hasEnded ? props.couponTitle : t(`CouponInfo:ModalAfterPurchase.title${isFirstTitle ? 1 : 2}`)}
      </TitleBigMerova>
      <CouponCode {...props} />
      <CouponTerms {...props} />
    </View>
  );
}

/**
 * An observer, since the segment and the self-service flag are read from the store and decide the
 * body text, the logo and the business name.
 */
const GeneralContent = observer(function GeneralContent(props: AfterPurchaseProps) {
  const { activationType, couponTitle, businessName, businessLogo, displayAttributes, externalLink } = props;
  const { segmentId, isSelfServiceSegment } = useRootStore().userInfoStore;
  const { titleStyle, textStyle } = usePurchaseLook();
  // Ends up false for an ended coupon and '' when `getTextBody` has nothing to tell, as for a CODE
  // coupon whose code has not come yet. Both are falsy, so the check below renders no empty line.
  const body = !props.hasEnded && getTextBody(props, segmentId);
  // Only a web address is written out in the modal. A link to a chat or a call, such as
  // `tel:*2700`, gives nothing here and is reached by the main button alone.
  const site = hasLink(activationType) && getWebAddress(externalLink);
  const hasCallLine =
    activationType === activationTypeCodes.CODE_AND_PHONE_CALL &&
    getAppType() !== appTypes.TUSLAN &&
    !getIsCorvenaOrg();

  return (
    <View style={styles.content}>
      {!isSelfServiceSegment && (
        <View style={styles.logo}>
          <BusinessLogo uri={businessLogo} displayAttributes={displayAttributes} size={44} />
        </View>
      )}
      {props.hasEnded ? (
        <EndedPicture />
      ) : (
        <PurchasePicture name={getIsCorvenaOrg() ? 'celebrationImg' : 'afterPurchaseModalImg'} isSmall />
      )}
      <View>
        <TitleBig role="heading" isCentered fontSize={20} style={titleStyle}>
          {couponTitle}
        </TitleBig>
        {businessName && !isSelfServiceSegment ? <Note>{businessName}</Note> : null}
      </View>
      {body ? (
        <TextMed isCentered style={textStyle}>
          {body}
        </TextMed>
      ) : null}
      <CouponCode {...props} />
      <CouponTerms {...props} />
      {site ? <PresentViewsForModalWithLink url={site} /> : null}
      {hasCallLine && (
        <TextMed isCentered style={titleStyle}>
          {t('CouponInfo:ModalAfterPurchase.phoneCallCoupon.bottomText')}
        </TextMed>
      )}
    </View>
  );
});

/** There is nothing to celebrate about a coupon that can no longer be used. */
const EndedPicture = () => <Illustration pictures={[hourglassDone]} size={scale(88)} />;

/**
 * A second way to the site, beside the modal's button. A tap only opens the address: unlike
 * `redeem` it copies no code and does not call `onPressOk`. The address is forced left to right,
 * so that its slashes and dots keep their places in a Hebrew or Arabic layout.
 */
function PresentViewsForModalWithLink({ url }: { url: string }) {
  return (
    <View style={styles.linkBlock}>
      <Note>{t('CouponInfo:ModalAfterPurchase.link.text')}</Note>
      <PlatformTouchable role="link" onPress={() => void openWebLink(url)}>
        <TextRegular isCentered numberOfLines={1} color={theme.accentText} style={[styles.link, directionStyles.ltr]}>
          {url}
        </TextRegular>
      </PlatformTouchable>
      <Note>{t('CouponInfo:ModalAfterPurchase.link.bottomText')}</Note>
    </View>
  );
}

function Note({ children }: { children: string }) {
  return (
    <TextRegular isCentered color={theme.textMuted}>
      {children}
    </TextRegular>
  );
}

/**
 * The logo is positioned absolutely, so it takes no room in the centred column, and `end` moves it
 * to the other side when the layout runs right to left.
 */
const styles = StyleSheet.create({
  content: { alignSelf: 'stretch', alignItems: 'center', gap: 10 },
  button: { width: '100%' },
  logo: { position: 'absolute', top: -8, end: -10 },
  linkBlock: { alignSelf: 'stretch' },
  link: { textDecorationLine: 'underline', paddingVertical: 2 },
});
