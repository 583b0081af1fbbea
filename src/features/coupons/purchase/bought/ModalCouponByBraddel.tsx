/*
 * Shows a poster from a configured address, with a cross and a button laid over it.
 * `leaveAfterOrder` raises the store's flag half a second after the order's summary closes; the
 * cross, the button and the backdrop all call `closePartnerPopup`, which lowers the flag and moves
 * on.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { t } from '@/core/i18n/t';
import { HALVREN_SEGMENT_ID } from '@/core/segmentIds';
import { HALVREN_COLOR, TEXT_WHITE } from '@/editions/colors';
import { getScreenDimensions } from '@/editions/scale';
import { theme } from '@/editions/theme';
import { settings } from '@/platform/settings';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { CommonImage } from '@/ui/images/CommonImage';
import { CloseIconButton } from '@/ui/modals/closeButtons';
import { Modal } from '@/ui/modals/Modal';
import { LoadingSpinner } from '@/ui/states/LoadingSpinner';
import { closePartnerPopup, type OrderStore } from './leaveAfterOrder';

/**
 * Worked out once, when the module loads. At least 120 of the screen's height stays free: a screen
 * 640 high gives a poster of 520, and one 800 high gives the full 550.
 */
const POSTER = { width: 280, height: Math.min(550, getScreenDimensions().height - 120) };

/** The poster of Halvren's partner, which follows an order. Every way out of it leads home. */
export const ModalCouponByBraddel = observer(function ModalCouponByBraddel({ store }: { store: OrderStore }) {
  // Until the picture reports that loading has ended, a spinner stands in for the cross; the
  // button and the backdrop work all the while.
  const [isLoading, setIsLoading] = useState(true);
  const { segmentId } = store.rootStore.userInfoStore;
  const close = () => closePartnerPopup(store);
  return (
    <Modal
      isVisible={store.isModalCouponByBraddelVisible && segmentId === HALVREN_SEGMENT_ID}
      onBackdropPress={close}
      accessibilityLabel={t('couponInfo:partnerPopup.label')}
      style={styles.card}
    >
      <CommonImage
        source={{ uri: settings.HALVREN_PARTNER_POPUP_URL }}
        resizeMode="cover"
        onLoadEnd={() => setIsLoading(false)}
        style={StyleSheet.absoluteFill}
      />
      {isLoading ? <LoadingSpinner isFetching /> : <CloseIconButton onPressClose={close} />}
      <PendrixButton
        testID="okButtonAfterPurchaseConfirmed"
        text={t('couponInfo:modalNotEnoughCoins.Btn', null, segmentId)}
        backgroundColor={TEXT_WHITE}
        textColor={HALVREN_COLOR}
        onPress={close}
        style={styles.button}
      />
    </Modal>
  );
});

const styles = StyleSheet.create({
  card: { ...POSTER, justifyContent: 'flex-end', overflow: 'hidden' },
  button: { width: 200, height: 44, boxShadow: theme.shadow.raised },
});
