import { useState } from 'react';
import { toDateTime } from '@/core/format/dates';
import { useSecondsLeft } from '@/ui/timers/useSecondsLeft';
import { useCompetitionsStore } from '../live/StoreCompetitions';

const GRACE_MS = 2000;
const ASK_AGAIN_MS = 10_000;

/** Reloads the competition just after its start, and again until the server agrees: the phone's clock may be ahead. */
export function useOpenAtStart(startDate: string): void {
  const store = useCompetitionsStore();
  const [askAt, setAskAt] = useState(() => toDateTime(startDate).toMillis() + GRACE_MS);

  useSecondsLeft({ timerEndAt: askAt }, (secondsLeft) => {
    if (secondsLeft > 0) return;
    setAskAt(Date.now() + ASK_AGAIN_MS);
    if (!store.load.isFetching) void store.getScreenData({ competitionId: store.competitionId });
  });
}
