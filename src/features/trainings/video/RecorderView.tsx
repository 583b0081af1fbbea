import outbox from 'fluentui-emoji/icons/flat/outbox-tray.svg';
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { t } from '@/core/i18n/t';
import { useKeepAwake } from '@/platform/videoCamera/keepAwake';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { Illustration } from '@/ui/images/Illustration';
import { Modal } from '@/ui/modals/Modal';
import { ProgressBar } from '@/ui/progress/ProgressBar';
import { TitleBig } from '@/ui/text/texts';
import type { VideoRecorder } from './VideoRecorder';
import { Viewfinder } from './Viewfinder';

/** An iPhone that locks its screen halts the app, and with it an upload of some minutes. */
function ScreenKeptOn() {
  useKeepAwake();
  return null;
}

/** The camera, and after it the upload's progress until `isBusy` ends. */
export const RecorderView = observer(function RecorderView({
  recorder,
  isBusy,
}: {
  recorder: VideoRecorder;
  isBusy: boolean;
}) {
  const { shoot, upload, uploadPercentage } = recorder;
  if (shoot) return <Viewfinder shoot={shoot} />;

  const title = t('trainings:recorder.sending');
  const isSending = isBusy && uploadPercentage !== undefined;
  return (
    <Modal isVisible={isSending} accessibilityLabel={title} testID="sendingVideo" style={styles.card}>
      {isSending && <ScreenKeptOn />}
      <Illustration pictures={[outbox]} size={120} />
      <TitleBig isCentered>{title}</TitleBig>
      <ProgressBar percentage={uploadPercentage} duration={300} accessibilityLabel={title} />
      <PendrixButton
        variant="plain"
        text={t('trainings:recorder.cancel')}
        disabled={!upload}
        onPress={() => upload?.abort()}
      />
    </Modal>
  );
});

const styles = StyleSheet.create({ card: { gap: 14 } });
