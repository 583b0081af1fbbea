import { makeAutoObservable } from 'mobx';
import { isSameId } from '@/core/isSameId';
import { httpCall } from '@/core/server/httpCall';
import { extraOf } from '@/core/server/refusal';
import { createStoreContext } from '@/core/state/createStoreContext';
import { OneAtATime } from '@/core/state/OneAtATime';
import { showFailureToast } from '@/core/toast/showFailureToast';
import { navigate } from '@/navigation/actions';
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
    (error) => showFailureToast(error, undefined, 'Common:failed.noAnswer'),
  );

  constructor(
    private readonly rootStore: RootStore,
    private readonly params: Props['params'],
  ) {
    this.previousCommunityId = Number(params.communityId) || undefined;
    this.selectedCommunityId = this.previousCommunityId;
    makeAutoObservable<this, 'rootStore' | 'params'>(this, { rootStore: false, params: false }, { autoBind: true });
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
      const isStillHere = rememberScreen();
      extraOf(await httpCall('screens/selectTuslanCommunities/setCommunity', { communityId }));
      if (isStillHere()) navigate(routes.ARTICLES_TUSLAN, { communityId });
    } else {
      const registrationWizardInfo = { ...this.params.registrationWizardInfo, communityId };
      navigate(routes.REGISTER_STEP_2, { registrationWizardInfo });
    }
  }
}

export const [SelectTuslanCommunitiesStoreProvider, useSelectTuslanCommunitiesStore] = createStoreContext(
  (rootStore, { params }: Props) => new StoreSelectTuslanCommunities(rootStore, params),
);
