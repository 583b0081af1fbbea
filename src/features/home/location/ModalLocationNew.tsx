import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { useOneAtATime } from '@/core/state/useOneAtATime';
import { LocationRequest } from '@/features/onboarding/location/LocationRequest';
import { getCustomizeStyle } from '@/features/onboarding/permissions/look';
import { CloseIconButton } from '@/ui/modals/closeButtons';
import { Modal } from '@/ui/modals/Modal';
import { useMainColor } from '@/ui/useMainColor';
import type { LocationHomeStore } from './checks';
import { closeLocationModal, confirmLocationModal } from './modalAnswers';

/** The modal that a home's load opens when the location permission is missing. */
export const ModalLocationNew = observer(function ModalLocationNew({ store }: { store?: LocationHomeStore }) {
  const rootStore = useRootStore();
  const homeStore = store ?? rootStore.screens.storeHome;
  const look = getCustomizeStyle({ mainColor: useMainColor(), isModal: true });
  const confirm = useOneAtATime('ModalLocationNew-confirm', confirmLocationModal);
  const close = () => closeLocationModal(homeStore);
  if (!homeStore.isLocationModalNewVisible) return null;

  return (
    <Modal
      isVisible
      onBackdropPress={close}
      accessibilityLabel={t('locationPermissionScreen.common.title')}
      testID="modalLocationNew"
      style={styles.card}
    >
      <CloseIconButton onPressClose={close} />
      <LocationRequest
        isModal
        look={look}
        isConfirming={confirm.isRunning}
        onPressConfirm={() => confirm.run(rootStore, homeStore)}
        onPressDecline={close}
      />
    </Modal>
  );
});

const styles = StyleSheet.create({
  card: { paddingTop: 40, paddingBottom: 10 },
});
