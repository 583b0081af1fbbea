import { use } from 'react';
import { StyleSheet, Text, unstable_TextAncestorContext as TextAncestorContext } from 'react-native';
import { layoutDirection } from '../layoutDirection';
import { directionOf, textOf } from './letters';
import { PieceOfText } from './PieceOfText';
import type { DirectedTextComponent, DirectedTextProps } from './types';

const UNSEEN_MARKS = { ltr: '\u200E', rtl: '\u200F' };

/** Android runs a text in the direction of its first letter, and one without letters in that of the layout. */
const naturalDirectionOf = (text: string) => directionOf(text) ?? (layoutDirection.isRtl ? 'rtl' : 'ltr');

function markFor({ style, children }: DirectedTextProps): string | undefined {
  const wanted = StyleSheet.flatten(style)?.writingDirection;
  if (wanted !== 'ltr' && wanted !== 'rtl') return undefined;
  const text = textOf(children);
  return text && naturalDirectionOf(text) !== wanted ? UNSEEN_MARKS[wanted] : undefined;
}

/**
 * Android ignores `writingDirection`, and would show "+12" as "12+" in Hebrew. A leading mark sets the direction.
 * It also cuts what reaches beyond a tight line: the dots beneath an Arabic letter, or the tail of a "ק".
 */
export const DirectedText: DirectedTextComponent = function DirectedText({ 'aria-live': live, ...rest }) {
  const isPiece = use(TextAncestorContext);
  // React Native heeds a view's `aria-live`, and not a text's.
  const props = live ? { ...rest, accessibilityLiveRegion: live === 'off' ? ('none' as const) : live } : rest;
  if (isPiece) return <PieceOfText {...props} />;
  const mark = markFor(props);
  // One that is made to fit may have lines that it hides.
  const style = props.adjustsFontSizeToFit ? props.style : [styles.whole, props.style];
  if (!mark) return <Text {...props} style={style} />;
  return (
    <Text {...props} style={style}>
      {mark}
      {props.children}
    </Text>
  );
};

const styles = StyleSheet.create({ whole: { overflow: 'visible' } });
