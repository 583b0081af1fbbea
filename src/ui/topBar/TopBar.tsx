import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useRootStore } from '@/core/rootStore';
import { readableOn } from '@/editions/contrast';
import { theme } from '@/editions/theme';
import { Gradient } from '../layout/Gradient';
import { BackIcon, type BackIconProps } from './BackIcon';
import { HamburgerIcon } from './HamburgerIcon';
import { TopBarRow } from './TopBarRow';

export interface TopBarProps extends Pick<
  BackIconProps,
  'onBackPressed' | 'isFinal' | 'isTransparent' | 'backButtonIcon'
> {
  /** As a rule a `HeadLine`. */
  center?: ReactNode;
  /** At the bar's end. */
  right?: ReactNode;
  /** A small picture after `center`. */
  image?: ReactNode;
  isBack?: boolean;
  /** The drawer button, when there is no back button. */
  isHamburger?: boolean;
  /** The gradient; unless given, that of the user's theme, else the user's main colour, else the edition's. */
  colorFrom?: string;
  colorTo?: string;
  isDontShowGradient?: boolean;
  /** A white bar with an outlined back button. */
  isMerova?: boolean;
  isWiderCenter?: boolean;
  /** The row's style. */
  topBarStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  testIdBack?: string;
}

/** The common bar at the top of a screen, on the organisation's gradient. */
export const TopBar = observer(function TopBar({
  center,
  right,
  image,
  isBack,
  isHamburger,
  colorFrom,
  colorTo,
  isDontShowGradient,
  isWiderCenter,
  topBarStyle,
  style,
  testID,
  testIdBack,
  ...back
}: TopBarProps) {
  const { mainColor, theme: userTheme } = useRootStore().userInfoStore;
  const from = colorFrom || userTheme?.gradientColorFrom || mainColor || theme.gradient[0];
  const to = colorTo || userTheme?.gradientColorTo || mainColor || theme.gradient[1];
  const hasGradient = !isDontShowGradient && !back.isMerova && !StyleSheet.flatten(topBarStyle)?.backgroundColor;

  return (
    <View testID={testID} style={[back.isMerova && styles.merova, style]}>
      {hasGradient && <Gradient colorFrom={from} colorTo={to} style={StyleSheet.absoluteFill} />}
      <TopBarRow
        start={isBack ? <BackIcon {...back} testID={testIdBack} /> : isHamburger && <HamburgerIcon />}
        center={
          image ? (
            <View style={styles.withImage}>
              {center}
              {image}
            </View>
          ) : (
            center
          )
        }
        end={right}
        layout={isWiderCenter ? 'wide' : 'centered'}
        tintColor={hasGradient ? readableOn(from) : theme.text}
        style={topBarStyle}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  merova: { backgroundColor: theme.surface },
  withImage: { flexDirection: 'row', alignItems: 'center', gap: 8, maxWidth: '100%' },
});
