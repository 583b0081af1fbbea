import { observer } from 'mobx-react-lite';
import type { ComponentType } from 'react';
import { namesOf } from '@/core/state/fields';
import { useHomeMerovaStore } from '@/features/health/store/HomeMerovaStore';
import { NotEntitledErrorPopup } from '@/features/help/notEligible/NotEntitledErrorPopup';
import { PopupBoundary } from '@/ui/overlay/PopupBoundary';
import { Popups } from '@/ui/overlay/Popups';
import { ShownAnywhere } from '@/ui/overlay/screenInView';
import { OnOpenModal } from '../../campaigns/OnOpenModal';
import { HomePopups, type PopupProps, type PopupTable } from '../../popups/HomePopups';
import { updatePopups } from '../../updates/updatePopups';
import { ChallengeFailurePopup, WelcomeToChallengePopUp } from './challengePopups';
import { ChallengeSuccessPopup } from './ChallengeSuccessPopup';
import { GoalPopups } from './GoalPopups';
import { ModalWhatsNew } from './ModalWhatsNew';
import { RatingPopup } from './RatingPopup';
import { ShareOptionsModal } from './ShareOptionsModal';
import { SyncExternalWatchAppPopup } from './SyncExternalWatchAppPopup';
import { TurningEighteenPopup } from './TurningEighteenPopup';

/** Each under the flag that raises it. Of two that open together, the later lies on top. */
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

/** The notices that the other homes draw too. */
const noticePopups: PopupTable = { ...updatePopups, isOnOpenModalVisible: OnOpenModal };

/** Every popup of the Merova home. Those raised during the tour wait for its end. */
export const HomeScreenPopups = observer(function HomeScreenPopups() {
  const store = useHomeMerovaStore();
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
          <GoalPopups />
          {namesOf(popups).map((flag) => {
            const Popup = popups[flag];
            if (!store[flag]) return null;
            const close = () => Object.assign(store, { [flag]: false });
            return (
              <PopupBoundary key={flag} onFailed={close}>
                <Popup onClose={close} />
              </PopupBoundary>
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
      />
    </>
  );
});
