import { analyticsEvents } from '@/core/analytics/analyticsEvents';
import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { appTypes, getAppType, getIsCorvenaOrg } from '@/core/appTypes';
import { t } from '@/core/i18n/t';
import { withAppLink } from '@/core/links/getAppLink';
import { shareText } from '@/core/links/shareText';
import { logException } from '@/core/logging/log';
import { getRootStore } from '@/core/rootStore';
import { showFailureToast } from '@/core/toast/showFailureToast';
import { getClientName } from '@/editions/appName';
import type { Invitation } from './contract';

function getMessagesByApp({ referralCode: code, coinsToFriend: coins, isBonusToInstaller }: Invitation) {
  const { segmentId, segment } = getRootStore().userInfoStore;
  const suffix = isBonusToInstaller ? '_isBonusToInstaller' : '';
  if (getIsCorvenaOrg()) {
    const segmentName = getClientName();
    const organizationCode = segment?.organizationCode ?? '';
    return {
      message: t(`corvenaOrg:Referral:share.message${suffix}`, { code, coins, segmentName, organizationCode }),
      title: t('corvenaOrg:Referral:share.title', { segmentName }),
      dialogTitle: t('corvenaOrg:Referral:share.dialogTitle'),
    };
  }
  return {
    message: t(
      `Referral:share.message${getAppType() === appTypes.MEROVA ? '.new' : suffix}`,
      { code, coins },
      segmentId,
    ),
    title: t('Referral:share.title', null, segmentId),
    dialogTitle: t('Referral:share.dialogTitle', null, segmentId),
  };
}

/** Opens the share sheet with the user's invitation and the app's store page. The outcome is not awaited. */
export function openShareForRefferer(invitation: Invitation): void {
  const { message, ...titles } = getMessagesByApp(invitation);
  shareText({ ...titles, message: withAppLink(message) }).catch((error: unknown) => {
    logException(error, 'openShareForRefferer');
    showFailureToast(error);
  });
  sendAnalyticsEvent(analyticsEvents.REFERRAL_SHARE_CODE);
}
