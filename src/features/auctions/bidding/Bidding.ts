import { makeAutoObservable } from 'mobx';
import { analyticsEvents } from '@/core/analytics/analyticsEvents';
import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { t } from '@/core/i18n/t';
import { isSameId } from '@/core/isSameId';
import type { AnswerOf } from '@/core/server/functions';
import { httpCall } from '@/core/server/httpCall';
import { whyFailed } from '@/core/server/whyFailed';
import { OneAtATime } from '@/core/state/OneAtATime';
import { showFailureToast } from '@/core/toast/showFailureToast';
import { persistQuietly } from '@/core/user/persist';
import { stayHere } from '@/navigation/stayHere';
import { announce } from '@/platform/announce';
import { isIos } from '@/platform/device';
import { auctionErrorCodes, type NewBid } from '../contract';
import type { StoreAuctionInfo } from '../page/StoreAuctionInfo';
import { type BidError, getRefusal } from './refusals';

/** Lets the popover or modal that made the bid leave before the next one opens. */
const MODAL_DELAY_MS = 500;

/** What the user agreed to: the leading bid that they saw, and the step on top of it. */
type Attempt = Pick<NewBid, 'maxBidClient' | 'bidStepFromClient'>;

type BidAnswer = AnswerOf<'screens/auctionInfo/newbid'>;

/** The ways to a bid on an auction's page, and what follows the server's answer. */
export class Bidding {
  modalApproveBidCheckBoxIsChecked = false;
  /** The last refusal that the error modal told of. */
  error: (BidError & { code: number }) | undefined = undefined;

  private providePhoneNumber: string | undefined = undefined;
  private isWithoutPhoneNumber = false;
  private lastAttempt: Attempt | undefined = undefined;

  private readonly newBid = new OneAtATime(
    'new bid',
    (attempt: Attempt) => stayHere(() => this.send(attempt)),
    (error) => {
      if (whyFailed(error) === 'ourFault') this.checkErrorCode(auctionErrorCodes.ERROR_TYPE_OTHER);
      else showFailureToast(error, 'AuctionInfo:modalAuctionError.errorCode7');
    },
  );

  readonly approve = new OneAtATime('Bidding-approve', async () => {
    const attempt = this.getAttempt();
    this.page.hide('isModalApproveBidIsVisible');
    sendAnalyticsEvent(analyticsEvents.AUCTION_INFO_MODAL_APPROVE_BID_OK);
    await this.saveChoice();
    await this.newBid.run(attempt);
  });

  constructor(readonly page: StoreAuctionInfo) {
    makeAutoObservable(this, { page: false }, { autoBind: true });
  }

  get isSending(): boolean {
    return this.newBid.isRunning || this.approve.isRunning;
  }

  /** The newer page: raises the leading bid by a step that the user chose. */
  async bidWithStep(step: number) {
    if (this.isSending || !this.page.canAfford(step)) return;
    this.reportPress();
    this.page.bidStep = step;
    this.page.hide('showPopover');
    const bid = this.newBid.run(this.getAttempt(step));
    this.page.rootStore.auctionsStore.fetchAuctions();
    await bid;
  }

  /** The older page: raises it by the auction's own step, after asking unless told not to. */
  async addBid() {
    if (this.isSending) return;
    this.reportPress();
    if (this.page.rootStore.userInfoStore.isDontShowModalApproveBidAnymore) await this.newBid.run(this.getAttempt());
    else this.page.show('isModalApproveBidIsVisible');
  }

  async cancelApproval() {
    this.page.hide('isModalApproveBidIsVisible');
    await this.saveChoice();
    sendAnalyticsEvent(analyticsEvents.AUCTION_INFO_MODAL_APPROVE_BID_CANCEL);
  }

  toggleModalApproveBidCheckBoxIsChecked() {
    this.modalApproveBidCheckBoxIsChecked = !this.modalApproveBidCheckBoxIsChecked;
  }

  /** Repeats, unchanged, the bid that was refused for want of a phone number: with one, or having declined to give it. */
  async answerPhoneRequest(phone?: string) {
    this.providePhoneNumber = phone;
    this.isWithoutPhoneNumber = !phone;
    this.page.hide('isModalAuctionPhoneInputIsVisible');
    if (this.lastAttempt) await this.newBid.run(this.lastAttempt);
  }

  private getAttempt(bidStepFromClient?: number): Attempt {
    return { maxBidClient: this.page.highestBid, bidStepFromClient };
  }

  private reportPress() {
    const { auctionId, rootStore } = this.page;
    sendAnalyticsEvent(analyticsEvents.AUCTION_INFO_SET_BID, { userId: rootStore.userInfoStore.userId, auctionId });
  }

  private async saveChoice() {
    if (!this.modalApproveBidCheckBoxIsChecked) return;
    const { userInfoStore } = this.page.rootStore;
    userInfoStore.setIsDontShowModalApproveBidAnymore(true);
    await persistQuietly(userInfoStore);
  }

  private async send(attempt: Attempt) {
    const { page } = this;
    this.lastAttempt = attempt;
    const answer = await httpCall('screens/auctionInfo/newbid', {
      ...attempt,
      auctionId: page.auctionId,
      phone: this.providePhoneNumber,
      isWithoutPhoneNumber: this.isWithoutPhoneNumber,
    }).catch((error: unknown) => this.findBid(attempt, error));

    if (answer.isSuccess) {
      void page.getScreenData();
      page.rootStore.auctionsStore.fetchAuctions();
    } else {
      this.checkErrorCode(answer.errorCode);
    }
    sendAnalyticsEvent(analyticsEvents.EVENT_NEW_BID);
    page.bidListArray = answer.extra?.auctionBids ?? page.bidListArray;
    const leader = answer.extra?.auctionBids?.[0];
    // Who sees the page finds the own bid at its top.
    if (answer.isSuccess && leader) {
      const coins = t('displays:coins', { coins: leader.bidValue });
      announce([t('AuctionInfo:winner.leadingBid'), leader.userName, coins].join(', '));
    }
  }

  /** After a lost answer the auction itself tells whether the bid has arrived. */
  private async findBid({ maxBidClient, bidStepFromClient }: Attempt, error: unknown): Promise<BidAnswer> {
    const { page } = this;
    if (!page.rootStore.changes.mayBeDone(error) || !(await page.getScreenData(true))) throw error;
    const value = maxBidClient + (bidStepFromClient ?? page.auction?.bidStep ?? 0);
    const { userId } = page.rootStore.userInfoStore;
    const hasArrived = page.bidListArray.some((bid) => bid.bidValue === value && isSameId(bid.userId, userId));
    if (!hasArrived) throw new Error('The bid has not arrived.');
    return { isSuccess: true, extra: undefined };
  }

  private checkErrorCode(code: number) {
    const { page } = this;
    const refusal = getRefusal(code);
    if (refusal === 'notEligible') {
      page.show('isModalNotEligibleUserHalvrenVisible');
    } else if (refusal === 'phoneNumber') {
      const askForPhone = () => page.show('isModalAuctionPhoneInputIsVisible');
      if (isIos()) setTimeout(askForPhone, MODAL_DELAY_MS);
      else askForPhone();
    } else {
      this.error = { ...refusal, code };
      setTimeout(() => page.show('isModalAuctionErrorIsVisible'), MODAL_DELAY_MS);
    }
  }
}
