import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { t } from '@/core/i18n/t';
import { TEXT_WHITE } from '@/editions/colors';
import { Video } from '@/platform/video';
import { Spinner } from '@/ui/states/Spinner';
import { FullScreen } from './FullScreen';

interface Props {
  uri: string;
  onClose: () => void;
  onError: (error: Error) => void;
}

/** Plays a recorded video over the app. */
export function VideoPlayer({ uri, onClose, onError }: Props) {
  const [isLoaded, setIsLoaded] = useState(false);
  const isInView = useIsFocused();
  return (
    <FullScreen label={t('TrainingApproveNew:watchVideoButton')} onClose={onClose}>
      <Video
        testID="recordedVideo"
        uri={uri}
        hasControls
        isPaused={!isInView}
        onLoad={() => setIsLoaded(true)}
        onError={onError}
        style={styles.video}
      />
      {!isLoaded && <Spinner size="large" color={TEXT_WHITE} style={styles.spinner} />}
    </FullScreen>
  );
}

const styles = StyleSheet.create({
  // Clear of the cross, since the system draws controls in the player's corners.
  video: { flex: 1, marginTop: 56 },
  spinner: { position: 'absolute', alignSelf: 'center' },
});
