/*
 * Draws the popups of scanning from one table, POPUPS, which maps each ScanPopup to its pictures
 * and text keys. The component looks up the entry for `popup` and leaves out the parts that the
 * entry does not name, such as the coins or the second button. It keeps no state: the caller
 * decides when it is mounted, and has to unmount it in answer to onClose.
 */
import camera from 'fluentui-emoji/icons/flat/camera.svg';
import hourglass from 'fluentui-emoji/icons/flat/hourglass-done.svg';
import partyPopper from 'fluentui-emoji/icons/flat/party-popper.svg';
import trophy from 'fluentui-emoji/icons/flat/trophy.svg';
import warning from 'fluentui-emoji/icons/flat/warning.svg';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { formatCoins } from '@/core/format/numbers';
import { t, type TextKey } from '@/core/i18n/t';
import type { Scene } from '@/editions/sets/types';
import { theme } from '@/editions/theme';
import stairs from '@/resources/pictures/steps/stairs.svg';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { CoinImage } from '@/ui/images/CoinImage';
import { Illustration } from '@/ui/images/Illustration';
import { CloseIconButton } from '@/ui/modals/closeButtons';
import { Modal } from '@/ui/modals/Modal';
import { ServedPicture } from '@/ui/served/ServedPicture';
import { useServedSource } from '@/ui/served/useServedSource';
import { TextMedCentered, TitleBig } from '@/ui/text/texts';
import { ScanButton } from './pieces';

/**
 * The value is also part of the modal's testID, as in "scanPopup-DAY_SUCCESS", so renaming one
 * changes what tests look for.
 */
export type ScanPopup = 'LIMIT_REACHED' | 'IN_PROGRESS_SUCCESS' | 'DAY_SUCCESS' | 'SCAN_FAILED';

interface Content {
  pictures: Scene;
  title: TextKey;
  /** Introduces the coins; without it none are shown. */
  beforeCoins?: TextKey;
  /**
   * Stands below the coins where there are any, so with beforeCoins the two texts read as one
   * message around the amount.
   */
  description: TextKey;
  button: TextKey;
  /**
   * The text of a second, link-like button that calls onFinish; an entry without it shows the main
   * button alone.
   */
  finish?: TextKey;
  /**
   * Hides the cross, but a press on the backdrop still calls onClose, as the main button does.
   */
  isWithoutCross?: boolean;
}

/**
 * The Record type makes the compiler ask for an entry here as soon as a value is added to
 * ScanPopup.
 */
const POPUPS: Record<ScanPopup, Content> = {
  LIMIT_REACHED: {
    pictures: [hourglass, stairs],
    title: 'scanAndEarnScreen:limitReached.QRPopup.title',
    description: 'scanAndEarnScreen:limitReached.QRPopup.description',
    button: 'scanAndEarnScreen:limitReached.QRPopup.button',
  },
  IN_PROGRESS_SUCCESS: {
    pictures: [stairs, partyPopper],
    title: 'scanAndEarnScreen:inProgressSuccess.QRPopup.title',
    beforeCoins: 'scanAndEarnScreen:inProgressSuccess.QRPopup.description1',
    description: 'scanAndEarnScreen:inProgressSuccess.QRPopup.description2',
    button: 'scanAndEarnScreen:inProgressSuccess.QRPopup.button',
    finish: 'scanAndEarnScreen:inProgressSuccess.QRPopup.finish',
  },
  DAY_SUCCESS: {
    pictures: [trophy, partyPopper],
    title: 'scanAndEarnScreen:daySuccess.QRPopup.title',
    beforeCoins: 'scanAndEarnScreen:daySuccess.QRPopup.description.text1',
    description: 'scanAndEarnScreen:daySuccess.QRPopup.description.text2',
    button: 'scanAndEarnScreen:daySuccess.QRPopup.button',
    isWithoutCross: true,
  },
  SCAN_FAILED: {
    pictures: [warning, camera],
    title: 'ScanQRCode:scanFailedPopup:title',
    description: 'ScanQRCode:scanFailedPopup:description',
    button: 'ScanQRCode:scanFailedPopup:button',
  },
};

interface Props {
  popup: ScanPopup;
  /**
   * Read just by entries with beforeCoins. The scanner passes the coins of one scan for
   * IN_PROGRESS_SUCCESS and the coins of the whole day for DAY_SUCCESS.
   */
  coins?: number;
  /**
   * Shared by the cross, the backdrop and the main button, so a caller cannot tell from the call
   * which one was pressed.
   */
  onClose: () => void;
  /**
   * Needed for an entry that has `finish`; without it that link would do nothing when pressed.
   */
  onFinish?: () => void;
}

/** Every popup of scan and earn. */
export const ModalQRScan = observer(function ModalQRScan({ popup, coins, onClose, onFinish }: Props) {
  const { pictures, title, beforeCoins, description, button, finish, isWithoutCross } = POPUPS[popup];
  const art = <Illustration pictures={pictures} size={120} />;
  // Asked for even when isWithoutCross hides the button, because a hook may not be called
  // conditionally.
  const cross = useServedSource('scanCross', undefined);
  return (
    <Modal
      isVisible
      onBackdropPress={onClose}
      accessibilityLabel={t(title)}
      testID={`scanPopup-${popup}`}
      style={styles.card}
    >
      {!isWithoutCross && <CloseIconButton onPressClose={onClose} picture={cross} widthPercentage={5} />}
      {popup === 'SCAN_FAILED' ? <ServedPicture isStandInSized name="scanError" standIn={art} /> : art}
      <TitleBig isCentered role="heading" fontSize={20} color={theme.text}>
        {t(title)}
      </TitleBig>
      {beforeCoins && (
        <View accessible style={styles.coins}>
          <TextMedCentered color={theme.text}>{t(beforeCoins)}</TextMedCentered>
          <TitleBig fontSize={28} color={theme.accentText}>
            {formatCoins(coins)}
          </TitleBig>
          <ServedPicture name="scanCoins" standIn={<CoinImage size={26} />} width={26} />
        </View>
      )}
      <TextMedCentered color={theme.textMuted}>{t(description)}</TextMedCentered>
      <ScanButton text={t(button)} onPress={onClose} testID="scanPopupButton" style={styles.button} />
      {finish && (
        <PendrixButton
          variant="link"
          text={t(finish)}
          onPress={onFinish}
          testID="scanPopupFinish"
          textStyle={styles.finish}
        />
      )}
    </Modal>
  );
});

/**
 * The coins row may wrap, so a long translation moves the amount to the next line instead of
 * squeezing it.
 */
const styles = StyleSheet.create({
  card: { gap: 6 },
  coins: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center', columnGap: 6 },
  button: { marginTop: 14 },
  finish: { fontSize: 16 },
});
