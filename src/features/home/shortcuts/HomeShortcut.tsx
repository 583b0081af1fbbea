import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { getScreenDimensions, getWidthAndHeightByPercentage } from '@/editions/scale';
import { theme } from '@/editions/theme';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { CommonImage, type PictureSource } from '@/ui/images/CommonImage';
import { RegularText } from '../header/texts';

interface Props extends PropsWithChildren {
  /** Without one, `children` fill the disc. */
  picture?: PictureSource;
  /** The picture's own size, as a share of the window's width, and its width over its height. It then needs no disc. */
  widthPercentage?: number;
  ratio?: number;
  label?: string;
  /** The label, unless given. */
  accessibilityLabel?: string;
  /** A smoked disc, for a white picture. */
  isOnDark?: boolean;
  onPress: () => unknown;
  testID: string;
}

const PICTURE_GAP = 8;

/** A round picture on the header, with a word under it, that leads to another screen. */
export function HomeShortcut({
  picture,
  widthPercentage,
  ratio,
  label,
  accessibilityLabel = label,
  isOnDark,
  children,
  ...touch
}: Props) {
  const ownSize =
    widthPercentage && ratio
      ? getWidthAndHeightByPercentage(getScreenDimensions().width, widthPercentage, ratio)
      : undefined;
  return (
    <PlatformTouchable
      {...touch}
      accessibilityLabel={accessibilityLabel}
      // A wide picture takes its room from the discs beside it.
      style={[styles.shortcut, ownSize && { minWidth: ownSize.width + PICTURE_GAP }]}
    >
      {picture !== undefined && ownSize ? (
        <CommonImage source={picture} {...ownSize} />
      ) : (
        <View style={[styles.disc, isOnDark && styles.smoked]}>
          {picture === undefined ? children : <CommonImage source={picture} width={34} height={34} />}
        </View>
      )}
      {label ? (
        <RegularText isCentered numberOfLines={2}>
          {label}
        </RegularText>
      ) : null}
    </PlatformTouchable>
  );
}

/** Centres those of its shortcuts that draw themselves. */
export function ShortcutsRow({ children }: PropsWithChildren) {
  return <View style={styles.row}>{children}</View>;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', paddingHorizontal: 8 },
  shortcut: { width: 98, flexShrink: 1, alignItems: 'center', gap: 6, paddingVertical: 4, paddingHorizontal: 2 },
  // Six in a narrow row keep a gap.
  disc: {
    width: '84%',
    maxWidth: 52,
    // Yoga takes the height from the width before it is held.
    maxHeight: 52,
    aspectRatio: 1,
    borderRadius: 26,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.surface,
  },
  smoked: { borderWidth: 2, borderColor: theme.surface, backgroundColor: 'rgba(255, 255, 255, 0.2)' },
});
