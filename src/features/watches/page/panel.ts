import { byEdition } from '@/editions/byEdition';
import { theme } from '@/editions/theme';

/** Sets a block of text apart from the page, which is white in every edition but Merova. */
export const panelStyle = {
  padding: 18,
  borderRadius: theme.radius.card,
  backgroundColor: byEdition({ default: theme.background, MEROVA: theme.surface }),
};
