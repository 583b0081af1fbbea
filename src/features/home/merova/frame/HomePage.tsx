import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useHomeMerovaStore } from '@/features/health/store/HomeMerovaStore';
import { FormScroll } from '@/ui/fields/FormScroll';
import { BannerWeeklyTipChallenge } from '../banners/BannerWeeklyTipChallenge';
import { DayMeasurements } from '../circles/DayMeasurements';
import { CouponsCarousel } from '../coupons/CouponsCarousel';
import { WeeklyStatus } from '../weekly/WeeklyStatus';
import { FennickLogo } from './FennickLogo';
import { useCardInView } from './useCardInView';

/** All that scrolls under the header. During the tour, only what it points at. */
export const HomePage = observer(function HomePage() {
  const { isTourOn, isHideCirclesMenu, isHideWeeklyStatus, openCard } = useHomeMerovaStore();
  const { scrollProps, onCardLayout } = useCardInView(openCard);

  return (
    <FormScroll {...scrollProps} showsVerticalScrollIndicator={false}>
      {!isHideCirclesMenu && <DayMeasurements onCardLayout={onCardLayout} />}
      <View style={styles.sections}>
        {!isHideWeeklyStatus && <WeeklyStatus />}
        {!isTourOn && (
          <>
            <BannerWeeklyTipChallenge />
            <CouponsCarousel />
            <FennickLogo />
          </>
        )}
      </View>
    </FormScroll>
  );
});

const styles = StyleSheet.create({ sections: { gap: 24, paddingHorizontal: 16, paddingTop: 20, paddingBottom: 28 } });
