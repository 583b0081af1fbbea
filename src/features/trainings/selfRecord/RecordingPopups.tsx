/*
 * Shows the one popup that the self-record store asks for, or the recorder while it asks for none.
 * Plain notices are rows of a table drawn by one component; the description of what was chosen has
 * a popup of its own, and a screen may replace the word on a sent video. Presses go back to the
 * store, which changes its popup, and the observers then draw the next state. It has to be
 * rendered below the store's provider.
 */
import camera from 'fluentui-emoji/icons/flat/camera.svg';
import checkMark from 'fluentui-emoji/icons/flat/check-mark-button.svg';
import clapperBoard from 'fluentui-emoji/icons/flat/clapper-board.svg';
import hourglass from 'fluentui-emoji/icons/flat/hourglass-done.svg';
import locked from 'fluentui-emoji/icons/flat/locked.svg';
import phone from 'fluentui-emoji/icons/flat/mobile-phone.svg';
import antenna from 'fluentui-emoji/icons/flat/satellite-antenna.svg';
import selfie from 'fluentui-emoji/icons/flat/selfie-default.svg';
import warning from 'fluentui-emoji/icons/flat/warning.svg';
import { observer } from 'mobx-react-lite';
import type { ComponentType } from 'react';
import { analyticsEvents } from '@/core/analytics/analyticsEvents';
import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { t, type TextKey } from '@/core/i18n/t';
import { getFailureText } from '@/core/toast/showFailureToast';
import type { ServedPictureName } from '@/editions/served/all';
import type { Scene } from '@/editions/sets/types';
import { useOnReturn } from '@/navigation/focus';
import { links } from '@/platform/links';
import { Illustration } from '@/ui/images/Illustration';
import { ServedIllustration } from '@/ui/served/ServedIllustration';
import { TrainingDescriptionPopup } from '../TrainingDescriptionPopup';
import { PopupText, TrainingPopup } from '../TrainingPopup';
import { RecorderView } from '../video/RecorderView';
import { type StoreTrainingSelfRecord, useTrainingSelfRecordStore } from './StoreTrainingSelfRecord';

/**
 * One row of the notices table. It holds text keys instead of texts, so translation waits until
 * the popup is drawn, and its callbacks are handed the store because the table is built once,
 * outside any component.
 */
interface Notice {
  title: TextKey;
  /** The operator's picture in place of ours. */
  served?: ServedPictureName;
  pictures: Scene;
  lines: TextKey[];
  /** Under the lines: what is known only now. */
  getReason?(store: StoreTrainingSelfRecord): string | undefined;
  button: TextKey;
  /** Without it the button closes the popup. */
  onPress?(store: StoreTrainingSelfRecord): unknown;
  other?: { text: TextKey; onPress(store: StoreTrainingSelfRecord): void };
}

/**
 * Shared by VideoSentPicture and the videoSent notice, so that a screen with its own word on the
 * sent video can show the same scene.
 */
const VIDEO_SENT_PICTURES: Scene = [clapperBoard, checkMark];

export const VideoSentPicture = () => (
  <ServedIllustration name="recordingSent" pictures={VIDEO_SENT_PICTURES} testID="modalVideoSentImg" />
);

/**
 * The keys are the store's popup names except recordSelection. `satisfies` checks each row against
 * Notice but keeps the exact keys, so a new popup name without a row here becomes a type error
 * where NoticePopup is given its name.
 */
