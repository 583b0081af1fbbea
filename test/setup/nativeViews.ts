import { createElement, type Ref, useEffect, useEffectEvent, useImperativeHandle, useState } from 'react';

/** A player that takes orders and never gets to its end. */
export function LottieView({ ref, ...props }: { ref?: Ref<object> }) {
  useImperativeHandle(ref, () => ({ resume() {}, pause() {} }));
  return createElement('LottieView', props);
}

/** A web view whose page loads at once. */
export function WebView(props: { onLoad?: () => void }) {
  const finishLoading = useEffectEvent(() => props.onLoad?.());
  useEffect(() => finishLoading(), []);
  return createElement('WebView', props);
}

/** A video that is loaded at once, and never gets to its end. */
export function useVideoPlayer() {
  const [player] = useState(() => ({
    play() {},
    pause() {},
    seekBy() {},
    addListener(event: string, listener: (payload: object) => void) {
      if (event === 'sourceLoad') listener({ duration: 60 });
      return { remove() {} };
    },
  }));
  return player;
}
