/*
 * Defines the bold text style that the self-record sections share for their headings.
 */
import { theme } from '@/editions/theme';
import { createText } from '@/ui/text/createText';

export const SectionHeader = createText({ fontFamily: theme.fonts.bold, fontSize: 18, color: theme.text });
