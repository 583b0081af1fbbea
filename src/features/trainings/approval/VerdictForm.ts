import { makeAutoObservable } from 'mobx';
import { t, type TextKey } from '@/core/i18n/t';
import type { TrainingType, Verdict } from '../contract';

const MAX_MINUTES = 5;
const MAX_SECONDS = 60;

const toNumber = (text: string) => (Number.isFinite(Number(text)) ? Number(text) : 0);

/** What a trainer says about one video. */
export class VerdictForm {
  videoMinutes = '';
  videoSeconds = '';
  selectedTrainingType: TrainingType | undefined = undefined;
  /** A challenge is met or not, and has no minutes. */
  isChallenge = false;
  isChallengeApproved = false;
  isTrainingNotApproved = false;
  /** Absent until its box is pressed. */
  isInappropriateContent: boolean | undefined = undefined;
  errorText: string | undefined = undefined;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  initialValues({ keepsRejection }: { keepsRejection: boolean }) {
    this.videoMinutes = '';
    this.videoSeconds = '';
    this.selectedTrainingType = undefined;
    this.isChallengeApproved = false;
    this.isTrainingNotApproved &&= keepsRejection;
    this.isInappropriateContent = undefined;
    this.errorText = undefined;
  }

  setMinutes(text: string) {
    this.videoMinutes = text;
    this.validateMinutes();
  }

  setSeconds(text: string) {
    this.videoSeconds = text;
    this.validateSeconds();
  }

  setSelectedTrainingType(type: TrainingType) {
    this.selectedTrainingType = type;
  }

  toggle(flag: 'isChallengeApproved' | 'isTrainingNotApproved' | 'isInappropriateContent') {
    this[flag] = !this[flag];
  }

  /** Runs every check, so that the last failing one leaves its text, and gives the verdict when all pass. */
  toVerdict(videoToken: string): Verdict | undefined {
    const checks = [this.validateMinutes(), this.validateSeconds(), this.validateTrainingType()];
    const { selectedTrainingType: validatedTrainingType, isInappropriateContent } = this;
    if (checks.includes(false) || !validatedTrainingType) return undefined;

    const minutesValidated = toNumber(this.videoMinutes) + toNumber(this.videoSeconds) / 60;
    const isMet = this.isChallenge ? this.isChallengeApproved : minutesValidated > 0 && !this.isTrainingNotApproved;
    const isApproved = isMet && !isInappropriateContent;
    return { videoToken, isApproved, validatedTrainingType, isInappropriateContent, minutesValidated };
  }

  private validateMinutes() {
    return this.check(this.isTimeValid(this.videoMinutes, MAX_MINUTES), 'TrainingApproval:validatedMinutes.error');
  }

  private validateSeconds() {
    return this.check(
      this.isTimeValid(this.videoSeconds, MAX_SECONDS),
      'TrainingApproval:validatedMinutes.errorSeconds',
    );
  }

  private validateTrainingType() {
    return this.check(Boolean(this.selectedTrainingType), 'TrainingApproval:validateTrainingType.error');
  }

  private isTimeValid(text: string, most: number) {
    return this.isTrainingNotApproved || (Number(text) >= 0 && Number(text) <= most);
  }

  /** A check that passes clears only its own text. */
  private check(isValid: boolean, error: TextKey) {
    if (!isValid) this.errorText = t(error);
    else if (this.errorText === t(error)) this.errorText = undefined;
    return isValid;
  }
}
