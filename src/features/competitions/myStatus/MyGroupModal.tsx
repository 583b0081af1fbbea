import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { type FlatList, StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { withOpacity } from '@/editions/contrast';
import { theme } from '@/editions/theme';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { Gradient } from '@/ui/layout/Gradient';
import { List } from '@/ui/lists/List';
import { RowsSkeleton } from '@/ui/states/ListSkeletons';
import { Caption, Heading } from '@/ui/text/typography';
import { type CompetitionType, isImprovementCompetition } from '../competitionTypes';
import type { CompetingMember } from '../contract';
import { Score } from '../figures';
import { useCompetitionsStore } from '../live/StoreCompetitions';
import { ExplainedTitle } from '../ranking/ExplainedTitle';
import { InviteInactive, NotActiveSentenceAndScrollButton } from './inactiveMembers';
import { SmartSentence } from './SmartSentence';
import { StatusFigure, StatusSheet } from './StatusSheet';
import { MEMBER_ROW_HEIGHT, TeamMember } from './TeamMember';

const GROUP_TEXTS = {
  average: {
    groupSteps: 'corvenaOrg:competitions.myGroupModal.stepsTitle.avg',
    memberSteps: 'corvenaOrg:competitions.myGroupModal.activeSentence:avg.steps',
    popoverTitle: 'corvenaOrg:competitions.myGroupModal.popover.title.averageSteps',
    popoverText: 'corvenaOrg:competitions.myGroupModal.popover.description.averageSteps',
  },
  improvement: {
    groupSteps: 'corvenaOrg:competitions.myGroupModal.stepsTitle.improvement',
    memberSteps: 'corvenaOrg:competitions.myGroupModal.activeSentence:improvement.steps',
    popoverTitle: 'corvenaOrg:competitions.myGroupModal.popover.title.improvementSteps',
    popoverText: 'corvenaOrg:competitions.myGroupModal.popover.description.improvementSteps',
  },
} as const;

const textsOf = (type: CompetitionType) => GROUP_TEXTS[isImprovementCompetition(type) ? 'improvement' : 'average'];

/** The user's group: its place, what it takes to move up, and each member's share. */
export const MyGroupModal = observer(function MyGroupModal() {
  const store = useCompetitionsStore();
  if (!store.isShowMyGroupModalVisible || !store.competitionData) return null;
  const { myGroupId: groupId, myGroupName = '' } = store.competitionData;

  function openChat() {
    store.closeModals();
    navigate(routes.CHANNEL_LIST);
  }

  return (
    <StatusSheet
      name={myGroupName}
      imageUrl={store.userGroupImage}
      editPicture={() => groupId !== undefined && navigate(routes.EDIT_GROUP_DETAILS, { groupId })}
      testID="myGroupModal"
    >
      <PositionAndStepsTitle />
      <MyGroupLists />
      {store.isChatOn && (
        <PendrixButton
          variant="outlined"
          iconName="chatbubbles-outline"
          text={t('corvenaOrg:CompetitionDescription:chatButton')}
          onPress={openChat}
          style={styles.chat}
        />
      )}
    </StatusSheet>
  );
});

const PositionAndStepsTitle = observer(function PositionAndStepsTitle() {
  const { competitionType, floatingCardData } = useCompetitionsStore();
  const { groupSteps, popoverTitle, popoverText } = textsOf(competitionType);
  return (
    <View style={styles.figures}>
      <StatusFigure label={t('corvenaOrg:competitions.myGroupModal.positionTitle')}>
        <Heading>{floatingCardData?.rank}</Heading>
      </StatusFigure>
      <StatusFigure label={<ExplainedTitle label={t(groupSteps)} title={t(popoverTitle)} text={t(popoverText)} />}>
        <Score competitionType={competitionType} steps={floatingCardData?.steps} size={22} />
      </StatusFigure>
    </View>
  );
});

const MyGroupLists = observer(function MyGroupLists() {
  const { myGroup, competitionType } = useCompetitionsStore();
  const list = useRef<FlatList<CompetingMember>>(null);
  const headerHeight = useRef(0);
  const group = myGroup.status === 'ready' ? myGroup.data : undefined;
  const {
    activeMembers = [],
    notActiveMembers = [],
    possibleMembersCount = activeMembers.length + notActiveMembers.length,
  } = group ?? {};
  const counts = { notActiveMembersCount: notActiveMembers.length, possibleMembersCount };
  const scrollToInactive = () =>
    list.current?.scrollToOffset({ offset: headerHeight.current + activeMembers.length * MEMBER_ROW_HEIGHT });

  const header = group && (
    <View onLayout={({ nativeEvent }) => void (headerHeight.current = nativeEvent.layout.height)} style={styles.header}>
      <SmartSentence params={group.smartSentenceParams} />
      {notActiveMembers.length > 0 && <NotActiveSentenceAndScrollButton {...counts} onPress={scrollToInactive} />}
      <View style={styles.columns}>
        <Caption canShrink>
          {t('corvenaOrg:competitions.myGroupModal.activeSentence:activeMembersPart', {
            activeMembers: activeMembers.length,
            groupMembersCount: possibleMembersCount,
          })}
        </Caption>
        <Caption>{t(textsOf(competitionType).memberSteps)}</Caption>
      </View>
    </View>
  );

  return (
    <View style={styles.members}>
      <List
        ref={list}
        load={myGroup}
        placeholder={<RowsSkeleton count={4} />}
        data={[...activeMembers, ...notActiveMembers]}
        keyExtractor={({ userId }) => String(userId)}
        ListHeaderComponent={header}
        renderItem={({ item, index }) => (
          <>
            {index === activeMembers.length && <InviteInactive {...counts} />}
            <TeamMember member={item} position={index + 1} notActive={index >= activeMembers.length} />
          </>
        )}
        contentContainerStyle={styles.rows}
      />
      <View style={styles.fade}>
        <Gradient flex={1} colorFrom={withOpacity(theme.surface, 0)} colorTo={theme.surface} />
      </View>
    </View>
  );
});

/** The rows that go on below fade out, and the last one can be scrolled clear of that. */
const FADE_HEIGHT = 36;

const styles = StyleSheet.create({
  members: { flexShrink: 1 },
  rows: { paddingBottom: FADE_HEIGHT / 2 },
  fade: { position: 'absolute', start: 0, end: 0, bottom: 0, height: FADE_HEIGHT, pointerEvents: 'none' },
  figures: { flexDirection: 'row', marginHorizontal: 24, marginTop: 8, marginBottom: 12 },
  header: { gap: 14, paddingBottom: 6 },
  columns: { flexDirection: 'row', justifyContent: 'space-between' },
  chat: { height: 44, marginTop: 12 },
});
