import { makeAutoObservable } from 'mobx';
import { t } from '@/core/i18n/t';
import { getRootStore } from '@/core/rootStore';
import { httpCall } from '@/core/server/httpCall';
import { extraOf } from '@/core/server/refusal';
import { createStoreContext } from '@/core/state/createStoreContext';
import { Load } from '@/core/state/Load';
import { OneAtATime } from '@/core/state/OneAtATime';
import { saveLatest } from '@/core/state/saveLatest';
import { showToast } from '@/core/toast/showToast';
import type { UserInfoStore } from '@/core/user/UserInfoStore';
import type { NumberName } from '@/features/signup/questionnaire/numberQuestions';
import { closeScreen } from '@/navigation/closeScreen';
import { routes } from '@/navigation/routes';
import type { HealthAnswers } from '../../contract';
import { markPersonalDetailsSeen, showSaveFailure, updateUser } from '../../saving';
import { NUMBER_FIELDS, NUMBER_NAMES } from './numberFields';

/** Merova's health questionnaire, as the member keeps it up to date. */
export class MerovaPersonalDetailsStore {
  answers: HealthAnswers = {};
  private hasTriedToSave = false;

  readonly load = new Load(
    'MerovaPersonalDetailsStore-load',
    () => httpCall('screens/personalDetails/getQuestionnaire').then(extraOf),
    ({ isSmoking, birthYear, weight, height, ...answers }) =>
      this.answer({
        ...answers,
        birthYear: birthYear?.toString(),
        weight: weight?.toString(),
        height: height?.toString(),
        // The server may hold it as 0 or 1.
        isSmoking: isSmoking == null ? undefined : Boolean(isSmoking),
      }),
  );

  readonly save = new OneAtATime('MerovaPersonalDetailsStore-save', () => this.send(), showSaveFailure);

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

  /** What keeps a number from being saved. Sign-up does not ask minors for their measures, so they may leave them out. */
  getErrorText(name: NumberName): string | undefined {
    const value = this.answers[name] ?? '';
    if (!this.hasTriedToSave || (!value && this.user.isUnderage)) return undefined;
    return NUMBER_FIELDS[name].getErrorCode(value);
  }

  private async send() {
    this.hasTriedToSave = true;
    const isValid = () => !NUMBER_NAMES.some(this.getErrorText);
    await saveLatest(
      () => ({ ...this.answers }),
      async (answers) => {
        if (!isValid()) return;
        const { birthDate } = extraOf(await httpCall('screens/personalDetails/saveQuestionnaire', answers));
        await updateUser({ gender: answers.gender, birthDate });
      },
    );
    if (!isValid()) return;
    // The home's BMI is made of the weight and the height.
    void getRootStore().homeMerovaStore.getMeasurementsSummaryForDate();
    showToast(t('profile:saved'), 'success');
    closeScreen(routes.PERSONAL_DETAILS);
  }
}

export const [MerovaPersonalDetailsStoreProvider, useMerovaPersonalDetailsStore] = createStoreContext(
  ({ userInfoStore }) => new MerovaPersonalDetailsStore(userInfoStore),
);
