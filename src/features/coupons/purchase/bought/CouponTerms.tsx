/*
 * Lists the conditions of a bought coupon in a fixed order: the warning, the end date with its
 * time, and the instructions. The date and the instructions are left out when the coupon has none,
 * and a coupon that has ended gets another label over the same date. It keeps no state and loads
 * nothing.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { DATE_FORMAT, DATE_FORMAT_HOUR } from '@/core/format/datePatterns';
import { formatDate } from '@/core/format/dates';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { byEdition } from '@/editions/byEdition';
import { theme } from '@/editions/theme';
import { WarningBox } from '@/ui/cards/WarningBox';
import { TextMed, TextRegular } from '@/ui/text/texts';
import type { AfterPurchaseCoupon } from './afterPurchaseProps';

/**
 * Chosen once, when the module loads, so it follows the edition and not the user's segment or
 * whether the coupon has ended.
 */
const expiryColor = byEdition({ default: theme.text, MEROVA: theme.danger, CORVENA_ORG: theme.danger });

/** A bought coupon's warnings, its end date and the business's instructions. */
export const CouponTerms = observer(function CouponTerms(coupon: AfterPurchaseCoupon) {
  const { couponWarning, endAtISOstring: end, hasEnded, instructionText } = coupon;
  const { segmentId } = useRootStore().userInfoStore;
  // The conditions end in null instead of using `&&`, which would pass an empty string on as a
  // child outside a text element. Date and time are both formatted from the one ISO string.
  return (
    <>
      <WarningBox text={couponWarning} />
      {end ? (
        <View testID="couponExpiry">
          <TextRegular isCentered color={theme.textMuted} style={styles.regular}>
            {t(`CouponInfo:ModalAfterPurchase.${hasEnded ? 'ended' : 'validity'}`, null, segmentId)}
          </TextRegular>
          <TextMed isCentered color={expiryColor} style={styles.bold}>
            {t('CouponInfo:ModalAfterPurchase.expiry', {
              date: formatDate(end, DATE_FORMAT),
              time: formatDate(end, DATE_FORMAT_HOUR),
            })}
          </TextMed>
        </View>
      ) : null}
      {instructionText ? (
        <TextRegular isCentered color={theme.textMuted} style={styles.regular}>
          {instructionText}
        </TextRegular>
      ) : null}
    </>
  );
});

const styles = StyleSheet.create({
  regular: { fontFamily: theme.fonts.regular },
  bold: { fontFamily: theme.fonts.bold },
});
