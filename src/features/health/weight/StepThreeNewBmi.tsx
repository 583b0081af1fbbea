import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { DAY_FULL_DATE_SLASH } from '@/core/format/datePatterns';
import { formatDate } from '@/core/format/dates';
import { t } from '@/core/i18n/t';
import { toTenths } from '@/core/math';
import { BmiScale } from '../bmi/BmiScale';
import { CardButton } from '../cards/CardButton';
import { CardNote, CardStrong, CardText } from '../cards/cardTexts';
import { useHomeMerovaStore } from '../store/HomeMerovaStore';
import { checkShouldShowBmiAutoSyncComponents, isThisWeek } from './scaleRules';

/** This week's weighing, and where it came from. */
export const StepThreeNewBmi = observer(function StepThreeNewBmi() {
  const { bmi, rootStore } = useHomeMerovaStore();
  const { lastSyncWithSmartScale, lastSyncWithMiScale, lastManualWeightInputDate = 0 } = rootStore.userInfoStore;
  const userBmi = toTenths(bmi.todayResult ?? 0);
  const isFromMiScale = checkShouldShowBmiAutoSyncComponents(lastSyncWithMiScale, lastManualWeightInputDate);
  return (
    <>
      {!!lastSyncWithSmartScale && !!bmi.weight && lastManualWeightInputDate <= lastSyncWithSmartScale && (
        <LastSyncRow weight={bmi.weight} time={lastSyncWithSmartScale} />
      )}
      {!!userBmi && (
        <CardText>
          {t('HomeMerova:bmiCard.stepThreeNewBmi.text1')}
          <CardStrong>{t('HomeMerova:bmiCard.stepThreeNewBmi.text2', { userBmi })}</CardStrong>
        </CardText>
      )}
      <BmiScale bmi={userBmi} />
      <CardNote fontSize={13}>
        {t(`HomeMerova:bmiCard.stepThreeNewBmi.text3.${isFromMiScale ? 'connected' : 'notConnected'}`)}
      </CardNote>
      {!isThisWeek(lastSyncWithMiScale) && (
        <CardButton disabled text={t('HomeMerova:bmiCard.stepThreeNewBmi.locked')} testID="merovaBmiDisabledBtn" />
      )}
    </>
  );
});

function LastSyncRow({ weight, time }: { weight: number; time: number }) {
  return (
    <View>
      <CardNote>{t('HomeMerova:bmiCard.stepThreeNewBmi.lastSyncRow.1')}</CardNote>
      <CardNote fontSize={12}>
        <CardStrong>{toTenths(weight)}</CardStrong>
        <CardStrong fontSize={14}>{t('HomeMerova:bmiCard.stepThreeNewBmi.lastSyncRow.2')}</CardStrong>
        {` (${formatDate(time, DAY_FULL_DATE_SLASH)})`}
      </CardNote>
    </View>
  );
}
