import { StyleSheet } from 'react-native';
import { isRightToLeft } from '@/core/i18n/locale';
import { directionOf } from '@/platform/text/letters';

/** Fixed directions; `ltr` keeps phone numbers, codes and addresses readable inside Hebrew and Arabic. */
export const directionStyles = StyleSheet.create({
  ltr: { writingDirection: 'ltr' },
  rtl: { writingDirection: 'rtl' },
});

/** The app's direction. Without it a text would take its direction from its first letter. */
export const getDirectionStyle = () => (isRightToLeft() ? directionStyles.rtl : directionStyles.ltr);

/** That of what people write, by its first letter, and the app's for a text without letters. */
export function getWrittenDirectionStyle(text: string) {
  const direction = directionOf(text);
  return direction ? directionStyles[direction] : getDirectionStyle();
}
