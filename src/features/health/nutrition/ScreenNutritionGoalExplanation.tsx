import redApple from 'fluentui-emoji/icons/flat/red-apple.svg';
import { ScrollView, StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import type { ScreenProps } from '@/navigation/params';
import { navigateToHomeNew } from '@/navigation/shortcuts';
import { MerovaButton } from '@/ui/buttons/MerovaButton';
import { Icon } from '@/ui/Icon';
import { Illustration } from '@/ui/images/Illustration';
import { ScreenRoot } from '@/ui/layout/ScreenRoot';
import { TextMedMerova } from '@/ui/text/texts';
import { cardIcons } from '../cards/cardIcons';
import { CardStrong, CardText } from '../cards/cardTexts';
import { CoinsText } from './CoinsText';
import { NutritionTopBar } from './NutritionTopBar';
import { BalancePlate } from './Plate';

const NUTRITION_TYPES = [1, 2, 3, 4, 5] as const;

export function ScreenNutritionGoalExplanation({ params }: ScreenProps<'NUTRITION_GOAL_EXPLANATION'>) {
  return (
    <ScreenRoot>
      <NutritionTopBar title={t('nutritionGoalExplanation:header')} />
      <ScrollView contentContainerStyle={styles.content}>
        {(params.isShowFirstTime || params.isFromNutritionHelpScreen) && <DescriptionPart1 />}
        <BalancePlate width={260} />
        <DescriptionPart2 />
        <MerovaButton
          isSmallerFontSize
          text={t('nutritionGoalExplanation:buttonText')}
          onPress={navigateToHomeNew}
          testID="nutritionExplanationDone"
        />
      </ScrollView>
    </ScreenRoot>
  );
}

function DescriptionPart1() {
  return (
    <View testID="nutritionIntroduction" style={styles.introduction}>
      <Illustration pictures={[cardIcons.nutritionCard, redApple]} size={120} />
      <View role="heading">
        <CardText fontSize={19}>{t('nutritionGoalExplanation:title')}</CardText>
        <CardStrong fontSize={21}>{t('nutritionGoalExplanation:titleBold')}</CardStrong>
      </View>
      <CardText fontSize={15}>{t('nutritionGoalExplanation:description1')}</CardText>
      <CardText fontSize={15}>{t('nutritionGoalExplanation:description2')}</CardText>
      <View>
        <View style={styles.steppers}>
          <CardText fontSize={15}>{t('nutritionGoalExplanation:text.1')}</CardText>
          <Icon name="add" size={22} style={styles.stepper} />
          <CardText fontSize={15}>{t('nutritionGoalExplanation:text.2')}</CardText>
          <Icon name="remove" size={22} style={styles.stepper} />
        </View>
        <CardText fontSize={15}>{t('nutritionGoalExplanation:text.3')}</CardText>
      </View>
      <CoinsText text={t('nutritionGoalExplanation:coinsRate.text')} />
    </View>
  );
}

function DescriptionPart2() {
  return (
    <View style={styles.types}>
      <CardStrong role="heading">{t('nutritionGoalExplanation:descriptionPart2.title')}</CardStrong>
      {NUTRITION_TYPES.map((number) => (
        <View key={number} style={styles.type}>
          <Icon name="checkmark-circle" size={22} color={theme.success} />
          <TextMedMerova fontSize={15} style={styles.typeText}>
            {t(`nutritionGoalExplanation:descriptionPart2.type${number}`)}
          </TextMedMerova>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 24, padding: 20, paddingBottom: 32 },
  introduction: { alignItems: 'center', gap: 14 },
  steppers: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center', gap: 6 },
  stepper: { width: 46, textAlign: 'center', borderWidth: 1, borderColor: theme.textMuted, borderRadius: 14 },
  types: { alignSelf: 'stretch', gap: 12 },
  type: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  typeText: { flex: 1 },
});
