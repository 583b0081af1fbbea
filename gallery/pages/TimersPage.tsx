/*
 * Shows the timers in their different looks, then a gradient and a spinner. Deadlines are absolute
 * times in milliseconds, counted from the moment the page was opened, and one short timer reports
 * back into the page's state, which appears in its section title.
 */
import { useState, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import { Gradient } from '@/ui/layout/Gradient';
import { LoadingSpinner } from '@/ui/states/LoadingSpinner';
import { RaceTimerContainer } from '@/ui/timers/RaceTimerContainer';
import { Timer } from '@/ui/timers/Timer';
import { Page, Section } from '../Page';

/**
 * In seconds, the unit `inSeconds` takes: 30 * HOUR is 108000 seconds.
 */
const HOUR = 3600;

export function TimersPage() {
  // `Date.now` is passed uncalled and read once, on mount. Reading it on each render would push
  // every deadline forward whenever the page renders again, as it does when the callback stores a
  // new value.
  const [openedAt] = useState(Date.now);
  const [lastCallback, setLastCallback] = useState<number>();
  // Fractions are kept: 3.9 gives a deadline 3900 ms after opening.
  const inSeconds = (seconds: number) => openedAt + seconds * 1000;

  return (
    <Page>
      <Section title="Race">
        <Timer title={t('Halvren:Race:registerToRaceScreen.counter.title')} timerEndAt={inSeconds(30 * HOUR)} />
        <RaceTimerContainer until={3725} isShowColon />
      </Section>
      <Section title="Coupon card, big card, carousel">
        <CouponCard>
          <Timer isCouponTimer timerEndAt={inSeconds(120 * HOUR)} />
        </CouponCard>
        <CouponCard>
          <Timer isCouponTimer isCardBig timerEndAt={inSeconds(5 * HOUR)} />
        </CouponCard>
        <CouponCard>
          <Timer isCouponsAutoChange timerEndAt={inSeconds(100 * HOUR)} />
        </CouponCard>
      </Section>
      <Section title={`Coupon info, last callback: ${lastCallback ?? ''}`}>
        <Timer
          isCouponTimer
          isCouponInfoScreen
          containerStyle={styles.inline}
          timerEndAt={inSeconds(3.9)}
          callback={setLastCallback}
        />
      </Section>
      <Section title="Gradient, LoadingSpinner">
        <Gradient height={40} colorFrom={theme.gradient[0]} colorTo={theme.gradient[1]} />
        <LoadingSpinner isFetching />
      </Section>
    </Page>
  );
}

/**
 * Stands in the page for a coupon card, giving the timers inside it a tinted box of fixed height
 * with room above.
 */
function CouponCard({ children }: PropsWithChildren) {
  return <View style={styles.card}>{children}</View>;
}

const styles = StyleSheet.create({
  card: { height: 40, marginTop: 26, borderRadius: 8, backgroundColor: theme.tint },
  inline: { alignSelf: 'center' },
});
