import { NavigationContext } from '@react-navigation/native';
import { observable } from 'mobx';
import { observer } from 'mobx-react-lite';
import { use, useEffect } from 'react';
import { StatusBar, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getIsCorvenaOrg } from '@/core/appTypes';
import { useRootStore } from '@/core/rootStore';
import { byEdition } from '@/editions/byEdition';
import { BACKGROUND_WHITE_2, PENDRIX_DARK_BLUE, TEXT_WHITE, TUSLAN_DARK_BLUE } from '@/editions/colors';
import { readableOn } from '@/editions/contrast';
import { isIos } from '@/platform/device';

const NOTCHLESS_IPHONE_INSET = 20;

/** The colours that the screens in view ask for; the last one shows. */
const requests = observable.array<{ color: string }>([], { deep: false });

/** Colours the status bar while its screen is in view. It takes no room: the root's `StatusBarBand` does the drawing. */
export const CrossPlatformStatusBar = observer(function CrossPlatformStatusBar({
  backgroundColor,
}: {
  backgroundColor?: string;
}) {
  const rootStore = useRootStore();
  const { theme, segment } = rootStore.userInfoStore;
  const isStartingUp = getIsCorvenaOrg() && rootStore.lifecycleHooks.isHomeStartingUp?.(rootStore);
  const hasNotch = useSafeAreaInsets().top > NOTCHLESS_IPHONE_INSET && isIos();
  const color =
    (isStartingUp ? TEXT_WHITE : backgroundColor) ??
    byEdition({
      default: theme?.gradientColorFrom ?? (segment ? 'rgba(0,0,0, .3)' : PENDRIX_DARK_BLUE),
      TUSLAN: TUSLAN_DARK_BLUE,
      CORVENA_ORG: theme?.mainColor ?? BACKGROUND_WHITE_2,
    });

  // Around a notch the edition's own colour stays.
  useColorWhileInView(hasNotch && !getIsCorvenaOrg() ? undefined : color);
  return null;
});

function useColorWhileInView(color: string | undefined) {
  // Absent on the screens that stand outside the navigators.
  const navigation = use(NavigationContext);

  useEffect(() => {
    if (!color) return undefined;
    const request = { color };
    const withdraw = () => requests.remove(request);
    const ask = () => requests.includes(request) || requests.push(request);

    if (navigation?.isFocused() ?? true) ask();
    const cleanUps = [navigation?.addListener('focus', ask), navigation?.addListener('blur', withdraw), withdraw];
    return () => cleanUps.forEach((cleanUp) => cleanUp?.());
  }, [color, navigation]);
}

/** The look of the status bar's icons that the band asks for. */
export const statusBarStyle = observable.box<'light' | 'dark'>('dark');

/** The band behind the system's status bar, whose icons it keeps readable. It has `color` unless a screen asks for another. */
export const StatusBarBand = observer(function StatusBarBand({ color }: { color: string }) {
  const backgroundColor = requests.at(-1)?.color ?? color;
  const style = readableOn(backgroundColor) === TEXT_WHITE ? 'light' : 'dark';
  useEffect(() => statusBarStyle.set(style), [style]);
  return (
    <View testID="statusBarBand" style={{ height: useSafeAreaInsets().top, backgroundColor }}>
      <StatusBar barStyle={`${style}-content`} />
    </View>
  );
});
