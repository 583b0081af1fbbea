/*
 * Holds the typed organisation code and decides where it leads. `check` tidies and validates the
 * code and looks it up; the outcome is an error text, a market to switch to, or navigation to the
 * group choice or the organisation's login. Editing the code clears the error and releases the
 * running check.
 */
import { makeAutoObservable } from 'mobx';
import { analyticsEvents } from '@/core/analytics/analyticsEvents';
import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { languages } from '@/core/i18n/languages';
import { getLocaleInfo } from '@/core/i18n/locale';
import { t } from '@/core/i18n/t';
import type { OrganizationSegment } from '@/core/startup/contract';
import { createStoreContext } from '@/core/state/createStoreContext';
import { OneAtATime } from '@/core/state/OneAtATime';
import { tidyCode } from '@/core/validation/tidyText';
import { navigate } from '@/navigation/actions';
import { whileHere } from '@/navigation/rememberScreen';
import { routes } from '@/navigation/routes';
import type { Market } from '../../landing/switchMarket';
import { lookUpOrganization } from './lookUpOrganization';

const MAX_CODE_LENGTH = 10;

/**
 * Applied to the tidied code: 1 to 10 characters pass, while an empty code or one of 11 gets the
 * error without a call to the lookup.
 */
const validateOrgCode = (code: string) => code !== '' && code.length <= MAX_CODE_LENGTH;

/** The market of an organisation that the app's language does not serve. Arabic serves both. */
function findOtherMarket({ segmentFeatures }: OrganizationSegment): Market | undefined {
  const language = getLocaleInfo()?.language;
  // A global organisation asks for a switch only when the app is in Hebrew, and a local one only
  // when it is in English; in any other language, or with no locale known, the code is used as it
  // is.
  if (segmentFeatures?.isGlobalSegment) return language === languages.HEBREW ? 'global' : undefined;
  return language === languages.ENGLISH ? 'israel' : undefined;
}

/** The organisation code, and where it leads. */
export class StoreSelectOrganization {
  organizationCode = '';
  errorMsg: string | undefined = undefined;
  /** The market that the user must switch to before the code can be used. */
  otherMarket: Market | undefined = undefined;

  readonly check = new OneAtATime('getSegmentByOrganizationCode', () => this.getSegmentByOrganizationCode());

  constructor(private readonly isFromSettings: boolean) {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  setorganizationCode(code: string) {
    this.organizationCode = code;
    this.errorMsg = undefined;
    // What was corrected during its check can be sent at once.
    this.check.release();
  }

  closeMarketPopup() {
    this.otherMarket = undefined;
  }

  private async getSegmentByOrganizationCode() {
    const organizationCode = tidyCode(this.organizationCode);
    this.errorMsg = validateOrgCode(organizationCode) ? undefined : t('auth:uiStoreLoginOrRegister.errorMsg');
    if (this.errorMsg) return;
    // Remembered before the wait, so that the lookup's answer counts only while the check is still
    // on this same visit.
    const { visit } = this.check;
    const verdict = await whileHere(lookUpOrganization(organizationCode), () => this.check.visit === visit);
    // No verdict means there is nothing to act on, so the check ends without an error text.
    if (!verdict) return;
    if (!verdict.orgLoginInfo) {
      this.errorMsg = verdict.errorMsg;
      if (verdict.isUnknown)
        sendAnalyticsEvent(analyticsEvents.EVENT_ORG_CODE_POPUP_CHECK_CODE_FAIL, { organizationCode });
      return;
    }

    const { segment } = verdict.orgLoginInfo;
    this.otherMarket = findOtherMarket(segment);
    // Stops before the success event and the navigation: the popup takes over until the user
    // switches or closes it.
    if (this.otherMarket) return;

    const { isFromSettings } = this;
    // Adds what the next screen needs to know about how the user came here; these two values
    // override any of the same name from the lookup.
    const orgLoginInfo = { ...verdict.orgLoginInfo, isFromSettings, isHideGoToRegistration: false };
    sendAnalyticsEvent(analyticsEvents.EVENT_ORG_CODE_POPUP_CHECK_CODE_SUCCESS, { organizationCode });
    if (segment.segmentFeatures?.isSelectOrganizationGroup)
      navigate(routes.ORGANIZATION_SELECT_GROUP, { orgLoginInfo, isNewUser: !isFromSettings });
    else navigate(routes.ORGANIZATION_LOGIN, { orgLoginInfo });
  }
}

/**
 * Each provider gets a store of its own, with `isFromSettings` fixed when the store is created.
 */
export const [SelectOrganizationStoreProvider, useSelectOrganizationStore] = createStoreContext(
  (_rootStore, { isFromSettings }: { isFromSettings: boolean }) => new StoreSelectOrganization(isFromSettings),
);
