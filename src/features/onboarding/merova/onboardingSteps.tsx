/*
 * Shows two explaining pages and leads out of the sign-up. Both are a `Step`, which lays the
 * shared title, the content and one button on a `MerovaPage`; a page adds its own pictures, its
 * texts and what the button does. The first opens the second, whose button calls
 * `finishOnboarding`: Android restarts the app at once, while iOS goes by way of the health-data
 * screen, which restarts it afterwards.
 */
import redHeart from 'fluentui-emoji/icons/flat/red-heart.svg';
import runningShoe from 'fluentui-emoji/icons/flat/running-shoe.svg';
import wrappedGift from 'fluentui-emoji/icons/flat/wrapped-gift.svg';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { getRootStore } from '@/core/rootStore';
import { MEROVA_LIGHT_BLUE } from '@/editions/colors';
import { verticalScale } from '@/editions/scale';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { isIos } from '@/platform/device';
import { restartApp } from '@/platform/restart';
import coin from '@/resources/pictures/coins/merova.svg';
import arrow from '@/resources/pictures/onboarding/arrow.svg';
import goalRing from '@/resources/pictures/onboarding/goal-ring.svg';
import { ContinueButtonMerova } from '@/ui/buttons/ContinueButtonMerova';
import { CommonImage } from '@/ui/images/CommonImage';
import { ServedPicture } from '@/ui/served/ServedPicture';
import { MerovaTitle, TextMedMerova, TitleBigMerova } from '@/ui/text/texts';
import { MerovaPage } from './MerovaPage';

/**
 * Worked out once, when the module loads. The ring is this size, and the served picture 1.2 times
 * as wide.
 */
const PICTURE_SIZE = verticalScale(180);

/** The first of the two pages that end the MEROVA sign-up: what the home's circles are. */
export function ScreenOnboardingMerovaStep1() {
  // The ring is laid absolutely over the whole square and so takes no room in its layout; the
  // shoe, at 40% of the side, is centred on the same square and drawn on top.
  return (
    <Step name="OnboardingMerovaStep1" onContinue={() => navigate(routes.ONBOARDING_MEROVA_STEP_2)}>
      <View style={styles.donut}>
        <CommonImage
          source={goalRing}
          accessibilityLabel={t('OnboardingMerovaStep1:accessibility.text.bottom')}
          style={StyleSheet.absoluteFill}
        />
        <CommonImage source={runningShoe} width="40%" height="40%" />
      </View>
      <CommonImage source={arrow} width={52} height={68} />
      <MerovaTitle fontSize={20}>{t('OnboardingMerovaStep1:text.bottom')}</MerovaTitle>
    </Step>
  );
}

/** A restart leads the new member to the home. There Android asks for the steps; iOS must be asked before. */
function finishOnboarding() {
  if (!isIos()) return restartApp();
  // Read at the press and outside any component, so `getRootStore` is used here and not the hook.
  const { isUnderage } = getRootStore().userInfoStore;
  // `isRestartApp` makes `allowHealthData` restart rather than go back to these pages, and
  // `isFromLogin` keeps `holdStack` from resetting the stack.
  navigate(routes.ALLOW_PERMISSIONS, { isRestartApp: true, isFromLogin: true, isUnderage });
}

/** The second page: what reaching a goal brings. */
export function ScreenOnboardingMerovaStep2() {
  return (
    <Step isLast name="OnboardingMerovaStep2" onContinue={finishOnboarding}>
      <ServedPicture
        name="merovaOnboarding"
        standIn={[wrappedGift, coin, redHeart]}
        width={PICTURE_SIZE * 1.2}
        accessibilityLabel={t('OnboardingMerovaStep2:accessibility.image.label')}
      />
      <MerovaTitle fontSize={20}>{t('OnboardingMerovaStep2:text.bottom.1')}</MerovaTitle>
      <View style={styles.lines}>
        <TextMedMerova isCentered>{t('OnboardingMerovaStep2:text.bottom.2')}</TextMedMerova>
        <TextMedMerova isCentered>{t('OnboardingMerovaStep2:text.bottom.3')}</TextMedMerova>
      </View>
    </Step>
  );
}

interface StepProps extends PropsWithChildren {
  /** The namespace of its texts, and its button's test id. */
  name: 'OnboardingMerovaStep1' | 'OnboardingMerovaStep2';
  onContinue: () => void;
  /**
   * Set on the page whose button ends the sign-up; it reaches the button as `isFinal`.
   */
  isLast?: boolean;
}

/**
 * The title comes from the `OnboardingMerovaStep1` namespace on both pages; the button's text and
 * label follow `name`, as in `OnboardingMerovaStep2:text.button`.
 */
function Step({ name, onContinue, isLast, children }: StepProps) {
  return (
    <MerovaPage
      statusBarColor={MEROVA_LIGHT_BLUE}
      header={<TitleBigMerova role="heading">{t('OnboardingMerovaStep1:text.top')}</TitleBigMerova>}
      buttons={
        <ContinueButtonMerova
          testID={name}
          isFinal={isLast}
          text={t(`${name}:text.button`)}
          accessibilityLabel={t(`${name}:accessibility.text.button`)}
          onPress={onContinue}
        />
      }
    >
      {children}
    </MerovaPage>
  );
}

const styles = StyleSheet.create({
  donut: { width: PICTURE_SIZE, height: PICTURE_SIZE, alignItems: 'center', justifyContent: 'center' },
  lines: { gap: 8 },
});
