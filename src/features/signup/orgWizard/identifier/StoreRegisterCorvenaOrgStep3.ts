import { makeAutoObservable } from 'mobx';
import { t } from '@/core/i18n/t';
import { httpCall } from '@/core/server/httpCall';
import { createStoreContext } from '@/core/state/createStoreContext';
import { OneAtATime } from '@/core/state/OneAtATime';
import { getFailureText } from '@/core/toast/showFailureToast';
import { tidyCode } from '@/core/validation/tidyText';
import { getIdentifierRefusal } from '@/features/login/organization/identifier/identifierRefusal';
import { navigate } from '@/navigation/actions';
import type { ScreenProps } from '@/navigation/params';
import { rememberScreen } from '@/navigation/rememberScreen';
import { routes } from '@/navigation/routes';
import { loginIdentifierTypes } from './loginIdentifierTypes';

type Props = ScreenProps<'REGISTER_CORVENA_ORG_STEP_3'>;

/** Looks the user up in the organisation's list, and starts the sign-up record. */
export class StoreRegisterCorvenaOrgStep3 {
  identifier = '';
  errorMsg = '';
  subjectForSupportMail: string | undefined = undefined;

  readonly submit = new OneAtATime(
    'checkExternalIdentifier',
    () => this.checkExternalIdentifier(this.tidyIdentifier),
    (error) => (this.errorMsg = getFailureText(error, 'organizationLogin:uiStoreOrg.errorMsg3')),
  );

  constructor(readonly params: Props['params']) {
    makeAutoObservable(this, { params: false }, { autoBind: true });
  }

  /** Nothing for an organisation that names no type that we know. */
  get loginType() {
    const name = this.params.segmentFeatures?.loginIdentifier;
    return name && loginIdentifierTypes[name];
  }

  private get tidyIdentifier(): string {
    return (this.loginType?.tidy ?? tidyCode)(this.identifier);
  }

  setIdentifier(text: string) {
    this.identifier = text;
    this.errorMsg = '';
  }

  private async checkExternalIdentifier(externalIdentifier: string) {
    this.subjectForSupportMail = undefined;
    this.errorMsg = externalIdentifier ? '' : t('organizationLogin:uiStoreOrg.errorMsg.empty');
    if (this.errorMsg) return;

    const { organizationCode, segment: knownSegment, ...wizardParams } = this.params;
    const orgLoginInfo = {
      externalIdentifier,
      organizationCode,
      ...this.loginType?.toOrgLoginInfo(externalIdentifier),
    };
    const { isMobilePhone } = orgLoginInfo;
    const isStillHere = rememberScreen();
    const found = await httpCall('checkExternalIdentifier', { externalIdentifier, organizationCode, isMobilePhone });
    // What was corrected meanwhile is for its user to send, once it is whole.
    if (!isStillHere() || externalIdentifier !== this.tidyIdentifier) return;
    const answer = { ...found, segment: found.segment ?? knownSegment };

    const refusal = getIdentifierRefusal(answer, { ...orgLoginInfo, isFromCorvenaOrg: true });
    if (refusal) {
      this.errorMsg = refusal.errorMsg;
      this.subjectForSupportMail = refusal.subjectForSupportMail;
      return;
    }
    if (!answer.segment) throw new Error('The identifier was found in no segment');

    const registrationWizardInfo = {
      name: answer.userName,
      organizationCode,
      segmentId: answer.segment.segment_id,
      ...this.loginType?.toRecord(externalIdentifier),
    };
    navigate(routes.REGISTER_CORVENA_ORG_STEP_4, { ...wizardParams, orgLoginInfo, registrationWizardInfo });
  }
}

export const [RegisterCorvenaOrgStep3Provider, useRegisterCorvenaOrgStep3Store] = createStoreContext(
  (_rootStore, { params }: Props) => new StoreRegisterCorvenaOrgStep3(params),
);
