import { observer } from 'mobx-react-lite';
import { formatDate, type MaybeDate } from '@/core/format/dates';
import { PeriodPager } from '@/ui/paging/PeriodPager';
import type { Period } from '../statistics/contract';
import { getCurrentPeriodName } from '../statistics/periods';

interface PagedLeaderboard {
  selectedPeriodType: Period;
  periodFrom: MaybeDate;
  /** Empty for a single day. */
  periodTo: MaybeDate;
  isCanGoBackwards: boolean;
  isCanGoForward: boolean;
  periodBackward(): void;
  periodForward(): void;
  getLeaderboard(): unknown;
}

function getLeaderboardTimePaginatorText({
  selectedPeriodType,
  periodFrom,
  periodTo,
  isCanGoForward,
}: PagedLeaderboard) {
  if (!isCanGoForward || !periodFrom) return getCurrentPeriodName(selectedPeriodType);
  return periodTo ? `${formatDate(periodFrom)} - ${formatDate(periodTo)}` : formatDate(periodFrom);
}

/** The period pager of the Corvena leaderboard. */
export const LeaderboardTimePaginator = observer(function LeaderboardTimePaginator({
  store,
}: {
  store: PagedLeaderboard;
}) {
  const page = (move: 'periodBackward' | 'periodForward') => {
    store[move]();
    store.getLeaderboard();
  };
  return (
    <PeriodPager
      label={getLeaderboardTimePaginatorText(store)}
      canGoBack={store.isCanGoBackwards}
      canGoForward={store.isCanGoForward}
      onBack={() => page('periodBackward')}
      onForward={() => page('periodForward')}
    />
  );
});
