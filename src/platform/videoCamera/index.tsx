/*
 * Shows a drawing where a phone would show its camera, and films by waiting. The wait in `film`
 * ends with whichever comes first: a call of `stop`, the time limit or the app going to the
 * background. `finish` carries the promise's resolver from `film` to `stop`, and each of these
 * ways leads to the same small form.
 */
import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import athlete from 'fluentui-emoji/icons/flat/person-standing-default.svg';
import { useEffect, useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { appState } from '../appState';
import { VIDEO_FIELD, type VideoCameraProps } from './types';

/**
 * The last two colours share the place 0.68 in the gradient, which draws a hard edge there instead
 * of a blend.
 */
const LIVING_ROOM = ['#5B7391', '#8DA3B8', '#5A4636'] as const;

/** Sees a drawn athlete, and films a file with no pictures in it. */
export function VideoCamera({ onReady, style, ref }: VideoCameraProps) {
  const finish = useRef<() => void>(undefined);
  // No hardware has to start, so it is ready as soon as it is mounted.
  useEffect(() => onReady(), [onReady]);

  useImperativeHandle(ref, () => ({
    async film(maxSeconds) {
      let limit: ReturnType<typeof setTimeout> | undefined;
      // Without its app in front a phone's camera stops, and hands over what it has.
      let stopListening: (() => void) | undefined;
      await new Promise<void>((resolve) => {
        finish.current = resolve;
        // Without a limit, or with 0, no timer is set, and the film lasts until `stop` or the
        // background.
        if (maxSeconds) limit = setTimeout(resolve, maxSeconds * 1000);
        stopListening = appState.subscribe((state) => state === 'background' && resolve());
      });
      // The listener and the timer would otherwise outlive a film that ended another way.
      stopListening?.();
      clearTimeout(limit);
      const form = new FormData();
      form.append(VIDEO_FIELD, new Blob(['simulated'], { type: 'video/mp4' }), 'video.mp4');
      return form;
    },
    // Does nothing before the first film, and nothing more once a film has ended, as a promise
    // settles only once.
    stop: () => finish.current?.(),
  }));

  return (
    <LinearGradient colors={LIVING_ROOM} locations={[0, 0.68, 0.68]} style={style}>
      <Image source={athlete} contentFit="contain" accessibilityLabel="" style={styles.athlete} />
    </LinearGradient>
  );
}

const styles = StyleSheet.create({ athlete: { position: 'absolute', top: '25%', width: '100%', height: '50%' } });
