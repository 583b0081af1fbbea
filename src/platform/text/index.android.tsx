import { use } from 'react';
import { StyleSheet, Text, unstable_TextAncestorContext as TextAncestorContext } from 'react-native';
import { layoutDirection } from '../layoutDirection';
import { directionOf, textOf } from './letters';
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

/** Android ignores `writingDirection`, and would show "+12" as "12+" in Hebrew. A leading mark sets the direction. */
export const DirectedText: DirectedTextComponent = function DirectedText(props) {
  // A text inside another is part of that one's line.
  const mark = use(TextAncestorContext) ? undefined : markFor(props);
  if (!mark) return <Text {...props} />;
  return (
    <Text {...props}>
      {mark}
      {props.children}
    </Text>
  );
};
