import type { ViewStyle } from 'react-native';
import { theme } from '@/editions/theme';

/** Spread into the style of a row that has a line under it. */
export const ruledRow = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: 12,
  borderBottomWidth: 1,
  borderColor: theme.border,
} satisfies ViewStyle;
