import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { byEdition } from '@/editions/byEdition';
import { theme } from '@/editions/theme';
import { FormScroll } from '@/ui/fields/FormScroll';
import { Logo } from '@/ui/images/Logo';
import { Gradient } from '@/ui/layout/Gradient';
import { createText } from '@/ui/text/createText';
import { CrossPlatformStatusBar } from '@/ui/topBar/CrossPlatformStatusBar';
import { TransparentTopBar } from '@/ui/topBar/TransparentTopBar';
import { CorvenaFooter } from './corvenaPictures';
import { EDITION_GROUND, GroundContext, isDark, type Ground } from './ground';
import { entryLook } from './look';

interface Props extends PropsWithChildren {
  ground?: Ground;
  isBack?: boolean;
  /** Called in place of going back. */
  onBack?: () => unknown;
  /** What was typed here is lost on the way back. */
  isBackFinal?: boolean;
  /** A form's title, for the editions that have it in the top bar; the others draw it with an `EntryHeading`. */
  title?: string;
  /** Stands in the top bar in place of the edition's logo; null leaves it empty. */
  top?: ReactNode;
  /** A control at the end of the top bar. */
  topEnd?: ReactNode;
  /** Across the whole width, above the top bar. */
  banner?: ReactNode;
  /** In place of the edition's own foot. */
  footer?: ReactNode;
  testID?: string;
}

const BarTitle = createText({ fontFamily: theme.fonts.bold, fontSize: 20, textAlign: 'center' });

/** The page of the screens before the home: a ground, the logo, a column that scrolls clear of the keyboard, a footer. */
export function EntryFrame({
  ground = EDITION_GROUND,
  isBack,
  onBack,
  isBackFinal,
  title,
  banner,
  children,
  ...props
}: Props) {
  const barTitle = entryLook.hasTitleInBar ? title : undefined;
  const logo = (background: string, height: number) => <Logo isWhite={isDark(background)} height={height} />;
  const ownFooter = byEdition({ default: barTitle ? logo(ground.to, 26) : null, CORVENA_ORG: <CorvenaFooter /> });
  const { top = logo(ground.from, 30), topEnd, footer = ownFooter, testID } = props;

  return (
    <GroundContext value={ground}>
      <CrossPlatformStatusBar backgroundColor={ground.from} />
      <Gradient flex={1} colorFrom={ground.from} colorTo={ground.to} testID={testID}>
        <FormScroll bounces={false}>
          {banner}
          <TransparentTopBar
            isBack={isBack}
            onBackPressed={onBack}
            isFinal={isBackFinal}
            right={topEnd}
            tintColor={ground.ink}
            center={
              barTitle ? (
                <BarTitle role="heading" color={ground.ink}>
                  {barTitle}
                </BarTitle>
              ) : (
                top
              )
            }
          />
          <View style={styles.column}>{children}</View>
          {footer ? <View style={styles.footer}>{footer}</View> : null}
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
  footer: { alignItems: 'center', gap: 4, paddingBottom: 14 },
});
