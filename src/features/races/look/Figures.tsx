/*
 * Lays out small figures side by side on a card, each an icon above a number above a caption.
 * `RaceSummary` turns a heat's result into three such items, and `Figures` is exported as well so
 * that other rows can be put on the same card.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatWithCommas } from '@/core/format/numbers';
import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import { CommonImage } from '@/ui/images/CommonImage';
import { directionStyles } from '@/ui/text/direction';
import type { HeatResult } from '../contract';
import { raceAssets } from './raceAssets';
import { RaceFigure, Note } from './texts';

/** A card with a row of `RaceSummaryItem`s. */
export function Figures({ children }: PropsWithChildren) {
  return <View style={styles.card}>{children}</View>;
}

interface ItemProps {
  source: number;
  /**
   * A number is shown as it comes; a figure that needs formatting arrives as a string, as the
   * calories do.
   */
  bigText?: number | string;
  /** A small word before the figure. */
  secondaryText?: string;
  smallText: string;
  testID?: string;
}

export function RaceSummaryItem({ source, bigText, secondaryText, smallText, testID }: ItemProps) {
  // `accessible` makes the item one element for a screen reader, so the number is read together
  // with its caption. The ternary keeps an empty `secondaryText` from being rendered as a bare
  // string, which React Native does not accept inside a `View`.
  return (
    <View accessible testID={testID} style={styles.item}>
      <CommonImage source={source} widthPercentage={8} ratio={1} />
      <View style={styles.figure}>
        {secondaryText ? <Note>{secondaryText}</Note> : null}
        <RaceFigure style={directionStyles.ltr}>{bigText}</RaceFigure>
      </View>
      <Note>{smallText}</Note>
    </View>
  );
}

/** The distance, pace and calories of a heat. */
export function RaceSummary({ distanceKm, speed, calories }: HeatResult) {
  // Goes before the distance and the calories, but not before the pace.
  const about = t('Halvren:Race:memberSummaryHeat:secondaryText');
  return (
    <Figures>
      <RaceSummaryItem
        source={raceAssets.nounDistance}
        secondaryText={about}
        bigText={distanceKm}
        smallText={t('Halvren:Race:memberSummaryHeat:kmDistance')}
      />
      <RaceSummaryItem
        source={raceAssets.nounSpeed}
        bigText={speed}
        smallText={t('Halvren:Race:memberSummaryHeat:stepsInMinute', { count: speed })}
      />
      <RaceSummaryItem
        source={raceAssets.nounCalories}
        secondaryText={about}
        bigText={formatWithCommas(calories)}
        smallText={t('Halvren:Race:memberSummaryHeat:caloriesBurn')}
      />
    </Figures>
  );
}

/**
 * `flex: 1` gives the items equal widths whatever the length of their texts, and the baseline
 * alignment sets the small word on the same line as the larger figure.
 */
const styles = StyleSheet.create({
  card: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 12,
    borderRadius: theme.radius.card,
    backgroundColor: theme.background,
  },
  item: { flex: 1, alignItems: 'center', gap: 2 },
  figure: { flexDirection: 'row', alignItems: 'baseline', gap: 3 },
});
