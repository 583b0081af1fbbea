import { reaction } from 'mobx';
import { useEffect, useEffectEvent, useRef } from 'react';
import { lastTry } from '@/core/state/OneAtATime';
import { theme } from '@/editions/theme';
import { announce } from '@/platform/announce';
import { useScreenInViewCheck } from '../overlay/screenInView';
import type { KitTextProps } from '../text/createText';
import { TextMed } from '../text/texts';
import { useAnnouncement } from '../text/useAnnouncement';

/** Speaks an error again that a further try has left as it was: screen readers tell of changes only. */
function useRepeatedError(text: string | null | undefined) {
  const isScreenInView = useScreenInViewCheck();
  const shownSince = useRef(0);
  const repeat = useEffectEvent((triedAt: number) => {
    if (text && shownSince.current < triedAt && isScreenInView()) announce(text);
  });
  useEffect(() => {
    shownSince.current = Date.now();
    // Late enough for another text to be there.
    return reaction(() => lastTry.get(), repeat, { delay: 1 });
  }, [text]);
}

/** A red line that screen readers speak as it appears; nothing without a text. */
export function FieldError({ text, ...textProps }: { text?: string | null } & KitTextProps) {
  useAnnouncement(text);
  useRepeatedError(text);
  if (!text) return null;
  return (
    <TextMed role="alert" aria-live="polite" fontSize={13} color={theme.danger} {...textProps}>
      {text}
    </TextMed>
  );
}
