import { Text } from 'react-native';
import type { DirectedTextComponent } from './types';

// iOS obeys `writingDirection` by itself.
export const DirectedText: DirectedTextComponent = Text;
