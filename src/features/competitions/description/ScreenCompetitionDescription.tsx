import footprints from 'fluentui-emoji/icons/flat/footprints.svg';
import handshake from 'fluentui-emoji/icons/flat/handshake.svg';
import personRunning from 'fluentui-emoji/icons/flat/person-running-default.svg';
import personWalking from 'fluentui-emoji/icons/flat/person-walking-default.svg';
import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, View } from 'react-native';
import { analyticsEvents } from '@/core/analytics/analyticsEvents';
import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { t, type TextKey } from '@/core/i18n/t';
import { openWebLink } from '@/core/links/openLink';
import { getRootStore } from '@/core/rootStore';
import { whyFailed } from '@/core/server/whyFailed';
import { getClientName } from '@/editions/appName';
import { images } from '@/editions/pictures/images';
import type { ServedPictureName } from '@/editions/served/all';
import { theme } from '@/editions/theme';
import { useFreshLoad } from '@/navigation/focus';
import type { ScreenProps } from '@/navigation/params';
import { navigateToHomeNew } from '@/navigation/shortcuts';
import { settings } from '@/platform/settings';
import { CorvenaOrgButton } from '@/ui/buttons/CorvenaOrgButton';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { CommonImage } from '@/ui/images/CommonImage';
import { getLtrRow } from '@/ui/layout/ltrRow';
import { ScreenRoot } from '@/ui/layout/ScreenRoot';
import { ServedPicture } from '@/ui/served/ServedPicture';
import { LoadState } from '@/ui/states/LoadState';
import { Caption, Heading, Strong } from '@/ui/text/typography';
import { CorvenaOrgCommonTopBar } from '@/ui/topBar/CorvenaOrgCommonTopBar';
import {
  type CompetitionType,
  isImprovementCompetition,
  isOfType,
  relationParticipantsTypes,
} from '../competitionTypes';
import { PercentagesExplanation } from '../ranking/improvementRules';
import { Prize } from './prizes';
import { CompetitionStoreDescriptionProvider, useCompetitionStoreDescription } from './StoreCompetitionDescription';
import { UserWithTheMustStepPeriod } from './UserWithTheMustStepPeriod';

interface Relation {
  subTitle: TextKey;
  picture: ServedPictureName;
  standIn: number;
}

const RELATIONS: Record<number, Relation> = {
  [relationParticipantsTypes.GROUP_VS_GROUP]: {
    subTitle: 'corvenaOrg:CompetitionDescription:subTitle1',
    picture: 'descriptionGroups',
    standIn: images.groupIconCommunity,
  },
  [relationParticipantsTypes.USER_VS_SEGMENT]: {
    subTitle: 'corvenaOrg:CompetitionDescription:subTitle2',
    picture: 'descriptionMembers',
    standIn: personRunning,
  },
  [relationParticipantsTypes.USER_VS_GROUP]: {
    subTitle: 'corvenaOrg:CompetitionDescription:subTitle3',
    picture: 'descriptionMembers',
    standIn: personRunning,
  },
};

/** Introduces a competition: who takes part, the prize, and how to win it. */
export function ScreenCompetitionDescription({ params }: ScreenProps<'COMPETITION_DESCRIPTION'>) {
  const { competitionId, isFromNotification } = params;
  return (
    <CompetitionStoreDescriptionProvider key={competitionId} competitionId={competitionId}>
      <ScreenRoot>
        <CorvenaOrgCommonTopBar
          isBack
          BodyText={t('corvenaOrg:CompetitionDescription:topbar.title')}
          onPressBack={isFromNotification ? navigateToHomeNew : undefined}
        />
        <CompetitionDescBody />
        <ButtonRow isFromNotification={isFromNotification} />
      </ScreenRoot>
    </CompetitionStoreDescriptionProvider>
  );
}

function CompetitionDescBody() {
  const { load } = useCompetitionStoreDescription();
  useFreshLoad(load);
  return (
    <LoadState load={load}>
      {(competition) => (
        <ScrollView contentContainerStyle={styles.page}>
          <CompetitionDescHeader relationParticipantsType={competition.relationParticipantsType} />
          <Prize {...competition} />
          <View style={styles.block}>
            <Heading role="heading" isCentered>
              {t('corvenaOrg:CompetitionDescription:howToWin')}
            </Heading>
            <UserWithTheMustStepPeriod competition={competition} />
          </View>
          {isImprovementCompetition(competition.type) && <PercentagesExplanation />}
          <UpdateStepTitle isBetweenGroups={isOfType(competition.type, 'AVG_STEPS_BETWEEN_GROUPS')} />
          {competition.showCompetitionsRules ? <CompetitionsRules competitionType={competition.type} /> : null}
        </ScrollView>
      )}
    </LoadState>
  );
}

