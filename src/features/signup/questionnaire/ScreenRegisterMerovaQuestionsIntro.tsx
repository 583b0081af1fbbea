/*
 * Introduces the questionnaire and starts it. Pressing the button opens step 1 with the sign-up
 * record gathered so far and with an empty object, `answered`, that the steps fill in as they go.
 * Nothing is asked or validated here, and the rest is a fixed layout of translated texts and
 * pictures.
 */
import confettiBall from 'fluentui-emoji/icons/flat/confetti-ball.svg';
import personCartwheeling from 'fluentui-emoji/icons/flat/person-cartwheeling-default.svg';
import redHeart from 'fluentui-emoji/icons/flat/red-heart.svg';
import { useState } from 'react';
import { View } from 'react-native';
import { t } from '@/core/i18n/t';
import { verticalScale } from '@/editions/scale';
import { theme } from '@/editions/theme';
import { MerovaPage } from '@/features/onboarding/merova/MerovaPage';
import { navigate } from '@/navigation/actions';
import type { ScreenProps } from '@/navigation/params';
import { routes } from '@/navigation/routes';
import { ContinueButtonMerova } from '@/ui/buttons/ContinueButtonMerova';
import { Illustration } from '@/ui/images/Illustration';
import { Logo } from '@/ui/images/Logo';
import { TextMedMerova, TitleBigMerova } from '@/ui/text/texts';

export function ScreenRegisterMerovaQuestionsIntro({ params }: ScreenProps<'REGISTER_MEROVA_QUESTIONS_INTRO'>) {
  // State keeps this one object for as long as the screen is mounted. The steps write into it
  // directly, so no setter is needed, and someone who comes back here and starts again finds the
  // earlier answers. A new object on every render would lose them.
  const [answered] = useState({});
  // Builds a new record and leaves the params untouched. `orgLoginInfo` is spread last, so its
  // fields win where both have the same name; if either is undefined, it adds nothing.
  const start = () =>
    navigate(routes.REGISTER_MEROVA_STEP_1, {
      registrationWizardInfo: { ...params.registrationWizardInfo, ...params.orgLoginInfo },
      answered,
    });

  // Both picture groups are `accessible` with one label, so a screen reader announces each as a
  // single image.
  return (
    <MerovaPage
      header={
        <View accessible role="img" aria-label={t('MerovaIcon:Accessibility.label')}>
          <Logo height={40} />
        </View>
      }
      buttons={
        <>
          <ContinueButtonMerova
            text={t('RegisterMerovaQuestionsIntro.button.text')}
            accessibilityLabel={t('RegisterMerovaQuestionsIntro.button.accessibility')}
            testID="registerMerovaQuestionsInto"
            onPress={start}
          />
          <TextMedMerova isCentered fontSize={14} color={theme.textMuted}>
            {t('RegisterMerovaQuestionsIntro.underButton.text')}
          </TextMedMerova>
        </>
      }
    >
      <View accessible role="img" aria-label={t('RegisterMerovaQuestionsIntro:accessibility.image.label')}>
        <Illustration pictures={[personCartwheeling, confettiBall, redHeart]} size={verticalScale(150)} />
      </View>
      <TitleBigMerova role="heading">{t('RegisterMerovaQuestionsIntro.title.text')}</TitleBigMerova>
      <TextMedMerova isCentered>{t('RegisterMerovaQuestionsIntro.explanation.text.1')}</TextMedMerova>
      <View>
        <TextMedMerova isCentered>{t('RegisterMerovaQuestionsIntro.explanation.text.2')}</TextMedMerova>
        <TextMedMerova isCentered style={{ fontFamily: theme.fonts.bold }}>
          {t('RegisterMerovaQuestionsIntro.explanation.text.3')}
        </TextMedMerova>
      </View>
    </MerovaPage>
  );
}
