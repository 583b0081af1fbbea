import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { LoadState } from '@/ui/states/LoadState';
import { Caption } from '@/ui/text/typography';
import { Score, StepsFigure } from '../figures';
import { useCompetitionsStore } from '../live/StoreCompetitions';
import { TitleWithRulesExplanation } from '../ranking/improvementRules';
import { SmartSentence } from './SmartSentence';
import { StatusFigure, StatusSheet } from './StatusSheet';

/** The user's own improvement: their average before the competition, and in it. */
export const MyPersonalStatusModal = observer(function MyPersonalStatusModal() {
  const store = useCompetitionsStore();
  if (!store.isPersonalStatusModalVisible) return null;
  const { competitionType, competitionData, floatingCardData, personalStatus } = store;
  const { name, userImageUrl } = store.rootStore.userInfoStore;
  const improvementLabel = t('corvenaOrg:personalStatusModal.status.improvements');

  return (
    <StatusSheet
      name={name}
      imageUrl={userImageUrl}
      editPicture={() => navigate(routes.EDIT_PERSONAL_DETAILS_AVATAR)}
      testID="personalStatusModal"
    >
      {!competitionData?.isFullSegment && <Caption isCentered>{competitionData?.myGroupName}</Caption>}
      <ScrollView bounces={false} contentContainerStyle={styles.body}>
        <LoadState load={personalStatus}>
          {({ startAvgSteps, avgStepsInCompetition, smartSentenceParams }) => (
            <>
              <View style={styles.figures}>
                <StatusFigure label={t('corvenaOrg:personalStatusModal.status.stepsBeforeCompetition')}>
                  <StepsFigure steps={startAvgSteps} size={20} />
                </StatusFigure>
                <StatusFigure label={t('corvenaOrg:personalStatusModal.status.currentSteps')}>
                  <StepsFigure steps={avgStepsInCompetition} size={20} />
                </StatusFigure>
                <StatusFigure
                  label={<TitleWithRulesExplanation label={improvementLabel} competitionType={competitionType} />}
                >
                  <Score competitionType={competitionType} steps={floatingCardData?.steps} size={20} />
                </StatusFigure>
              </View>
              <SmartSentence params={smartSentenceParams} />
            </>
          )}
        </LoadState>
      </ScrollView>
    </StatusSheet>
  );
});

const styles = StyleSheet.create({
  body: { gap: 20, minHeight: 180, paddingTop: 16 },
  figures: { flexDirection: 'row' },
});
