import { observer } from 'mobx-react-lite';
import type { ComponentType } from 'react';
import { namesOf } from '@/core/state/fields';
import { type HomeMerovaStore, useHomeMerovaStore } from '@/features/health/store/HomeMerovaStore';
import { NotEntitledErrorPopup } from '@/features/help/notEligible/NotEntitledErrorPopup';
import { isPhoneAsking } from '@/features/onboarding/askForNotifications';
import { PopupBoundary } from '@/ui/overlay/PopupBoundary';
import { Popups } from '@/ui/overlay/Popups';
import { IsCovered, ShownAnywhere } from '@/ui/overlay/screenInView';
import { OnOpenModal } from '../../campaigns/OnOpenModal';
import { HomePopups, type PopupProps, type PopupTable } from '../../popups/HomePopups';
import { updatePopups } from '../../updates/updatePopups';
import { ChallengeFailurePopup, WelcomeToChallengePopUp } from './challengePopups';
import { ChallengeSuccessPopup } from './ChallengeSuccessPopup';
import { findOpenGoals, GoalPopups } from './GoalPopups';
import { ModalWhatsNew } from './ModalWhatsNew';
import { RatingPopup } from './RatingPopup';
import { ShareOptionsModal } from './ShareOptionsModal';
import { SyncExternalWatchAppPopup } from './SyncExternalWatchAppPopup';
import { TurningEighteenPopup } from './TurningEighteenPopup';

/** Each under the flag that raises it. Of two that open together, the later shows first. */
const popups = {
  isRatingPopupVisible: RatingPopup,
  isModalWhatsNewVisible: ModalWhatsNew,
  isShowWelcomeToChallengePopUp: WelcomeToChallengePopUp,
  isShowTurningEighteenPopup: TurningEighteenPopup,
  showModalSyncExternalWatchApp: SyncExternalWatchAppPopup,
  isShowChallengeSuccessPopup: ChallengeSuccessPopup,
  isShowChallengeFailurePopup: ChallengeFailurePopup,
  isSharePhotoModalVisible: ShareOptionsModal,
} satisfies Record<string, ComponentType<PopupProps>>;

/** What a popup needs besides its flag. */
const needs: Partial<Record<keyof typeof popups, (store: HomeMerovaStore) => unknown>> = {
  // The server may ask for it together with the week's goal, which is celebrated first.
  isRatingPopupVisible: (store) => findOpenGoals(store).length === 0,
  isModalWhatsNewVisible: ({ whatsNewModalParams }) => whatsNewModalParams,
  showModalSyncExternalWatchApp: ({ rootStore: { userInfoStore: user } }) => user.isXiaomi || user.isPolar,
};

/** The notices that the other homes draw too. */
const noticePopups: PopupTable = { ...updatePopups, isOnOpenModalVisible: OnOpenModal };

/** Every popup of the Merova home. Those raised during the tour wait for its end. */
export const HomeScreenPopups = observer(function HomeScreenPopups() {
  const store = useHomeMerovaStore();
  const isHeldBack = store.rootStore.screens.storeHome.isHomeShowingModal || isPhoneAsking();
  const open = namesOf(popups).filter((flag) => store[flag] && (needs[flag]?.(store) ?? true));
  return (
    <>
      {!store.isTourOn && (
        <>
          {/* Whoever is not entitled can go on nowhere in the app. */}
          <ShownAnywhere value>
            <Popups>
              <NotEntitledErrorPopup store={store} isNotAllowdToCloseThePopUp />
            </Popups>
          </ShownAnywhere>
          <GoalPopups isCovered={isHeldBack || open.length > 0} />
          {open.map((flag, index) => {
            const Popup = popups[flag];
            const close = () => Object.assign(store, { [flag]: false });
            return (
              <IsCovered key={flag} value={isHeldBack || index < open.length - 1}>
                <PopupBoundary onFailed={close}>
                  <Popup onClose={close} />
                </PopupBoundary>
              </IsCovered>
            );
          })}
        </>
      )}
      <HomePopups
        popups={noticePopups}
        isOnHold={store.isTourOn}
        load={store.loader.load}
        reload={store.getScreenData}
        onResume={store.onResume}
        catchUp={store.getScreenData}
      />
    </>
  );
});
