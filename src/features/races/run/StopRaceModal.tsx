/*
 * Asks whether the user really wants to give up the run. The store's askToStop raises it and sends
 * the latest steps meanwhile. The main button and a press on the backdrop both keep the run going,
 * and the button below confirms the stop through stopManually, which also closes the modal. The
 * text keys read the other way round: `cancel` labels the button that keeps running, `ok` the one
 * that stops.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { images } from '@/editions/pictures/images';
import { Illustration } from '@/ui/images/Illustration';
import { CancelButton } from '@/ui/modals/CancelButton';
import { ModalButtonRow } from '@/ui/modals/ModalButtonRow';
import { SimpleModal } from '@/ui/modals/SimpleModal';
import { CoinSentence } from '../look/CoinSentence';
import { raceScenes } from '../look/raceAssets';
import { RaceText, Note } from '../look/texts';

export const StopRaceModal = observer(function StopRaceModal() {
  const store = useRootStore().duringRaceStore;
  // Only closes the question. The run and an upload that askToStop has begun go on.
  const hide = () => (store.isModalStopRaceVisible = false);

  // The flag can still be set when the time runs out under an open question. The second condition
  // hides it then, as the result no longer depends on the user.
  return (
    <SimpleModal
      isVisible={store.isModalStopRaceVisible && !store.isResultWaiting}
      testID="cancelBtn"
      closeButtonImg={images.closeIcon}
      closeButtonWidthPercentageValue={5}
      mainImage={<Illustration pictures={raceScenes.stopRacePopup} size={120} />}
      title={t('Halvren:Race:duringRaceRaceScreen.cancelPopup.title')}
      description={
        <View>
          <RaceText>{t('Halvren:Race:duringRaceRaceScreen.cancelPopup.description.part1')}</RaceText>
          <CoinSentence
            before={t('Halvren:Race:duringRaceRaceScreen.cancelPopup.description.part2')}
            after={t('Halvren:Race:duringRaceRaceScreen.cancelPopup.description.part3')}
          />
        </View>
      }
      okText={t('Halvren:Race:duringRaceRaceScreen.cancelPopup.cancel')}
      testIdOkBtn="keepRunning"
      onOkPress={hide}
      onBackdropPress={hide}
      bottomText={
        <>
          <ModalButtonRow style={styles.confirm}>
            <CancelButton
              testID="confirmStopRace"
              text={t('Halvren:Race:duringRaceRaceScreen.cancelPopup.ok')}
              onPress={store.stopManually}
            />
          </ModalButtonRow>
          <Note>{t('Halvren:Race:duringRaceRaceScreen.cancelPopup.bottomText')}</Note>
        </>
      }
    />
  );
});

const styles = StyleSheet.create({ confirm: { marginTop: 0, marginBottom: 12 } });
