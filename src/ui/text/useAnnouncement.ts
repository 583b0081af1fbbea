import { useEffect, useRef } from 'react';
import { announce } from '@/platform/announce';
import { isIos } from '@/platform/device';

/**
 * Speaks a text when it appears or changes. Goes with `aria-live`, which iOS ignores. With `onlyChanges` the first text
 * is left to whoever reads the screen.
 */
export function useAnnouncement(text: string | null | undefined, onlyChanges = false): void {
  const lastText = useRef(onlyChanges ? text : undefined);

  useEffect(() => {
    if (isIos() && text && text !== lastText.current) announce(text);
    lastText.current = text;
  }, [text]);
}
