/*
 * Gives the race screens their common frame. `RaceScreen` puts a status bar and a top bar with
 * coins above its children, and `RaceBody` is meant to be one of those children: a scrolling
 * column with an optional footer. The two share no state, so a screen may put something else under
 * the bar.
 */
import type { PropsWithChildren, ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { formatWithCommas } from '@/core/format/numbers';
import { scale } from '@/editions/scale';
import { theme } from '@/editions/theme';
import { TopBarCoins } from '@/ui/coins/TopBarCoins';
import { CommonImage } from '@/ui/images/CommonImage';
import { ScreenRoot } from '@/ui/layout/ScreenRoot';
import { ClearOfToasts } from '@/ui/toast/ClearOfToasts';
import { CrossPlatformStatusBar } from '@/ui/topBar/CrossPlatformStatusBar';
import { HeadLine } from '@/ui/topBar/HeadLine';
import { TopBar, type TopBarProps } from '@/ui/topBar/TopBar';
import { Images } from './Images';
import { raceAssets } from './raceAssets';

interface ScreenProps extends PropsWithChildren, Pick<TopBarProps, 'isBack' | 'onBackPressed' | 'testID'> {
  title: string;
  /** Follows the title, with a pair of boots. */
  heatSteps?: number;
}

/** A race screen under its top bar. */
export function RaceScreen({ title, heatSteps, testID, children, ...back }: ScreenProps) {
  // Zero steps are treated like none: the title stays bare and the boots are left out. `back`
  // holds what remains of the props, `isBack` and `onBackPressed`; the `testID` was taken out of
  // it and goes to the root instead of the bar.
  return (
    <ScreenRoot testID={testID}>
      <CrossPlatformStatusBar />
      <TopBar
        {...back}
        testIdBack="raceBack"
        center={<HeadLine>{heatSteps ? `${title} ${formatWithCommas(heatSteps)}` : title}</HeadLine>}
        image={heatSteps ? <CommonImage source={raceAssets.boots} widthPercentage={7} ratio={1} /> : null}
        right={<TopBarCoins look="race" />}
      />
      {children}
    </ScreenRoot>
  );
}

interface BodyProps extends PropsWithChildren {
  /** Starts under the race's decoration. */
  isFestive?: boolean;
  /** Shares any spare height among the children. */
  isSpread?: boolean;
  /** Stays at the foot while the rest scrolls. */
  footer?: ReactNode;
  /**
   * Applied last to the column, so it wins over the festive and spread styles.
   */
  style?: StyleProp<ViewStyle>;
}

/** The centred, scrolling column of a race screen. */
export function RaceBody({ isFestive, isSpread, footer, style, children }: BodyProps) {
  // The footer is a sibling of the scroll view, which is why it stays put. The decoration lies
  // inside the scroll view and before the column, so it scrolls along and is painted behind the
  // content.
  return (
    <>
      <ScrollView contentContainerStyle={styles.page}>
        {isFestive && <Images />}
        <View style={[styles.column, isFestive && styles.festive, isSpread && styles.spread, style]}>{children}</View>
      </ScrollView>
      {footer ? <ClearOfToasts style={styles.footer}>{footer}</ClearOfToasts> : null}
    </>
  );
}

/**
 * `flexGrow` on both the page and the column makes short content fill the height of the screen;
 * without it `spread` would have no spare height to share out. Longer content simply scrolls. The
 * `paddingTop` of `festive` replaces only the top part of the column's `padding`.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  column: { flexGrow: 1, alignItems: 'center', gap: 16, padding: 20 },
  festive: { paddingTop: scale(60) },
  spread: { justifyContent: 'space-evenly' },
  footer: {
    gap: 8,
    paddingVertical: 14,
    paddingHorizontal: 20,
    backgroundColor: theme.surface,
    boxShadow: theme.shadow.raised,
  },
});
