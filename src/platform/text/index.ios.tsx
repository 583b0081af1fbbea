import { use } from 'react';
import { Text, unstable_TextAncestorContext as TextAncestorContext } from 'react-native';
import { PieceOfText } from './PieceOfText';
import type { DirectedTextComponent } from './types';

/** iOS obeys `writingDirection` by itself. */
export const DirectedText: DirectedTextComponent = function DirectedText(props) {
  return use(TextAncestorContext) ? <PieceOfText {...props} /> : <Text {...props} />;
};
