/*
 * Plays an item's video inline or in full screen, and feeds the playing position into the count of
 * viewing time. The article store holds what must outlast the player: the full-screen flag,
 * whether the player is hidden, and the position to resume from. Focus on the screen mounts the
 * player and its loss removes it, while loading and errors are state of this component. A failure
 * replaces the player until a retry mounts it again.
 */
import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { logException } from '@/core/logging/log';
import { useRootStore } from '@/core/rootStore';
import { byEdition } from '@/editions/byEdition';
import { HALVREN_COLOR, TEXT_BLACK, TEXT_WHITE } from '@/editions/colors';
import { withOpacity } from '@/editions/contrast';
import { theme } from '@/editions/theme';
import { useWhenOutdated } from '@/navigation/focus';
import { backKey } from '@/platform/backKey';
import { lockOrientation } from '@/platform/orientation';
import { Video } from '@/platform/video';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { Icon } from '@/ui/Icon';
import { FailedState } from '@/ui/states/FailedState';
import { Spinner } from '@/ui/states/Spinner';
import type { UiStoreArticle } from '../UiStoreArticle';
import { onProgressVideo, PROGRESS_INTERVAL_MS } from './onProgressVideo';

/**
 * The one place here that changes the flag, so that it and the phone's orientation move together.
 * Without the early return, each back press or loss of focus would lock portrait again even when
 * nothing had changed.
 */
function setFullScreen(store: UiStoreArticle, isFullScreen: boolean) {
  if (store.isFullScreen === isFullScreen) return;
  lockOrientation(isFullScreen ? 'landscape' : 'portrait');
  store.isFullScreen = isFullScreen;
}

/** Shows the player while its screen is in view, and returns the phone to portrait when it leaves. */
function watchScreen(store: UiStoreArticle) {
  // Opening the quiz sets this flag to take the player away, so coming back has to reset it.
  store.isVideoHide = false;
  const unsubscribe = backKey.subscribe(() => {
    setFullScreen(store, false);
    return false;
  });
  // Runs on loss of focus as well as on unmount. Hiding the player unmounts it, so nothing plays
  // on behind another screen.
  return () => {
    unsubscribe();
    store.isVideoHide = true;
    setFullScreen(store, false);
  };
}

/** An item's video. It counts the viewing time, and resumes at the last counted step. */
export const VideoContent = observer(function VideoContent({ videoUrl }: { videoUrl: string }) {
  const rootStore = useRootStore();
  const store = rootStore.uiStore.uiStoreArticle;
  const { isFullScreen } = store;
  const [isLoading, setIsLoading] = useState(true);
  const [error, setError] = useState<Error>();
  // useFocusEffect runs its effect again when the callback changes. Without useCallback each
  // render would run the cleanup and leave full screen.
  useFocusEffect(useCallback(() => watchScreen(store), [store]));

  // Only a player that has failed is retried; one that works is left alone.
  useWhenOutdated(() => error && retry());

  function onError(cause: Error) {
    logException(cause, 'VideoContent', false, { articleId: store.article?.article_id });
    // The full-screen button is not drawn while there is an error, so full screen has to end here.
    setFullScreen(store, false);
    setError(cause);
  }

  function retry() {
    setError(undefined);
    // The error may have come after loading had finished, so the spinner is switched on again for
    // the new player, which starts at videoLastTimestamp.
    setIsLoading(true);
  }

  return (
    <View style={isFullScreen ? styles.landscape : styles.inline}>
      {error && <FailedState isCompact error={error} onRetry={retry} />}
      {!error && !store.isVideoHide && (
        <Video
          testID="articleVideo"
          uri={videoUrl}
          hasControls
          startAt={store.videoLastTimestamp}
          progressInterval={PROGRESS_INTERVAL_MS}
          onProgress={(currentTime) => void onProgressVideo(rootStore, currentTime)}
          onLoad={() => setIsLoading(false)}
          onError={onError}
          style={[styles.player, isFullScreen && styles.dark]}
        />
      )}
      {!error && (
        <PlatformTouchable
          testID="fullscreenButton"
          accessibilityLabel={t(isFullScreen ? 'content:video.leaveFullScreen' : 'content:video.fullScreen')}
          hitSlop={6}
          onPress={() => setFullScreen(store, !isFullScreen)}
          style={styles.fullscreenButton}
        >
          <Icon name={isFullScreen ? 'contract' : 'expand'} size={20} color={TEXT_WHITE} />
        </PlatformTouchable>
      )}
      {isLoading && !error && (
        <Spinner
          size="large"
          color={byEdition({ default: theme.accentText, HALVREN: HALVREN_COLOR })}
          style={styles.spinner}
        />
      )}
    </View>
  );
});

/**
 * The inline box follows its width: 320 wide gives 180 high. The button is 36 wide, and its
 * hitSlop of 6 on each side makes a touch area of 48.
 */
const styles = StyleSheet.create({
  inline: {
    width: '90%',
    aspectRatio: 16 / 9,
    alignSelf: 'center',
    marginTop: 10,
    overflow: 'hidden',
    borderRadius: theme.radius.card,
    backgroundColor: theme.tint,
  },
  landscape: { flex: 1 },
  player: { flex: 1 },
  dark: { backgroundColor: TEXT_BLACK },
  fullscreenButton: {
    position: 'absolute',
    top: 10,
    end: 10,
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: withOpacity(TEXT_BLACK, 0.6),
  },
  spinner: { position: 'absolute', top: '25%', alignSelf: 'center' },
});
