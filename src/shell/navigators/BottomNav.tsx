import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useIsFocused } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { routes } from '@/navigation/routes';
import { getTabs } from '@/navigation/tabs';
import { reachability } from '@/ui/overlay/reachability';
import { TabBarTop } from '../tabBar/TabBarTop';
import { ScreenHost } from './ScreenHost';

const Tabs = createBottomTabNavigator();

/** Browsers keep the other tabs drawn behind the selected one, where the keyboard would still reach them. */
function TabScreen() {
  const isFocused = useIsFocused();
  return (
    <View style={styles.fill} {...reachability(!isFocused)}>
      <ScreenHost />
    </View>
  );
}

/** The edition's tabs, opening on the home tab, to which the back key also returns. */
export function BottomNav() {
  return (
    <Tabs.Navigator
      initialRouteName={routes.HOME}
      backBehavior="initialRoute"
      screenOptions={{ headerShown: false }}
      tabBar={({ state }) => <TabBarTop selectedTab={state.routes[state.index]?.name} />}
    >
      {getTabs().map((tab) => (
        <Tabs.Screen key={tab} name={tab} component={TabScreen} />
      ))}
    </Tabs.Navigator>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
