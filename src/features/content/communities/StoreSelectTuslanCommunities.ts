import { makeAutoObservable } from 'mobx';
import { t } from '@/core/i18n/t';
import { isSameId } from '@/core/isSameId';
import { httpCall } from '@/core/server/httpCall';
import { extraOf } from '@/core/server/refusal';
import { createStoreContext } from '@/core/state/createStoreContext';
import { OneAtATime } from '@/core/state/OneAtATime';
import { newsOf } from '@/core/toast/newsOf';
import { findFailureText, showFailureToast } from '@/core/toast/showFailureToast';
import { showToast } from '@/core/toast/showToast';
import { navigate, updateParams } from '@/navigation/actions';
import type { ScreenProps } from '@/navigation/params';
import { rememberScreen } from '@/navigation/rememberScreen';
import { routes } from '@/navigation/routes';
import type { RootStore } from '@/shell/RootStore';

type Props = ScreenProps<'SELECT_TUSLAN_COMMUNITIES'>;

/** A member's change of community, or a new user's first choice. */
export class StoreSelectTuslanCommunities {
  selectedCommunityId: number | undefined = undefined;
  readonly previousCommunityId: number | undefined = undefined;
  /** Choosing the same one again does no harm, so a lost answer asks for just that. */
  readonly sendCommunitySelection = new OneAtATime(
    'sendCommunitySelection',
    () => this.send(),
    (error) => {
      if (this.isStillHere()) return showFailureToast(error, undefined, 'Common:failed.noAnswer');
      const news = findFailureText(error, 'Common:failed.maybeDone') ?? t('Common:Error');
      showToast(newsOf(t('selectTuslanCommunities:topbar.header.change'), news), 'error', true);
    },
  );
  private isStillHere = () => true;

  constructor(
    private readonly rootStore: RootStore,
    private readonly params: Props['params'],
  ) {
    this.previousCommunityId = Number(params.communityId) || undefined;
    this.selectedCommunityId = this.previousCommunityId;
    makeAutoObservable<this, 'rootStore' | 'params' | 'isStillHere'>(
      this,
      { rootStore: false, params: false, isStillHere: false },
      { autoBind: true },
    );
  }

  get isSignedIn(): boolean {
    return Boolean(this.rootStore.userInfoStore.token);
  }

  get isChanged(): boolean {
    return !isSameId(this.selectedCommunityId, this.previousCommunityId);
  }

  select(communityId: number) {
    // What is marked is what is being sent.
    if (!this.sendCommunitySelection.isRunning) this.selectedCommunityId = communityId;
  }

  private async send() {
    const communityId = this.selectedCommunityId;
    if (communityId === undefined || !this.isChanged) return;
    if (this.isSignedIn) {
      this.isStillHere = rememberScreen();
      extraOf(await httpCall('screens/selectTuslanCommunities/setCommunity', { communityId }));
      // Whoever has gone back finds the new community's articles there.
      (this.isStillHere() ? navigate : updateParams)(routes.ARTICLES_TUSLAN, { communityId });
    } else {
      const registrationWizardInfo = { ...this.params.registrationWizardInfo, communityId };
      navigate(routes.REGISTER_STEP_2, { registrationWizardInfo });
    }
  }
}

export const [SelectTuslanCommunitiesStoreProvider, useSelectTuslanCommunitiesStore] = createStoreContext(
  (rootStore, { params }: Props) => new StoreSelectTuslanCommunities(rootStore, params),
);
