import { makeAutoObservable } from 'mobx';
import { type Language, localFallbackHe } from '@/core/i18n/languages';
import { t, type TextKey } from '@/core/i18n/t';
import { setHttpHeaders } from '@/core/server/headers';
import { httpCall } from '@/core/server/httpCall';
import { getHttpStatus } from '@/core/server/httpErrors';
import { extraOf } from '@/core/server/refusal';
import { OneAtATime } from '@/core/state/OneAtATime';
import { showFailureToast } from '@/core/toast/showFailureToast';
import { logout } from '@/core/user/logout';
import { persistQuietly } from '@/core/user/persist';
import { nameOnceLeft } from '@/navigation/nameOnceLeft';
import type { RootStore } from '@/shell/RootStore';
import { showSaveFailure } from '../saving';

const isSessionOver = () =>
  httpCall('screens/settings/getData').then(
    () => false,
    (error: unknown) => getHttpStatus(error) === 401,
  );

/** The settings, each of which takes effect at once. */
export class StorePrivacySettings {
  isShowDeleteAccountPopUp = false;

  /** Then the account may be gone, and with it the session. */
  private isDeletionUnanswered = false;

  readonly toggleMailingList = this.toggleOnServer('toggleIsMailingListOptIn', 'privacy:privacy.mailingList');
  readonly togglePrivateAccount = this.toggleOnServer('toggleIsPublicProfile', 'privacy:privacy.privateAccount');

  readonly changeLanguage = new OneAtATime(
    'ChangingLanguage',
    (language: Language) => this.moveToLanguage(language),
    (error) => showFailureToast(error, 'privacy:privacy.language.failed', 'Common:failed.noAnswer'),
  );

  readonly deleteAccount = new OneAtATime(
    'deleteAccount',
    async () => {
      await this.deleteOnServer();
      await logout();
    },
    (error) => showFailureToast(error, 'privacy:deleteAccount.failed', 'Common:failed.noAnswer'),
  );

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable(this, { rootStore: false }, { autoBind: true });
  }

  setIsShowDeleteAccountPopUp(isShown: boolean) {
    this.isShowDeleteAccountPopUp = isShown;
  }

  toggleSound(): Promise<void> {
    this.rootStore.userInfoStore.toggleSound();
    return persistQuietly(this.rootStore.userInfoStore);
  }

  private async deleteOnServer(): Promise<void> {
    try {
      extraOf(await httpCall('screens/settings/deleteAccount'));
    } catch (error) {
      this.isDeletionUnanswered ||= this.rootStore.changes.mayBeDone(error);
      if (!this.isDeletionUnanswered || !(await isSessionOver())) throw error;
    }
  }

  private toggleOnServer(toggle: 'toggleIsMailingListOptIn' | 'toggleIsPublicProfile', title: TextKey) {
    const send = async () => {
      const user = this.rootStore.userInfoStore;
      await user[toggle]();
      await persistQuietly(user);
    };
    return new OneAtATime(toggle, () => nameOnceLeft(t(title), send, 'profile:saveFailed'), showSaveFailure);
  }

  /** The choice is marked at once; the texts follow when the server has it. */
  private async moveToLanguage(language: Language) {
    const user = this.rootStore.userInfoStore;
    const previous = user.localeInfo;
    user.localeInfo = { ...localFallbackHe, ...previous, language, isRtl: true };
    try {
      await user.changeUserLanguage().catch((error: unknown) => {
        if (!this.rootStore.changes.mayBeDone(error)) throw error;
        // Nothing tells which language the server now has, and the same again does no harm.
        return user.changeUserLanguage();
      });
    } catch (error) {
      user.localeInfo = previous;
      throw error;
    }
    setHttpHeaders(language, user.token);
    await Promise.all([user.changeAppLanguage(), persistQuietly(user)]);
  }
}
