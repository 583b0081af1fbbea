import crown from 'fluentui-emoji/icons/flat/crown.svg';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { formatSteps } from '@/core/format/numbers';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { KESTRANE_SEGMENT_ID } from '@/core/segmentIds';
import { DARK_GREEN, TEXT_WHITE } from '@/editions/colors';
import { readableOn } from '@/editions/contrast';
import { theme } from '@/editions/theme';
import { Avatar } from '@/ui/cards/Avatar';
import { Badge } from '@/ui/cards/Badge';
import { CommonImage } from '@/ui/images/CommonImage';
import { Gradient } from '@/ui/layout/Gradient';
import { Body, Figure } from '@/ui/text/typography';
import type { LeaderboardRowItem } from './LeaderboardStore';

const PAINTED_PLACES = 3;

/** One walker's place, name and steps. The first three are painted in the organisation's darker colour. */
export const LeaderBoardRow = observer(function LeaderBoardRow({ item }: { item: LeaderboardRowItem }) {
  const { segmentId, theme: segmentTheme } = useRootStore().userInfoStore;
  const { place, userName, steps, isOwn } = item;
  const backgroundColor = place <= PAINTED_PLACES ? segmentTheme?.colorDarker || DARK_GREEN : undefined;
  const color = backgroundColor ? readableOn(backgroundColor) : theme.text;

  return (
    <View accessible testID="leaderboardRow" style={[styles.row, backgroundColor ? { backgroundColor } : null]}>
      {segmentId === KESTRANE_SEGMENT_ID ? (
        <NumberSquare place={place} />
      ) : (
        <Figure isCentered color={color} style={styles.place}>
          {place}
        </Figure>
      )}
      <Avatar name={userName} uri={item.userImageUrl} size={34} />
      <View style={styles.name}>
        <Body
          writtenAs="name"
          numberOfLines={1}
          color={color}
          style={[styles.shrinking, (isOwn || !!backgroundColor) && styles.bold]}
        >
          {userName}
        </Body>
        {place === 1 && <CommonImage source={crown} width={22} height={22} />}
        {isOwn && <Badge label={t('Groups:leaderboard.you')} style={styles.you} />}
      </View>
      <Figure color={color}>{formatSteps(steps)}</Figure>
    </View>
  );
});

function NumberSquare({ place }: { place: number }) {
  return (
    <View style={styles.square}>
      <Gradient colorFrom={place === 1 ? '#dd0001' : '#02116c'} colorTo="#1434a3" style={styles.slanted} />
      <Figure color={TEXT_WHITE}>{place}</Figure>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    height: 50,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    marginHorizontal: 16,
    marginBottom: 5,
    paddingStart: 10,
    paddingEnd: 14,
    borderRadius: theme.radius.field,
  },
  place: { minWidth: 24 },
  name: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 6 },
  shrinking: { flexShrink: 1 },
  bold: { fontFamily: theme.fonts.bold },
  you: { alignSelf: 'center' },
  square: { width: 34, height: 32, marginEnd: 4, alignItems: 'center', justifyContent: 'center' },
  slanted: { position: 'absolute', inset: 0, borderRadius: 7, transform: [{ skewX: '-20deg' }] },
});
