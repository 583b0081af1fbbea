/*
 * Draws the heart button that opens the liked-coupons screen and reports the press to analytics.
 * The flags of the hosting store screen travel with the press: one goes on to the screen as a
 * parameter, the other two pick the origin of the event.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { analyticsEvents } from '@/core/analytics/analyticsEvents';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { Icon } from '@/ui/Icon';
import { getCustomizeComponents } from '../cards/cardLook';
import { analyticsOrigins } from '../catalogue/analyticsOrigins';
import { sendUserEvent } from '../catalogue/sendUserEvent';
import type { StoreHost } from '../search/openSearch';

/**
 * Both flags below feed a single origin. Professional services wins when the two are set, the new
 * store comes next, and with neither the event goes out with an undefined origin.
 */
function openLikedCoupons({ isFromProfessionalServices, isFromNewStore, isForSelfService }: StoreHost) {
  navigate(routes.LIKED_COUPONS, { isSelfServiceSegment: isForSelfService, isLikedCouponsTopBar: true });
  const storeOrigin = isFromNewStore ? analyticsOrigins.STORE : undefined;
  const origin = isFromProfessionalServices ? analyticsOrigins.SERVICES_SCREEN : storeOrigin;
  sendUserEvent(analyticsEvents.HEART_ICON_CLICK, { origin });
}

/** The heart that leads to the user's liked coupons. */
export const LikedCouponsButton = observer(function LikedCouponsButton(host: StoreHost) {
  const look = getCustomizeComponents(useRootStore().userInfoStore.segmentId);
  // The button is 42 points wide and the hitSlop adds 4 on each side, so it answers to touches in
  // a 50-point square.
  return (
    <PlatformTouchable
      accessibilityLabel={t('likedCouponsScreen:topBar.title')}
      testID="likedCouponsButton"
      hitSlop={4}
      onPress={() => openLikedCoupons(host)}
      style={[styles.button, look.searchBarButtonBackgroundStyle]}
    >
      <Icon name="heart" size={22} color={look.heartColor} />
    </PlatformTouchable>
  );
});

/**
 * The radius is half of 42; change them together to keep the circle.
 */
const styles = StyleSheet.create({
  button: { width: 42, height: 42, alignItems: 'center', justifyContent: 'center', borderRadius: 21 },
});
