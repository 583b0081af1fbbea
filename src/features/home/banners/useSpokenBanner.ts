import { useEffect, useRef } from 'react';
import { announce } from '@/platform/announce';
import { screenReader } from '@/platform/screenReader';
import { useIsScreenInView } from '@/ui/overlay/screenInView';

/**
 * Has a screen reader say what a banner brings, once its home is in view, and tells whether one is on. It must then cover
 * nothing: VoiceOver finds the buttons beneath a banner, but its touch presses the banner.
 */
export function useSpokenBanner(text: string): boolean {
  const isReadOut = screenReader.useIsOn();
  const isInView = useIsScreenInView();
  const lastText = useRef<string>(undefined);
  useEffect(() => {
    if (!isReadOut || !isInView || text === lastText.current) return;
    lastText.current = text;
    announce(text);
  }, [isReadOut, isInView, text]);
  return isReadOut;
}