const notices = {
  startRecording: {
    title: 'TrainingSelfRecordNew:StartRecordingVideoPopup.title',
    served: 'beforeRecording',
    pictures: [selfie, phone],
    lines: [
      'TrainingSelfRecordNew:StartRecordingVideoPopup.description1',
      'TrainingSelfRecordNew:StartRecordingVideoPopup.description2',
    ],
    button: 'TrainingSelfRecordNew:StartRecordingVideoPopup.button',
    onPress(store) {
      // Sent before the run, so the press is counted even when filming is cancelled or fails. The
      // popup is not closed here because recordSelection does that first.
      sendAnalyticsEvent(analyticsEvents.START_RECORD_VIEDO_MODAL_BUTTON_CLICK);
      return store.recording.run();
    },
  },
  maxRecordings: {
    title: 'trainings:maxRecordings.title',
    pictures: [hourglass, clapperBoard],
    lines: ['trainings:maxRecordings.description'],
    button: 'TrainingSelfRecordNew:MaxRecordingsPopup.button',
  },
  videoSent: {
    title: 'TrainingSelfRecordNew:VideoSentPopup.title',
    served: 'recordingSent',
    pictures: VIDEO_SENT_PICTURES,
    lines: ['TrainingSelfRecordNew:VideoSentPopup.description'],
    button: 'TrainingSelfRecordNew:VideoSentPopup.button',
  },
  failedFilming: {
    title: 'trainings:failedFilming.title',
    pictures: [camera, warning],
    lines: ['trainings:failedFilming.description'],
    button: 'TrainingSelfRecordNew:MaxRecordingsPopup.button',
  },
  cutShort: {
    title: 'trainings:cutShort.title',
    pictures: [clapperBoard, phone],
    lines: ['trainings:cutShort.description'],
    button: 'trainings:cutShort.button',
    // The film is already kept, so this run skips the camera and sends what there is.
    onPress: (store) => store.recording.run(),
    other: { text: 'trainings:failedSending.drop', onPress: (store) => store.dropUnsentVideo() },
  },
  failedSending: {
    title: 'TrainingSelfRecordNew:FailedSendingVideoPopup.title',
    served: 'recordingFailed',
    pictures: [antenna, warning],
    lines: ['TrainingSelfRecordNew:FailedSendingVideoPopup.description'],
    // There is no reason to show when the popup opens on mount for a film left from an earlier
    // screen, because this store has not tried to send it yet.
    getReason: ({ sendingError }) => (sendingError === undefined ? undefined : getFailureText(sendingError)),
    button: 'TrainingSelfRecordNew:FailedSendingVideoPopup.button',
    // Tries again with the kept film. recordSelection clears sendingError at its start, so the
    // reason for the last failure does not linger.
    onPress: (store) => store.recording.run(),
    other: { text: 'trainings:failedSending.drop', onPress: (store) => store.dropUnsentVideo() },
  },
  cameraDenied: {
    title: 'trainings:cameraDenied.title',
    pictures: [camera, locked],
    lines: ['trainings:cameraDenied.description'],
    button: 'trainings:cameraDenied.button',
    onPress(store) {
      // Closed before the settings open, so that the user comes back to the screen and not to a
      // notice that may no longer hold.
      store.closePopup();
      return links.openSettings();
    },
  },
} satisfies Record<string, Notice>;

const NoticePopup = observer(function NoticePopup({ name }: { name: keyof typeof notices }) {
  const store = useTrainingSelfRecordStore();
  // The annotation widens the row to Notice. Without it, fields that some rows leave out, such as
  // served or other, could not be taken from the union of rows.
  const { title, served, pictures, lines, getReason, button, onPress, other }: Notice = notices[name];
  // Read while rendering, so the observer draws the popup again when sendingError changes.
  const reason = getReason?.(store);
  return (
    <TrainingPopup
      testID={`${name}Popup`}
      title={t(title)}
      image={served ? <ServedIllustration name={served} pictures={pictures} /> : <Illustration pictures={pictures} />}
      buttonText={t(button)}
      onPress={onPress && (() => onPress(store))}
      onClose={store.closePopup}
      other={other && { text: t(other.text), onPress: () => other.onPress(store) }}
    >
      {lines.map((line) => (
        <PopupText key={line}>{t(line)}</PopupText>
      ))}
      {reason && <PopupText>{reason}</PopupText>}
    </TrainingPopup>
  );
});

/** Everything that opens between a choice and a sent video. A screen may bring its own word on the sent video. */
export const RecordingPopups = observer(function RecordingPopups({ VideoSent }: { VideoSent?: ComponentType }) {
  const store = useTrainingSelfRecordStore();
  const { popup, purpose } = store;
  // catchUp can be handed over bare because the store binds its methods. It reloads only when the
  // loaded allowance is old.
  useOnReturn(store.catchUp);

  // The recorder is drawn only while no popup is open, so recordSelection has to close the popup
  // before it films, and any popup shown later takes the recorder's place.
  if (!popup) return <RecorderView recorder={store.recorder} isBusy={store.recording.isRunning} />;
  if (popup === 'videoSent' && VideoSent) return <VideoSent />;
  // The order of these tests matters: videoSent reaches the table only when the screen brought no
  // component for it, and after this line recordSelection is the one name left. Its button does
  // not film yet but moves on to the startRecording notice.
  if (popup !== 'recordSelection') return <NoticePopup name={popup} />;
  return (
    <TrainingDescriptionPopup
      testID="recordSelectionPopup"
      trainingType={purpose.trainingType}
      challenge={store.selectedChallenge}
      maxVideoLength={purpose.maxVideoLength}
      buttonText={t('trainings:recordSelection.button')}
      onPress={() => store.show('startRecording')}
      onClose={store.closePopup}
    />
  );
});
