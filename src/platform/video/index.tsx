/*
 * Draws a browser video element and turns its events into the callbacks of the props. The effects
 * share one ref to that element: one plays or pauses it as the props ask, one reports the position
 * on a timer, and one stops it when the simulated phone sends an interruption. The load, the end,
 * a failure and the position at a pause come from the element's own events.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';
import { phoneEvents, readPhone } from '../simulator/state';
import { DEFAULT_PROGRESS_INTERVAL_MS, type VideoProps } from './types';

/** Plays a video from an address. */
export function Video({
  uri,
  startAt,
  isPaused = false,
  hasControls,
  loop,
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
  const player = useRef<HTMLVideoElement>(null);

  useEffect(() => {
    if (isPaused) player.current?.pause();
    // Browsers refuse to play before the first touch; a broken video is reported by its own event.
    else player.current?.play().catch(() => {});
  }, [uri, isPaused]);

  // Reads the latest `onProgress` without restarting the timer when the callback changes. A paused
  // video is skipped, since its pause event has already told the position.
  const report = useEffectEvent(() => {
    if (player.current && !player.current.paused) onProgress?.(player.current.currentTime);
  });
  useEffect(() => {
    const timer = setInterval(() => report(), progressInterval);
    return () => clearInterval(timer);
  }, [progressInterval]);

  const interrupt = useEffectEvent(() => {
    // A video that already stands still was not interrupted, so a second interruption in a row
    // tells nothing.
    if (!player.current || player.current.paused) return;
    player.current.pause();
    onInterrupt?.();
  });
  useEffect(() => phoneEvents.on('interruption', () => interrupt()), []);

  return (
    <View style={style} testID={testID}>
      <video
        ref={player}
        src={uri}
        controls={hasControls}
        controlsList="nofullscreen nodownload"
        loop={loop}
        playsInline
        onLoadedMetadata={({ currentTarget: video }) => {
          // The browser itself does not go offline with the simulated phone.
          if (!readPhone().isOnline) return onError?.(new Error('The phone is offline'));
          // A start of 0 or none leaves the video at its beginning.
          if (startAt) video.currentTime = startAt;
          onLoad?.(video.duration);
        }}
        onPause={({ currentTarget: video }) => onProgress?.(video.currentTime)}
        onEnded={() => onEnd?.()}
        onError={({ currentTarget: video }) => onError?.(new Error(video.error?.message || 'The video failed to load'))}
        style={{ position: 'absolute', width: '100%', height: '100%', objectFit: resizeMode }}
      />
    </View>
  );
}
