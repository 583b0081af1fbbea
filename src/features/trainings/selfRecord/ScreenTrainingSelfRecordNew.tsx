/*
 * Builds the screen on which the user picks a challenge or a training to film. The provider wraps
 * everything, since the list, the tiles and the popups share one store. Body waits for the
 * allowance and passes it to Offers, which lists the challenges with the explanation above them
 * and the trainings below. A tap on a training goes to the store for a check, and what comes of it
 * appears through RecordingPopups.
 */
import trophy from 'fluentui-emoji/icons/flat/trophy.svg';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { analyticsEvents } from '@/core/analytics/analyticsEvents';
import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { t } from '@/core/i18n/t';
import { images } from '@/editions/pictures/images';
import { Base } from '@/ui/layout/Base';
import { List } from '@/ui/lists/List';
import { Popups } from '@/ui/overlay/Popups';
import { ServedPicture } from '@/ui/served/ServedPicture';
import { EmptyState, PictureDisc } from '@/ui/states/EmptyState';
import { LoadState } from '@/ui/states/LoadState';
import { CorvenaOrgCommonTopBar } from '@/ui/topBar/CorvenaOrgCommonTopBar';
import { CrossPlatformStatusBar } from '@/ui/topBar/CrossPlatformStatusBar';
import type { RecordingAllowance, WorkoutType } from '../contract';
import { ChallengeItem } from './ChallengeItem';
import { HowItWorks } from './HowItWorks';
import { RecordingPopups } from './RecordingPopups';
import { RewardDescription } from './RewardDescription';
import { SectionHeader } from './SectionHeader';
import { TrainingSelfRecordStoreProvider, useTrainingSelfRecordStore } from './StoreTrainingSelfRecord';
import { TrainingTiles } from './TrainingTiles';
import { describeTrainingTries } from './tries';
import { TriesDescription } from './TriesDescription';

/**
 * Stands in for the whole list when there is nothing to film. The two descriptions are separate
 * translations joined by a line break.
 */
function NoChallenges() {
  const texts = 'TrainingSelfRecordNew:Challenges.noCallenges';
  const description = `${t(`${texts}.description1`)}\n${t(`${texts}.description2`)}`;
  const picture = <ServedPicture name="trainingChallenge" standIn={<PictureDisc source={trophy} />} width={166} />;
  return <EmptyState testID="noChallenges" picture={picture} title={t(`${texts}.header`)} description={description} />;
}

/**
 * Kept outside Trainings so that its identity stays the same; a component created during render
 * would be mounted anew each time Trainings renders.
 */
const TrainingReward = ({ coins }: { coins: number }) => <RewardDescription isTraining coins={coins} />;

const Trainings = observer(function Trainings({ allowance }: { allowance: RecordingAllowance }) {
  const store = useTrainingSelfRecordStore();
  // No settings in the user's info means no trainings on offer. Offers applies the same test for
  // hasTrainings, so the explanation and this section agree.
  if (!store.recordedTrainingByUserParams) return null;

  function select(trainingType: WorkoutType) {
    // Counts the tap itself, before the store has checked whether the user may film, so taps that
    // end in a refusal are included.
    sendAnalyticsEvent(analyticsEvents.SELF_RECORD_TRAINING_CLICK, { trainingType });
    return store.selectWorkoutToRecord(trainingType);
  }

  return (
    <View testID="trainings" style={styles.trainings}>
      <SectionHeader role="heading">{t('TrainingSelfRecordNew:Trainings.header')}</SectionHeader>
      <TriesDescription {...describeTrainingTries(allowance, store.recordedTrainingByUserParams)} />
      <TrainingTiles titleOf={({ title }) => t(title)} Reward={TrainingReward} onPress={select} />
    </View>
  );
});

const Offers = observer(function Offers({ allowance }: { allowance: RecordingAllowance }) {
  const hasTrainings = Boolean(useTrainingSelfRecordStore().recordedTrainingByUserParams);
  const settings = allowance.recordedChallengesByUserParams;
  // Challenges count only when their settings exist. This also guarantees that settings.time can
  // be read in the header, which is drawn only when challenges is set.
  const challenges = settings && allowance.challenges;
  // The empty state needs all three: challenge settings, no challenges and no trainings. If
  // trainings are on offer, the list is drawn for the sake of its header and footer.
  if (settings && !challenges && !hasTrainings) return <NoChallenges />;

  // One challenge takes the singular title and three take the plural one. Without challenges the
  // value is not used, because the header is left out.
  const title = challenges?.length === 1 ? 'titleOneChallenge' : 'titleManyChallenges';
  return (
    <List
      data={challenges}
      keyExtractor={({ challengeId }) => String(challengeId)}
      renderItem={({ item }) => <ChallengeItem challenge={item} />}
      contentContainerStyle={styles.content}
      ListHeaderComponent={
        <View style={styles.header}>
          <HowItWorks hasTrainings={hasTrainings} />
          {challenges && (
            <SectionHeader role="heading">
              {t(`TrainingSelfRecordNew:Challenges.header.${title}`, { time: settings.time })}
            </SectionHeader>
          )}
        </View>
      }
      ListFooterComponent={<Trainings allowance={allowance} />}
    />
  );
});

/**
 * A component of its own because the store can be read only below the provider, which the screen
 * itself renders.
 */
function Body() {
  return (
    <LoadState load={useTrainingSelfRecordStore().load}>{(allowance) => <Offers allowance={allowance} />}</LoadState>
  );
}

/** Film a challenge or a training, and earn coins once a trainer approves it. */
export function ScreenTrainingSelfRecordNew() {
  // RecordingPopups gets no VideoSent here, so a sent video is announced by the notice from the
  // shared table.
  return (
    <TrainingSelfRecordStoreProvider>
      <Base>
        <CrossPlatformStatusBar />
        <CorvenaOrgCommonTopBar
          isBack
          BodyText={t('TrainingSelfRecordNew:TopBar.text')}
          image={<ServedPicture name="selfRecord" standIn={images.trainingSelfRecordNewIcon} width={33} />}
        />
        <Body />
        <Popups>
          <RecordingPopups />
        </Popups>
      </Base>
    </TrainingSelfRecordStoreProvider>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 20, paddingTop: 6, paddingBottom: 28 },
  header: { gap: 20 },
  trainings: { gap: 8, marginTop: 24 },
});
