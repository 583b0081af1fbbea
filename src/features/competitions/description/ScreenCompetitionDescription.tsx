import handshake from 'fluentui-emoji/icons/flat/handshake.svg';
import personRunning from 'fluentui-emoji/icons/flat/person-running-default.svg';
import personWalking from 'fluentui-emoji/icons/flat/person-walking-default.svg';
import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, View } from 'react-native';
import { analyticsEvents } from '@/core/analytics/analyticsEvents';
import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { t, type TextKey } from '@/core/i18n/t';
import { openWebLink } from '@/core/links/openLink';
import { getRootStore, useRootStore } from '@/core/rootStore';
import { images } from '@/editions/pictures/images';
import { theme } from '@/editions/theme';
import type { ScreenProps } from '@/navigation/params';
import { navigateToHomeNew } from '@/navigation/shortcuts';
import { settings } from '@/platform/settings';
import { CorvenaOrgButton } from '@/ui/buttons/CorvenaOrgButton';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { CommonImage } from '@/ui/images/CommonImage';
import { getLtrRow } from '@/ui/layout/ltrRow';
import { ScreenRoot } from '@/ui/layout/ScreenRoot';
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

const RELATIONS: Record<number, { subTitle: TextKey; picture: number }> = {
  [relationParticipantsTypes.GROUP_VS_GROUP]: {
    subTitle: 'corvenaOrg:CompetitionDescription:subTitle1',
    picture: images.groupIconCommunity,
  },
  [relationParticipantsTypes.USER_VS_SEGMENT]: {
    subTitle: 'corvenaOrg:CompetitionDescription:subTitle2',
    picture: personRunning,
  },
  [relationParticipantsTypes.USER_VS_GROUP]: {
    subTitle: 'corvenaOrg:CompetitionDescription:subTitle3',
    picture: personRunning,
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
          <View style={styles.reminder}>
            <CommonImage
              source={isOfType(competition.type, 'AVG_STEPS_BETWEEN_GROUPS') ? handshake : personWalking}
              width={44}
              height={44}
            />
            <Caption color={theme.text} style={styles.reminderText}>
              {t('corvenaOrg:CompetitionDescription:subBodyText')}
            </Caption>
          </View>
          {competition.showCompetitionsRules ? <CompetitionsRules competitionType={competition.type} /> : null}
        </ScrollView>
      )}
    </LoadState>
  );
}

const CompetitionDescHeader = observer(function CompetitionDescHeader(props: { relationParticipantsType?: number }) {
  const { segmentName } = useRootStore().userInfoStore;
  const relation = RELATIONS[Number(props.relationParticipantsType)];
  return (
    <View style={styles.block}>
      <View style={[styles.titleRow, getLtrRow()]}>
        <CommonImage source={images.trophy} width={42} height={42} />
        <Heading role="heading" color={theme.accentText} style={styles.title}>
          {t('corvenaOrg:CompetitionDescription:title')}
        </Heading>
        {relation && <CommonImage source={relation.picture} width={42} height={42} />}
      </View>
      {relation && <Strong isCentered>{t(relation.subTitle, { segmentName })}</Strong>}
    </View>
  );
});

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
  const { openCompetition } = useCompetitionStoreDescription();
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
  titleRow: { alignItems: 'center', justifyContent: 'center', gap: 12 },
  title: { fontSize: 27 },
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
