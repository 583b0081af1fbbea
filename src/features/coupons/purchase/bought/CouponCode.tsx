import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { appTypes, getAppType, getIsCorvenaOrg } from '@/core/appTypes';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { FONT_RUBIK_MED } from '@/editions/fonts';
import { theme } from '@/editions/theme';
import { Spinner } from '@/ui/states/Spinner';
import { directionStyles } from '@/ui/text/direction';
import { TextRegular, TitleBig } from '@/ui/text/texts';
import { activationTypeCodes } from '../../catalogue/activationTypes';
import { usePurchaseLook } from '../look/purchaseLook';
import { type AfterPurchaseProps, getIsLinkTheCode } from './afterPurchaseProps';

/** The coupon's code in a dashed frame; nothing for a coupon that is used through its link alone. */
export const CouponCode = observer(function CouponCode(props: AfterPurchaseProps) {
  const { activationType, activationCode, isFetchingCouponCode } = props;
  const { segmentId } = useRootStore().userInfoStore;
  const { textStyle } = usePurchaseLook();
  const isHidden = getAppType() === appTypes.MEROVA && getIsLinkTheCode(props);
  const hasCode = isFetchingCouponCode || (activationCode && !isHidden);
  if (activationType === activationTypeCodes.LINK || !hasCode) return null;

  const prefix = getIsCorvenaOrg() ? 'CorvenaOrg:' : '';
  return (
    <View style={styles.frame}>
      <TextRegular isCentered style={textStyle}>
        {t(`${prefix}CouponInfo:ModalAfterPurchase.activationCode`, null, segmentId)}
      </TextRegular>
      {isFetchingCouponCode ? (
        <Spinner style={styles.spinner} />
      ) : (
        <TitleBig
          selectable
          isCentered
          testID="couponCode"
          textBreakStrategy="simple"
          color={textStyle.color}
          style={[styles.code, directionStyles.ltr]}
        >
          {activationCode}
        </TitleBig>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  frame: {
    alignSelf: 'stretch',
    padding: 10,
    borderWidth: 2,
    borderStyle: 'dashed',
    borderColor: theme.accent,
    borderRadius: theme.radius.field,
    backgroundColor: theme.tint,
  },
  spinner: { height: 34 },
  code: { fontFamily: FONT_RUBIK_MED, fontSize: 28, letterSpacing: 2 },
});
