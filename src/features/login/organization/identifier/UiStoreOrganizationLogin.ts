/*
 * Holds the typed identifier and the outcome of checking it for the organisation login screens.
 * Either public check hands a description of itself to one shared runner, which tidies the text,
 * clears the last outcome, asks the server and turns a failure into a message. An accepted
 * identifier leads to the sign-up, or from the settings to a move of the existing user. A refusal
 * fills the message, the mail's subject and the popup flag. Screens should call enter with their
 * code first, since the store outlives them and would otherwise show the last organisation's
 * state.
 */
import { makeAutoObservable, observableRef } from 'mobx';
import { analyticsEvents } from '@/core/analytics/analyticsEvents';
import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { t, type TextKey } from '@/core/i18n/t';
import { logException } from '@/core/logging/log';
import { httpCall } from '@/core/server/httpCall';
import { isAnswerLost } from '@/core/server/httpErrors';
import type { OrganizationSegment } from '@/core/startup/contract';
import { OneAtATime } from '@/core/state/OneAtATime';
import { getFailureText } from '@/core/toast/showFailureToast';
import { navigate } from '@/navigation/actions';
import { rememberScreen } from '@/navigation/rememberScreen';
import { routes } from '@/navigation/routes';
import { device } from '@/platform/device';
import type { OrgLoginInfo } from '../contract';
import { moveToOrganization } from '../moveToOrganization';
import {
  getIdentifiersByLoginIdentifierType,
  getIdentifiersOfAllKinds,
  IDENTIFIER_KINDS,
  kindOf,
} from './identifierKinds';
import { getIdentifierRefusal, getIdNumRefusal, type IdentifierRefusal } from './identifierRefusal';

/**
 * What differs between the two checks; everything around the server call is shared in run.
 */
interface Check {
  tag: string;
  failureText: TextKey;
  tidy(typed: string): string;
  /** Gets the identifier as it stood at the press: the field may be edited while the server answers. */
  verify(identifier: string, isStillHere: () => boolean): Promise<void>;
}

/** Checks a member's identifier against the organisation's list, and leads on to the sign-up or the move. */
export class UiStoreOrganizationLogin {
  identifier = '';
  errorMsg: string | undefined = undefined;
  /** The error is only an empty field or a lost connection. */
  isWithoutSupport = false;
  isErrorPopupVisible = false;
  subjectForSupportMail: string | undefined = undefined;
  /** The segment of the last answer. */
  organizationSegment: OrganizationSegment | undefined = undefined;

  /**
   * The code of the screen entered last, kept only so that enter can tell a return from a change.
   */
  private organizationCode: string | undefined = undefined;
  private readonly checking = new OneAtATime('organizationLogin', (check: Check) => this.run(check));

  constructor() {
    // The segment is tracked by reference, as it is replaced whole and never edited here. With
    // autoBind the methods can be handed over as callbacks without losing this.
    makeAutoObservable(this, { organizationSegment: observableRef }, { autoBind: true });
  }

  get isFetching(): boolean {
    return this.checking.isRunning;
  }

  /**
   * An edit withdraws the message, which was about the earlier text.
   */
  setIdentifier(text: string) {
    this.identifier = text;
    this.errorMsg = undefined;
  }

  setIsErrorPopupVisible(isVisible: boolean) {
    this.isErrorPopupVisible = isVisible;
  }

  clear() {
    this.identifier = '';
    this.errorMsg = undefined;
  }

  /** An organisation's screen is found as it was left, unless another one's was opened meanwhile. */
  enter(organizationCode: string) {
    // The themed screen has no popup, and leaves the flag of its errors set.
    this.isErrorPopupVisible = false;
    // The screen that was left may still be checking.
    this.checking.release();
    // On the first entry the stored code is undefined, so the fields below are reset then as well.
    if (this.organizationCode === organizationCode) return;
    this.organizationCode = organizationCode;
    this.clear();
    this.subjectForSupportMail = undefined;
    this.organizationSegment = undefined;
  }

  checkExternalIdentifier(orgLoginInfo: OrgLoginInfo) {
    return this.checking.run({
      tag: 'checkExternalIdentifier',
      failureText: 'organizationLogin:uiStoreOrg.errorMsg3',
      tidy: kindOf(orgLoginInfo).tidy,
      // The identifier is added to a copy, so the caller's orgLoginInfo stays as it was.
      verify: (externalIdentifier, isStillHere) =>
        this.verifyIdentifier({ ...orgLoginInfo, externalIdentifier }, isStillHere),
    });
  }

  checkIdNum(orgLoginInfo: OrgLoginInfo) {
    return this.checking.run({
      tag: 'checkIdNum',
      failureText: 'organizationLogin:uiStoreOrg.errorMsg6',
      tidy: IDENTIFIER_KINDS.isIdNum.tidy,
      verify: (idNum, isStillHere) => this.verifyIdNum(orgLoginInfo, idNum, isStillHere),
    });
  }

