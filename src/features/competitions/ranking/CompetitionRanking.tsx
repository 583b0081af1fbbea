/*
 * Lists the competitors of the loaded competition under a header and column titles, and floats the
 * user's own card over the list. Rows come in through props, while the competition and the user's
 * own standing come from the competitions store. Both kinds of card take their subtitle from the
 * same function, so they follow the same rules.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatWithCommas } from '@/core/format/numbers';
import { t } from '@/core/i18n/t';
import { List } from '@/ui/lists/List';
import { Caption } from '@/ui/text/typography';
import { type CompetitionType, isGroupCompetition, isImprovementCompetition, isOfType } from '../competitionTypes';
import type { CompetitionLeaderboardRow, CompetitionSides } from '../contract';
import { useCompetitionsStore } from '../live/StoreCompetitions';
import { getTypeText } from '../typeTexts';
import { FLOATING_CARD_ROOM, FloatingCard } from './FloatingCard';
import { TitleWithRulesExplanation } from './improvementRules';
import { LeaderBoardCard } from './LeaderBoardCard';

interface Props {
  rows: CompetitionLeaderboardRow[];
  /** Stands above the rows and scrolls with them. */
  header: ReactNode;
  /**
   * For a group competition its presence also puts a camera on the user's card.
   */
  onPressOwnCard?: () => unknown;
}

/**
 * Average steps between groups show the member count in words. Other types get a subtitle only
 * with a full segment: a bare count for a group, the group's name for a person.
 */
function getLeaderBoardCardSubtitle(
  { type, isFullSegment }: CompetitionSides,
  membersCount?: number,
  groupName?: string,
) {
  const count = formatWithCommas(membersCount);
  if (isOfType(type, 'AVG_STEPS_BETWEEN_GROUPS')) {
    // An empty count is returned as it is, which avoids a text without its number.
    return count && t('CorvenaOrg:competitions.leaderBoard.card.subtitle.groups', { count });
  }
  if (!isFullSegment) return undefined;
  return isGroupCompetition(type) ? count : groupName;
}

/** Every competitor of the loaded competition, with the user's own card floating over them. */
export const CompetitionRanking = observer(function CompetitionRanking({ rows, header, onPressOwnCard }: Props) {
  const { competitionData } = useCompetitionsStore();
  // Until the competition is loaded nothing is drawn, and that includes the header passed in.
  if (!competitionData) return null;

  // An entry of the ranking may be empty.
  const competitors = rows.filter(({ rank, name }) => rank || name);
  // A row stays if it has a rank or a name, so one with just a name is kept. Keys are indexes into
  // this filtered list, and the column titles appear only when something is left in it.
  return (
    <>
      <List
        data={competitors}
        keyExtractor={(_row, index) => String(index)}
        renderItem={({ item }) => <Row row={item} competition={competitionData} />}
        ListHeaderComponent={
          <>
            {header}
            {competitors.length > 0 && <ColumnTitles competitionType={competitionData.type} />}
          </>
        }
        contentContainerStyle={styles.list}
      />
      <FloatingLeaderBoardCard competition={competitionData} onPress={onPressOwnCard} />
    </>
  );
});

function ColumnTitles({ competitionType }: { competitionType: CompetitionType }) {
  // The fallback also replaces an empty text, not just a missing one.
  const label =
    getTypeText(competitionType, 'stepsHeader') || t('CorvenaOrg:competitions.leaderBoard.stepsHeader.average');
  return (
    <View style={styles.titles}>
      <Caption>{t('CorvenaOrg:competitions.leaderBoard.rankHeader')}</Caption>
      {isImprovementCompetition(competitionType) ? (
        <TitleWithRulesExplanation label={label} competitionType={competitionType} />
      ) : (
        <Caption>{label}</Caption>
      )}
    </View>
  );
}

const Row = observer(function Row({
  row,
  competition,
}: {
  row: CompetitionLeaderboardRow;
  competition: CompetitionSides;
}) {
  // These three fields are reshaped into the title and subtitle. Whatever else the row holds is
  // spread onto the card, so a field added to the row reaches the card as a prop.
  const { name, membersCount, groupName, ...card } = row;
  const subTitle = getLeaderBoardCardSubtitle(competition, membersCount, groupName);
  return <LeaderBoardCard {...card} competitionType={competition.type} title={name} subTitle={subTitle} />;
});

const FloatingLeaderBoardCard = observer(function FloatingLeaderBoardCard({
  competition,
  onPress,
}: {
  competition: CompetitionSides;
  onPress?: () => unknown;
}) {
  // Read here rather than in the ranking, so a change of the user's own standing need not draw the
  // whole list again.
  const { floatingCardData: own, rootStore } = useCompetitionsStore();
  if (!own) return null;
  const { userImageUrl, gender } = rootStore.userInfoStore;
  // A group is shown by the name and picture of its own record. A person is titled "me" in
  // translation, with the picture and gender from the user store, as the standing is not used for
  // them.
  const competitor = isGroupCompetition(competition.type)
    ? { title: own.name ?? '', imageUrl: own.imageUrl, hasCamera: Boolean(onPress) }
    : { title: t('CorvenaOrg:competitions.versusHeader.competitor.title.me'), imageUrl: userImageUrl, gender };

  // The member count belongs to the competition and the group name to the user's standing, unlike
  // in a row, which holds both.
  return (
    <FloatingCard
      {...competitor}
      competitionType={competition.type}
      rank={own.rank}
      steps={own.steps}
      subTitle={getLeaderBoardCardSubtitle(competition, competition.myGroupMembersCount, own.myGroupName)}
      onPress={onPress}
    />
  );
});

/**
 * The bottom padding lets the last row scroll clear of the floating card.
 */
const styles = StyleSheet.create({
  list: { paddingBottom: FLOATING_CARD_ROOM },
  titles: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginHorizontal: 26,
    marginTop: 18,
    marginBottom: 8,
  },
});