const CompetitionDescHeader = observer(function CompetitionDescHeader(props: { relationParticipantsType?: number }) {
  const relation = RELATIONS[Number(props.relationParticipantsType)];
  const title = t('corvenaOrg:CompetitionDescription:title');
  return (
    <View style={styles.block}>
      <View style={[styles.titleRow, getLtrRow()]}>
        <Side name="descriptionSide" standIn={images.trophy} />
        <ServedPicture name="descriptionTitle" standIn={null} accessibilityLabel={title} style={styles.titlePlace}>
          <Heading role="heading" isCentered color={theme.accentText} style={styles.title}>
            {title}
          </Heading>
        </ServedPicture>
        {relation && <Side name={relation.picture} standIn={relation.standIn} />}
      </View>
      {relation && <Strong isCentered>{t(relation.subTitle, { segmentName: getClientName() })}</Strong>}
    </View>
  );
});

const Side = ({ name, standIn }: { name: ServedPictureName; standIn: number }) => (
  <ServedPicture name={name} width={50} standIn={<CommonImage source={standIn} width={42} height={42} />} />
);

/** Tells that only synced steps count, between two marks and beside who competes. */
function UpdateStepTitle({ isBetweenGroups }: { isBetweenGroups: boolean }) {
  const end = isBetweenGroups
    ? ({ name: 'descriptionGroupsEnd', standIn: handshake } as const)
    : ({ name: 'descriptionMembersEnd', standIn: personWalking } as const);
  return (
    <View style={styles.reminder}>
      <ServedPicture {...end} width={44} />
      <ServedPicture name="descriptionUpdate" standIn={footprints} width={20} />
      <Caption isCentered color={theme.text} style={styles.reminderText}>
        {t('corvenaOrg:CompetitionDescription:subBodyText')}
      </Caption>
      <ServedPicture name="descriptionUpdate" standIn={footprints} width={20} />
    </View>
  );
}

function CompetitionsRules({ competitionType }: { competitionType: CompetitionType }) {
  function openRules() {
    const { segmentId, isSelfServiceSegment } = getRootStore().userInfoStore;
    sendAnalyticsEvent(analyticsEvents.NAV_TO_SEE_COMPETITION_RULES, { segmentId, competitionType });
    return openWebLink(
      isSelfServiceSegment ? settings.SELF_SERVICE_COMPETITION_RULES_URL : settings.COMPETITION_RULES_URL,
    );
  }

  return (
    <PlatformTouchable role="link" hitSlop={10} onPress={openRules} style={styles.rules}>
      <Caption color={theme.text} style={styles.rulesText}>
        {t('corvenaOrg:CompetitionDescribe:CompetitionDescBody.competitionRules')}
      </Caption>
    </PlatformTouchable>
  );
}

const ButtonRow = observer(function ButtonRow({ isFromNotification }: { isFromNotification?: boolean }) {
  const { load, openCompetition } = useCompetitionStoreDescription();
  // There may be no such competition any more.
  if (load.status === 'failed' && whyFailed(load.error) === 'refused') return null;
  return (
    <CorvenaOrgButton
      text={t('corvenaOrg:CompetitionDescription:button')}
      testID="toCompetition"
      isLoading={openCompetition.isRunning}
      onPress={() => openCompetition.run(isFromNotification)}
      style={styles.button}
    />
  );
});

const styles = StyleSheet.create({
  page: { gap: 16, paddingHorizontal: 20, paddingVertical: 8 },
  block: { gap: 6 },
  titleRow: { alignItems: 'center', justifyContent: 'center', gap: 6 },
  titlePlace: { flex: 1, height: 'auto', minHeight: 44 },
  title: { fontSize: 25 },
  reminder: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: theme.radius.card,
    backgroundColor: theme.background,
  },
  reminderText: { flex: 1 },
  rules: { alignSelf: 'center' },
  rulesText: { textDecorationLine: 'underline' },
  button: { marginVertical: 14 },
});
