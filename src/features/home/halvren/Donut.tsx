import type { ComponentProps, PropsWithChildren } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { TEXT_WHITE } from '@/editions/colors';
import { FONT_REGULAR, FONT_RUBIK_MED } from '@/editions/fonts';
import { scale } from '@/editions/scale';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { ProgressRing } from '@/ui/progress/ProgressRing';
import { createText } from '@/ui/text/createText';
import { directionStyles } from '@/ui/text/direction';

interface Props extends PropsWithChildren, Pick<ComponentProps<typeof ProgressRing>, 'color' | 'innerColor'> {
  textNumber: string;
  text: string;
  percentage: number | undefined;
  /** A spinner stands in for the number. */
  isFetching: boolean;
  textColor?: string;
  onPress: () => unknown;
  testID: string;
}

export const DONUT_SIZE = scale(98);

const Figure = createText({ fontFamily: FONT_RUBIK_MED, fontSize: 18, lineHeight: 24 });
const Label = createText({ fontFamily: FONT_REGULAR, fontSize: 12, textAlign: 'center' });

/** A ring of progress with its number and label inside. `children` lie over it. */
export function Donut({
  textNumber,
  text,
  isFetching,
  textColor = TEXT_WHITE,
  onPress,
  testID,
  children,
  ...ring
}: Props) {
  return (
    <PlatformTouchable testID={testID} accessibilityLabel={`${text}: ${textNumber}`} onPress={onPress}>
      <ProgressRing
        {...ring}
        size={DONUT_SIZE}
        strokeWidth={7}
        trackColor="rgba(255, 255, 255, 0.18)"
        accessibilityLabel={text}
      >
        {isFetching ? (
          <ActivityIndicator aria-hidden color={textColor} style={styles.spinner} />
        ) : (
          <Figure color={textColor} style={directionStyles.ltr}>
            {textNumber}
          </Figure>
        )}
        <Label color={textColor}>{text}</Label>
      </ProgressRing>
      {children}
    </PlatformTouchable>
  );
}

const styles = StyleSheet.create({ spinner: { height: 24 } });
