/*
 * Builds a native stack with one screen for each export of pages/all, plus a list screen that
 * links to them by export name. Gallery only wraps the app's providers around Pages. Pages waits
 * for the JWT and the user info, then mounts the navigation container with its starting stack.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator, type NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, Text } from 'react-native';
import { getRootStore } from '@/core/rootStore';
import { makeSureJwtIsSet } from '@/core/server/makeSureJwtIsSet';
import { restoreUserInfo } from '@/core/user/restoreUserInfo';
import { goBack } from '@/navigation/actions';
import { container } from '@/navigation/container';
import { backKey } from '@/platform/backKey';
import { layoutDirection } from '@/platform/layoutDirection';
import { AppProviders } from '@/shell/AppProviders';
import { Page, Section } from './Page';
import * as pages from './pages/all';

const INDEX = 'index';
const Stack = createNativeStackNavigator<Record<string, undefined>>();

/** The kit's components, one page at a time; without a known `page`, the list of pages. */
export function Gallery({ page }: { page: string }) {
  return (
    <AppProviders>
      <Pages page={page} />
    </AppProviders>
  );
}

/**
 * Returns true after each press, whatever goBack did, so the caller can't tell a press on the list
 * from one on a demo page.
 */
function closePage() {
  goBack();
  return true;
}

function Pages({ page }: { page: string }) {
  const [isUserLoaded, setIsUserLoaded] = useState(false);
  // Demo pages may read the root store as they mount, so the flag flips only after both calls have
  // resolved.
  useEffect(() => {
    void Promise.all([makeSureJwtIsSet(), restoreUserInfo(getRootStore())]).then(() => setIsUserLoaded(true));
  }, []);
  // What subscribe returns becomes the effect's cleanup, run on unmount.
  useEffect(() => backKey.subscribe(closePage), []);
  // Must stay below the hooks: React needs the same hooks in the same order on each render.
  if (!isUserLoaded) return null;

  // A known page starts on top of the list, as [index, page], so going back from it lands on the
  // list. The container reads initialState only as it mounts, so a later change of page doesn't
  // navigate.
  const names = page in pages ? [INDEX, page] : [INDEX];
  return (
    <NavigationContainer
      ref={container}
      direction={layoutDirection.isRtl ? 'rtl' : 'ltr'}
      initialState={{ routes: names.map((name) => ({ name })) }}
    >
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name={INDEX} component={PageList} />
        {Object.entries(pages).map(([name, component]) => (
          <Stack.Screen key={name} name={name} component={component} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>
  );
}

function PageList({ navigation }: NativeStackScreenProps<Record<string, undefined>>) {
  return (
    <Page>
      <Section title="Gallery">
        {Object.keys(pages).map((name) => (
          <Pressable key={name} role="link" onPress={() => navigation.navigate(name)}>
            <Text style={styles.link}>{name}</Text>
          </Pressable>
        ))}
      </Section>
    </Page>
  );
}

const styles = StyleSheet.create({ link: { fontSize: 18, paddingVertical: 8, color: '#1747A6' } });
