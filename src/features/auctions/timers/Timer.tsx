import { useEffect } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useRootStore } from '@/core/rootStore';
import { theme } from '@/editions/theme';
import { useSecondsLeft } from '@/ui/timers/useSecondsLeft';
import { Digits } from './Digits';
import { getPeriodUntilAuctionEnded } from './period';
import { RefreshButton, type RefreshProps } from './RefreshButton';

interface Props extends RefreshProps {
  /** The time that it counts down to. A missing one shows zeros. */
  auctionEndAt: string | null | undefined;
  /** Small digits, with unit words only where they tell days. */
  isCampaignTimerFromHomeScreen?: boolean;
  /** Makes the small digits somewhat larger. */
  isFromBeforeCompetition?: boolean;
  styleSmallTimer?: StyleProp<ViewStyle>;
}

/** A countdown of digit tiles: to the end of an auction, or to the start of a campaign or a competition. */
export function Timer({
  auctionEndAt,
  isCampaignTimerFromHomeScreen,
  isFromBeforeCompetition,
  styleSmallTimer,
  ...refresh
}: Props) {
  const until = useSecondsLeft({ timerEndAt: auctionEndAt });
  if (!isCampaignTimerFromHomeScreen) return <BigTimer until={until} {...refresh} />;

  const look = isFromBeforeCompetition ? 'beforeCompetition' : 'small';
  const fields = getPeriodUntilAuctionEnded(until);
  // Without a word, "06:04:12" would be taken for six hours.
  const hasDays = fields[0]?.timeUnit === 'DAY';
  return <Digits fields={fields} withMeasures={hasDays} look={look} style={styleSmallTimer} />;
}

function BigTimer({ until, ...refresh }: RefreshProps & { until: number }) {
  const { auctionsStore } = useRootStore();
  const withRefresh = Boolean(refresh.onRefresh);
  const isOver = until === 0;
  useEffect(() => {
    if (isOver && !withRefresh) auctionsStore.fetchAuctions();
  }, [auctionsStore, isOver, withRefresh]);

  if (isOver && withRefresh) return null;
  return (
    <View style={styles.bar}>
      {withRefresh && <RefreshButton {...refresh} />}
      <Digits withMeasures fields={getPeriodUntilAuctionEnded(until)} look="big" />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    gap: 6,
    padding: 8,
    paddingBottom: 4,
    borderRadius: 12,
    backgroundColor: theme.surface,
    boxShadow: theme.shadow.card,
  },
});
