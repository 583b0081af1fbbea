import type { ViewStyle } from 'react-native';
import { isRightToLeft } from '@/core/i18n/locale';

/** A row that runs left to right in every language, as clocks and codes do. */
export const getLtrRow = (): ViewStyle => ({ flexDirection: isRightToLeft() ? 'row-reverse' : 'row' });
