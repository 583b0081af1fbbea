/*
 * Holds what the trainer enters and turns it into a verdict. The setters and toggles check on each
 * change, so the error text follows the typing, and toVerdict repeats the checks before anything
 * is sent. One error text is shared by all checks, which makes their order matter. The store
 * resets the form before each load and then fills in the kind, the challenge mark and the limit.
 */
import { makeAutoObservable } from 'mobx';
import { t } from '@/core/i18n/t';
import { tidyDecimal } from '@/core/validation/tidyText';
import type { TrainingType, Verdict } from '../contract';
import { describeLongestVideo } from '../workouts';

const MAX_MINUTES = 5;
const MAX_SECONDS = 60;

/**
 * Unreadable text such as "abc" becomes NaN, and a comma works as a decimal point, so "9,5" is
 * 9.5.
 */
const readNumber = (text: string) => Number(tidyDecimal(text));
/**
 * Needed for rejected videos, whose times are not checked: "abc" minutes and "90" seconds count as
 * 0 + 1.5 minutes.
 */
const toNumber = (text: string) => (Number.isFinite(readNumber(text)) ? readNumber(text) : 0);

/** What a trainer says about one video. */
export class VerdictForm {
  videoMinutes = '';
  videoSeconds = '';
  selectedTrainingType: TrainingType | undefined = undefined;
  /** A challenge is met or not, and has no minutes. */
  isChallenge = false;
  isChallengeApproved = false;
  isTrainingNotApproved = false;
  /** In seconds. Without it a time may be up to five minutes and sixty seconds, and an empty form rejects the video. */
  maxVideoLength: number | undefined = undefined;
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
    // A rejection survives into the next video only if the version keeps it; an unset flag stays
    // unset.
    this.isTrainingNotApproved &&= keepsRejection;
    this.isInappropriateContent = undefined;
    this.errorText = undefined;
  }

  setMinutes(text: string) {
    this.videoMinutes = text;
    this.validateChange();
  }

  setSeconds(text: string) {
    this.videoSeconds = text;
    this.validateChange();
  }

  setSelectedTrainingType(type: TrainingType) {
    this.selectedTrainingType = type;
  }

  toggle(flag: 'isChallengeApproved' | 'isTrainingNotApproved' | 'isInappropriateContent') {
    this[flag] = !this[flag];
    // Met and not met exclude each other, so pressing one box clears the other.
    if (flag === 'isChallengeApproved') this.isTrainingNotApproved = false;
    if (flag === 'isTrainingNotApproved') this.isChallengeApproved = false;
    // A press counts as an entry, so the text about nothing being entered goes away.
    this.validateVerdict(true);
  }

  /** Runs every check, so that the last failing one leaves its text, and gives the verdict when all pass. */
  toVerdict(videoToken: string): Verdict | undefined {
    // An array runs all four without stopping at the first failure. With "6" minutes and "61"
    // seconds the minutes' text is set first and the seconds' text replaces it.
    const checks = [
      this.validateMinutes(),
      this.validateSeconds(),
      this.validateTrainingType(),
      this.validateVerdict(this.hasVerdict),
    ];
    const { selectedTrainingType: validatedTrainingType, isInappropriateContent } = this;
    if (checks.includes(false) || !validatedTrainingType) return undefined;

    const minutesValidated = toNumber(this.videoMinutes) + toNumber(this.videoSeconds) / 60;
    // A training needs some time to be approved, so "5" and "60" give 6 minutes and pass, while an
    // empty form gives 0 and is rejected. A challenge ignores the minutes.
    const isMet = this.isChallenge ? this.isChallengeApproved : minutesValidated > 0 && !this.isTrainingNotApproved;
    const isApproved = isMet && !isInappropriateContent;
    return { videoToken, isApproved, validatedTrainingType, isInappropriateContent, minutesValidated };
  }

  private get hasVerdict(): boolean {
    // Without a limit an empty form is a valid rejection. An objection is also a verdict in itself
    // and needs no time.
    if (this.maxVideoLength === undefined || this.isTrainingNotApproved || this.isInappropriateContent) return true;
    return this.isChallenge
      ? this.isChallengeApproved
      : Boolean(readNumber(this.videoMinutes) || readNumber(this.videoSeconds));
  }

  private validateChange() {
    this.validateMinutes();
    this.validateSeconds();
    this.validateVerdict(true);
  }

  private validateVerdict(isGiven: boolean) {
    return this.check(isGiven, t(`trainings:approval.nothingEntered.${this.isChallenge ? 'challenge' : 'training'}`));
  }

  private validateMinutes() {
    const { maxVideoLength } = this;
    if (maxVideoLength === undefined) {
      return this.check(this.isTimeValid(this.videoMinutes, MAX_MINUTES), t('TrainingApproval:validatedMinutes.error'));
    }
    // The seconds use up part of the limit. For 600 seconds, "9" and "60" fit exactly, since (600
    // - 60) / 60 is 9, but "10" and "1" fail, as the minutes may then be at most about 9.98.
    return this.check(
      this.isTimeValid(this.videoMinutes, (maxVideoLength - readNumber(this.videoSeconds)) / 60),
      describeLongestVideo(maxVideoLength),
    );
  }

  private validateSeconds() {
    return this.check(
      this.isTimeValid(this.videoSeconds, MAX_SECONDS),
      t('TrainingApproval:validatedMinutes.errorSeconds'),
    );
  }

  private validateTrainingType() {
    return this.check(Boolean(this.selectedTrainingType), t('TrainingApproval:validateTrainingType.error'));
  }

  private isTimeValid(text: string, most: number) {
    // NaN fails both comparisons, so unreadable text is invalid unless the video is rejected
    // anyway.
    return this.isTrainingNotApproved || (readNumber(text) >= 0 && readNumber(text) <= most);
  }

  /** A check that passes clears only its own text. */
  private check(isValid: boolean, error: string) {
    if (!isValid) this.errorText = error;
    else if (this.errorText === error) this.errorText = undefined;
    return isValid;
  }
}
