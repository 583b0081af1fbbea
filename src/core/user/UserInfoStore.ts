// oxlint-disable typescript/no-unsafe-declaration-merging -- the constructor adds the fields that the interface declares
import { extendObservable, makeAutoObservable } from 'mobx';
import { setTextDirectionAndLanguage, switchLanguage } from '@/core/i18n/applyLocale';
import type { LocaleInfo } from '@/core/i18n/languages';
import { t } from '@/core/i18n/t';
import { isSameId } from '@/core/isSameId';
import { logException } from '@/core/logging/log';
import { toNumber } from '@/core/math';
import type { PerformanceMetric } from '@/core/metrics/contract';
import { collectPerformanceMetric } from '@/core/metrics/performanceMetrics';
import { HALVREN_SEGMENT_ID } from '@/core/segmentIds';
import type { Acknowledgement } from '@/core/server/functions';
import { httpCall } from '@/core/server/httpCall';
import { extraOf, throwIfRefused } from '@/core/server/refusal';
import { replaceFields, setterOf } from '@/core/state/fields';
import { isIos } from '@/platform/device';
import { NativeService } from '@/platform/nativeService';
import type { RootStore } from '@/shell/RootStore';
import type { GlobalSupportContact } from './contract';
import { organizationFields } from './fields/organization';
import type { Segment } from './segment';
import type { RecordedTrainingByUserParams, SegmentFeatures } from './segmentFeatures';
import { unlessMade } from './unlessMade';
import { userInfoFields, type UserInfoFields } from './userInfo';

/** Rate, like, mailing list and fit credit. */
const POPUPS_PER_CYCLE = 4;

export interface UserInfoStore extends UserInfoFields {}

/**
 * Everything the phone knows about the user; the fields are listed by topic in `fields/`.
 * A field with a setter is written through it, any other directly. Neither stores: call `persist` after a change that
 * must survive a restart.
 */
