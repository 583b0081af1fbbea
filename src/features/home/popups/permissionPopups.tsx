/*
 * Draws three home popups that ask the user for a yes. Two of them, about passing on details and
 * about changing the device, hand their texts and a server call to one shared consent modal, which
 * closes after a yes only when the acknowledgement has come back without a refusal. The third is
 * about notifications and asks the server nothing here: it opens the notification settings, or
 * notes in the home's store that the reminder is no longer wanted. "Not now" and a press on the
 * backdrop just run the `onClose` that each popup is given.
 */
import bell from 'fluentui-emoji/icons/flat/bell.svg';
import handshake from 'fluentui-emoji/icons/flat/handshake.svg';
import shield from 'fluentui-emoji/icons/flat/shield.svg';
import wrappedGift from 'fluentui-emoji/icons/flat/wrapped-gift.svg';
import { observer } from 'mobx-react-lite';
import { t } from '@/core/i18n/t';
import { logException } from '@/core/logging/log';
import { openNotificationSettings } from '@/core/push/pushService';
import { useRootStore } from '@/core/rootStore';
import type { Acknowledgement } from '@/core/server/functions';
import { httpCall } from '@/core/server/httpCall';
import { throwIfRefused } from '@/core/server/refusal';
import { useOneAtATime } from '@/core/state/useOneAtATime';
import { theme } from '@/editions/theme';
import { TextLink } from '@/ui/buttons/TextLink';
import { WarningBox } from '@/ui/cards/WarningBox';
import { EditionPicture } from '@/ui/images/EditionPicture';
import { Illustration } from '@/ui/images/Illustration';
import { SimpleModal, type SimpleModalProps } from '@/ui/modals/SimpleModal';
import { persistHome } from '../store/homeRecord';
import type { StoreHome } from '../store/StoreHome';
import { useStoreHome } from '../store/useStoreHome';
import type { PopupProps } from './HomePopups';

type ConsentProps = PopupProps &
  Pick<SimpleModalProps, 'mainImage' | 'title' | 'description' | 'additionalTextLines' | 'okText' | 'testIdOkBtn'> & {
    /** A failure is logged under it. */
    tag: string;
    /**
     * Resolving is not yet a yes from the server: the acknowledgement may hold a refusal, which is
     * checked before the popup closes.
     */
    send: () => Promise<Acknowledgement>;
  };

/** A question whose yes closes it only once the server has recorded it. */
const ConsentPopup = observer(function ConsentPopup({ tag, send, onClose, ...content }: ConsentProps) {
  const confirm = useOneAtATime(tag, async () => {
    // A refusal arrives as an ordinary answer. Throwing here skips `onClose`, so a refused call
    // leaves the popup open, just as a failed one does.
    throwIfRefused(await send());
    onClose();
  });
  // `content` is spread first, so the visibility, handlers and loading state set after it win over
  // anything of the same name in it.
  return (
    <SimpleModal
      {...content}
      isVisible
      onOkPress={confirm.run}
      isLoading={confirm.isRunning}
      cancelText={t('home:popups.notNow')}
      onCancelPress={onClose}
      onBackdropPress={onClose}
    />
  );
});

/** Asks whether the user's details may be passed to their organisation; again each day, until they agree. */
export const ModalConfirmPassInfo = observer(function ModalConfirmPassInfo({ onClose }: PopupProps) {
  // An empty name counts as missing too, because of the `||` below; the description then uses the
  // general wording instead of leaving a gap.
  const { segmentName } = useRootStore().userInfoStore;
  return (
    <ConsentPopup
      tag="confirmPassInfo"
      send={() => httpCall('addOrgUserInformationrConfirmation')}
      mainImage={<Illustration pictures={[handshake, shield]} />}
      title={t('home:confirmPassInfo.title')}
      description={t('home:confirmPassInfo.description', {
        organization: segmentName || t('home:confirmPassInfo.noName'),
      })}
      okText={t('home:confirmPassInfo.button')}
      testIdOkBtn="confirmPassInfoOkBtn"
      onClose={onClose}
    />
  );
});

/**
 * Reads no store, so it is a plain component; the running state of the call is observed inside the
 * consent modal.
 */
export function ModalChangeDevice({ onClose }: PopupProps) {
  return (
    <ConsentPopup
      tag="confirmChangeDevice"
      send={() => httpCall('screens/home/userChangeDevice')}
      mainImage={<EditionPicture name="switchDeviceModalImg" />}
      title={t('home:changeDevice.title')}
      description={t('home:changeDevice.description')}
      additionalTextLines={
        <WarningBox title={t('home:changeDevice.warning.title')} text={t('home:changeDevice.warning.description')} />
      }
      okText={t('Common:OK')}
      testIdOkBtn="changeDeviceOkBtn"
      onClose={onClose}
    />
  );
}

/**
 * Hides the popup through its own flag, without `onClose`. Both flags are set before `persistHome`
 * is called, so that it finds them up to date in the store.
 */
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
        // Closes at once and does not wait for the settings to open. Nobody awaits that promise,
        // so a failure has to be caught here.
        onClose();
        openNotificationSettings().catch((error: unknown) => logException(error, 'openNotificationSettings'));
      }}
      cancelText={t('home:popups.notNow')}
      onCancelPress={onClose}
      onBackdropPress={onClose}
      bottomText={
        <TextLink
          color={theme.textMuted}
          text={t('home:popups.dontShowAgain')}
          testID="approveNotificationsDontShowBtn"
          onPress={() => stopReminding(storeHome)}
        />
      }
    />
  );
}
