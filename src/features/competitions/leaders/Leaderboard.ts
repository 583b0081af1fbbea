import { httpCall } from '@/core/server/httpCall';
import { createStoreContext } from '@/core/state/createStoreContext';
import { LeaderboardStore } from '@/features/groups/leaderboard/LeaderboardStore';

/** The whole organisation's ranking by day, week or month. */
export class Leaderboard {
  readonly board: LeaderboardStore = new LeaderboardStore('Leaderboard-getLeaderboard', (period) => {
    const request = { isSegment: true, ...period } as const;
    return this.board.load.data
      ? httpCall('screens/groupsSegment/getLeaderboard', request)
      : httpCall('screens/groupsSegment/getData', request);
  });

  onMount() {
    return this.board.getLeaderboard();
  }

  dispose() {
    this.board.load.cancel();
  }
}

export const [LeaderboardStoreProvider, useLeaderboardStore] = createStoreContext(() => new Leaderboard());
