/*
 * Builds the approval screen around the version of the rules that knows challenges. Instead of a
 * choice of kinds it shows the picture and title of what was filmed, and a press opens the full
 * instructions in a popup. The name, picture and popup all draw on the one video in the store, so
 * they change together when the next one loads. Whether the popup is open is local state, unknown
 * to the store.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { Base } from '@/ui/layout/Base';
import { TitleBig } from '@/ui/text/texts';
import { CorvenaOrgCommonTopBar } from '@/ui/topBar/CorvenaOrgCommonTopBar';
import { CrossPlatformStatusBar } from '@/ui/topBar/CrossPlatformStatusBar';
import { TrainingDescriptionPopup } from '../TrainingDescriptionPopup';
import { TrainingPicture } from '../TrainingPicture';
import { describeTraining } from '../workouts';
import { ApprovalBody } from './ApprovalBody';
import { approvalWithChallenges } from './approvalVersions';
import { TrainingApprovalStoreProvider, useTrainingApprovalStore } from './StoreTrainingApproval';

/** What the video was filmed for. A press shows the instructions that the user got. */
const TrainingName = observer(function TrainingName() {
  // With no video in the store the three values are undefined, and the empty object keeps the
  // destructuring from throwing.
  const { trainingType, challengeDetails, maxVideoLength } = useTrainingApprovalStore().video ?? {};
  const [isShowTrainingDescriptionPopup, setIsShown] = useState(false);
  const { title } = describeTraining(trainingType, challengeDetails);
  // The popup is mounted only while it is open. It gets no press handler of its own, so its button
  // closes it just as the close icon does.
  return (
    <>
      <PlatformTouchable testID="trainingName" onPress={() => setIsShown(true)} style={styles.subject}>
        <TrainingPicture trainingType={trainingType} challenge={challengeDetails} width={96} />
        <TitleBig isCentered fontSize={20} color={theme.text} style={styles.name}>
          {title}
        </TitleBig>
      </PlatformTouchable>
      {isShowTrainingDescriptionPopup && (
        <TrainingDescriptionPopup
          testID="trainingDescriptionPopup"
          trainingType={trainingType}
          challenge={challengeDetails}
          maxVideoLength={maxVideoLength}
          buttonText={t('TrainingApproveNew:TrainingDesciptionPopup.button')}
          onClose={() => setIsShown(false)}
        />
      )}
    </>
  );
});

/** A trainer judges the videos of trainings and challenges. */
export function ScreenTrainingApprovalNew() {
  return (
    <TrainingApprovalStoreProvider version={approvalWithChallenges}>
      <Base>
        <CrossPlatformStatusBar />
        <CorvenaOrgCommonTopBar isBack BodyText={t('TrainingApproveNew:topBar.title')} />
        <ApprovalBody>
          <TrainingName />
        </ApprovalBody>
      </Base>
    </TrainingApprovalStoreProvider>
  );
}

/**
 * The underline is what tells the trainer that the title can be pressed.
 */
const styles = StyleSheet.create({
  subject: { alignItems: 'center', gap: 8, paddingVertical: 8 },
  name: { textDecorationLine: 'underline' },
});
