/*
 * Renders a bought coupon's activation code, or a spinner while the code is being fetched. The
 * edition decides the lettering and the frame, and the user's segment decides whether the label
 * stands inside the frame or above it. Label and code are built first as separate elements, and
 * the last step only arranges them.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View, type TextStyle } from 'react-native';
import { getIsCorvenaOrg } from '@/core/appTypes';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { MEROVA_SEGMENT_ID } from '@/core/segmentIds';
import { byEdition } from '@/editions/byEdition';
import { MEROVA_TEXT_BLACK, TUSLAN_DARK_BLUE } from '@/editions/colors';
import { FONT_RUBIK_MED } from '@/editions/fonts';
import { theme } from '@/editions/theme';
import { Spinner } from '@/ui/states/Spinner';
import { directionStyles } from '@/ui/text/direction';
import { TextRegular, TitleBig } from '@/ui/text/texts';
import { usePurchaseLook } from '../look/purchaseLook';
import type { AfterPurchaseProps } from './afterPurchaseProps';
import { isOpenedByLink } from './redeem';

/** The code itself. */
const codeStyle = byEdition<TextStyle>({
  default: { color: MEROVA_TEXT_BLACK, fontFamily: FONT_RUBIK_MED, fontSize: 28, letterSpacing: 2 },
  TUSLAN: { color: TUSLAN_DARK_BLUE, fontFamily: theme.fonts.regular, fontSize: 30, letterSpacing: 2 },
  CORVENA_ORG: { color: theme.text, fontFamily: theme.fonts.semi, fontSize: 26, letterSpacing: 1 },
});

/**
 * The coupon's code, under its label in a dashed frame. Corvena draws no frame, and Merova's label stands above it.
 * Nothing for a coupon that is used through its link alone.
 */
export const CouponCode = observer(function CouponCode(props: AfterPurchaseProps) {
  const { activationCode, isFetchingCouponCode } = props;
  const { segmentId } = useRootStore().userInfoStore;
  const { textStyle } = usePurchaseLook();
  // A running fetch is enough to show the block, so that the spinner has a place before there is a
  // code. With neither a fetch nor a code, the label would stand over nothing.
  if (isOpenedByLink(props) || !(isFetchingCouponCode || activationCode)) return null;

  const prefix = getIsCorvenaOrg() ? 'CorvenaOrg:' : '';
  // Taken from the user's segment, not the edition, so the label can move when `segmentId`
  // changes, and the observer then renders again.
  const isLabelAbove = segmentId === MEROVA_SEGMENT_ID;
  const label = (
    <TextRegular isCentered style={textStyle}>
      {t(`${prefix}CouponInfo:ModalAfterPurchase.activationCode`, null, segmentId)}
    </TextRegular>
  );
  // The spinner takes precedence over a code that is already there. The code is selectable for
  // copying, and set left to right so that its characters keep their order in a right-to-left
  // layout.
  const code = (
    <View style={!getIsCorvenaOrg() && styles.frame}>
      {!isLabelAbove && label}
      {isFetchingCouponCode ? (
        <Spinner style={styles.spinner} />
      ) : (
        <TitleBig
          selectable
          isCentered
          testID="couponCode"
          textBreakStrategy="simple"
          style={[codeStyle, directionStyles.ltr]}
        >
          {activationCode}
        </TitleBig>
      )}
    </View>
  );
  return isLabelAbove ? (
    <View style={styles.labelled}>
      {label}
      {code}
    </View>
  ) : (
    code
  );
});

/**
 * `labelled` stretches as well as `frame`: the frame can only be as wide as its parent, which
 * would otherwise shrink to its content.
 */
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
  labelled: { alignSelf: 'stretch', gap: 6 },
  spinner: { height: 34 },
});
