import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { LIGHT_BLACK } from '@/editions/colors';
import { FONT_REGULAR } from '@/editions/fonts';
import { TopBarCoins } from '../coins/TopBarCoins';
import { BackIcon, type BackIconProps } from './BackIcon';
import { HeadLine } from './HeadLine';
import { TopBarRow } from './TopBarRow';

interface Props extends Pick<BackIconProps, 'isFinal'> {
  /** The title; a long one is cut to one line. */
  BodyText?: string;
  textStyle?: StyleProp<TextStyle>;
  isBack?: boolean;
  /** Called in place of going back. */
  onPressBack?: () => unknown;
  /** A small picture before the title. */
  image?: ReactNode;
  isWithCoins?: boolean;
  /** At the bar's end, in place of the coins. */
  leftComponent?: ReactNode;
  leftComponentStyle?: StyleProp<ViewStyle>;
  isBeforeCompetition?: boolean;
  testID?: string;
}

/** The bar of the CORVENA_ORG edition's inner screens: a large title beside the back arrow. */
export function CorvenaOrgCommonTopBar({
  BodyText,
  textStyle,
  isBack,
  onPressBack,
  isFinal,
  image,
  isWithCoins,
  leftComponent,
  leftComponentStyle,
  isBeforeCompetition,
  testID,
}: Props) {
  return (
    <TopBarRow
      layout="fill"
      start={isBack && <BackIcon onBackPressed={onPressBack} isFinal={isFinal} testID="corvenaBackBtn" />}
      center={
        <View style={[styles.heading, isBack && styles.besideBack]}>
          {image}
          {BodyText ? <HeadLine style={[styles.title, textStyle]}>{BodyText}</HeadLine> : null}
        </View>
      }
      end={
        <View style={[styles.end, leftComponentStyle]}>
          {leftComponent ?? (isWithCoins && <TopBarCoins look="column" />)}
        </View>
      }
      tintColor={LIGHT_BLACK}
      style={[styles.row, isBeforeCompetition && styles.lowered]}
      testID={testID}
    />
  );
}

const styles = StyleSheet.create({
  row: { height: 58 },
  lowered: { paddingTop: 10 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 10, marginStart: 4 },
  besideBack: { marginStart: -8, pointerEvents: 'none' },
  title: { flexShrink: 1, fontFamily: FONT_REGULAR, fontSize: 24 },
  end: { marginEnd: 5 },
});
