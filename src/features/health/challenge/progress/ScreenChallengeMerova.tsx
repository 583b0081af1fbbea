import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, View } from 'react-native';
import { theme } from '@/editions/theme';
import type { ScreenProps } from '@/navigation/params';
import { Card } from '@/ui/cards/Card';
import { LoadingSpinner } from '@/ui/layout/LoadingSpinner';
import { ScreenRoot } from '@/ui/layout/ScreenRoot';
import { FailedState } from '@/ui/states/FailedState';
import { BackIcon } from '@/ui/topBar/BackIcon';
import { GoldBackground } from '../GoldBackground';
import { CouponImageAndLock, CouponNameAndCost } from '../LockedCoupon';
import { Question } from '../Question';
import { Sentence } from '../Sentence';
import { GraphChallengePercentage } from './GraphChallengePercentage';
import { GraphPerformanceHistory } from './GraphPerformanceHistory';
import { HorizontalProgressBars } from './HorizontalProgressBars';
import { ChallengeMerovaStoreProvider, useChallengeMerovaStore } from './StoreChallengeMerova';

/** The reward of the user's challenge, and how far they have come towards it. */
export function ScreenChallengeMerova({ params }: ScreenProps<'CHALLENGE_MEROVA'>) {
  return (
    <ChallengeMerovaStoreProvider key={params.challengeId} ids={params}>
      <ChallengePage />
    </ChallengeMerovaStoreProvider>
  );
}

const ChallengePage = observer(function ChallengePage() {
  const { isFetching, load, challengeDetails: details } = useChallengeMerovaStore();
  return (
    <ScreenRoot testID="challengeScreen" style={styles.root}>
      <LoadingSpinner isFetching={isFetching}>
        <ScrollView showsVerticalScrollIndicator={false}>
          <GoldCard />
          <View style={styles.sections}>
            {load.status === 'failed' && <FailedState isCompact onRetry={load.retry} />}
            <Sentence
              goalType={details.goalType}
              level={details.level}
              challengeGoal={details.challengeGoal}
              period={details.challengePeriod}
              unitOfTime={details.challengeUnitOfTime}
              fontSize={17}
            />
            <HorizontalProgressBars />
            <Card style={styles.graphs}>
              <GraphChallengePercentage />
              <GraphPerformanceHistory />
            </Card>
          </View>
        </ScrollView>
      </LoadingSpinner>
    </ScreenRoot>
  );
});

const GoldCard = observer(function GoldCard() {
  const { couponImage, couponName, coins } = useChallengeMerovaStore().couponDetails;
  return (
    <GoldBackground style={styles.gold}>
      <View style={styles.buttons}>
        <BackIcon isMerova buttonColor={theme.surface} testID="challengeBack" />
        <Question from="challengeScreen" />
      </View>
      <View style={styles.coupon}>
        <CouponImageAndLock uri={couponImage} height={150} />
        <CouponNameAndCost couponName={couponName} coins={coins} maxLines={4} />
      </View>
    </GoldBackground>
  );
});

const styles = StyleSheet.create({
  root: { backgroundColor: theme.background },
  gold: { gap: 8, paddingTop: 8, paddingBottom: 20, borderBottomStartRadius: 28, borderBottomEndRadius: 28 },
  buttons: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingStart: 14,
    paddingEnd: 20,
  },
  coupon: { gap: 14, paddingHorizontal: 20 },
  sections: { gap: 16, padding: 16, paddingBottom: 28 },
  graphs: { gap: 20 },
});
