/*
 * Draws the coupon button of the race banner and handles its press. Each press opens the popup and
 * sends an analytics event, while the server is told only of the first click on a race. What is
 * noted on the race in the home's store keeps later presses from telling it again.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import Animated, { type CSSAnimationProperties } from 'react-native-reanimated';
import { analyticsEvents } from '@/core/analytics/analyticsEvents';
import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { t } from '@/core/i18n/t';
import { logException } from '@/core/logging/log';
import { useRootStore } from '@/core/rootStore';
import { httpCall } from '@/core/server/httpCall';
import type { RaceBannerData } from '@/features/races/contract';
import { raceAssets } from '@/features/races/look/raceAssets';
import { RaceStrong } from '@/features/races/look/texts';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { CommonImage } from '@/ui/images/CommonImage';
import { useLoop } from '@/ui/motion/useLoop';

/**
 * With `alternate`, each second run goes backwards: 700 ms from -8 to 8 degrees and 700 ms back,
 * so the picture does not jump between runs.
 */
const WIGGLE: CSSAnimationProperties = {
  animationDuration: 700,
  animationDirection: 'alternate',
  animationName: { from: { transform: [{ rotate: '-8deg' }] }, to: { transform: [{ rotate: '8deg' }] } },
};

/** Opens the offer of the coupon that finishers may buy. */
export const PostRaceButton = observer(function PostRaceButton({ race }: { race: RaceBannerData }) {
  const { storeHome } = useRootStore().screens;
  // Called even when the animation is off, since hooks must run in the same order on each draw;
  // `isAnimated` decides below whether the style is used.
  const wiggle = useLoop(WIGGLE);
  const { raceId, isShowPostRaceCouponAnimation: isAnimated } = race;

  function openOffer() {
    storeHome.showPopup('isPostRaceCouponModalVisible');
    sendAnalyticsEvent(analyticsEvents.POST_RACE_COUPON_BUTTON_CLICK, { raceId });
    // The popup and the analytics event come before this check, so they also happen on later
    // presses.
    if (!storeHome.race || storeHome.race.postRaceCouponClicked) return;
    // Set before the call goes out, so that a second press while it is under way sends nothing.
    storeHome.race.postRaceCouponClicked = true;
    httpCall('race/setUserClickedPostRaceCoupon', { raceId }).catch((error: unknown) =>
      logException(error, 'setUserClickedPostRaceCoupon'),
    );
  }

  return (
    <PlatformTouchable testID="postRaceCoupon" style={styles.button} onPress={openOffer}>
      <Animated.View style={isAnimated && wiggle}>
        <CommonImage source={raceAssets.postRaceCouponIcon} widthPercentage={isAnimated ? 13 : 9} ratio={1} />
      </Animated.View>
      <RaceStrong fontSize={11}>{t('Halvren:Race:banner.postRaceCoupon')}</RaceStrong>
    </PlatformTouchable>
  );
});

const styles = StyleSheet.create({ button: { width: 58, alignItems: 'center', gap: 2 } });
