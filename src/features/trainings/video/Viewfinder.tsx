import { Duration } from 'luxon';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { RED_ERROR, TEXT_BLACK, TEXT_WHITE } from '@/editions/colors';
import { withOpacity } from '@/editions/contrast';
import { showAlert } from '@/platform/alert';
import { appState } from '@/platform/appState';
import { VideoCamera } from '@/platform/videoCamera';
import type { VideoCameraControls } from '@/platform/videoCamera/types';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { directionStyles } from '@/ui/text/direction';
import { TitleBig } from '@/ui/text/texts';
import { FullScreen } from './FullScreen';
import type { Shoot } from './VideoRecorder';

/** A second tap within this time belongs to the first: it would send a film of nothing, and use up a try. */
const SHORTEST_FILM_MS = 1000;

/** A camera may take its limit a little short. */
const LIMIT_SLACK_MS = 1000;

const asClock = (seconds: number) => Duration.fromObject({ seconds }, { locale: 'en' }).toFormat('m:ss');

function Clock({ startedAt, maxSeconds }: { startedAt: number | undefined; maxSeconds: number | undefined }) {
  const [seconds, setSeconds] = useState(0);
  useEffect(() => {
    if (startedAt === undefined) return undefined;
    // At its limit the filming ends, though the question of whether to delete it may stay open.
    const readSeconds = () => Math.min(Math.round((Date.now() - startedAt) / 1000), maxSeconds || Infinity);
    const timer = setInterval(() => setSeconds(readSeconds()), 1000);
    return () => clearInterval(timer);
  }, [startedAt, maxSeconds]);

  return (
    <View role="timer" style={[styles.clock, startedAt !== undefined && styles.live]}>
      <TitleBig testID="recorderClock" color={TEXT_WHITE} style={directionStyles.ltr}>
        {maxSeconds ? `${asClock(seconds)} / ${asClock(maxSeconds)}` : asClock(seconds)}
      </TitleBig>
    </View>
  );
}

/** The camera with its clock and its one button, which starts and stops the filming. */
export function Viewfinder({ shoot }: { shoot: Shoot }) {
  const camera = useRef<VideoCameraControls>(null);
  /** Settles once the user keeps the film. */
  const leaving = useRef<Promise<void>>(undefined);
  /** What ended the film: a phone hands over half of one, as after a call, like any other. */
  const ending = useRef<'stop' | 'background'>(undefined);
  const [isReady, setIsReady] = useState(false);
  const [startedAt, setStartedAt] = useState<number>();
  const isFilming = startedAt !== undefined;

  useEffect(
    () =>
      appState.subscribe((state) => {
        if (state === 'background') ending.current ??= state;
      }),
    [],
  );

  function start() {
    const { maxSeconds = Infinity } = shoot;
    const filmedFrom = Date.now();
    ending.current = undefined;
    setStartedAt(filmedFrom);
    camera.current?.film(shoot.maxSeconds).then(async (video) => {
      const isAtLimit = Date.now() - filmedFrom >= maxSeconds * 1000 - LIMIT_SLACK_MS;
      const isCutShort = ending.current ? ending.current !== 'stop' : !isAtLimit;
      // At its limit the filming ends by itself, also under the question of whether to delete it.
      await leaving.current;
      shoot.finish(video, isCutShort);
    }, shoot.fail);
  }

  function stop() {
    if (Date.now() - (startedAt ?? 0) < SHORTEST_FILM_MS) return;
    ending.current = 'stop';
    camera.current?.stop();
  }

  /** Up to five minutes of exercise are not lost by one tap. */
  function leave() {
    if (!isFilming) return shoot.cancel();
    leaving.current = new Promise((keep) =>
      showAlert(t('trainings:recorder.leave.title'), t('trainings:recorder.leave.description'), [
        { text: t('trainings:recorder.leave.keepFilming'), style: 'cancel', onPress: keep },
        { text: t('trainings:failedSending.drop'), style: 'destructive', onPress: shoot.cancel },
      ]),
    );
  }

  return (
    <FullScreen label={t('trainings:recorder.title')} onClose={leave}>
      <VideoCamera ref={camera} onReady={() => setIsReady(true)} onError={shoot.fail} style={styles.camera} />
      <Clock startedAt={startedAt} maxSeconds={shoot.maxSeconds} />
      <PlatformTouchable
        testID="recorderButton"
        accessibilityLabel={t(isFilming ? 'trainings:recorder.stop' : 'trainings:recorder.start')}
        disabled={!isReady}
        onPress={isFilming ? stop : start}
        style={styles.ring}
      >
        <View style={[styles.live, isFilming ? styles.square : styles.dot]} />
      </PlatformTouchable>
    </FullScreen>
  );
}

const styles = StyleSheet.create({
  camera: { flex: 1 },
  clock: {
    position: 'absolute',
    top: 13,
    alignSelf: 'center',
    paddingHorizontal: 16,
    paddingVertical: 4,
    borderRadius: 20,
    backgroundColor: withOpacity(TEXT_BLACK, 0.55),
  },
  live: { backgroundColor: RED_ERROR },
  ring: {
    position: 'absolute',
    bottom: 36,
    alignSelf: 'center',
    width: 80,
    height: 80,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 40,
    borderWidth: 5,
    borderColor: TEXT_WHITE,
  },
  dot: { width: 60, height: 60, borderRadius: 30 },
  square: { width: 32, height: 32, borderRadius: 6 },
});
