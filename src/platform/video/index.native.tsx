import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect } from 'react';
import { DEFAULT_PROGRESS_INTERVAL_MS, type VideoProps } from './types';

// A screen that offers full screen lays it out itself.
const NO_FULLSCREEN = { enable: false };

/** Plays a video from an address. */
export function Video({
  uri,
  startAt,
  isPaused = false,
  hasControls = false,
  loop = false,
  resizeMode = 'contain',
  progressInterval = DEFAULT_PROGRESS_INTERVAL_MS,
  onProgress,
  onLoad,
  onEnd,
  onError,
  style,
  testID,
}: VideoProps) {
  const player = useVideoPlayer(uri, (created) => {
    created.loop = loop;
    created.timeUpdateEventInterval = progressInterval / 1000;
  });

  useEffect(() => {
    if (isPaused) player.pause();
    else player.play();
  }, [player, isPaused]);

  useEventListener(player, 'sourceLoad', ({ duration }) => {
    if (startAt) player.seekBy(startAt - player.currentTime);
    onLoad?.(duration);
  });
  useEventListener(player, 'timeUpdate', ({ currentTime }) => player.playing && onProgress?.(currentTime));
  useEventListener(player, 'playingChange', ({ isPlaying }) => !isPlaying && onProgress?.(player.currentTime));
  useEventListener(player, 'playToEnd', () => !loop && onEnd?.());
  useEventListener(player, 'statusChange', ({ error }) => error && onError?.(new Error(error.message)));

  return (
    <VideoView
      player={player}
      nativeControls={hasControls}
      contentFit={resizeMode}
      fullscreenOptions={NO_FULLSCREEN}
      style={style}
      testID={testID}
    />
  );
}
