import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { t } from '@/core/i18n/t';
import { readableOnWhite } from '@/editions/contrast';
import { FONT_EXTRA } from '@/editions/fonts';
import { getScreenDimensions } from '@/editions/scale';
import { theme } from '@/editions/theme';
import type { ScreenProps } from '@/navigation/params';
import { createText } from '@/ui/text/createText';
import { TextRegular } from '@/ui/text/texts';
import { CrossPlatformStatusBar } from '@/ui/topBar/CrossPlatformStatusBar';
import { useMainColor } from '@/ui/useMainColor';
import { ImagesAndBubbleWithButton } from './ImagesAndBubbleWithButton';
import { reportTourProgress } from './reportTourProgress';
import { STEP_ONE } from './steps';

const IS_SHORT = getScreenDimensions().height < 750;

const Heading = createText({ fontFamily: FONT_EXTRA, fontSize: 50, isUnscaled: true, textAlign: 'center' });

/** The welcome before the home's tour. However it is left, the tour starts. */
export const ScreenOnboardingSelfService = observer(function ScreenOnboardingSelfService({
  params,
}: ScreenProps<'ONBOARDING_SELF_SERVICE'>) {
  const [{ isFeaturesOnlyPlan = false, onGoBack }] = useState(params);
  const mainColor = useMainColor();

  useEffect(
    () => () => {
      reportTourProgress({ step: STEP_ONE });
      onGoBack?.();
    },
    [onGoBack],
  );

  return (
    <ScrollView testID="tourIntro" style={styles.screen} contentContainerStyle={styles.content}>
      <CrossPlatformStatusBar backgroundColor={theme.surface} />
      <Heading role="heading" color={readableOnWhite(mainColor, theme.accentText)}>
        {t('SelfService:homeScreenAppTour.introScreen.heading')}
      </Heading>
      <TextRegular isCentered fontSize={17} color={theme.text} style={styles.description}>
        {t(
          isFeaturesOnlyPlan
            ? 'SelfService:homeScreenAppTour.introScreen.description.featuresOnly'
            : 'SelfService:homeScreenAppTour.introScreen.description',
        )}
      </TextRegular>
      <ImagesAndBubbleWithButton color={mainColor} isFeaturesOnlyPlan={isFeaturesOnlyPlan} />
    </ScrollView>
  );
});

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.surface },
  content: { flexGrow: 1, justifyContent: 'center', paddingTop: IS_SHORT ? 15 : 20, paddingBottom: 20 },
  description: { marginTop: IS_SHORT ? 10 : 20, marginBottom: 20, paddingHorizontal: 20 },
});
