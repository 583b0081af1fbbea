import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createDrawerNavigator } from '@react-navigation/drawer';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { hideSplash } from '../../src/platform/splash';
import { Details, Rows } from './screens';

const Stack = createNativeStackNavigator();
const Drawer = createDrawerNavigator();
const Tabs = createBottomTabNavigator();

const screenOptions = { headerShown: false };

function TabsScreen() {
  return (
    <Tabs.Navigator screenOptions={screenOptions}>
      <Tabs.Screen name="Rows" component={Rows} />
    </Tabs.Navigator>
  );
}

function DrawerScreen() {
  return (
    <Drawer.Navigator screenOptions={screenOptions}>
      <Drawer.Screen name="Tabs" component={TabsScreen} />
    </Drawer.Navigator>
  );
}

/** The least that an app with our navigators can cost: one list, no server, no stores, no fonts. */
export function Floor() {
  return (
    <GestureHandlerRootView>
      <SafeAreaProvider>
        <NavigationContainer onReady={() => hideSplash()}>
          <Stack.Navigator screenOptions={screenOptions}>
            <Stack.Screen name="Drawer" component={DrawerScreen} />
            <Stack.Screen name="Details" component={Details} />
          </Stack.Navigator>
        </NavigationContainer>
      </SafeAreaProvider>
    </GestureHandlerRootView>
  );
}
