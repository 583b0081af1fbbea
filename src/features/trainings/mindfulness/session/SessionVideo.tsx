import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { HALVREN_DARK_BLUE_5, TEXT_WHITE } from '@/editions/colors';
import { withOpacity } from '@/editions/contrast';
import { Video } from '@/platform/video';
import { ProgressBar } from '@/ui/progress/ProgressBar';
import { LoadingSpinner } from '@/ui/states/LoadingSpinner';
import { TitleBig } from '@/ui/text/texts';
import { RoundButton } from './RoundButton';
import { useMindfulnessSessionStore } from './StoreMindfulnessSession';

/** The video from edge to edge. It can be paused but not skipped, since its end earns coins. */
export const SessionVideo = observer(function SessionVideo({ uri, title }: { uri: string; title: string }) {
  const store = useMindfulnessSessionStore();
  const [duration, setDuration] = useState(0);

  return (
    <View style={styles.box}>
      <Video
        testID="sessionVideo"
        uri={uri}
        resizeMode="cover"
        startAt={store.videoPosition}
        isPaused={store.isVideoPaused || store.isVideoEnded}
        onLoad={(seconds) => {
          setDuration(seconds);
          store.onVideoLoad();
        }}
        onProgress={store.onVideoProgress}
        onEnd={() => void store.onVideoEnd()}
        onInterrupt={store.onInterrupt}
        onError={store.onVideoError}
        style={StyleSheet.absoluteFill}
      />
      <LoadingSpinner isFetching={!store.isVideoLoaded || store.isVideoEnded} incomingColor={TEXT_WHITE}>
        <View style={styles.controls}>
          <RoundButton
            testID="sessionPauseButton"
            iconName={store.isPaused ? 'play' : 'pause'}
            accessibilityLabel={t(store.isPaused ? 'mindfulness:session.resume' : 'mindfulness:session.pause')}
            onPress={store.togglePause}
          />
          <View style={styles.progress}>
            <TitleBig numberOfLines={1} color={TEXT_WHITE}>
              {title}
            </TitleBig>
            <ProgressBar
              percentage={(store.videoPosition / duration) * 100}
              color={TEXT_WHITE}
              accessibilityLabel={title}
              style={styles.track}
            />
          </View>
        </View>
      </LoadingSpinner>
    </View>
  );
});

const styles = StyleSheet.create({
  box: { flex: 1, backgroundColor: HALVREN_DARK_BLUE_5 },
  controls: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    marginTop: 'auto',
    padding: 20,
    backgroundColor: withOpacity(HALVREN_DARK_BLUE_5, 0.6),
  },
  progress: { flex: 1, gap: 8 },
  track: { height: 5, backgroundColor: withOpacity(TEXT_WHITE, 0.3) },
});
