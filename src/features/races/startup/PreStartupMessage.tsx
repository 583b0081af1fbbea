/*
 * Shows a message between the start information and the final start screen. It starts nothing
 * itself: the button only moves on, and the heat's goal also appears in the header.
 */
import { t } from '@/core/i18n/t';
import { scale } from '@/editions/scale';
import { navigate } from '@/navigation/actions';
import type { ScreenProps } from '@/navigation/params';
import { routes } from '@/navigation/routes';
import { Illustration } from '@/ui/images/Illustration';
import { raceScenes } from '../look/raceAssets';
import { RaceButton } from '../look/RaceButton';
import { RaceBody, RaceScreen } from '../look/RaceScreen';
import { RaceText, MainTitle } from '../look/texts';

export function PreStartupMessage({ params }: ScreenProps<'RACE_STARTUP_PRE_MESSAGE'>) {
  // The parameters go on whole, because the final screen expects the same raceId and heatGoal.
  // Adding a field to StartupParams therefore needs no change here.
  const goOn = () => navigate(routes.RACE_STARTUP_FINAL, params);
  return (
    <RaceScreen isBack title={t('Halvren:Race:heat')} heatSteps={params.heatGoal}>
      <RaceBody
        isFestive
        footer={<RaceButton testID="preStartupButton" text={t('Halvren:Race:preStartup.button')} onPress={goOn} />}
      >
        <MainTitle role="heading">{t('Halvren:Race:preStartup.mainTitle')}</MainTitle>
        <RaceText fontSize={17}>{t('Halvren:Race:preStartup.secendoryTitle')}</RaceText>
        <Illustration pictures={raceScenes.vorrickMessage} size={scale(250)} style={{ marginVertical: 'auto' }} />
      </RaceBody>
    </RaceScreen>
  );
}
