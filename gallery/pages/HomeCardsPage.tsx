/*
 * Shows the home screen's coupon carousel and slider pieces with two sample coupons. The
 * carousel's reveal and delete callbacks only raise a toast, so the coupons stay in place and can
 * be pressed again.
 */
import { View } from 'react-native';
import { UnusedCouponsCarousel } from '@/features/home/activeCoupons/UnusedCouponsCarousel';
import type { HomeActiveCoupon } from '@/features/home/contract';
import { AnimationHandSwipeCards } from '@/features/home/slider/AnimationHandSwipeCards';
import { SliderCard } from '@/features/home/slider/SliderCard';
import { settings } from '@/platform/settings';
import { showToast } from '@/ui/toast/showToast';
import { Page, Section } from '../Page';

const DAY_MS = 86_400_000;

/**
 * Built once, when the module loads, so the end times don't move on a remount. The first coupon
 * ends at that very moment and has run out by the time it is drawn; the second ends 86,400,000 ms,
 * one day, later. The index also serves as the ids, which keeps them distinct.
 */
const COUPONS = ['A free coffee with any pastry', '20% off running shoes'].map(
  (couponTitle, index): HomeActiveCoupon => ({
    couponId: index,
    couponTypeId: index,
    couponTitle,
    businessId: index,
    businessName: '',
    businessImage: `${settings.CONTENT_URL}composed/sun/1.00/hot-beverage.svg`,
    activationType: 0,
    coins: 100,
    createdAt: '',
    used_at: '',
    endAtISOstring: new Date(Date.now() + index * DAY_MS).toISOString(),
  }),
);

export function HomeCardsPage() {
  return (
    <Page>
      <Section title="UnusedCouponsCarousel" isFullWidth>
        <UnusedCouponsCarousel
          coupons={COUPONS}
          onPressReveal={() => showToast('Reveal')}
          onPressDeleteCoupon={() => showToast('Delete')}
        />
      </Section>
      <Section title="SliderCard, AnimationHandSwipeCards">
        <View style={{ alignItems: 'center' }}>
          <SliderCard />
          <AnimationHandSwipeCards />
        </View>
      </Section>
    </Page>
  );
}
