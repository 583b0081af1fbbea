import { byEdition } from '@/editions/byEdition';
import { theme } from '@/editions/theme';

/** The measures and colours of the edition's rows. */
export const look = {
  inset: 20,
  rowHeight: byEdition({ default: 50, MEROVA: 58, TUSLAN: 54 }),
  iconRadius: byEdition({ default: theme.radius.field, MEROVA: 18, TUSLAN: 18, CORVENA_ORG: 18 }),
  iconColor: byEdition({ default: theme.accentText, CORVENA_ORG: theme.text }),
  titleFont: byEdition({ default: theme.fonts.semi, MEROVA: theme.fonts.regular }),
  tones: {
    plain: theme.textMuted,
    good: theme.success,
    warning: byEdition({ default: theme.danger, TUSLAN: theme.accentText }),
  },
};
