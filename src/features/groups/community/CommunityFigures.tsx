/*
 * Draws one card with the community's total on top and, in a row below it, the daily average and
 * the user's daily change. The three values come straight from the data passed in and go through
 * the formatters, so a value that is missing or zero shows as a dash. The colour of the daily
 * change is picked here from its sign.
 */
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { images } from '@/editions/pictures/images';
import { theme } from '@/editions/theme';
import { Card } from '@/ui/cards/Card';
import { CommonImage } from '@/ui/images/CommonImage';
import { directionStyles } from '@/ui/text/direction';
import { Caption, Figure } from '@/ui/text/typography';
import type { CommunityData } from './contract';
import { formatFigure, formatSignedPercent } from './formatFigure';

/** The community's total, its daily average, and how the user's day compares. */
export function CommunityFigures({ totalCommunitySteps, dailyAvg, dailyImprove }: CommunityData) {
  // On its own this would give a missing or zero change the danger colour, so the place that uses
  // it passes no colour for those. With 7 the text is "+7%" in the success colour, with -12.5 it
  // is "-12.5%" in the danger colour, and with 0 it is "--" in the default colour.
  const trendColor = dailyImprove && dailyImprove > 0 ? theme.success : theme.danger;
  return (
    <Card testID="communityFigures" style={styles.card}>
      <View style={styles.row}>
        <View style={styles.growing}>
          <Caption>{t('Community:figures.total')}</Caption>
          <Figure numberOfLines={1} adjustsFontSizeToFit color={theme.accentText} style={styles.total}>
            {formatFigure(totalCommunitySteps)}
          </Figure>
        </View>
        <CommonImage source={images.victoryFlag} width={52} height={52} />
      </View>
      <View style={styles.row}>
        <InfoElement figure={formatFigure(dailyAvg)} label={t('Community:figures.dailyAvg')} />
        <InfoElement
          figure={formatSignedPercent(dailyImprove)}
          label={t('Community:figures.dailyImprove')}
          color={dailyImprove ? trendColor : undefined}
        />
      </View>
    </Card>
  );
}

/**
 * `accessible` makes the figure and its label one element for screen readers. The left-to-right
 * style keeps the sign before the number and the percent mark after it when the interface runs
 * right to left.
 */
function InfoElement({ figure, label, color }: { figure: string; label: string; color?: string }) {
  return (
    <View accessible style={[styles.growing, styles.info]}>
      <Figure color={color} style={[styles.figure, directionStyles.ltr]}>
        {figure}
      </Figure>
      <Caption isCentered>{label}</Caption>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  growing: { flex: 1 },
  total: { fontSize: 32 },
  info: { alignItems: 'center', padding: 10, borderRadius: theme.radius.field, backgroundColor: theme.background },
  figure: { fontSize: 20 },
});
