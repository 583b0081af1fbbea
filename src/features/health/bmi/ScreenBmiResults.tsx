/*
 * Shows the result of a BMI entry: the bonus banner, the figure with its band, the scale, and the
 * history below. The BMI and the bonus both arrive as route params, while the history comes from
 * the store provided here. Going back leads to the home screen instead of the form that was just
 * sent.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { toTenths } from '@/core/math';
import { theme } from '@/editions/theme';
import type { ScreenProps } from '@/navigation/params';
import { navigateToHomeNew } from '@/navigation/shortcuts';
import { Card } from '@/ui/cards/Card';
import { ScreenRoot } from '@/ui/layout/ScreenRoot';
import { CrossPlatformStatusBar } from '@/ui/topBar/CrossPlatformStatusBar';
import { HeadLine } from '@/ui/topBar/HeadLine';
import { TopBar } from '@/ui/topBar/TopBar';
import { CardNote, CardStrong } from '../cards/cardTexts';
import { getBmiBand } from './bmiBands';
import { BMIBanner } from './BMIBanner';
import { BmiHistory } from './BmiHistory';
import { getBmiScore } from './bmiInputs';
import { BmiScale } from './BmiScale';
import { BmiResultsStoreProvider } from './StoreBmiResults';

/**
 * All params other than the BMI are handed to the banner as the bonus.
 */
export function ScreenBmiResults({ params: { userBMI = '', ...bonus } }: ScreenProps<'BMI_RESULTS'>) {
  // Accepts a number or a text: "24.36" gives 24.36. A missing BMI becomes an empty text and so
  // NaN, which leaves out the figure and its band, while the card and the history stay.
  const bmi = Number.parseFloat(String(userBMI));
  // The figure keeps one decimal even for whole numbers, so 24 reads 24.0. The scale speaks the
  // rounded BMI, but its mark stands at the value from getBmiScore, which is worked out
  // separately.
  return (
    <BmiResultsStoreProvider>
      <ScreenRoot>
        <CrossPlatformStatusBar />
        <TopBar
          isBack
          onBackPressed={navigateToHomeNew}
          testIdBack="bmiResultsBackBtn"
          center={<HeadLine>{t('BmiResults:topbar.title')}</HeadLine>}
        />
        <BMIBanner {...bonus} />
        <ScrollView style={styles.page} contentContainerStyle={styles.content}>
          <Card style={styles.result}>
            {!Number.isNaN(bmi) && (
              <View>
                <CardNote fontSize={15}>{t('BmiResults:yourBmi')}</CardNote>
                <CardStrong fontSize={44} color={theme.accentText}>
                  {bmi.toFixed(1)}
                </CardStrong>
                <CardStrong>{t(getBmiBand(bmi).labelKey)}</CardStrong>
              </View>
            )}
            <BmiScale bmi={toTenths(bmi)} markedBmi={getBmiScore(bmi)} />
          </Card>
          <BmiHistory />
        </ScrollView>
      </ScreenRoot>
    </BmiResultsStoreProvider>
  );
}

/**
 * The page colour belongs to the scroll view, so it also fills the space below short content.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: theme.background },
  content: { gap: 16, padding: 16 },
  result: { gap: 8 },
});
