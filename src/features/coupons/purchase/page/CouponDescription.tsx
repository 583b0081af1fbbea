/*
 * Turns the coupon's description into text with pressable links, and puts its warnings and a link
 * to the returns policy below it. The whole section is left out when none of the three has
 * anything to show. The coupon comes from the page, while the price and the road type that decide
 * on the policy come from the coupon's store. Local state blocks presses on the section for as
 * long as FirstSecond reports true.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { openLink, openWebLink } from '@/core/links/openLink';
import { scaleText } from '@/editions/scale';
import { theme } from '@/editions/theme';
import { settings } from '@/platform/settings';
import { FirstSecond } from '@/ui/buttons/FirstSecond';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { Icon } from '@/ui/Icon';
import { LINK_END } from '@/ui/text/linkEnd';
import { TextRegular } from '@/ui/text/texts';
import type { CouponInfo } from '../contract';
import { isShipped } from '../deliveryMethods';
import { getWarningsText } from '../getWarningsText';
import { usePurchaseLook } from '../look/purchaseLook';
import { useCouponInfoStore } from '../StoreCouponInfo';
import { Section } from './Section';
import { splitAnchors } from './splitAnchors';

/**
 * Each piece from splitAnchors becomes a link if it has an address and stays a bare string if not.
 * Both are valid only inside a text element, so the caller wraps the result in one. The index can
 * be the key because the pieces are rebuilt in order from the same source.
 */
function replaceHrefTagsWithLinks(source: string) {
  return splitAnchors(source).map(({ text, href }, index) =>
    href ? (
      <TextRegular key={index} role="link" onPress={() => void openLink(href)} style={[styles.body, styles.link]}>
        {text}
      </TextRegular>
    ) : (
      text
    ),
  );
}

/** The offer in words, its warnings, and the returns policy of one that is paid for or sent. */
export const CouponDescription = observer(function CouponDescription({ coupon }: { coupon: CouponInfo }) {
  const { priceInCurrency, roadType } = useCouponInfoStore();
  const { textStyle } = usePurchaseLook();
  // FirstSecond, at the end of the section, sets this through its onChange. While it is true, the
  // wrapping view has `pointerEvents: 'none'`, which covers the description's links and the
  // policy's alike.
  const [isTooNew, setIsTooNew] = useState(false);
  const warnings = getWarningsText(coupon.couponWarnings, 'isShowInCouponDescription');
  // The policy needs an address in the settings, and then either a price in currency or a shipped
  // road. Boolean matters: an empty address or a price of 0 would otherwise come out of `hasPolicy
  // &&` as a raw value, which React Native can't draw outside a text element.
  const hasPolicy = Boolean(settings.RETURNS_POLICY_URL && (priceInCurrency || isShipped(roadType)));
  if (!coupon.couponDescription && warnings.length === 0 && !hasPolicy) return null;

  return (
    <View style={isTooNew && styles.tooNew}>
      <Section title={t('couponInfo:description.title')}>
        {coupon.couponDescription ? (
          <TextRegular style={[styles.body, textStyle]}>
            {replaceHrefTagsWithLinks(coupon.couponDescription)}
            {LINK_END}
          </TextRegular>
        ) : null}
        {warnings.map((warning, index) => (
          <View key={index} style={styles.warning}>
            <Icon name="alert-circle-outline" size={19} color={theme.danger} />
            <TextRegular style={[textStyle, styles.warningText]}>{warning}</TextRegular>
          </View>
        ))}
        {hasPolicy && (
          <PlatformTouchable role="link" onPress={() => void openWebLink(settings.RETURNS_POLICY_URL)}>
            <TextRegular style={styles.link}>{`*${t('privacy:privacy.returnsAndCancellationsPolicy')}`}</TextRegular>
          </PlatformTouchable>
        )}
      </Section>
      {/* Its links leave the app. */}
      <FirstSecond onChange={setIsTooNew} />
    </View>
  );
});

const styles = StyleSheet.create({
  tooNew: { pointerEvents: 'none' },
  body: { fontSize: scaleText(15), lineHeight: scaleText(22) },
  link: { color: theme.accentText, fontFamily: theme.fonts.regular, textDecorationLine: 'underline' },
  warning: { flexDirection: 'row', gap: 8 },
  warningText: { flex: 1 },
});
