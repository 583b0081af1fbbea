import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { t } from '@/core/i18n/t';
import { TEXT_WHITE } from '@/editions/colors';
import { getScreenDimensions } from '@/editions/scale';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { EditionPicture } from '@/ui/images/EditionPicture';
import { TOP_BAR_HEIGHT } from '@/ui/topBar/TopBarRow';
import { TransparentTopBar } from '@/ui/topBar/TransparentTopBar';
import { formatAvailableSteps } from '../deposit/formatAvailableSteps';
import { useStoreHome } from '../store/useStoreHome';
import { FigureText, RegularText } from './texts';

/** Sharing the app is inviting a friend to it. */
const modalHomeScreenSharePressed = () => navigate(routes.Referral);

/** A header's top row: the drawer button and those asked for beside it, the logo, and today's steps. */
export function Row(buttons: { isHelp?: boolean; isNotifications?: boolean; isHalvren?: boolean }) {
  return (
    <TransparentTopBar
      {...buttons}
      isHamburger
      onSharePress={modalHomeScreenSharePressed}
      tintColor={TEXT_WHITE}
      center={<EditionPicture name="topBarLogo" style={styles.logo} />}
      right={<StepsToday />}
    />
  );
}

const StepsToday = observer(function StepsToday() {
  const { dailySteps } = useStoreHome();
  return (
    <PlatformTouchable
      testID="stepsToday"
      style={styles.steps}
      onPress={() => navigate(routes.STATISTICS, { isopenOnMe: true })}
    >
      <FigureText>{formatAvailableSteps(dailySteps)}</FigureText>
      <RegularText>{t('home:stepsToday', { count: dailySteps ?? 0 })}</RegularText>
    </PlatformTouchable>
  );
});

const styles = StyleSheet.create({
  // Two buttons stand beside the logo, which leaves it less room on the smallest phones.
  logo: { width: Math.min(112, getScreenDimensions().width * 0.3), height: 34, marginTop: 0 },
  steps: { height: TOP_BAR_HEIGHT, alignItems: 'center', justifyContent: 'center', paddingEnd: 20 },
});
