import { Text } from 'react-native';
import type { DirectedTextComponent } from './types';

// The browser and iOS obey `writingDirection` by themselves.
export const DirectedText: DirectedTextComponent = Text;
