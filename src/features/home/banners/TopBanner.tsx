import type { ComponentProps, PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import type { ServedPictureName } from '@/editions/served/all';
import type { Scene } from '@/editions/sets/types';
import { theme } from '@/editions/theme';
import { Illustration } from '@/ui/images/Illustration';
import { ServedPicture } from '@/ui/served/ServedPicture';
import { useSpokenBanner } from './useSpokenBanner';

interface Props extends PropsWithChildren {
  spokenText: string;
  pictures: Scene;
  /** The operator's file in their place. */
  served?: ServedPictureName;
  backgroundColor?: string;
  /** For a banner that grows: its content keeps this height meanwhile. */
  contentHeight?: number;
  /** The animated style that brings it in. */
  motion: ComponentProps<typeof Animated.View>['style'];
  testID: string;
}

const PICTURE_SIZE = 104;

/** A card that hangs over the top of a home, or with a screen reader stands below it: a picture beside words and a button. */
export function TopBanner({
  spokenText,
  pictures,
  served,
  backgroundColor = theme.surface,
  contentHeight,
  motion,
  testID,
  children,
}: Props) {
  const isReadOut = useSpokenBanner(spokenText);
  const art = <Illustration pictures={pictures} size={PICTURE_SIZE} />;
  return (
    <Animated.View
      role="alert"
      testID={testID}
      style={[styles.banner, isReadOut && styles.belowHome, { backgroundColor }, motion]}
    >
      <View style={[styles.content, { height: contentHeight }]}>
        {served ? <ServedPicture isStandInSized name={served} standIn={art} /> : art}
        <View style={styles.words}>{children}</View>
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  banner: {
    position: 'absolute',
    top: 0,
    start: 0,
    end: 0,
    justifyContent: 'flex-end',
    overflow: 'hidden',
    borderBottomStartRadius: 16,
    borderBottomEndRadius: 16,
    boxShadow: theme.shadow.raised,
  },
  belowHome: { position: 'relative' },
  content: { flexDirection: 'row', alignItems: 'center', gap: 14, padding: 16 },
  words: { flex: 1, gap: 2 },
});
