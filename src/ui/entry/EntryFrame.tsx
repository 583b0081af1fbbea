import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FormScroll } from '@/ui/fields/FormScroll';
import { Logo } from '@/ui/images/Logo';
import { Gradient } from '@/ui/layout/Gradient';
import { CrossPlatformStatusBar } from '@/ui/topBar/CrossPlatformStatusBar';
import { TransparentTopBar } from '@/ui/topBar/TransparentTopBar';
import { EntryFooter } from './EntryFooter';
import { EDITION_GROUND, GroundContext, isDark, type Ground } from './ground';

interface Props extends PropsWithChildren {
  ground?: Ground;
  isBack?: boolean;
  /** Called in place of going back. */
  onBack?: () => unknown;
  /** Stands in the top bar in place of the edition's logo; null leaves it empty. */
  top?: ReactNode;
  /** A control at the end of the top bar. */
  topEnd?: ReactNode;
  testID?: string;
}

/** The page of the screens before the home: a gradient, the logo, a column that scrolls clear of the keyboard, a footer. */
export function EntryFrame({ ground = EDITION_GROUND, isBack, onBack, top, topEnd, testID, children }: Props) {
  return (
    <GroundContext value={ground}>
      <CrossPlatformStatusBar backgroundColor={ground.from} />
      <Gradient flex={1} colorFrom={ground.from} colorTo={ground.to} testID={testID}>
        <FormScroll bounces={false}>
          <TransparentTopBar
            isBack={isBack}
            onBackPressed={onBack}
            right={topEnd}
            tintColor={ground.ink}
            center={top === undefined ? <Logo isWhite={isDark(ground.from)} height={30} /> : top}
          />
          <View style={styles.column}>{children}</View>
          <EntryFooter />
        </FormScroll>
      </Gradient>
    </GroundContext>
  );
}

const styles = StyleSheet.create({
  column: {
    flexGrow: 1,
    alignSelf: 'center',
    justifyContent: 'center',
    width: '100%',
    maxWidth: 440,
    gap: 20,
    paddingHorizontal: 20,
    paddingTop: 4,
    paddingBottom: 16,
  },
});
