import { observer } from 'mobx-react-lite';
import { ActivityIndicator, StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { t } from '@/core/i18n/t';
import { logException } from '@/core/logging/log';
import { useRootStore } from '@/core/rootStore';
import type { UserInfoStore } from '@/core/user/UserInfoStore';
import { getVersionReport } from '@/core/versions/versionReport';
import { HALVREN_COLOR, HALVREN_DARK_BLUE_5, TEXT_WHITE } from '@/editions/colors';
import { images } from '@/editions/pictures/images';
import { showAlert } from '@/platform/alert';
import { settings } from '@/platform/settings';
import { CommonImage } from '@/ui/images/CommonImage';
import { useLoop } from '@/ui/motion/useLoop';
import { DepositControl } from '../deposit/DepositControl';
import { formatAvailableSteps } from '../deposit/formatAvailableSteps';
import { BigFigureText, RegularText } from '../header/texts';
import { heartbeat } from './heartbeat';

export const DEPOSIT_CIRCLE_SIZE = 130;

const BEAT = heartbeat({ transform: [{ scale: 0.75 }] }, { transform: [{ scale: 1 }] });

/** Lets support read a user's versions off the home. */
function showVersionsIfAsked({ featureFlags, userId }: UserInfoStore): void {
  if (!featureFlags?.logVersion && String(userId) !== settings.DIAGNOSTIC_USER_ID) return;
  getVersionReport().then(
    (report) => showAlert(t('logger:sagas.alert'), report),
    (error: unknown) => logException(error, 'getVersionReport'),
  );
}

function PulseHeartIcon() {
  return (
    <Animated.View style={[styles.heart, useLoop(BEAT)]}>
      <CommonImage source={images.heart} width={26} height={26} />
    </Animated.View>
  );
}

/** Halvren's deposit circle. */
export const CoinsButton = observer(function CoinsButton() {
  const { userInfoStore, screens } = useRootStore();
  const { isDepositBlocked, availableStepsForDeposit } = screens.storeHome;
  const count = formatAvailableSteps(availableStepsForDeposit);
  return (
    <DepositControl testID="halvrenDepositBtn" style={styles.circle} onPress={() => showVersionsIfAsked(userInfoStore)}>
      {isDepositBlocked ? (
        <ActivityIndicator aria-hidden color={TEXT_WHITE} style={styles.spinner} />
      ) : (
        <BigFigureText>{count}</BigFigureText>
      )}
      <RegularText isCentered>{t('home:halvren.stepsConversion.label', { count })}</RegularText>
      <PulseHeartIcon />
    </DepositControl>
  );
});

const styles = StyleSheet.create({
  circle: {
    position: 'absolute',
    width: DEPOSIT_CIRCLE_SIZE,
    height: DEPOSIT_CIRCLE_SIZE,
    borderRadius: DEPOSIT_CIRCLE_SIZE / 2,
    borderWidth: 6,
    borderColor: HALVREN_DARK_BLUE_5,
    paddingTop: 8,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: HALVREN_COLOR,
  },
  spinner: { height: 30 },
  heart: { marginTop: 4 },
});
