import sleepingFace from 'fluentui-emoji/icons/flat/sleeping-face.svg';
import sun from 'fluentui-emoji/icons/flat/sun.svg';
import watch from 'fluentui-emoji/icons/flat/watch.svg';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { trimAfterOneDecimal } from '@/core/format/numbers';
import { t } from '@/core/i18n/t';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { guardAnswers } from '@/navigation/secondTap';
import { Illustration } from '@/ui/images/Illustration';
import { CardButton } from '../cards/CardButton';
import { CardFrame, type CardProps } from '../cards/CardFrame';
import { cardIcons } from '../cards/cardIcons';
import { CardLink, CardNote, CardStrong, CardText, ErrorMessage } from '../cards/cardTexts';
import { MeetingDailyGoal } from '../cards/MeetingDailyGoal';
import { ReminderSwitch } from '../cards/ReminderSwitch';
import { useHomeMerovaStore } from '../store/HomeMerovaStore';
import { checkShouldShowSleepAutoSyncComponents, isSleepGoalMet } from './sleepState';
import { TimeInput } from './TimeInput';

export const SleepCard = observer(function SleepCard({ closeCard }: CardProps) {
  const store = useHomeMerovaStore();
  const { sleep, isWantToChangeHoursOfSleep, isShowingTodayData } = store;
  const sync = checkShouldShowSleepAutoSyncComponents(store.rootStore, store.sleepSyncDates);
  function enterByHand() {
    // "Save" may come up in the button's place, over hours that are saved already.
    guardAnswers();
    store.isWantToChangeHoursOfSleep = true;
  }

  function drawStep() {
    if (isWantToChangeHoursOfSleep) return <StepOneSetSleepDuration />;
    if (sleep.todayResult) {
      return <StepTwoGetResult onChange={isShowingTodayData && !sync.isSyncedToday ? enterByHand : undefined} />;
    }
    if (!sync.isConnectedToSmartWatch || !isShowingTodayData) return <StepOneSetSleepDuration />;
    const hasWatchReported = sync.isSyncedToday && sync.isLastUpdateFromSync;
    return <SmartWatchConnectedNotSyncedYet onEnterByHand={hasWatchReported ? undefined : enterByHand} />;
  }

  return (
    <CardFrame title={t('HomeMerova:sleepCard.title')} closeCard={closeCard}>
      {!!sleep.goalBonus && <MeetingDailyGoal icon={cardIcons.sleepCard} coin={sleep.goalBonus} />}
      {drawStep()}
      {sync.isConnectedToSmartWatch && isWantToChangeHoursOfSleep && (
        <CardNote>{t('SmartWatch:connected.text')}</CardNote>
      )}
      {store.featureFlags?.isV16Tester && !sync.isConnectedToSmartWatch && (
        <CardLink text={t('SmartWatch:connect.link')} onPress={() => navigate(routes.SMART_WATCH)} />
      )}
      <ReminderSwitch reminderType="sleep" />
    </CardFrame>
  );
});

const StepOneSetSleepDuration = observer(function StepOneSetSleepDuration() {
  const store = useHomeMerovaStore();
  const pick = (times: Partial<Pick<typeof store, 'sleepStartTime' | 'sleepEndTime'>>) =>
    Object.assign(store, times, { sleepInputError: null });
  const buttonText = store.featureFlags?.isVersion9Merova ? undefined : t('HomeMerova:sleepCard.timerPicker.button');
  return (
    <>
      <View style={styles.times}>
        <TimeInput
          text={t('HomeMerova:sleepCard.stepOne.text1')}
          picture={cardIcons.sleepCard}
          value={store.sleepStartTime}
          onChange={(sleepStartTime) => pick({ sleepStartTime })}
          buttonText={buttonText}
        />
        <TimeInput
          text={t('HomeMerova:sleepCard.stepOne.text2')}
          picture={sun}
          value={store.sleepEndTime}
          onChange={(sleepEndTime) => pick({ sleepEndTime })}
          buttonText={buttonText}
          testID="merovaWokeUpTime"
          testIdTimer="merovaWakeUpTimePicker"
        />
      </View>
      <ErrorMessage text={store.sleepInputError} testID="merovaSleepTabErr" />
      <CardButton
        text={t('HomeMerova:sleepCard.button')}
        isLoading={store.isSending}
        onPress={store.updateHoursOfSleep}
        testID="merovaSleepTabBtn"
      />
    </>
  );
});

const StepTwoGetResult = observer(function StepTwoGetResult({ onChange }: { onChange?: () => unknown }) {
  const { sleep } = useHomeMerovaStore();
  const { dailyGoal } = sleep;
  // Cut, so that a watch's 6.97 hours are not taken for a goal of 7.
  const todayResult = trimAfterOneDecimal(sleep.todayResult);
  return (
    <>
      <Illustration pictures={[sleepingFace, cardIcons.sleepCard]} size={104} />
      <CardText testID="hoursSleptToday">
        {t('HomeMerova:sleepCard.stepTwo.text1')}
        <CardStrong>{t('HomeMerova:sleepCard.stepTwo.sleepMoreThanDailyGoal.text2', { todayResult })}</CardStrong>
        {!!dailyGoal && t('HomeMerova:sleepCard.stepTwo.text3', { dailyGoal })}
      </CardText>
      {onChange && (
        <CardButton text={t('HomeMerova:sleepCard.changeButton')} onPress={onChange} testID="updateSleepAmountBtn" />
      )}
      {!!dailyGoal && (
        <CardNote>{t(`HomeMerova:sleepCard.stepTwo.text${isSleepGoalMet(sleep) ? 5 : 4}`, { dailyGoal })}</CardNote>
      )}
    </>
  );
});

function SmartWatchConnectedNotSyncedYet({ onEnterByHand }: { onEnterByHand?: () => unknown }) {
  return (
    <>
      <Illustration pictures={[watch, cardIcons.sleepCard]} size={104} />
      <CardText>{t('smartwatch:connected.sleep.hasntSynchronizedSleepToday')}</CardText>
      {onEnterByHand && (
        <CardLink
          text={t('HomeMerova:bmiCard.stepOneLastBmi.button.manual')}
          onPress={onEnterByHand}
          testID="updateSleepManually"
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  times: { alignSelf: 'stretch', flexDirection: 'row', gap: 12 },
});
