import crown from 'fluentui-emoji/icons/flat/crown.svg';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { isSameId } from '@/core/isSameId';
import { RED_ERROR } from '@/editions/colors';
import { theme } from '@/editions/theme';
import { ServedPicture } from '@/ui/served/ServedPicture';
import { Body, Caption, Strong } from '@/ui/text/typography';
import type { CompetingMember } from '../contract';
import { Score } from '../figures';
import { useCompetitionsStore } from '../live/StoreCompetitions';
import { shortenName } from '../shortenName';
import { getLastStepsDateLabel } from './getLastStepsDateLabel';

export const MEMBER_ROW_HEIGHT = 50;
const LONGEST_NAME = 22;

interface Props {
  member: CompetingMember;
  position: number;
  notActive: boolean;
}

/** A member of the user's group: bold for the user, and red for one who has not joined in. */
export const TeamMember = observer(function TeamMember({ member, position, notActive }: Props) {
  const { competitionType, rootStore } = useCompetitionsStore();
  const isOwn = !notActive && isSameId(member.userId, rootStore.userInfoStore.userId);
  const Name = isOwn ? Strong : Body;
  const color = notActive ? RED_ERROR : theme.text;

  return (
    <View testID="teamMember" style={styles.row}>
      <Name color={color} style={styles.position}>{`${position}.`}</Name>
      <View style={styles.person}>
        <Name writtenAs="name" color={color} numberOfLines={1} style={styles.name}>
          {shortenName(member.name, LONGEST_NAME)}
        </Name>
        {position === 1 && !notActive && <ServedPicture name="leaderCrown" standIn={crown} width={20} />}
      </View>
      {notActive ? (
        <Caption color={color}>{t('corvenaOrg:competitions.myGroupModal.notActive.teamMember.text')}</Caption>
      ) : (
        <View style={styles.score}>
          <Score competitionType={competitionType} steps={member.steps} size={16} isRegular={!isOwn} />
          <Caption style={styles.date}>{getLastStepsDateLabel(member.lastStepsBucketsSyncDate)}</Caption>
        </View>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    height: MEMBER_ROW_HEIGHT,
    borderTopWidth: 1,
    borderColor: theme.border,
  },
  position: { minWidth: 22, fontSize: 16 },
  person: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1, fontSize: 16 },
  score: { alignItems: 'flex-end' },
  date: { fontSize: 12 },
});
