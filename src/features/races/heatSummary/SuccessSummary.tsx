/*
 * Draws the card for a heat that succeeded: the step goal, the coins paid for it and a small note.
 * Goal and coins share one item layout, with an icon, a number and its label.
 */
import { StyleSheet, View } from 'react-native';
import { formatWithCommas } from '@/core/format/numbers';
import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import { CommonImage } from '@/ui/images/CommonImage';
import { directionStyles } from '@/ui/text/direction';
import type { MemberHeat } from '../contract';
import { raceAssets } from '../look/raceAssets';
import { RaceText, RaceFigure, Note, RaceStrong } from '../look/texts';

/**
 * The number is held left to right, so that the plus sign of "+50" stays in front in a
 * right-to-left language too. Being accessible, the row is read out as one element.
 */
function SuccessSummaryItem({
  icon,
  mainText,
  secondaryText,
}: {
  /**
   * A bundled picture, which React Native's require gives as a number.
   */
  icon: number;
  mainText: string;
  secondaryText: string;
}) {
  return (
    <View accessible style={styles.item}>
      <CommonImage source={icon} widthPercentage={7} ratio={1} />
      <RaceFigure style={directionStyles.ltr}>{mainText}</RaceFigure>
      <RaceText fontSize={13}>{secondaryText}</RaceText>
    </View>
  );
}

/** The goal that was reached, and what it paid. */
export function SuccessSummary({ heatGoal, coinsReward }: MemberHeat) {
  // A reward of 0 still shows, as "+0"; a missing one leaves its item out. The goal's item has no
  // such condition.
  return (
    <View testID="successSummary" style={styles.card}>
      <RaceStrong>{t('Halvren:Race:memberSummaryHeat:success:Title')}</RaceStrong>
      <View style={styles.items}>
        <SuccessSummaryItem
          icon={raceAssets.boots}
          mainText={formatWithCommas(heatGoal)}
          secondaryText={t('corvenaOrgHome:stepsConversion.stepsAvailable.label1', {
            count: formatWithCommas(heatGoal),
          })}
        />
        {coinsReward != null && (
          <SuccessSummaryItem
            icon={raceAssets.coinIcon}
            mainText={`+${coinsReward}`}
            secondaryText={t('Halvren:Race:memberSummaryHeat:success:extraCoinsText', { count: coinsReward })}
          />
        )}
      </View>
      <Note>{t('Halvren:Race:memberSummaryHeat:success:smallInfoText')}</Note>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { alignSelf: 'stretch', gap: 6, padding: 12, borderRadius: theme.radius.card, backgroundColor: theme.tint },
  items: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-evenly' },
  item: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
