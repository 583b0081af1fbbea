import { theme } from '@/editions/theme';
import type { KitTextProps } from '@/ui/text/createText';
import { TextMed } from '@/ui/text/texts';

/** A card's small text, larger on the first card. */
export function SubText({ isFirst, ...textProps }: { isFirst?: boolean } & KitTextProps) {
  return <TextMed fontSize={isFirst ? 14 : 12} color={theme.textMuted} {...textProps} />;
}
