import { useEffect } from 'react';
import { announce } from '@/platform/announce';
import { screenReader } from '@/platform/screenReader';

/**
 * Has a screen reader say what a banner brings, and tells whether one is on. It must then cover nothing: VoiceOver finds the
 * buttons beneath a banner, but its touch presses the banner.
 */
export function useSpokenBanner(text: string): boolean {
  const isReadOut = screenReader.useIsOn();
  useEffect(() => {
    if (isReadOut) announce(text);
  }, [isReadOut, text]);
  return isReadOut;
}
