/*
 * Draws one session as a pressable card with its image, title, length and coins. It takes the
 * session as a prop and the store from context, so it must be rendered under the list's provider.
 * A press hands the session to the store, which does the navigating and the analytics.
 */
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { HALVREN_DARK_BLUE_2 } from '@/editions/colors';
import { theme } from '@/editions/theme';
import { Card } from '@/ui/cards/Card';
import { Icon } from '@/ui/Icon';
import { CoinImage } from '@/ui/images/CoinImage';
import { ImageWithCache } from '@/ui/images/ImageWithCache';
import { createText } from '@/ui/text/createText';
import { directionStyles } from '@/ui/text/direction';
import type { MindfulnessSession } from '../contract';
import { useMindfulnessSessionsListStore } from './StoreMindfulnessSessionsList';

const Title = createText({
  fontFamily: theme.fonts.bold,
  fontSize: 15,
  color: HALVREN_DARK_BLUE_2,
  textAlign: 'center',
});
const Label = createText({ fontFamily: theme.fonts.regular, fontSize: 14, color: HALVREN_DARK_BLUE_2 });

/**
 * The whole session is passed on, not just its id, because the store also reports the title and
 * category.
 */
export function SessionCard({ session }: { session: MindfulnessSession }) {
  const store = useMindfulnessSessionsListStore();
  return (
    <Card testID={`session-${session._id}`} onPress={() => store.onSessionSelected(session)} style={styles.card}>
      <View style={styles.frame}>
        <ImageWithCache uri={session.image_url} style={StyleSheet.absoluteFill} />
      </View>
      <Title style={styles.title}>{session.title}</Title>
      <View style={styles.details}>
        <Icon name="time-outline" size={20} color={HALVREN_DARK_BLUE_2} />
        <Label>{t('MindfulnessSessionsList:minutes', { min: session.duration_in_minutes })}</Label>
        <CoinImage size={21} style={styles.coin} />
        <Label style={directionStyles.ltr}>{t('MindfulnessSessionsList:coins.plus', { coins: session.coins })}</Label>
      </View>
    </Card>
  );
}

/**
 * At 47% two cards share a row: in a 336-wide container each is about 158, and two with the gap of
 * 12 take 328. Below a width of 200 the spare 6% no longer covers the gap, and the cards fall into
 * one column. The frame clips the image to the card's rounded top corners. The growing title
 * absorbs spare height, which keeps the details at the bottom beside a card with a longer title.
 */
const styles = StyleSheet.create({
  card: { width: '47%', gap: 8, padding: 0, paddingBottom: 14 },
  frame: {
    height: 140,
    overflow: 'hidden',
    borderTopStartRadius: theme.radius.card,
    borderTopEndRadius: theme.radius.card,
    backgroundColor: theme.tint,
  },
  title: { flexGrow: 1, paddingHorizontal: 6 },
  details: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4 },
  coin: { marginStart: 6 },
});
