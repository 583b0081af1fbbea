import { makeAutoObservable, when } from 'mobx';
import { logException } from '@/core/logging/log';
import { httpCall } from '@/core/server/httpCall';
import { extraOf } from '@/core/server/refusal';
import { createStoreContext } from '@/core/state/createStoreContext';
import { Load } from '@/core/state/Load';
import { OneAtATime } from '@/core/state/OneAtATime';
import { saveLatest } from '@/core/state/saveLatest';
import { getFailureText } from '@/core/toast/showFailureToast';
import { showToast } from '@/core/toast/showToast';
import type { UserInfoStore } from '@/core/user/UserInfoStore';
import { closeScreen } from '@/navigation/closeScreen';
import { routes } from '@/navigation/routes';
import { changeEmail, isNewEmail } from '../changeEmail/changeEmail';
import { markPersonalDetailsSeen } from '../saving';
import { EmailVerification } from '../verifyEmail/EmailVerification';
import { getSavedDetails, saveDetails } from './saveDetails';

type Draft = Omit<ReturnType<typeof getSavedDetails>, 'birthDate'> & { email: string };

/** One visit to the personal details: the rows edit a draft, and leaving saves what they changed. */
export class PersonalDetailsStore {
  /** The rest stays the user's own, which may be changed on another phone meanwhile. */
  private readonly changes: Partial<Draft> = {};
  userCityName = '';
  /** Why the last save did not go through. */
  saveError: string | undefined = undefined;
  /** Only the word of the verification mail still stands before the way back. */
  private isSaved = false;

  readonly verification = new EmailVerification(() => this.sendNewEmail());

  readonly city = new Load(
    'PersonalDetailsStore-getCity',
    () => httpCall('screens/personalDetails/getCity').then(extraOf),
    ({ cityName = '' }) => this.setUserCityName(cityName),
  );

  readonly setPersonalDetails = new OneAtATime(
    'setPersonalDetails',
    () => this.save(),
    (error) => this.setSaveError(getFailureText(error, 'profile:saveFailed')),
  );

  constructor(readonly user: UserInfoStore) {
    makeAutoObservable(this, { user: false }, { autoBind: true });
  }

  get draft(): Draft {
    const { birthDate: _birthDate, ...details } = getSavedDetails(this.user);
    return { ...details, email: this.user.email ?? '', ...this.changes };
  }

  onMount() {
    void this.city.run();
    markPersonalDetailsSeen();
  }

  edit(changes: Partial<Draft>) {
    Object.assign(this.changes, changes);
    this.isSaved = false;
    // The mail that it tells of went to another address.
    if (isNewEmail(this.draft.email)) this.verification.closeModal();
  }

  /** The search has already saved the city, so an answer that is still on its way is out of date. */
  setUserCityName(cityName: string) {
    this.city.cancel();
    this.userCityName = cityName;
  }

  setSaveError(text?: string) {
    this.saveError = text;
  }

  /** Saves what the rows call saved. A new e-mail waits for its link or the way back, which tell of the mail. */
  keepDetails() {
    const { email: _email, ...details } = this.changes;
    saveDetails(this.user, details).catch((error: unknown) => logException(error, 'PersonalDetailsStore-keepDetails'));
  }

  closeVerification() {
    this.verification.closeModal();
    if (this.isSaved) closeScreen(routes.PERSONAL_DETAILS);
  }

  /** The link under a new address saves that address alone. */
  private async sendNewEmail(): Promise<boolean> {
    const { email } = this.draft;
    if (!isNewEmail(email)) return false;
    // A save under way sends it too, and tells of it.
    if (this.setPersonalDetails.isRunning) return true;
    const refusal = await changeEmail(email);
    // It may have been corrected again meanwhile.
    if (this.draft.email !== email) return true;
    if (refusal) {
      showToast(refusal, 'error');
    } else {
      delete this.changes.email;
      this.verification.isModalVerifyOpen = true;
    }
    return true;
  }

  private async save() {
    // What the link is sending may replace the old address, which has perhaps been typed again since.
    if (this.changes.email !== undefined) await when(() => !this.verification.send.isRunning);
    let isEmailChanged = false;
    await saveLatest(
      () => ({ ...this.changes }),
      async ({ email, ...details }) => {
        await saveDetails(this.user, details);
        if (email === undefined || !isNewEmail(email)) return this.setSaveError();
        this.setSaveError(await changeEmail(email));
        isEmailChanged = !this.saveError;
      },
    );
    if (this.saveError) return;
    this.isSaved = true;
    if (isEmailChanged) this.verification.isModalVerifyOpen = true;
    if (!this.verification.isModalVerifyOpen) closeScreen(routes.PERSONAL_DETAILS);
  }
}

export const [PersonalDetailsStoreProvider, usePersonalDetailsStore] = createStoreContext(
  ({ userInfoStore }) => new PersonalDetailsStore(userInfoStore),
);