export class UserInfoStore {
  setSubSegmentId = setterOf(this, 'subSegmentId');
  setFitCreditTotal = setterOf(this, 'fitCreditTotal');
  setIsRedCircleHome = setterOf(this, 'isRedCircleHome');
  setIsRedCircleMyCoupons = setterOf(this, 'isRedCircleMyCoupons');
  setIsGarmin = setterOf(this, 'isGarmin');
  setLocationErrorCode = setterOf(this, 'locationErrorCode');
  setFirstInstallTime = setterOf(this, 'firstInstallTime');
  setFirstDepositIsMade = setterOf(this, 'firstDepositIsMade');
  setModalPopupDepositsCount = setterOf(this, 'modalPopupDepositsCount');
  setModalPopupShownCount = setterOf(this, 'modalPopupShownCount');
  setModalRatePopUpIsFilled = setterOf(this, 'modalRatePopUpIsFilled');
  setModalLikePopupIsFilled = setterOf(this, 'modalLikePopupIsFilled');
  setModalTuslanLikePopupIsFilled = setterOf(this, 'modalTuslanLikePopupIsFilled');
  setModalPenPalPopUpIsFilled = setterOf(this, 'modalPenPalPopUpIsFilled');
  setModalBmiShowAt = setterOf(this, 'modalBmiShowAt');
  setIsDontShowModalApproveBidAnymore = setterOf(this, 'isDontShowModalApproveBidAnymore');
  setIsWeeklyBonusWasPressedAtLeastOnce = setterOf(this, 'isWeeklyBonusWasPressedAtLeastOnce');
  setIsPersonalDetailsAtLeastOnce = setterOf(this, 'isPersonalDetailsAtLeastOnce');
  setIsUserAnsweredPendrixRunners = setterOf(this, 'isUserAnsweredPendrixRunners');
  setModalHalvrenAppErrorIsVisible = setterOf(this, 'modalHalvrenAppErrorIsVisible');
  setTrainingDurations = setterOf(this, 'trainingDurations');

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable(this, { rootStore: false }, { autoBind: true });
    extendObservable(this, userInfoFields);
  }

  get isUserLoggedIn(): boolean {
    return Boolean(this.token);
  }

  /** Null for a user without a segment, which is the value of `PENDRIX_SEGMENT_ID`. */
  get segmentId(): number | null {
    const segmentId = this.segment?.segmentId;
    return segmentId == null ? null : Number(segmentId);
  }

  get segmentFeatures(): SegmentFeatures | undefined {
    return this.segment?.segmentFeatures;
  }

  /** The segment's features, or those that apply to users without a segment. */
  get activeSegmentFeatures(): SegmentFeatures | undefined {
    return this.segment ? this.segmentFeatures : this.pendrixSegmentFeatures;
  }

  /** What the organisation behind the app calls itself, in the user's language. */
  get companyIdentity(): string | undefined {
    if (!this.segment) return t('Donatios:companyIdentity');
    return this.language && this.segmentFeatures?.identity?.[this.language];
  }

  /** The segment's own picture. For users without a segment it is among the served pictures. */
  get trainingsHomeButtonImage(): string | null {
    return this.segmentFeatures?.trainings?.homeButtonImage || null;
  }

  get recordedTrainingByUserParams(): RecordedTrainingByUserParams | undefined {
    return this.activeSegmentFeatures?.trainings?.recordedTrainingByUserParams;
  }

  /** Replaces the segment, and with it the name and look that come from it. */
  setSegment(segment: Segment | null | undefined): void {
    const previousId = this.segmentId;
    // What the server had set for the members of another organisation does not hold in this one.
    if (segment && previousId !== null && !isSameId(segment.segmentId, previousId)) this.leaveOrganization();
    this.segment = segment ?? undefined;
    this.isSegmentAvailable = Boolean(segment);

    // A shorter record of the same segment does not take away what an earlier one brought.
    const earlier = isSameId(this.segmentId, previousId) ? this : undefined;
    const theme = segment?.theme;
    this.segmentName = segment?.name ?? earlier?.segmentName;
    this.theme = theme ?? earlier?.theme;
    this.mainColor = theme?.mainColor ?? theme?.color ?? earlier?.mainColor;
    this.secondaryColor = theme?.secondaryColor ?? earlier?.secondaryColor;
  }

  /** Drops the segment with all that the server has set for its members. */
  leaveOrganization(): void {
    replaceFields(organizationFields, {}, this);
  }

  /** Takes over the balance that an answer carries. One without a readable balance leaves the last one. */
  setCoinsTotal(coinsTotal: number | null | undefined): void {
    this.coinsTotal = toNumber(coinsTotal) ?? this.coinsTotal;
  }

  setLocaleInfo(localeInfo: LocaleInfo): void {
    this.localeInfo = localeInfo;
    this.language = localeInfo.language;
  }

  setLocationCoord(latitude: number, longitude: number): void {
    this.locationCoord = { latitude, longitude };
  }

  incrementDepositsCountStartingFromInstall(): void {
    this.depositsCountStartingFromInstall += 1;
  }

  incModalPopupDepositsCount(): void {
    this.modalPopupDepositsCount += 1;
  }

  incModalPopupShownCount(): void {
    this.modalPopupShownCount += 1;
  }

  /** Each popup of a cycle waits for more deposits than the last; a full cycle starts over with the shortest wait. */
  resetPopupShownCycle(): void {
    if (this.modalPopupShownCount >= POPUPS_PER_CYCLE) this.modalPopupShownCount = 0;
  }

  /** Gathers a business metric. Within 500 ms of the last one it replaces that one, unless `isForce` is set. */
  addPerformanceMetric(metric: PerformanceMetric, isForce = false): void {
    collectPerformanceMetric(this, metric, isForce);
  }

  toggleSound(): void {
    this.isSoundOff = !this.isSoundOff;
  }

  /** Toggles between Hebrew and English. */
  switchLanguage(): Promise<void> {
    return switchLanguage(this);
  }

  /** Tells the server the language now in `localeInfo`. Rejects when the call fails. */
  async changeUserLanguage(): Promise<void> {
    if (!this.localeInfo) return;
    throwIfRefused(await httpCall('screens/settings/changeUserLanguage', { language: this.localeInfo.language }));
  }

  /** Applies the language now in `localeInfo` to the texts and the layout. */
  async changeAppLanguage(): Promise<void> {
    if (this.localeInfo) await setTextDirectionAndLanguage(this.localeInfo, this);
  }

  async updateSubSegmentId(): Promise<void> {
    if (this.segmentId !== HALVREN_SEGMENT_ID) return;
    try {
      const { subSegmentId } = await httpCall('screens/home/getSubSegmentId');
      if (subSegmentId) this.setSubSegmentId(subSegmentId);
    } catch (error) {
      logException(error, 'updateSubSegmentId', true);
    }
  }

  /** Flips once the server has agreed. Rejects, with the value unchanged, when it has not. */
  toggleIsPublicProfile(): Promise<void> {
    return toggleOnServer(this, 'isPublicProfile', (isPublicProfile) =>
      httpCall('setispublicprofile', { isPublicProfile }),
    );
  }

  /** Flips once the server has agreed. Rejects, with the value unchanged, when it has not. */
  toggleIsMailingListOptIn(): Promise<void> {
    return toggleOnServer(this, 'isMailingListOptIn', (isMailingListOptIn) =>
      httpCall('screens/settings/setMailingListOptIn', { isMailingListOptIn }),
    );
  }

  /** Refreshes `isHasHeartRatePermission` from the health platform. Android only: iOS does not tell. */
  async getIsHasHeartRatePermission(): Promise<void> {
    if (isIos()) return;
    try {
      this.isHasHeartRatePermission = (await NativeService.heartRateIsHasPermission()).isHasPermission;
    } catch (error) {
      logException(error, 'getIsHasHeartRatePermission');
    }
  }

  /** The support mailboxes of the global login screen, or nothing when they cannot be had. */
  async getGlobalSupportContact(): Promise<GlobalSupportContact | undefined> {
    try {
      return await httpCall('screens/login/getGlobalSupportContact').then(extraOf);
    } catch (error) {
      logException(error, 'getGlobalSupportContact');
      return undefined;
    }
  }
}

async function toggleOnServer(
  fields: UserInfoFields,
  name: 'isPublicProfile' | 'isMailingListOptIn',
  send: (value: boolean) => Promise<Acknowledgement>,
): Promise<void> {
  const guard = `${name}Sending` as const;
  if (fields[guard]) return;
  const value = !fields[name];
  fields[guard] = true;
  try {
    const change = async () => throwIfRefused(await send(value));
    await unlessMade(change(), () => fields[name] === value);
    fields[name] = value;
  } finally {
    fields[guard] = false;
  }
}
