/*
 * Shows the BMI card as one of three steps, picked by the store's cardStepToShow: the last BMI, a
 * field for typing a weight, and the new BMI. Step one leads to the field through beginEntry, or
 * straight to step three if there was a weigh-in this week. The typed text, its error and the busy
 * flag live in the store, so the step components pass nothing to each other.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { t } from '@/core/i18n/t';
import { LOG_LEVEL_INFO, sendLog } from '@/core/logging/log';
import { toTenths } from '@/core/math';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { BmiScale } from '../bmi/BmiScale';
import { AmountInput } from '../cards/AmountInput';
import { CardButton } from '../cards/CardButton';
import { CardFrame, type CardProps } from '../cards/CardFrame';
import { cardIcons } from '../cards/cardIcons';
import { cardSteps } from '../cards/cardTables';
import { CardLink, CardNote, CardStrong, CardText, ErrorMessage, linkStyle } from '../cards/cardTexts';
import { MeetingDailyGoal } from '../cards/MeetingDailyGoal';
import { useHomeMerovaStore } from '../store/HomeMerovaStore';
import { beginEntry } from '../store/sendMeasurement';
import { isThisWeek, isUsingSmartScale } from './scaleRules';
import { StepThreeNewBmi } from './StepThreeNewBmi';

/**
 * These two amounts are only displayed here; what a measurement really pays comes with the
 * server's answer.
 */
const MANUAL_COINS = 50;
const SMART_SCALE_COINS = 100;

export const BmiCard = observer(function BmiCard({ closeCard }: CardProps) {
  const { cardStepToShow, rootStore, featureFlags } = useHomeMerovaStore();
  const { userId } = rootStore.userInfoStore;
  // Logs on opening, and again when the user changes or featureFlags becomes a different object,
  // since effects compare dependencies by identity.
  useEffect(() => sendLog('BMI Feature Flags', userId, { featureFlags }, LOG_LEVEL_INFO), [userId, featureFlags]);

  // The goal line stays above whichever step is open. A step value outside these three would leave
  // the card with only its title and goal.
  return (
    <CardFrame title={t('HomeMerova:bmiCard.title')} closeCard={closeCard}>
      <MeetingDailyGoalBmi />
      {cardStepToShow === cardSteps.STEP_ONE && <StepOneLastBmi />}
      {cardStepToShow === cardSteps.STEP_TWO && <StepTwoWeightInput />}
      {cardStepToShow === cardSteps.STEP_THREE && <StepThreeNewBmi />}
    </CardFrame>
  );
});

const MeetingDailyGoalBmi = observer(function MeetingDailyGoalBmi() {
  const { cardStepToShow, rootStore } = useHomeMerovaStore();
  const icon = cardIcons.bmiCard;
  // Typing a weight earns the manual amount even for someone with a smart scale, so step two
  // always shows 50. Such a user sees 100 on step one, 50 while typing, and 100 again on step
  // three.
  if (cardStepToShow === cardSteps.STEP_TWO || !isUsingSmartScale(rootStore.userInfoStore)) {
    return (
      <MeetingDailyGoal text={t('HomeMerova:cards.meetingDailyGoal.weeklyGoal')} icon={icon} coin={MANUAL_COINS} />
    );
  }
  return (
    <>
      <MeetingDailyGoal
        text={t('HomeMerova:cards.meetingDailyGoal.syncSmartScale')}
        icon={icon}
        coin={SMART_SCALE_COINS}
      />
      <CardNote fontSize={12} marginTop={-12}>
        {t('HomeMerova:bmiCard.stepOneLastBmi.meetingGoal.note')}
      </CardNote>
    </>
  );
});

/**
 * Users of a smart scale get a second goal line with the manual 50 coins and a mere link to
 * typing, below the 100 at the top of the card. Everyone else gets a full button.
 */
