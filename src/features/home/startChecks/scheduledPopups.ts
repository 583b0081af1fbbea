import { analyticEventNumbers } from '@/core/analytics/analyticsEvents';
import { logAnalyticEvent } from '@/core/analytics/sendAnalytics';
import { getNow, isDate1AfterDate2 } from '@/core/format/dates';
import { persist } from '@/core/user/persist';
import type { UserInfoStore } from '@/core/user/UserInfoStore';
import type { RootStore } from '@/shell/RootStore';
import type { StoreHome } from '../store/StoreHome';

interface Schedule {
  /** The user's field that holds the time from which the popup may show again. */
  dateField: 'modalReferralCompetitionShownAt' | 'modalBmiShowAt';
  /** The segment's setting that says how often it shows. */
  setting: 'modalReferralCompetition' | 'bmiPopup';
  /** Days from the very first check to the first showing. */
  firstWait: number;
  open(): void;
}

function scheduleNext(user: UserInfoStore, dateField: Schedule['dateField'], days: number): Promise<void> {
  // An administrator can try a daily popup without waiting a day.
  const wait = user.isAdmin && days === 1 ? { minutes: 1 } : { days };
  user[dateField] = getNow().plus(wait).toJSDate().toISOString();
  return persist(user);
}

async function openWhenDue(user: UserInfoStore, { dateField, setting, firstWait, open }: Schedule): Promise<void> {
  const dueAt = user[dateField];
  if (!dueAt) return scheduleNext(user, dateField, firstWait);
  if (!isDate1AfterDate2(getNow(), dueAt)) return;
  open();
  await scheduleNext(user, dateField, user.activeSegmentFeatures?.[setting]?.showEachXDays ?? 1);
}

export async function checkShouldShowBmiPopup(storeHome: StoreHome): Promise<void> {
  const user = storeHome.rootStore.userInfoStore;
  if (!user.isBmiPopup) return;
  await openWhenDue(user, {
    dateField: 'modalBmiShowAt',
    setting: 'bmiPopup',
    firstWait: 1,
    open() {
      storeHome.isBmiPopupVisible = true;
      logAnalyticEvent(analyticEventNumbers.HOME_BMI_POPUP_SHOWN, { modalBmiShowAt: user.modalBmiShowAt });
    },
  });
}

/** The referral competition and BMI popups, which come back every few days. The first wins when both are due. */
export async function checkScheduledPopups({ userInfoStore: user, screens: { storeHome } }: RootStore): Promise<void> {
  if (user.isModalReferralCompetition) {
    await openWhenDue(user, {
      dateField: 'modalReferralCompetitionShownAt',
      setting: 'modalReferralCompetition',
      firstWait: -1,
      open() {
        storeHome.isModalReferralCompetitionIsVisible = true;
        logAnalyticEvent(analyticEventNumbers.SHOW_REFERRAL_COMPETITION_MODAL);
      },
    });
  }
  if (!storeHome.isModalReferralCompetitionIsVisible) await checkShouldShowBmiPopup(storeHome);
}