  /**
   * Public checks come here through OneAtATime, which is what isFetching reflects; calling this
   * directly would bypass it.
   */
  private async run({ tag, failureText, tidy, verify }: Check) {
    // The field keeps the text as typed. isStillHere tidies it again, so an edit that tidying
    // undoes doesn't count as a correction.
    const identifier = tidy(this.identifier);
    this.errorMsg = undefined;
    this.subjectForSupportMail = undefined;
    this.organizationSegment = undefined;
    // Also resets the flag to false for a filled field, so a lost connection in the last check
    // doesn't hide the mail in this one.
    this.isWithoutSupport = !identifier;
    if (!identifier) return this.showError(t('organizationLogin:uiStoreOrg.errorMsg.empty'));
    const isOnScreen = rememberScreen();
    // What was corrected meanwhile is for its user to send, once it is whole.
    const isStillHere = () => isOnScreen() && tidy(this.identifier) === identifier;
    try {
      await verify(identifier, isStillHere);
    } catch (error) {
      logException(error, tag);
      // The failure is logged in any case, but shown only to a user who is still on the screen
      // with the same identifier.
      if (!isStillHere()) return;
      this.isWithoutSupport = isAnswerLost(error);
      this.showError(getFailureText(error, failureText));
    }
  }

  private async verifyIdentifier(info: OrgLoginInfo & { externalIdentifier: string }, isStillHere: () => boolean) {
    const { externalIdentifier, organizationCode, isMobilePhone } = info;
    const found = await httpCall('checkExternalIdentifier', { externalIdentifier, organizationCode, isMobilePhone });
    // Must come before the first write to the store: a late answer would otherwise put its segment
    // and errors on another organisation's screen.
    if (!isStillHere()) return;
    // When the answer has no segment, the one that came with the screen serves for the wording and
    // the sign-up.
    const answer = { ...found, segment: found.segment ?? info.segment };
    const { segment, userName, shouldConfirmPassInfoOrg } = answer;
    // Set before the refusal is shown, because the support contact reads it from the store.
    this.organizationSegment = segment;

    const refusal = getIdentifierRefusal(answer, info);
    if (refusal)
      return this.refuse(refusal, analyticsEvents.EVENT_EXTERNAL_IDENTIFIER_CHECK_CODE_FAIL, { externalIdentifier });
    if (info.isFromSettings) {
      // A move carries the value under each kind flagged, the sign-up only under the first. With
      // employee number and mobile phone both flagged, 4001 moves as both but signs up as
      // employeeNumber alone.
      const identifiers = getIdentifiersOfAllKinds(info, externalIdentifier);
      // Returned so that run awaits it and a failed move ends in its catch, with a message.
      return moveToOrganization({ organizationCode, ...identifiers, uniqueId: device.getUniqueId() });
    }

    // The later spreads win, so the segment settled above replaces the one in info.
    const orgLoginInfo = {
      ...info,
      ...getIdentifiersByLoginIdentifierType(info, externalIdentifier),
      nameFromExternalSheetData: userName,
      shouldConfirmPassInfoOrg,
      segment,
    };
    navigate(routes.REGISTER_OPTIONS, { orgLoginInfo, isNewUser: true });
    sendAnalyticsEvent(analyticsEvents.EVENT_EXTERNAL_IDENTIFIER_CHECK_CODE_SUCCESS, { externalIdentifier });
  }

  private async verifyIdNum(info: OrgLoginInfo, idNum: string, isStillHere: () => boolean) {
    const { organizationCode } = info;
    const found = await httpCall('checkTuslanIdNum', { idNum, organizationCode });
    if (!isStillHere()) return;
    const answer = { ...found, segment: found.segment ?? info.segment };
    const { segment } = answer;
    this.organizationSegment = segment;

    const refusal = getIdNumRefusal(answer, idNum);
    if (refusal) return this.refuse(refusal, analyticsEvents.EVENT_ID_NUM_CHECK_CODE_FAIL, { idNum });
    if (info.isFromSettings) return moveToOrganization({ organizationCode, idNum });

    navigate(routes.REGISTER_OPTIONS, { orgLoginInfo: { ...info, idNum, segment }, isNewUser: true });
    sendAnalyticsEvent(analyticsEvents.EVENT_ID_NUM_CHECK_CODE_SUCCESS, { idNum });
  }

  /**
   * Too many attempts sends no event. An identifier already registered sends the same event as one
   * not found, told apart by the added flag.
   */
  private refuse({ reason, errorMsg, subjectForSupportMail }: IdentifierRefusal, eventName: string, event: object) {
    this.subjectForSupportMail = subjectForSupportMail;
    this.showError(errorMsg);
    if (reason === 'notFound') sendAnalyticsEvent(eventName, event);
    if (reason === 'alreadyRegistered') sendAnalyticsEvent(eventName, { ...event, isAlreadyRegisteredInPendrix: true });
  }

  /**
   * The message and the popup flag are set together; a screen without a popup reads the message
   * alone.
   */
  private showError(errorMsg: string) {
    this.errorMsg = errorMsg;
    this.isErrorPopupVisible = true;
  }
}
