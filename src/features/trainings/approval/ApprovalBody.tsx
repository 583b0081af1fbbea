/*
 * Lays out the approval screen below its top bar, with the state taken from the store in context.
 * A refused trainer sees a locked notice, an empty queue gives a finished notice, and a loaded
 * video gives its subject, the verdict fields and the two send buttons. Pressing a button starts
 * the store's send, which checks the form, sends the verdict and then loads the next video or goes
 * home. It must be rendered inside the store's provider.
 */
import checkMark from 'fluentui-emoji/icons/flat/check-mark-button.svg';
import locked from 'fluentui-emoji/icons/flat/locked.svg';
import { observer } from 'mobx-react-lite';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { RefusalError } from '@/core/server/refusal';
import { theme } from '@/editions/theme';
import { useOnChange } from '@/navigation/focus';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { FormScroll } from '@/ui/fields/FormScroll';
import { EmptyState } from '@/ui/states/EmptyState';
import { LoadState } from '@/ui/states/LoadState';
import { useMainColor } from '@/ui/useMainColor';
import { approvalErrorCodes } from '../contract';
import { VideoPlayer } from '../video/VideoPlayer';
import { goHome } from './approvalVersions';
import { useTrainingApprovalStore } from './StoreTrainingApproval';
import { VerdictFields } from './VerdictFields';

const WatchVideoButton = observer(function WatchVideoButton() {
  // The player exists exactly as long as the store holds an address. Closing it and a playback
  // error both clear that address, which unmounts the player.
  const { playVideo, playbackUrl, closePlayer, failPlayback } = useTrainingApprovalStore();
  return (
    <>
      <PendrixButton
        testID="watchVideoButton"
        iconName="play"
        text={t('TrainingApproveNew:watchVideoButton')}
        backgroundColor={useMainColor()}
        onPress={playVideo}
      />
      {playbackUrl && <VideoPlayer uri={playbackUrl} onClose={closePlayer} onError={failPlayback} />}
    </>
  );
});

const ButtonsRow = observer(function ButtonsRow() {
  const { video, send } = useTrainingApprovalStore();
  const mainColor = useMainColor();
  // An absent count gives the label without a number. A count of 0 is different: it hides the
  // button for the next video and leaves only the one that finishes.
  const amountOfVideosToCheck = video?.amountOfVideosToCheck;
  const getNewText =
    amountOfVideosToCheck == null
      ? t('trainings:approval.getNew')
      : t('TrainingApprovalNew:buttons.getNewButton', { amountOfVideosToCheck });
  // Both buttons are disabled while either send runs, since they share one task.
  const shared = { isFinal: true, disabled: send.isRunning, style: styles.button, textStyle: styles.buttonText };
  return (
    <View style={styles.buttons}>
      {amountOfVideosToCheck !== 0 && (
        <PendrixButton
          {...shared}
          testID="sendAndGetNewButton"
          text={getNewText}
          backgroundColor={mainColor}
          onPress={() => send.run({ isGetNew: true })}
        />
      )}
      <PendrixButton
        {...shared}
        testID="sendAndFinishButton"
        variant="outlined"
        text={t('TrainingApproval:sendFormButtons.finishButton.text')}
        onPress={() => send.run({ isGetNew: false })}
      />
    </View>
  );
});

/** The video under review and its form. The children say what was filmed. */
export const ApprovalBody = observer(function ApprovalBody({ children }: PropsWithChildren) {
  const { load, video, version, catchUp } = useTrainingApprovalStore();
  // The store decides whether there is anything to catch up with, so this hook may call it freely.
  useOnChange(catchUp);
  const action = { text: t('trainings:approval.goHome'), onPress: goHome };

  // Tested before the load state is drawn, so that this refusal gets its own notice with a way
  // home. Other load errors go on to LoadState.
  if (
    load.error instanceof RefusalError &&
    load.error.errorCode === approvalErrorCodes.USER_UNAUTHORIZED_TO_APPROVE_TRAINING
  ) {
    return (
      <EmptyState
        testID="notATrainer"
        picture={locked}
        title={version.getErrorText(load.error.errorCode)}
        action={action}
      />
    );
  }
  // The store clears the video at the start of a load and sets it only if the queue has one. A
  // finished load without a video therefore means an empty queue.
  return (
    <LoadState load={load}>
      {video ? (
        <FormScroll contentContainerStyle={styles.form}>
          <View style={styles.subject}>
            {children}
            <WatchVideoButton />
          </View>
          <VerdictFields />
          <ButtonsRow />
        </FormScroll>
      ) : (
        <EmptyState
          testID="noVideos"
          picture={checkMark}
          title={t('trainings:approval.empty.title')}
          description={t('trainings:approval.empty.description')}
          action={action}
        />
      )}
    </LoadState>
  );
});

const styles = StyleSheet.create({
  form: { gap: 16, padding: 20 },
  subject: { gap: 12, padding: 16, borderRadius: theme.radius.card, backgroundColor: theme.tint },
  buttons: { flexDirection: 'row', gap: 12, marginTop: 'auto' },
  button: { flex: 1, paddingHorizontal: 6 },
  buttonText: { fontSize: 16 },
});
