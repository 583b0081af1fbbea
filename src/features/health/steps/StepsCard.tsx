import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { formatSteps } from '@/core/format/numbers';
import { t } from '@/core/i18n/t';
import { MissingIphoneSteps } from '@/features/steps/access/MissingIphoneSteps';
import { Illustration } from '@/ui/images/Illustration';
import { CardFrame, type CardProps } from '../cards/CardFrame';
import { cardIcons } from '../cards/cardIcons';
import { CardNote, CardStrong, CardText } from '../cards/cardTexts';
import { MeetingDailyGoal } from '../cards/MeetingDailyGoal';
import { ReminderSwitch } from '../cards/ReminderSwitch';
import type { StepsRecord } from '../records';
import { useHomeMerovaStore } from '../store/HomeMerovaStore';

const DAILY_GOAL_COINS = 30;

export const StepsCard = observer(function StepsCard({ closeCard }: CardProps) {
  const { steps, isSyncingSteps, isShowingTodayData } = useHomeMerovaStore();
  const settledSteps = isSyncingSteps ? undefined : steps;
  return (
    <CardFrame title={t('HomeMerova:stepsCard.title')} closeCard={closeCard}>
      <MeetingDailyGoal icon={cardIcons.stepsCard} coin={DAILY_GOAL_COINS} />
      <Illustration pictures={[cardIcons.stepsCard]} size={104} />
      {isSyncingSteps && isShowingTodayData && <CardNote>{t('HomeMerova:stepsCard.syncingText')}</CardNote>}
      {(settledSteps || !isShowingTodayData) && <CurrentSteps {...steps} />}
      {settledSteps && <StepsLeft {...settledSteps} />}
      {isShowingTodayData && settledSteps?.todayResult === 0 && <MissingIphoneSteps />}
      <ReminderSwitch reminderType="steps" />
    </CardFrame>
  );
});

function CurrentSteps({ todayResult, dailyGoal }: StepsRecord) {
  if (todayResult == null) return null;
  return (
    <View>
      <CardText>
        {t('HomeMerova:stepsCard.text1')}
        <CardStrong>{t('HomeMerova:stepsCard.text2', { todayResult: formatSteps(todayResult) })}</CardStrong>
        {t('HomeMerova:stepsCard.text4.1', { count: formatSteps(todayResult) })}
      </CardText>
      {!!dailyGoal && (
        <CardText>
          {t('HomeMerova:stepsCard.text4.2')}
          <CardStrong>{t('HomeMerova:stepsCard.text3', { dailyGoal: formatSteps(dailyGoal) })}</CardStrong>
        </CardText>
      )}
    </View>
  );
}

function StepsLeft({ todayResult, dailyGoal }: StepsRecord) {
  if (todayResult == null || !dailyGoal) return null;
  const stepsLeft = dailyGoal - todayResult;
  if (stepsLeft > 0)
    return <CardNote>{t('HomeMerova:stepsCard.text5', { stepsLeft: formatSteps(stepsLeft) })}</CardNote>;
  return (
    <CardNote>
      <CardStrong fontSize={14}>{t('HomeMerova:stepsCard.text6a')}</CardStrong>
      {t('HomeMerova:stepsCard.text6b')}
    </CardNote>
  );
}
