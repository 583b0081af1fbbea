/*
 * Draws the log-out question from the state of the drawer's store. The store's flag makes it
 * visible, and confirming starts the store's own logout task, whose running state comes back here
 * as the loading look of the modal.
 */
import door from 'fluentui-emoji/icons/flat/door.svg';
import runner from 'fluentui-emoji/icons/flat/person-running-default.svg';
import sparkles from 'fluentui-emoji/icons/flat/sparkles.svg';
import wavingHand from 'fluentui-emoji/icons/flat/waving-hand-default.svg';
import { observer } from 'mobx-react-lite';
import { getIsCorvenaOrg } from '@/core/appTypes';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { bySegment } from '@/editions/segments';
import type { Scene } from '@/editions/sets/types';
import { SimpleModal } from '@/ui/modals/SimpleModal';
import { ServedIllustration } from '@/ui/served/ServedIllustration';
import { useStoreDrawerNavigator } from './StoreDrawerNavigator';

/** Asks before logging out. Once confirmed it stays, busy, until the app restarts. */
export const ModalLogOut = observer(function ModalLogOut() {
  const drawer = useStoreDrawerNavigator();
  const { isRunning, run } = drawer.logout;

  // Cancel and a press on the backdrop both come here. While the logout runs neither hides the
  // modal, so the user is not sent back to a session that is being ended.
  function close() {
    if (!isRunning) drawer.setIsModalLogoutOpen(false);
  }

  // The segment picks the scene: MEROVA gets the door alone, and a segment without an entry gets
  // the door and the waving hand.
  const pictures = bySegment<Scene>(useRootStore().userInfoStore.segmentId, {
    default: [door, wavingHand],
    HALVREN: [runner, wavingHand],
    TUSLAN: [wavingHand, sparkles],
    MEROVA: [door],
  });

  return (
    <SimpleModal
      isVisible={drawer.isModalLogoutOpen}
      isPopupCorvena={getIsCorvenaOrg()}
      mainImage={<ServedIllustration name="logOut" pictures={pictures} size={128} />}
      title={t('Drawer:modalLogOut.title')}
      description={t('Drawer:modalLogOut.description')}
      okText={t('Drawer:modalLogOut.confirm')}
      onOkPress={run}
      isLoading={isRunning}
      testIdOkBtn="logout-confirm"
      cancelText={t('Drawer:modalLogOut.cancel')}
      onCancelPress={close}
      onBackdropPress={close}
      testID="logout-cancel"
    />
  );
});
