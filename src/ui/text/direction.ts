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

/** The direction of a text that people wrote: that of its first letter, or the app's where it has no letters. */
export function getWrittenDirectionStyle(text: string) {
  const direction = directionOf(text);
  return direction ? directionStyles[direction] : getDirectionStyle();
}