const StepOneLastBmi = observer(function StepOneLastBmi() {
  const store = useHomeMerovaStore();
  const user = store.rootStore.userInfoStore;
  // A missing result counts as 0, and 0 is falsy: the text for an empty BMI appears, while the
  // scale below is still drawn with that number.
  const userBmi = toTenths(store.bmi.todayResult ?? 0);
  // Either a typed weight or a synced one counts. The link to step three also needs today's
  // figures on screen, so paging to another day hides it.
  const hasWeighedIn = isThisWeek(user.lastManualWeightInputDate) || isThisWeek(user.lastSyncWithSmartScale);
  // May leave the card on step one: beginEntry turns to step two only for today. On another day it
  // shows a toast, and if the day has ended the home loads anew.
  const enterWeight = () => beginEntry(store);

  return (
    <>
      {userBmi ? (
        <CardText>
          {t('HomeMerova:bmiCard.stepOneLastBmi.text1')}
          <CardStrong>{t('HomeMerova:bmiCard.stepOneLastBmi.text2', { userBmi })}</CardStrong>
        </CardText>
      ) : (
        <CardText>{t('HomeMerova:bmiCard.stepOneLastBmi.emptyBmi.text')}</CardText>
      )}
      <BmiScale bmi={userBmi} />
      {isUsingSmartScale(user) ? (
        <>
          <MeetingDailyGoal
            text={t('HomeMerova:bmiCard.stepOneLastBmi.meetingGoal.manual')}
            icon={cardIcons.bmiCard}
            coin={MANUAL_COINS}
          />
          <CardLink text={t('HomeMerova:bmiCard.stepOneLastBmi.button.manual')} onPress={enterWeight} />
        </>
      ) : (
        <CardButton
          text={t('HomeMerova:bmiCard.stepOneLastBmi.button')}
          onPress={enterWeight}
          testID="merovaBmiEnabledBtn"
        />
      )}
      {hasWeighedIn && store.isShowingTodayData && (
        <CardLink
          text={t('HomeMerova:bmiCard.stepOneLastBmi.thisWeek')}
          onPress={() => (store.cardStepToShow = cardSteps.STEP_THREE)}
          testID="bmiThisWeek"
        />
      )}
    </>
  );
});

const StepTwoWeightInput = observer(function StepTwoWeightInput() {
  const store = useHomeMerovaStore();
  // One sync at any time is enough, however long ago; it only hides the hint about connecting a
  // scale.
  const hasScale = Boolean(store.rootStore.userInfoStore.lastSyncWithSmartScale);

  // An error belongs to the text it was raised for, so the first edit clears it. The weight is
  // kept as typed, not as a number, so a half-finished "72." survives; the limit of five
  // characters leaves room for "102.5".
  function type(text: string) {
    store.userWeightInputError = null;
    store.userWeight = text;
  }

  // updateUserBmi is handed over as a bare function, so it must work without being called on the
  // store.
  return (
    <>
      <CardText>{t('HomeMerova:bmiCard.stepTwoWeightInput.text1')}</CardText>
      <AmountInput
        value={store.userWeight}
        onChangeText={type}
        maxLength={5}
        unit={t('HomeMerova:bmiCard.stepTwoWeightInput.text2')}
        accessibilityLabel={t('HomeMerova:accessibility.bmiCard.stepTwoWeightInput.text3')}
        testID="bmiWeightInput"
      />
      <ErrorMessage text={store.userWeightInputError} testID="bmiWeightInputErr" />
      <CardButton
        text={t('HomeMerova:bmiCard.stepTwoWeightInput.button')}
        isLoading={store.isSending}
        onPress={store.updateUserBmi}
        testID="bmiSaveWeightInputBtn"
      />
      {!hasScale && store.featureFlags?.isVersion8Merova && <SmartScaleBottomMsg />}
    </>
  );
});

/**
 * The inner note alone has the onPress, so only the first phrase opens the scale's screen; the
 * rest is plain text that follows it.
 */
function SmartScaleBottomMsg() {
  return (
    <CardNote fontSize={13}>
      <CardNote role="link" fontSize={13} style={linkStyle} onPress={() => navigate(routes.SCALE_XIAOMI)}>
        {t('HomeMerova:bmiCard.stepTwoWeightInput.smartScaleCoinsMsg.notConnected.bottom.1')}
      </CardNote>
      {t('HomeMerova:bmiCard.stepTwoWeightInput.smartScaleCoinsMsg.notConnected.bottom.2')}
    </CardNote>
  );
}
