/*
 * Draws the card for recording intense activity as three steps: an introduction, a choice of
 * activity and the entry of its duration. The home store holds the current step, the chosen type,
 * the typed minutes and the error, so the steps share them without passing props. The pick goes
 * through pickActivityType, and the duration step reads the type back from the store and saves
 * with updateIntenseActivity.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { CommonImage } from '@/ui/images/CommonImage';
import { Illustration } from '@/ui/images/Illustration';
import { AmountInput } from '../cards/AmountInput';
import { CardButton } from '../cards/CardButton';
import { CardFrame, type CardProps } from '../cards/CardFrame';
import { cardSteps } from '../cards/cardTables';
import { CardNote, CardStrong, CardText, ErrorMessage } from '../cards/cardTexts';
import { type IntenseActivityType, intenseActivityTypes } from '../records';
import { useHomeMerovaStore } from '../store/HomeMerovaStore';
import { getTextAndImageByActivityType } from './activityTypes';
import { pickActivityType } from './intenseActivityState';
import { StepOneNew } from './StepOneNew';

/**
 * At most one step matches cardStepToShow; for another value the frame stays empty. Being an
 * observer, the card changes step as soon as the store does.
 */
export const IntenseActivityCard = observer(function IntenseActivityCard({ closeCard }: CardProps) {
  const { cardStepToShow } = useHomeMerovaStore();
  return (
    <CardFrame title={t('HomeMerova:intenseActivityCard.title')} closeCard={closeCard}>
      {cardStepToShow === cardSteps.STEP_ONE && <StepOneNew />}
      {cardStepToShow === cardSteps.STEP_TWO && <StepTwoPickActivityType />}
      {cardStepToShow === cardSteps.STEP_THREE && <StepThreePickActivityDuration />}
    </CardFrame>
  );
});

/**
 * The order of intenseActivityTypes is the order on screen, so a type added there gets its button
 * here, provided getTextAndImageByActivityType knows it.
 */
function StepTwoPickActivityType() {
  return (
    <>
      <CardText>{t('HomeMerova:intenseActivityCard.stepOneMain.text6')}</CardText>
      <View style={styles.grid}>
        {Object.values(intenseActivityTypes).map((type) => (
          <ActivityCard key={type} intenseActivityType={type} />
        ))}
      </View>
    </>
  );
}

/**
 * No observer is needed, as the store is merely handed on to pickActivityType and none of its
 * values are read while rendering.
 */
function ActivityCard({ intenseActivityType }: { intenseActivityType: IntenseActivityType }) {
  const store = useHomeMerovaStore();
  const { text, image } = getTextAndImageByActivityType(intenseActivityType);
  const pick = () => pickActivityType(store, intenseActivityType);
  return (
    <PlatformTouchable onPress={pick} testID={`activityType-${intenseActivityType}`} style={styles.activity}>
      <View style={styles.disc}>
        <CommonImage source={image} width={38} height={38} />
      </View>
      <CardText fontSize={12}>{text}</CardText>
    </PlatformTouchable>
  );
}

const StepThreePickActivityDuration = observer(function StepThreePickActivityDuration() {
  const store = useHomeMerovaStore();
  const { text, image } = getTextAndImageByActivityType(store.intenseActivityType);
  // The goal is missing while intenseActivity is. The !! below hides the note then, and for a goal
  // of 0 it also keeps React Native from being given a bare 0 outside a text element.
  const weeklyGoal = store.intenseActivity?.weeklyGoal;

  // Typing removes the error about the previous entry. The minutes stay the string that was typed,
  // up to four characters such as '1500', so turning them into a number is left to the saving
  // side.
  function type(minutes: string) {
    store.intenseActivityInputError = null;
    store.intenseActivityDuration = minutes;
  }

  // The save button passes no minutes: updateIntenseActivity has to take them from the store. It
  // is handed over detached, so it must not depend on being called as
  // store.updateIntenseActivity().
  return (
    <>
      <CardText>{t('HomeMerova:intenseActivityCard.stepThreePickActivity.title')}</CardText>
      <View>
        <Illustration pictures={[image]} size={92} />
        <CardStrong>{text}</CardStrong>
      </View>
      <AmountInput
        value={store.intenseActivityDuration}
        onChangeText={type}
        maxLength={4}
        unit={t('HomeMerova:intenseActivityCard.stepThreePickActivityDuration.input')}
        accessibilityLabel={t('HomeMerova:AccessibilityMerovaMerovaTabBarComponent:ActivitiesCardstepThreeInput')}
        testID="activityDurationInput"
      />
      <ErrorMessage text={store.intenseActivityInputError} />
      {!!weeklyGoal && (
        <CardNote>{t('HomeMerova:intenseActivityCard.stepThreePickActivityDuration.text', { weeklyGoal })}</CardNote>
      )}
      <CardButton
        text={t('HomeMerova:intenseActivityCard.stepThreePickActivityDuration.button')}
        isLoading={store.isSending}
        onPress={store.updateIntenseActivity}
        testID="activitySaveBtn"
      />
    </>
  );
});

/**
 * A width of 25% puts four activities in a row. The disc is a 38 wide picture plus 11 of padding
 * on both sides, 60 in all, so a radius of 30 makes it a full circle; change one of these and the
 * others must follow.
 */
const styles = StyleSheet.create({
  grid: { alignSelf: 'stretch', flexDirection: 'row', flexWrap: 'wrap', rowGap: 16 },
  activity: { width: '25%', alignItems: 'center', gap: 6 },
  disc: { padding: 11, borderRadius: 30, backgroundColor: theme.tint },
});
