import { makeAutoObservable } from 'mobx';
import { Load } from '@/core/state/Load';
import type { PeriodParams, PeriodType, Standings } from './contract';
import { Period } from './Period';

export interface LeaderboardRowItem {
  userId: number;
  userName: string;
  /** Counted from 1, in the server's order. */
  place: number;
  steps: number;
  userImageUrl?: string;
  isOwn: boolean;
}

/** A ranking by steps and the period that it covers. Only the latest request writes its rows. */
export class LeaderboardStore {
  readonly period: Period;
  readonly load: Load<Standings, [known?: Standings]>;
  /** Not every answer carries it, so the last one that did holds. */
  isUserDepositInCurrentSession: boolean | undefined = undefined;

  constructor(tag: string, request: (period: PeriodParams) => Promise<Standings>, fixedDatePattern?: string) {
    this.period = new Period(fixedDatePattern);
    this.load = new Load(
      tag,
      async (known?: Standings) => known ?? request(this.period.params),
      (standings) => {
        this.isUserDepositInCurrentSession =
          standings.isUserDepositInCurrentSession ?? this.isUserDepositInCurrentSession;
      },
    );
    makeAutoObservable(this, { period: false, load: false }, { autoBind: true });
  }

  /** Absent while the rows are loading, and for a user who is not ranked. */
  get currentUserPosition(): Standings['currentUserPosition'] {
    return this.load.status === 'ready' ? this.load.data?.currentUserPosition : undefined;
  }

  get leaderboard(): LeaderboardRowItem[] {
    const { leaderboard, currentUserPosition } = this.load.data ?? {};
    const rows = (leaderboard ?? []).map(({ userId, name = '', steps, userImageUrl }, index) => ({
      userId,
      userName: name,
      place: index + 1,
      steps: steps ?? 0,
      userImageUrl,
      isOwn: index + 1 === currentUserPosition?.position,
    }));
    // An entry may be empty, and still takes its place.
    return rows.filter(({ userName, steps, isOwn }) => userName || steps || isOwn);
  }

  /** Shows standings that came with the screen's own load. */
  async show(standings: Standings) {
    await this.load.refresh(standings);
  }

  async getLeaderboard() {
    await this.load.run();
  }

  async selectPeriodType(periodType: PeriodType) {
    this.period.resetPeriod(periodType);
    await this.getLeaderboard();
  }

  /** The user is back. Whoever left the ranking of today, this week or this month finds the new one. */
  async comeBack() {
    if (this.period.hasEnded()) await this.selectPeriodType(this.period.selectedPeriodType);
    else if (this.load.isOld() || this.load.isOutdated()) await this.load.refresh();
  }

  async periodBackward() {
    if (!this.period.isCanGoBackwards) return;
    this.period.move(-1);
    await this.getLeaderboard();
  }

  async periodForward() {
    if (!this.period.isCanGoForward) return;
    this.period.move(1);
    await this.getLeaderboard();
  }
}
