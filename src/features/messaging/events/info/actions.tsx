import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { setBusinessId } from '@/core/actions/slices/businessInfo';
import { getIsCorvenaOrg } from '@/core/appTypes';
import { t } from '@/core/i18n/t';
import { openLink } from '@/core/links/openLink';
import { useRootStore } from '@/core/rootStore';
import { BLACK_TEXT } from '@/editions/colors';
import { theme } from '@/editions/theme';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { navigateToChooseCouponType } from '@/navigation/shortcuts';
import { CorvenaOrgButton } from '@/ui/buttons/CorvenaOrgButton';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { Icon } from '@/ui/Icon';
import { CoinImage } from '@/ui/images/CoinImage';
import { TitleMed } from '@/ui/text/texts';
import { useMainColor } from '@/ui/useMainColor';
import type { PublicEvent } from '../contract';

/** Leads to the coupons of the event's business. */
export const CouponTitle = observer(function CouponTitle({ event }: { event: PublicEvent }) {
  const { reduxStore } = useRootStore();
  const mainColor = useMainColor();
  if (!event.coupon_title) return null;

  function open() {
    reduxStore.dispatch(setBusinessId(event.business_id ?? null));
    navigateToChooseCouponType();
  }

  return (
    <PlatformTouchable onPress={open} style={styles.coupon} testID="eventCoupon">
      <Icon name="gift" size={24} color={mainColor} />
      <TitleMed fontSize={16} color={BLACK_TEXT} style={styles.couponTitle}>
        {event.coupon_title}
      </TitleMed>
    </PlatformTouchable>
  );
});

export function ParticipationConfirmation({ event }: { event: PublicEvent }) {
  if (!event.confirmation_reward_attributes) return null;
  return (
    <PendrixButton
      variant="outlined"
      text={t('publicEventInfo:publicEventInfo.rowText')}
      smallImage={<CoinImage size={22} />}
      onPress={() => navigate(routes.EVENT_PARTICIPATION_CONFIRMATION, { publicEventId: event.public_event_id })}
      testID="eventParticipation"
    />
  );
}

/** Stays in view under the page. Registration itself happens outside the app. */
export function RegistrationLink({ link }: { link?: string }) {
  if (!link) return null;
  const Button = getIsCorvenaOrg() ? CorvenaOrgButton : PendrixButton;
  return (
    <View style={styles.strip}>
      <Button
        text={t('publicEventInfo:publicEventInfo.registrationButton.text')}
        onPress={() => openLink(link)}
        testID="eventRegistration"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  coupon: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8, minHeight: 44 },
  couponTitle: { flexShrink: 1, textDecorationLine: 'underline' },
  strip: { paddingHorizontal: 16, paddingVertical: 12, backgroundColor: theme.surface, boxShadow: theme.shadow.raised },
});
