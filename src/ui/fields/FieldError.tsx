import { theme } from '@/editions/theme';
import type { KitTextProps } from '../text/createText';
import { TextMed } from '../text/texts';
import { useAnnouncement } from '../text/useAnnouncement';

/** A red line that screen readers speak as it appears; nothing without a text. */
export function FieldError({ text, ...textProps }: { text?: string | null } & KitTextProps) {
  useAnnouncement(text);
  if (!text) return null;
  return (
    <TextMed role="alert" aria-live="polite" fontSize={13} color={theme.danger} {...textProps}>
      {text}
    </TextMed>
  );
}
