import type { ComponentType, Ref } from 'react';
import type { TextInstance, TextProps } from 'react-native';

export type DirectedTextProps = TextProps & { ref?: Ref<TextInstance> };

/** A text that runs in its style's `writingDirection` on every platform. */
export type DirectedTextComponent = ComponentType<DirectedTextProps>;
