import { makeAutoObservable } from 'mobx';
import { t } from '@/core/i18n/t';
import { createStoreContext } from '@/core/state/createStoreContext';
import { OneAtATime } from '@/core/state/OneAtATime';
import { getFailureText } from '@/core/toast/showFailureToast';
import { clearAllExceptNumbers } from '@/core/validation/clearAllExceptNumbers';
import { lookUpOrganization } from '@/features/login/organization/code/lookUpOrganization';
import { getWizardSettings } from '@/features/login/social/continueToSignUp';
import { navigate } from '@/navigation/actions';
import { whileHere } from '@/navigation/rememberScreen';
import { routes } from '@/navigation/routes';

/** Finds the organisation by its code. */
export class StoreRegisterCorvenaOrgStep2 {
  organizationCode = '';
  errorMsg = '';

  readonly submit = new OneAtATime(
    'getSegmentByOrganizationCode',
    () => this.lookUp(this.organizationCode),
    (error) => (this.errorMsg = getFailureText(error, 'organizationLogin:uiStoreOrg.errorMsg3')),
  );

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  setOrganizationCode(text: string) {
    this.organizationCode = clearAllExceptNumbers(text);
    this.errorMsg = '';
    // What was corrected during its check can be sent at once.
    this.submit.release();
  }

  private async lookUp(organizationCode: string) {
    this.errorMsg = organizationCode ? '' : t('organizationLogin:uiStoreOrg.errorMsg.empty');
    if (this.errorMsg) return;

    const { visit } = this.submit;
    const verdict = await whileHere(lookUpOrganization(organizationCode), () => this.submit.visit === visit);
    if (!verdict) return;
    if (!verdict.orgLoginInfo) {
      this.errorMsg = verdict.errorMsg;
      return;
    }
    const { segment } = verdict.orgLoginInfo;
    navigate(routes.REGISTER_CORVENA_ORG_STEP_3, { organizationCode, segment, ...getWizardSettings(segment) });
  }
}

export const [RegisterCorvenaOrgStep2Provider, useRegisterCorvenaOrgStep2Store] = createStoreContext(
  () => new StoreRegisterCorvenaOrgStep2(),
);
