import type { AnimationItem } from 'lottie-web';
import lottie from 'lottie-web/build/player/lottie_light';
import { useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';
import type { AnimationProps } from './types';

// The browser's player sets a caption letter by letter from the left, so right-to-left words are handed to it reversed.
const toVisualOrder = (key: string, value: unknown) =>
  key === 't' && typeof value === 'string'
    ? value.replace(/[\u0590-\u06ff]+( [\u0590-\u06ff]+)*/g, (words) => words.split('').reverse().join(''))
    : value;

/** Plays a Lottie animation. It is decoration: it takes no touches and is not read aloud. */
export function Animation(props: AnimationProps) {
  const { source, isPlaying = true, loop = false, speed = 1, resizeMode = 'contain', onFinish, style, testID } = props;
  const container = useRef<HTMLDivElement>(null);
  const player = useRef<AnimationItem>(null);
  const finish = useEffectEvent(() => onFinish?.());

  useEffect(() => {
    if (!container.current) return undefined;
    const animation = lottie.loadAnimation({
      container: container.current,
      // The player writes into the data it is given.
      animationData: JSON.parse(JSON.stringify(source), toVisualOrder),
      loop,
      autoplay: false,
      rendererSettings: { preserveAspectRatio: resizeMode === 'cover' ? 'xMidYMid slice' : 'xMidYMid meet' },
    });
    animation.addEventListener('complete', () => finish());
    player.current = animation;
    return () => animation.destroy();
  }, [source, loop, resizeMode]);

  useEffect(() => {
    player.current?.setSpeed(speed);
    if (isPlaying) player.current?.play();
    else player.current?.pause();
  }, [source, loop, resizeMode, isPlaying, speed]);

  return (
    <View style={[{ pointerEvents: 'none' }, style]} testID={testID} aria-hidden>
      <div ref={container} dir="ltr" style={{ position: 'absolute', inset: 0 }} />
    </View>
  );
}
