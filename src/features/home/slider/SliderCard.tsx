import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme } from '@/editions/theme';
import { config, itemHorizontalMargin } from './config';

/** The white frame of one slide, around its card's content. */
export function SliderCard({ height = config.SLIDE_HEIGHT, children }: PropsWithChildren<{ height?: number }>) {
  return <View style={[styles.frame, { height }]}>{children}</View>;
}

const styles = StyleSheet.create({
  frame: {
    width: config.ITEM_WIDTH,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: itemHorizontalMargin,
    borderRadius: 11,
    backgroundColor: theme.surface,
    boxShadow: '0 3px 5px rgba(0, 0, 0, 0.27)',
  },
});
