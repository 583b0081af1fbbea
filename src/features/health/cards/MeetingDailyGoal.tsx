/*
 * Draws a pill that reads as a small equation: the goal's text, its icon, a sign, and the coins it
 * earns.
 */
import { StyleSheet, View } from 'react-native';
import { formatSteps } from '@/core/format/numbers';
import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import { CoinImage } from '@/ui/images/CoinImage';
import { CommonImage, type PictureSource } from '@/ui/images/CommonImage';
import { CardStrong, CardText } from './cardTexts';

interface Props {
  text?: string;
  icon: PictureSource;
  /** Between the icon and the amount. */
  sign?: string;
  /**
   * Required but possibly undefined, so a caller must pass it even before the amount is known.
   * Undefined and zero both show as dashes.
   */
  coin: number | undefined;
}

/** Says how many coins a goal is worth. */
export function MeetingDailyGoal({
  text = t('HomeMerova:cards.meetingDailyGoal.dailyGoal'),
  icon,
  sign = '=',
  coin,
}: Props) {
  // Grouped as one accessible element, so a screen reader reads the row as a whole. The amount
  // gets a spoken label with its unit only when there is one.
  return (
    <View accessible style={styles.pill}>
      <CardText fontSize={13} style={styles.text}>
        {text}
      </CardText>
      <CommonImage source={icon} width={20} height={20} />
      <CardText fontSize={13}>{sign}</CardText>
      <CardStrong fontSize={14} aria-label={coin ? t('displays:coins', { coins: coin }) : undefined}>
        {coin ? formatSteps(coin) : '---'}
      </CardStrong>
      <CoinImage size={20} />
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    maxWidth: '100%',
    paddingVertical: 6,
    paddingHorizontal: 14,
    borderRadius: theme.radius.card,
    backgroundColor: theme.tint,
  },
  text: { flexShrink: 1 },
});
