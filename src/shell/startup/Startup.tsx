import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { appTypes, getAppType, getIsCorvenaOrg } from '@/core/appTypes';
import { t } from '@/core/i18n/t';
import { byEdition } from '@/editions/byEdition';
import {
  KESTRANE_BLUE,
  LIGHT_GREEN,
  MEROVA_LIGHT_BLUE_3,
  PENDRIX_DARK_BLUE,
  TEXT_WHITE,
  TUSLAN_BLUE,
  VERY_DARK_GREEN,
} from '@/editions/colors';
import { device, isIos } from '@/platform/device';
import halvrenTrack from '@/resources/pictures/startup/halvren-track.svg';
import { StartupAnimationCorvena } from '@/ui/brand/StartupAnimationCorvena';
import { CommonImage } from '@/ui/images/CommonImage';
import { Logo } from '@/ui/images/Logo';

const spinner = byEdition({
  default: { color: TEXT_WHITE, backgroundColor: PENDRIX_DARK_BLUE },
  KESTRANE: { color: TEXT_WHITE, backgroundColor: KESTRANE_BLUE },
  MEROVA: { color: MEROVA_LIGHT_BLUE_3, backgroundColor: TEXT_WHITE },
  TUSLAN: { color: TUSLAN_BLUE, backgroundColor: TEXT_WHITE },
  SORVIK_LIFE: { color: VERY_DARK_GREEN, backgroundColor: LIGHT_GREEN },
});

/** The edition's start-up picture. */
export function Startup() {
  if (getIsCorvenaOrg()) return <StartupAnimationCorvena />;
  return (
    <View testID="startup" style={styles.root}>
      {getAppType() === appTypes.HALVREN ? (
        <>
          <CommonImage source={halvrenTrack} resizeMode="stretch" style={StyleSheet.absoluteFill} />
          <Logo isWhite height={54} />
        </>
      ) : (
        <ActivityIndicator size="large" color={spinner.color} aria-label={t('startup:loading')} />
      )}
    </View>
  );
}

/** Whether the start-up picture shows before the language is known. Most phones keep their splash picture until then. */
export function hasLaunchPicture(): boolean {
  const isIpad = device.model.toLowerCase().includes('ipad');
  return byEdition({ default: false, CORVENA_ORG: isIos(), MEROVA: isIpad, TUSLAN: isIpad });
}

const styles = StyleSheet.create({
  root: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: spinner.backgroundColor },
});
