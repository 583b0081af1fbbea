import { Text } from 'react-native';
import type { DirectedTextProps } from './types';

const LIKE_ITS_LINE = { textAlign: undefined, writingDirection: undefined };

/**
 * A text inside another, which is part of that one's line. Phones align and direct a whole paragraph as its first piece
 * says, so a piece says nothing.
 */
export const PieceOfText = ({ style, ...props }: DirectedTextProps) => (
  <Text {...props} style={[style, LIKE_ITS_LINE]} />
);
