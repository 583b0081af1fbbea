import bell from 'fluentui-emoji/icons/flat/bell.svg';
import footprints from 'fluentui-emoji/icons/flat/footprints.svg';
import handshake from 'fluentui-emoji/icons/flat/handshake.svg';
import mobilePhone from 'fluentui-emoji/icons/flat/mobile-phone-with-arrow.svg';
import shield from 'fluentui-emoji/icons/flat/shield.svg';
import wrappedGift from 'fluentui-emoji/icons/flat/wrapped-gift.svg';
import { observer } from 'mobx-react-lite';
import { t } from '@/core/i18n/t';
import { logException } from '@/core/logging/log';
import { getIsNotificationPrompted, promptForPushNotifications } from '@/core/push/pushService';
import { useRootStore } from '@/core/rootStore';
import { httpCall } from '@/core/server/httpCall';
import { throwIfRefused } from '@/core/server/refusal';
import { useOneAtATime } from '@/core/state/useOneAtATime';
import { links } from '@/platform/links';
import { WarningBox } from '@/ui/cards/WarningBox';
import { Illustration } from '@/ui/images/Illustration';
import { SimpleModal } from '@/ui/modals/SimpleModal';
import { persistHome } from '../store/homeRecord';
import type { StoreHome } from '../store/StoreHome';
import { useStoreHome } from '../store/useStoreHome';
import type { PopupProps } from './HomePopups';
import { TextLink } from './TextLink';

/** Asks whether the user's details may be passed to their organisation; again at every load, until they agree. */
export const ModalConfirmPassInfo = observer(function ModalConfirmPassInfo({ onClose }: PopupProps) {
  const { segmentName } = useRootStore().userInfoStore;
  const confirm = useOneAtATime('confirmPassInfo', async () => {
    throwIfRefused(await httpCall('addOrgUserInformationrConfirmation'));
    onClose();
  });
  return (
    <SimpleModal
      isVisible
      mainImage={<Illustration pictures={[handshake, shield]} />}
      title={t('home:confirmPassInfo.title')}
      description={t('home:confirmPassInfo.description', { organization: segmentName })}
      okText={t('home:confirmPassInfo.button')}
      testIdOkBtn="confirmPassInfoOkBtn"
      onOkPress={confirm.run}
      isLoading={confirm.isRunning}
      cancelText={t('home:popups.notNow')}
      onCancelPress={onClose}
      onBackdropPress={onClose}
    />
  );
});

export const ModalChangeDevice = observer(function ModalChangeDevice({ onClose }: PopupProps) {
  const confirm = useOneAtATime('confirmChangeDevice', async () => {
    throwIfRefused(await httpCall('screens/home/userChangeDevice'));
    onClose();
  });
  return (
    <SimpleModal
      isVisible
      mainImage={<Illustration pictures={[mobilePhone, footprints]} />}
      title={t('home:changeDevice.title')}
      description={t('home:changeDevice.description')}
      additionalTextLines={
        <WarningBox title={t('home:changeDevice.warning.title')} text={t('home:changeDevice.warning.description')} />
      }
      okText={t('Common:OK')}
      testIdOkBtn="changeDeviceOkBtn"
      onOkPress={confirm.run}
      isLoading={confirm.isRunning}
      cancelText={t('home:popups.notNow')}
      onCancelPress={onClose}
      onBackdropPress={onClose}
    />
  );
});

/** The phone asks its question only once; after that the switch is in its settings. */
async function askForNotifications(): Promise<void> {
  const { hasPrompted } = await getIsNotificationPrompted();
  await (hasPrompted ? links.openSettings() : promptForPushNotifications());
}

function stopReminding(storeHome: StoreHome): Promise<void> {
  storeHome.isApproveNotificationModalVisible = false;
  storeHome.isDontShowPressedForisApproveNotificationModal = true;
  return persistHome(storeHome);
}

export function ApproveNotificationModal({ onClose }: PopupProps) {
  const storeHome = useStoreHome();
  return (
    <SimpleModal
      isVisible
      mainImage={<Illustration pictures={[bell, wrappedGift]} />}
      title={t('home:approveNotifications.title')}
      description={t('home:approveNotifications.description')}
      okText={t('home:approveNotifications.button')}
      testIdOkBtn="approveNotificationsOkBtn"
      onOkPress={() => {
        onClose();
        askForNotifications().catch((error: unknown) => logException(error, 'askForNotifications'));
      }}
      cancelText={t('home:popups.notNow')}
      onCancelPress={onClose}
      onBackdropPress={onClose}
      bottomText={
        <TextLink
          isMuted
          testID="approveNotificationsDontShowBtn"
          text={t('home:popups.dontShowAgain')}
          onPress={() => stopReminding(storeHome)}
        />
      }
    />
  );
}
