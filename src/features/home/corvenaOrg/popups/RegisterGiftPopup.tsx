import partyPopper from 'fluentui-emoji/icons/flat/party-popper.svg';
import wrappedGift from 'fluentui-emoji/icons/flat/wrapped-gift.svg';
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { useOneAtATime } from '@/core/state/useOneAtATime';
import { getClientName } from '@/editions/appName';
import { TEXT_LIGHT_BLACK } from '@/editions/colors';
import { Animation } from '@/platform/animation';
import confetti from '@/resources/animations/confetti.json';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { Illustration } from '@/ui/images/Illustration';
import { CloseIconButton } from '@/ui/modals/closeButtons';
import { Modal } from '@/ui/modals/Modal';
import { CorvenaText, TextMedCentered } from '@/ui/text/texts';
import type { PopupProps } from '../../popups/HomePopups';
import { onPressOkRecivedRegistrationGift } from './onPressOkRecivedRegistrationGift';

const BUTTON_NAVY = '#001B55';

/** The gift for signing up. Only its button tells the server, so a closed popup comes back. */
export const RegisterGiftPopup = observer(function RegisterGiftPopup({ onClose }: PopupProps) {
  const { storeHome } = useRootStore().screens;
  const coinsQuantityWord = storeHome.registrationGiftPopupsParams?.coinsQuantityWord;
  const accept = useOneAtATime('homeCorvena - onPressOkRecivedRegistrationGift', onPressOkRecivedRegistrationGift);
  return (
    <Modal isVisible onBackdropPress={onClose} testID="registerGiftPopup" style={styles.card}>
      <Animation source={confetti} resizeMode="cover" style={styles.confetti} />
      <CloseIconButton onPressClose={onClose} />
      <CorvenaText role="heading" marginTop={20}>
        {t('CorvenaOrg:registration.gift.popup.title')}
      </CorvenaText>
      <Illustration pictures={[wrappedGift, partyPopper]} />
      {!!coinsQuantityWord && (
        <TextMedCentered color={TEXT_LIGHT_BLACK}>
          {t('CorvenaOrg:registration.gift.popup.subTitle', {
            segmentName: getClientName(),
            coinsQuantityWord,
          })}
        </TextMedCentered>
      )}
      <PendrixButton
        text={t('MigrationModal:Tuslan.okButton')}
        backgroundColor={BUTTON_NAVY}
        onPress={() => accept.run(storeHome)}
        isLoading={accept.isRunning}
        testID="registrationGiftOkBtn"
        style={styles.button}
      />
    </Modal>
  );
});

const styles = StyleSheet.create({
  card: { gap: 14, overflow: 'hidden' },
  confetti: { position: 'absolute', inset: 0, opacity: 0.5 },
  button: { width: 190, marginVertical: 6 },
});
