import { makeAutoObservable } from 'mobx';
import { analyticsEvents } from '@/core/analytics/analyticsEvents';
import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { t } from '@/core/i18n/t';
import { PRASKO_SEGMENT_ID } from '@/core/segmentIds';
import { OneAtATime } from '@/core/state/OneAtATime';
import { tidyCode } from '@/core/validation/tidyText';
import { navigate } from '@/navigation/actions';
import { whileHere } from '@/navigation/rememberScreen';
import { routes } from '@/navigation/routes';
import { device } from '@/platform/device';
import { moveToOrganization } from '../moveToOrganization';
import { lookUpOrganization } from './lookUpOrganization';

/** The organisation-code popup. */
export class UiStoreLoginOrRegister {
  organizationCodeField = '';
  isOrganizationCodePopupVisible = false;
  errorMsg: string | undefined = undefined;
  isFromSettings = false;

  readonly check = new OneAtATime('getSegmentByOrganizationCode', (isHideGoToRegistration: boolean) =>
    this.getSegmentByOrganizationCode(isHideGoToRegistration),
  );

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  setOrganizationCodeField(text: string) {
    this.organizationCodeField = text;
    this.errorMsg = undefined;
    // What was corrected during its check can be sent at once.
    this.check.release();
  }

  setIsFromSettings(isFromSettings: boolean) {
    this.isFromSettings = isFromSettings;
  }

  setIsOrganizationCodePopupVisible(isVisible: boolean) {
    if (isVisible) {
      this.errorMsg = undefined;
      this.organizationCodeField = '';
      // The code of one that was closed may still be on its way.
      this.check.release();
    }
    this.isOrganizationCodePopupVisible = isVisible;
  }

  private async getSegmentByOrganizationCode(isHideGoToRegistration: boolean) {
    // A code copied out of a sentence brings the full stop along, at either end in right-to-left text.
    const organizationCode = tidyCode(this.organizationCodeField).replace(/^\.|\.$/gm, '');
    this.errorMsg = organizationCode.includes('.') ? t('auth:uiStoreLoginOrRegister.errorMsg') : undefined;
    if (this.errorMsg) return;

    const { visit } = this.check;
    const isOpen = () => this.isOrganizationCodePopupVisible && this.check.visit === visit;
    const verdict = await whileHere(lookUpOrganization(organizationCode), isOpen);
    if (!verdict) return;
    const event = { organizationCodeField: organizationCode };
    if (!verdict.orgLoginInfo) {
      this.errorMsg = verdict.errorMsg;
      if (verdict.isUnknown) sendAnalyticsEvent(analyticsEvents.EVENT_ORG_CODE_POPUP_CHECK_CODE_FAIL, event);
      return;
    }

    this.isOrganizationCodePopupVisible = false;
    sendAnalyticsEvent(analyticsEvents.EVENT_ORG_CODE_POPUP_CHECK_CODE_SUCCESS, event);
    const { shouldConfirmPassInfoOrg } = verdict;
    const orgLoginInfo = { ...verdict.orgLoginInfo, isFromSettings: this.isFromSettings, isHideGoToRegistration };

    // Prasko keeps no list of its people: the code alone lets them in.
    if (Number(orgLoginInfo.segmentId) !== PRASKO_SEGMENT_ID) navigate(routes.ORG_LOGIN, { orgLoginInfo });
    else if (this.isFromSettings) await moveToOrganization({ organizationCode, uniqueId: device.getUniqueId() });
    else navigate(routes.REGISTER, { orgLoginInfo: { ...orgLoginInfo, shouldConfirmPassInfoOrg } });
  }
}
