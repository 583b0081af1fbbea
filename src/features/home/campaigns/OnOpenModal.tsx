/*
 * Renders a picture popup whose content, buttons and links come from a server record. The record
 * is the prop or else the one in the home store, and the edition picks one of three forms for it.
 * `getOnOpenActions` supplies the handlers that close, report and navigate, and the forms only
 * attach them to their controls. Mounting also reports the popup as seen, in Merova alone.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { appTypes, getAppType } from '@/core/appTypes';
import { t } from '@/core/i18n/t';
import { logException } from '@/core/logging/log';
import { useRootStore } from '@/core/rootStore';
import { httpCall } from '@/core/server/httpCall';
import { byEdition } from '@/editions/byEdition';
import { theme } from '@/editions/theme';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { CommonImage } from '@/ui/images/CommonImage';
import { SimpleModal } from '@/ui/modals/SimpleModal';
import { Gone } from '../popups/Gone';
import type { PopupProps } from '../popups/HomePopups';
import type { OnOpenModalParams } from './contract';
import { ImageModal } from './ImageModal';
import { getOnOpenActions } from './onOpenActions';

/**
 * Derived from what `getOnOpenActions` returns, so the props of the forms follow any change to its
 * handlers.
 */
interface FormProps extends ReturnType<typeof getOnOpenActions> {
  record: OnOpenModalParams;
}

/** The picture with the buttons that the record asks for. Without any, the picture is the button. */
function OnOpenModalPendrix({ record, exit, pressOk }: FormProps) {
  // Read through a hook, so the popup is resized when the window changes. In a window of 400 by
  // 800 it is 320 wide and 616 high, or 528 high when small.
  const { width, height } = useWindowDimensions();
  const { isWithOkButton, isWithCloseButton } = record;
  return (
    <ImageModal
      source={record.source ?? record.fullImageSource}
      size={{ width: 0.8 * width, height: (record.isSmallPopUp ? 0.66 : 0.77) * height }}
      okText={record.okText}
      hasEarlyButtons
      closeModal={exit}
      onClosePress={isWithCloseButton ? exit : undefined}
      onOkPress={isWithOkButton ? pressOk : undefined}
      onPicturePress={isWithOkButton || isWithCloseButton ? undefined : pressOk}
    />
  );
}

/**
 * The buttons wait for the picture here, and the picture itself cannot be pressed. With neither
 * flag set, the popup is left by a tap outside or the back key.
 */
function OnOpenModalCorvenaOrg({ record, exit, pressOk }: FormProps) {
  return (
    <ImageModal
      source={record.source}
      okText={record.okText}
      closeModal={exit}
      onClosePress={record.isWithCloseButton ? exit : undefined}
      onOkPress={record.isWithOkButton ? pressOk : undefined}
    />
  );
}

function PopUpImage({ record, pressPicture }: FormProps) {
  const { source, widthPercentage, ratio, buttonPressRoute } = record;
  // `||` replaces 0 as well as a missing value, so either gives 70 percent of the width and a
  // square.
  const picture = (
    <CommonImage source={source} widthPercentage={widthPercentage || 70} ratio={ratio || 1} style={styles.picture} />
  );
  // The route decides whether the picture can be pressed, even though an image link is then
  // followed before it.
  if (!buttonPressRoute || getAppType() === appTypes.MEROVA) return picture;
  return (
    <PlatformTouchable
      testID="popUpImage"
      accessibilityLabel={t('home:onOpenModal.open')}
      underlayColor="transparent"
      onPress={pressPicture}
    >
      {picture}
    </PlatformTouchable>
  );
}

/** A poster that can be pressed, or else a card with a picture and a button. */
function PosterOrCard(props: FormProps) {
  const { record, exit, pressOk } = props;
  // A full image wins over the card, and the record's title, description and `source` are then not
  // drawn. Pressing it runs `pressOk`, so it follows the button's link and not the picture's.
  if (record.fullImageSource) {
    return (
      <ImageModal source={record.fullImageSource} closeModal={exit} onClosePress={exit} onPicturePress={pressOk} />
    );
  }
  return (
    <SimpleModal
      isVisible
      topSpace={getAppType() === appTypes.MEROVA ? 48 : undefined}
      mainImage={<PopUpImage {...props} />}
      title={record.title}
      description={record.description}
      okText={record.okText || t('Common:OK')}
      testIdOkBtn="onOpenModalOkBtn"
      onOkPress={pressOk}
      onBackdropPress={exit}
    />
  );
}

/**
 * Sends the whole record back to the server. The popup does not wait for the answer, and a failure
 * is only logged.
 */
function setUserSawOnOpenModal(onOpenModal: OnOpenModalParams | undefined): void {
  if (!onOpenModal || getAppType() !== appTypes.MEROVA) return;
  httpCall('setUserSaw/onOpenModal', { onOpenModal }).catch((error: unknown) =>
    logException(error, 'setUserSawOnOpenModal'),
  );
}

/** The server's picture popup, in the edition's form. It shows the shared home store's record unless given one. */
export const OnOpenModal = observer(function OnOpenModal({
  onOpenModal,
  onClose,
}: PopupProps & { onOpenModal?: OnOpenModalParams }) {
  const { userInfoStore, screens } = useRootStore();
  const record = onOpenModal ?? screens.storeHome.onOpenModal;

  // The effect event reads the current record without making it a dependency. As a dependency,
  // each new record object would send another report; this way there is one for each mounting.
  const reportSeen = useEffectEvent(() => setUserSawOnOpenModal(record));
  useEffect(() => reportSeen(), []);

  if (!record) return <Gone onClose={onClose} />;
  // The forms are declared at module level, so `Form` stays the same component from render to
  // render. One created here would be mounted anew each time and forget that its picture has
  // loaded.
  const Form = byEdition({
    default: OnOpenModalPendrix,
    MEROVA: PosterOrCard,
    TUSLAN: PosterOrCard,
    CORVENA_ORG: OnOpenModalCorvenaOrg,
  });
  return <Form record={record} {...getOnOpenActions(record, userInfoStore, onClose)} />;
});

const styles = StyleSheet.create({ picture: { maxWidth: '100%', borderRadius: theme.radius.card } });
