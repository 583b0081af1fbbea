import { makeAutoObservable } from 'mobx';
import { t } from '@/core/i18n/t';
import { httpCall } from '@/core/server/httpCall';
import { extraOf } from '@/core/server/refusal';
import { createStoreContext } from '@/core/state/createStoreContext';
import { Load } from '@/core/state/Load';
import { OneAtATime } from '@/core/state/OneAtATime';
import { saveLatest } from '@/core/state/saveLatest';
import type { UserInfoStore } from '@/core/user/UserInfoStore';
import { closeScreen } from '@/navigation/closeScreen';
import { routes } from '@/navigation/routes';
import { changeEmail, isNewEmail } from '../changeEmail/changeEmail';
import { markPersonalDetailsSeen } from '../saving';
import { EmailVerification } from '../verifyEmail/EmailVerification';
import { getSavedDetails, saveDetails } from './saveDetails';

type Draft = Omit<ReturnType<typeof getSavedDetails>, 'birthDate'> & { email: string };

/** One visit to the personal details: the rows edit a draft, and leaving saves it. */
export class PersonalDetailsStore {
  readonly draft: Draft;
  userCityName = '';
  /** Why the last save did not go through. */
  saveError: string | undefined = undefined;

  readonly verification = new EmailVerification();

  readonly city = new Load(
    'PersonalDetailsStore-getCity',
    () => httpCall('screens/personalDetails/getCity').then(extraOf),
    ({ cityName = '' }) => this.setUserCityName(cityName),
  );

  readonly setPersonalDetails = new OneAtATime(
    'setPersonalDetails',
    () => this.save(),
    () => this.setSaveError(t('profile:saveFailed')),
  );

  constructor(readonly user: UserInfoStore) {
    const { birthDate: _birthDate, ...details } = getSavedDetails(user);
    this.draft = { ...details, email: user.email ?? '' };
    makeAutoObservable(this, { user: false }, { autoBind: true });
  }

  onMount() {
    void this.city.run();
    markPersonalDetailsSeen();
  }

  edit(changes: Partial<Draft>) {
    Object.assign(this.draft, changes);
  }

  /** The search has already saved the city, so an answer that is still on its way is out of date. */
  setUserCityName(cityName: string) {
    this.city.cancel();
    this.userCityName = cityName;
  }

  setSaveError(text?: string) {
    this.saveError = text;
  }

  private async save() {
    await saveLatest(
      () => ({ ...this.draft }),
      async ({ email, ...details }) => {
        await saveDetails(this.user, details);
        this.saveError = isNewEmail(email) ? await changeEmail(email) : undefined;
      },
    );
    if (!this.saveError) closeScreen(routes.PERSONAL_DETAILS);
  }
}

export const [PersonalDetailsStoreProvider, usePersonalDetailsStore] = createStoreContext(
  ({ userInfoStore }) => new PersonalDetailsStore(userInfoStore),
);
