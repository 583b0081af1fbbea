import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { theme } from '@/editions/theme';
import { Avatar } from '@/ui/cards/Avatar';
import { BottomRowButtonAndText } from '@/ui/cards/BottomRowButtonAndText';
import { Caption, Strong } from '@/ui/text/typography';
import { useMainColor } from '@/ui/useMainColor';
import { isGroupCompetition, isOfType } from '../competitionTypes';
import type { CompetitionCardData } from '../contract';
import { useAvatar } from '../useAvatar';

const SENTENCES = {
  ongoing: {
    button: 'corvenaOrgHome:competitionCard:buttonText',
    group: 'corvenaOrgHome:competitionCard:userGroupPosition',
    user: 'corvenaOrgHome:competitionCard:userPosition',
  },
  over: {
    button: 'corvenaOrgHome:competitionCard:competitionIsOver.buttonText',
    group: 'corvenaOrgHome:competitionCard:competitionIsOver.userGroupPosition',
    user: 'corvenaOrgHome:competitionCard:competitionIsOveruserPosition',
  },
} as const;

interface Props {
  cardData: CompetitionCardData;
  onPress: () => unknown;
}

/** The competition card's last row: the user's place, and the button. */
export const ButtonAndPosition = observer(function ButtonAndPosition({ cardData, onPress }: Props) {
  const { name, gender, userImageUrl } = useRootStore().userInfoStore;
  const { competitionType, position } = cardData;
  const sentences = SENTENCES[cardData.isCompetitionOver ? 'over' : 'ongoing'];

  const avatar = useAvatar(competitionType, gender);
  const place = position ? (
    <View style={styles.place}>
      <Avatar
        name={name}
        uri={isGroupCompetition(competitionType) ? cardData.groupImage : userImageUrl}
        fallback={avatar}
        size={26}
      />
      <Caption color={theme.text} style={styles.sentence}>
        {t(isOfType(competitionType, 'AVG_STEPS_BETWEEN_GROUPS') ? sentences.group : sentences.user)}
        <Strong color={theme.accentText}>{` ${position}`}</Strong>
      </Caption>
    </View>
  ) : null;

  return (
    <BottomRowButtonAndText
      rightComponent={place}
      buttonText={t(sentences.button)}
      color={useMainColor()}
      onPress={onPress}
    />
  );
});

const styles = StyleSheet.create({
  place: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  sentence: { flexShrink: 1 },
});
