import crown from 'fluentui-emoji/icons/flat/crown.svg';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import type { Gender } from '@/core/user/gender';
import { readableOn } from '@/editions/contrast';
import { theme } from '@/editions/theme';
import { Avatar } from '@/ui/cards/Avatar';
import { useUserDefaultPic } from '@/ui/cards/useUserDefaultPic';
import { ServedPicture } from '@/ui/served/ServedPicture';
import { directionStyles } from '@/ui/text/direction';
import { Body, Strong } from '@/ui/text/typography';
import type { Leader } from '../contract';
import { StepsFigure } from '../figures';
import type { PlaceLook } from '../podium/places';

interface Props {
  /** Without one, the place stands empty. */
  leader: Leader | undefined;
  /** For the stand-in picture; only the user's own is known. */
  gender?: Gender;
  position: number | undefined;
  look: PlaceLook;
  size: number;
  /** The leaderboard screen's larger type. */
  isLarge?: boolean;
  /** Leaves out a count of 0. */
  hidesZero?: boolean;
}

const FIRST_FAR_PLACE = 99;

/** A walker's picture with their place on its edge, between their steps and their name. */
export const LeaderItem = observer(function LeaderItem(props: Props) {
  const { leader, gender, position, look, size, isLarge, hidesZero } = props;
  const number = (
    <View style={[styles.badge, { backgroundColor: look.ring }]}>
      <Strong color={readableOn(look.ring)} style={[styles.position, directionStyles.ltr]}>
        {position}
      </Strong>
    </View>
  );
  return (
    <View accessible={isLarge} testID={`leader-${position}`} style={styles.item}>
      <View style={styles.steps}>
        {position === 1 && <ServedPicture name="leaderCrown" standIn={crown} width={18} />}
        {!(hidesZero && !leader?.steps) && (
          <StepsFigure steps={leader?.steps} size={isLarge ? 17 : 12} color={look.text} icon={look.stepsIcon} />
        )}
      </View>
      <Avatar
        name={leader?.name}
        uri={leader?.userImageUrl}
        fallback={useUserDefaultPic(gender)}
        size={size}
        style={{ borderWidth: 2.5, borderColor: look.ring }}
      />
      <View style={styles.edge}>
        {Number(position) >= FIRST_FAR_PLACE && (
          <ServedPicture name="farPlace" width={24} standIn={null} style={styles.underPlace} />
        )}
        {look.badge ? <ServedPicture name={look.badge} standIn={number} width={18} /> : number}
      </View>
      <Body writtenAs="name" isCentered numberOfLines={2} style={isLarge ? styles.largeName : styles.name}>
        {leader?.name}
      </Body>
    </View>
  );
});

const styles = StyleSheet.create({
  item: { flex: 1, alignItems: 'center' },
  edge: { alignItems: 'center', justifyContent: 'center', height: 22, marginTop: -13 },
  underPlace: { position: 'absolute' },
  steps: { flexDirection: 'row', alignItems: 'center', gap: 2, marginBottom: 2 },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 22,
    height: 22,
    paddingHorizontal: 3,
    borderWidth: 2,
    borderRadius: 11,
    borderColor: theme.surface,
  },
  position: { fontSize: 12 },
  name: { height: 28, paddingHorizontal: 4, fontSize: 12, lineHeight: 14 },
  largeName: { height: 36, fontSize: 16, lineHeight: 18, fontFamily: theme.fonts.semi },
});
