import { observer } from 'mobx-react-lite';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { appTypes, getAppType, type AppType } from '@/core/appTypes';
import { useRootStore } from '@/core/rootStore';
import { BACKGROUND_WHITE, WHITE_TEXT } from '@/editions/colors';
import { getMainColorByAppType } from '@/editions/mainColor';
import { StatusBarBand } from '@/ui/topBar/CrossPlatformStatusBar';
import type { RootStore } from '../RootStore';

function getSafeAreaColor(appType: AppType, rootStore: RootStore): string {
  const { maintenanceMode, theme } = rootStore.userInfoStore;
  if (maintenanceMode && appType !== appTypes.PENDRIX) return WHITE_TEXT;
  if (appType !== appTypes.CORVENA_ORG) return theme?.gradientColorFrom || getMainColorByAppType();
  return rootStore.lifecycleHooks.isHomeStartingUp?.(rootStore) ? WHITE_TEXT : getMainColorByAppType(true, rootStore);
}

/** Keeps every screen clear of the notch and the system bars, which on Android too are drawn over the app. */
export const SafeAreaViewWrapper = observer(function SafeAreaViewWrapper({ children }: PropsWithChildren) {
  const rootStore = useRootStore();
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.root, { paddingBottom: bottom }]}>
      <StatusBarBand color={getSafeAreaColor(getAppType(), rootStore)} />
      {children}
    </View>
  );
});

const styles = StyleSheet.create({ root: { flex: 1, backgroundColor: BACKGROUND_WHITE } });
