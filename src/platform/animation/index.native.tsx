/*
 * Draws a Lottie animation with the native player, which is told through its ref to go on or to
 * hold still.
 */
import LottieView, { type AnimationObject } from 'lottie-react-native';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AnimationProps } from './types';

export function Animation(props: AnimationProps) {
  const { source, isPlaying = true, loop = false, speed = 1, resizeMode = 'contain', onFinish, style, testID } = props;
  const player = useRef<LottieView>(null);
  // Android starts it over whenever this turns true.
  const [autoPlay] = useState(isPlaying);

  // Resuming goes on from the held frame, where a changing `autoPlay` would begin anew. This also
  // runs after the first render, so an animation that starts with `isPlaying` false is paused at
  // once.
  useEffect(() => {
    if (isPlaying) player.current?.resume();
    else player.current?.pause();
  }, [isPlaying]);

  return (
    <View style={[{ pointerEvents: 'none' }, style]} testID={testID} aria-hidden>
      <LottieView
        ref={player}
        source={source as AnimationObject}
        autoPlay={autoPlay}
        loop={loop}
        speed={speed}
        resizeMode={resizeMode}
        onAnimationFinish={(isCancelled) => !isCancelled && onFinish?.()}
        style={StyleSheet.absoluteFill}
      />
    </View>
  );
}
