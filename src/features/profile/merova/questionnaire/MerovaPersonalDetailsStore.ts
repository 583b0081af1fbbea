import { compareStructural, makeAutoObservable } from 'mobx';
import { t } from '@/core/i18n/t';
import { logException } from '@/core/logging/log';
import { toTenths } from '@/core/math';
import { getRootStore } from '@/core/rootStore';
import { httpCall } from '@/core/server/httpCall';
import { extraOf } from '@/core/server/refusal';
import { createStoreContext } from '@/core/state/createStoreContext';
import { Load } from '@/core/state/Load';
import { OneAtATime } from '@/core/state/OneAtATime';
import { saveLatest } from '@/core/state/saveLatest';
import { getFailureText } from '@/core/toast/showFailureToast';
import { showToast } from '@/core/toast/showToast';
import type { UserInfoStore } from '@/core/user/UserInfoStore';
import type { NumberName } from '@/features/signup/questionnaire/numberQuestions';
import { goBack } from '@/navigation/actions';
import { nameOnceLeft } from '@/navigation/nameOnceLeft';
import { rememberScreen } from '@/navigation/rememberScreen';
import type { HealthAnswers } from '../../contract';
import { getSavedBirthDate, markPersonalDetailsSeen, saveInTurn, showSaveFailure, updateUser } from '../../saving';
import { NUMBER_FIELDS, NUMBER_NAMES } from './numberFields';

/** Merova's health questionnaire, as the member keeps it up to date. */
export class MerovaPersonalDetailsStore {
  answers: HealthAnswers = {};
  /** Why the save on the way back did not go through. */
  leaveError: string | undefined = undefined;
  /** The answers that the server has. */
  private saved: HealthAnswers = {};
  private hasTriedToSave = false;

  readonly load = new Load(
    'MerovaPersonalDetailsStore-load',
    // The last visit's save may still be under way.
    () => saveInTurn(async () => {}).then(() => httpCall('screens/personalDetails/getQuestionnaire').then(extraOf)),
    ({ isSmoking, birthYear, weight, height, ...answers }) => {
      this.answer({
        ...answers,
        birthYear: birthYear?.toString(),
        // A scale may have measured it in grams.
        weight: weight ? String(toTenths(Number(weight))) : undefined,
        height: height?.toString(),
        // The server may hold it as 0 or 1.
        isSmoking: isSmoking == null ? undefined : Boolean(isSmoking),
      });
      this.saved = { ...this.answers };
    },
  );

  readonly save = new OneAtATime(
    'MerovaPersonalDetailsStore-save',
    () => nameOnceLeft(t('MerovaPersonalDetails:title'), this.send, 'profile:saveFailed'),
    showSaveFailure,
  );
  readonly leave = new OneAtATime(
    'MerovaPersonalDetailsStore-leave',
    async () => {
      await this.send(rememberScreen());
      this.setLeaveError(NUMBER_NAMES.map(this.findError).find(Boolean));
    },
    (error) => this.setLeaveError(getFailureText(error, 'profile:saveFailed')),
  );

  constructor(readonly user: UserInfoStore) {
    makeAutoObservable(this, { user: false }, { autoBind: true });
  }

  onMount() {
    void this.load.run();
    markPersonalDetailsSeen();
  }

  answer(changes: HealthAnswers) {
    Object.assign(this.answers, changes);
    if (changes.isSmoking === false) this.answers.smokingWorkshop = undefined;
  }

  setLeaveError(text?: string) {
    this.leaveError = text;
  }

  getErrorText(name: NumberName): string | undefined {
    return this.hasTriedToSave ? this.findError(name) : undefined;
  }

  /** The wheels and the editor call saved what only the answers hold. */
  get isToBeSaved(): boolean {
    return this.load.status === 'ready' && !this.save.isRunning && !compareStructural(this.answers, this.saved);
  }

  keepAnswers() {
    // iOS tells twice of the way to the background.
    const keep = async () => (this.isToBeSaved ? this.sendAnswers() : undefined);
    saveInTurn(keep).catch((error: unknown) => logException(error, 'MerovaPersonalDetailsStore-keepAnswers'));
  }

  /** What keeps a number from being saved. Sign-up does not ask minors for their measures, so they may leave them out. */
  private findError(name: NumberName): string | undefined {
    const value = this.answers[name] ?? '';
    return !value && this.user.isUnderage ? undefined : NUMBER_FIELDS[name].getErrorCode(value);
  }

  private get isValid(): boolean {
    return !NUMBER_NAMES.some(this.findError);
  }

  private async sendAnswers() {
    await saveLatest(
      () => ({ ...this.answers }),
      async (answers) => {
        if (!this.isValid || compareStructural(answers, this.saved)) return;
        const call = httpCall('screens/personalDetails/saveQuestionnaire', answers).then(extraOf);
        const answer = await call.catch((error: unknown) => {
          // The server may have these by now, and would keep them if they were changed back.
          if (getRootStore().changes.mayBeDone(error)) this.saved = {};
          throw error;
        });
        this.saved = answers;
        await updateUser({ gender: answers.gender, birthDate: getSavedBirthDate(answer, answers) });
      },
    );
    // The home's BMI is made of the weight and the height.
    if (this.isValid) void getRootStore().homeMerovaStore.getMeasurementsSummaryForDate();
  }

  private async send(isStillHere: () => boolean) {
    this.hasTriedToSave = true;
    await saveInTurn(this.sendAnswers);
    if (!this.isValid) return;
    showToast(t('profile:saved'), 'success');
    // The user may have left meanwhile, and even have come back.
    if (isStillHere()) goBack();
  }
}

export const [MerovaPersonalDetailsStoreProvider, useMerovaPersonalDetailsStore] = createStoreContext(
  ({ userInfoStore }) => new MerovaPersonalDetailsStore(userInfoStore),
);
