import { makeAutoObservable, observableRef } from 'mobx';
import { t } from '@/core/i18n/t';
import { httpCall } from '@/core/server/httpCall';
import { getPendrixError } from '@/core/server/httpErrors';
import { throwIfRefused } from '@/core/server/refusal';
import { OneAtATime } from '@/core/state/OneAtATime';
import { showToast } from '@/core/toast/showToast';
import { refreshBalance } from '@/core/user/refreshBalance';
import { isOpen, navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import type { RootStore } from '@/shell/RootStore';
import { type WinnerNews, winTypes } from '../contract';

/** A win that the home has to announce, from its popup to the settling of the prize. */
export class CompetitionWin {
  news: WinnerNews = {};
  isCompetitionWinnerPopupVisible = false;
  coinsRewardAmount = 0;
  shouldGetCoinsReward = false;

  /** After a failure the server still holds the win, and the next load announces it again. */
  readonly colseWinnerPopup = new OneAtATime(
    'CompetitionWin-colseWinnerPopup',
    () => this.settle(),
    // The popup is closed, so there is nothing to try again.
    (error) => showToast(getPendrixError(error) ?? t('CorvenaOrg:winnerPopup.kept'), 'error', true),
  );

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable(this, { rootStore: false, news: observableRef }, { autoBind: true });
  }

  /** The prize is being settled, or its coins are flying over the home. */
  get isBeingPaid(): boolean {
    return this.colseWinnerPopup.isRunning || this.shouldGetCoinsReward;
  }

  /** Takes what a load of the home says about a win. Its popup never covers the form that it has led to. */
  announce({ competitionUserWon, winnerDetails }: WinnerNews) {
    this.news = { competitionUserWon, winnerDetails };
    this.isCompetitionWinnerPopupVisible = Boolean(competitionUserWon) && !isOpen(routes.USER_DETAILS_FORM);
  }

  hide() {
    this.isCompetitionWinnerPopupVisible = false;
  }

  private async settle() {
    const { competitionUserWon, winnerDetails } = this.news;
    if (!competitionUserWon || !this.isCompetitionWinnerPopupVisible) return;
    this.hide();
    const { winType, competitionId, healthCoinsRewardAmount } = competitionUserWon;
    if (winType === winTypes.GET_REWARD) return navigate(routes.USER_DETAILS_FORM, { competitionId, winnerDetails });

    const answer = await httpCall('screens/homeCorvenaOrg/updateCompetitionWinnerFlow', { competitionId });
    throwIfRefused(answer);
    if (winType === winTypes.GET_HEALTH_COINS && healthCoinsRewardAmount && !answer.extra?.rewardStatus)
      this.showCoins(healthCoinsRewardAmount);
  }

  endCoinsReward() {
    this.shouldGetCoinsReward = false;
  }

  private showCoins(coins: number) {
    this.coinsRewardAmount = coins;
    this.shouldGetCoinsReward = true;
    void refreshBalance(this.rootStore);
  }
}
