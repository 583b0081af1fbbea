import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect, useEffectEvent, useState } from 'react';
import { DEFAULT_PROGRESS_INTERVAL_MS, type VideoProps } from './types';

// A screen that offers full screen lays it out itself.
const NO_FULLSCREEN = { enable: false };

// Skipping, starting and leaving the app let it stand still for a moment, too.
const INTERRUPTED_AFTER_MS = 500;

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
  onInterrupt,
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

  const [hasStopped, setHasStopped] = useState(false);
  const noticeInterruption = useEffectEvent(() => {
    // While it loads, it goes on by itself.
    if (!player.playing && player.status === 'readyToPlay') onInterrupt?.();
  });
  useEffect(() => {
    if (!hasStopped || isPaused) return undefined;
    const timer = setTimeout(() => noticeInterruption(), INTERRUPTED_AFTER_MS);
    return () => clearTimeout(timer);
  }, [hasStopped, isPaused]);

  useEventListener(player, 'sourceLoad', ({ duration }) => {
    if (startAt) player.seekBy(startAt - player.currentTime);
    onLoad?.(duration);
  });
  useEventListener(player, 'timeUpdate', ({ currentTime }) => player.playing && onProgress?.(currentTime));
  useEventListener(player, 'playingChange', ({ isPlaying }) => {
    setHasStopped(!isPlaying);
    // A headset's button starts it, too, and maybe an iPhone after a call.
    if (isPlaying && isPaused) player.pause();
    if (!isPlaying) onProgress?.(player.currentTime);
  });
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
