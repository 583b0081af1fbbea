/*
 * Puts the home's sections into one scrolling page: the day's ring and card, the lock, the week,
 * challenges, coupons and the logo. The store's flags decide which are shown. useCardInView links
 * the open card with the scroll view, measuring both and scrolling when a card opens, changes or
 * closes, while the lock scrolls to the challenge through the same ref.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { ChallengeIcon } from '@/features/health/challenge/home/ChallengeIcon';
import { ChallengeItem } from '@/features/health/challenge/home/ChallengeItem';
import { DremwellNextChallengeBanner } from '@/features/health/challenge/home/DremwellNextChallengeBanner';
import { useHomeMerovaStore } from '@/features/health/store/HomeMerovaStore';
import { FormScroll } from '@/ui/fields/FormScroll';
import { Siblings } from '@/ui/states/Boundary';
import { BannerWeeklyTipChallenge } from '../banners/BannerWeeklyTipChallenge';
import { DayMeasurements } from '../circles/DayMeasurements';
import { CouponsCarousel } from '../coupons/CouponsCarousel';
import { WeeklyStatus } from '../weekly/WeeklyStatus';
import { FennickLogo } from './FennickLogo';
import { useCardInView } from './useCardInView';

/**
 * Left free above the challenge, so a position of 600 scrolls the page to 490.
 */
const SPACE_ABOVE_CHALLENGE = 110;

/** All that scrolls under the header. During the tour, only what it points at. */
export const HomePage = observer(function HomePage() {
  const store = useHomeMerovaStore();
  const { isTourOn, isHideCirclesMenu, isHideWeeklyStatus, openCard } = store;
  const { data } = store.loader.load;
  // The scrollProps carry both the ref and the height measurement, so they belong on the same
  // scroll view. The card's y counts from its parent, so an extra view wrapped around
  // DayMeasurements would make the page stop at the wrong place. The step and the meal saves let a
  // card that stays open be scrolled to again.
  const { scrollProps, onCardLayout } = useCardInView(openCard, store.cardStepToShow, store.mealSaves);

  // The lock is at the top of the page, so the card's place in the window is about how far to go.
  const scrollToChallenge = () =>
    scrollProps.ref.current?.scrollTo({ y: (store.challengeItemPositionY ?? 0) - SPACE_ABOVE_CHALLENGE });

  // The lock lies inside the scrolled content and moves with it. It is absent while a card is
  // open, as well as during the tour.
  return (
    <FormScroll {...scrollProps} showsVerticalScrollIndicator={false}>
      <Siblings subject={data}>{!isHideCirclesMenu && <DayMeasurements onCardLayout={onCardLayout} />}</Siblings>
      {!isTourOn && !openCard && (
        <View style={styles.lock}>
          <ChallengeIcon onPressNewLock={scrollToChallenge} />
        </View>
      )}
      <View style={styles.sections}>
        <Siblings subject={data}>
          {!isHideWeeklyStatus && <WeeklyStatus />}
          {!isTourOn && <BannerWeeklyTipChallenge />}
          {!isTourOn && <ChallengeItem />}
          {!isTourOn && <DremwellNextChallengeBanner />}
          {!isTourOn && <CouponsCarousel />}
          {!isTourOn && <FennickLogo />}
        </Siblings>
      </View>
    </FormScroll>
  );
});

/**
 * The lock is positioned absolutely and takes no room from the ring. The horizontal padding of 16
 * matches the negative margin with which CouponsCarousel reaches the page's edges, so the two must
 * change together.
 */
const styles = StyleSheet.create({
  lock: { position: 'absolute', top: 58, end: 12 },
  sections: { gap: 24, paddingHorizontal: 16, paddingTop: 20, paddingBottom: 28 },
});
