import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { getClientName } from '@/editions/appName';
import { theme } from '@/editions/theme';
import { goBack } from '@/navigation/actions';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { CoinImage } from '@/ui/images/CoinImage';
import { Base } from '@/ui/layout/Base';
import { SimpleModal } from '@/ui/modals/SimpleModal';
import { Popups } from '@/ui/overlay/Popups';
import { LoadState } from '@/ui/states/LoadState';
import { TextSmall, TitleSmall } from '@/ui/text/texts';
import { CrossPlatformStatusBar } from '@/ui/topBar/CrossPlatformStatusBar';
import { HeadLine } from '@/ui/topBar/HeadLine';
import { TopBar } from '@/ui/topBar/TopBar';
import { RecordingPopups, VideoSentPicture } from '../RecordingPopups';
import { TrainingSelfRecordStoreProvider, useTrainingSelfRecordStore } from '../StoreTrainingSelfRecord';
import { TrainingTiles } from '../TrainingTiles';
import { HowItWorksSteps } from './HowItWorksSteps';
import { RecordedVideos } from './RecordedVideos';

function CoinsWorth({ coins }: { coins: number }) {
  return (
    <View style={styles.coins}>
      <CoinImage />
      <TitleSmall color={theme.text}>{t('TrainingSelfRecord:CoinsWorth.coins', { coins })}</TitleSmall>
      <TextSmall color={theme.textMuted}>{t('TrainingSelfRecord:CoinsWorth.minuteInVideo')}</TextSmall>
    </View>
  );
}

function ModalVideoSent() {
  return (
    <SimpleModal
      isVisible
      isNotAllowdToCloseThePopUp
      mainImage={<VideoSentPicture />}
      title={t('training:videoSentModal.title')}
      description={t('training:videoSentModal.body')}
      okText={t('training:videoSentModal.button')}
      onOkPress={useTrainingSelfRecordStore().closePopup}
    />
  );
}

function Body() {
  const store = useTrainingSelfRecordStore();
  return (
    <LoadState load={store.load}>
      {({ recordedVideos }) => (
        <ScrollView contentContainerStyle={styles.content}>
          <TrainingTiles
            hasBand
            titleOf={({ type }) => t(`TrainingSelfRecord:TrainingOptions.option${type}`)}
            Reward={CoinsWorth}
            onPress={store.selectWorkoutToRecord}
          />
          <HowItWorksSteps />
          <RecordedVideos videos={recordedVideos} />
          <PendrixButton variant="link" text={t('trainings:back')} onPress={goBack} />
        </ScrollView>
      )}
    </LoadState>
  );
}

/** The self-record screen without challenges, which also lists the videos sent. */
export const ScreenTrainingSelfRecord = observer(function ScreenTrainingSelfRecord() {
  return (
    <TrainingSelfRecordStoreProvider>
      <Base>
        <CrossPlatformStatusBar />
        <TopBar
          isBack
          isWiderCenter
          center={<HeadLine>{t('TrainingSelfRecord:TopBar.text', { segmentName: getClientName() })}</HeadLine>}
        />
        <Body />
        <Popups>
          <RecordingPopups VideoSent={ModalVideoSent} />
        </Popups>
      </Base>
    </TrainingSelfRecordStoreProvider>
  );
});

const styles = StyleSheet.create({
  content: { gap: 20, padding: 20 },
  coins: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center', columnGap: 4 },
});
