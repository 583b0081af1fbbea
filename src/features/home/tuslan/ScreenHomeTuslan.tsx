/*
 * Builds Tuslan's home screen around one store, which the exported component provides and the
 * parts below it read. The top bar stays fixed while the greeting, the circles menu, the
 * conversion circle and the carousels scroll. The last answer in `store.load` feeds the carousels
 * and their titles, while the name and the steps come from the root store. Popups and the steps
 * notice sit outside the scroll view, so they do not move with it.
 */
import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, View } from 'react-native';
import { formatSteps } from '@/core/format/numbers';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { TUSLAN_DARK_BLUE } from '@/editions/colors';
import { theme } from '@/editions/theme';
import { StepsNotice } from '@/features/steps/access/StepsNotice';
import { CoinImage } from '@/ui/images/CoinImage';
import { Popups } from '@/ui/overlay/Popups';
import { Siblings } from '@/ui/states/Boundary';
import { FailedState } from '@/ui/states/FailedState';
import { TextMedTuslan, TitleMedTuslan } from '@/ui/text/texts';
import { HamburgerIcon } from '@/ui/topBar/HamburgerIcon';
import { NotificationsIcon } from '@/ui/topBar/NotificationsIcon';
import { TopBarRow } from '@/ui/topBar/TopBarRow';
import { Carousels } from '../carousels/Carousels';
import { CoinsTotal } from '../dashboard/CoinsTotal';
import { HomePopups } from '../popups/HomePopups';
import { Circles } from './Circles';
import { HomeTuslanStoreProvider, useHomeTuslanStore } from './HomeTuslanStore';
import { ModalFreeFitGym } from './ModalFreeFitGym';
import { StepsConversion } from './StepsConversion';
import { tuslanPopups } from './tuslanPopups';

/**
 * `accessible` on the coins box makes a screen reader take the total and the coin picture as one
 * element.
 */
function TopBar() {
  return (
    <TopBarRow
      layout="fill"
      tintColor={TUSLAN_DARK_BLUE}
      start={
        <>
          <HamburgerIcon />
          <NotificationsIcon />
        </>
      }
      end={
        <View accessible style={styles.coins}>
          <TitleMedTuslan testID="coinsTotal">
            <CoinsTotal />
          </TitleMedTuslan>
          <CoinImage size={24} />
        </View>
      }
    />
  );
}

/**
 * Undefined steps mean that no count is known yet and give a blank line, while 0 is a real count
 * and is shown as such. An empty name gets the same greeting as a missing one.
 */
const Greeting = observer(function Greeting() {
  const { userInfoStore, screens } = useRootStore();
  const { dailySteps } = screens.storeHome;
  return (
    <View style={styles.greeting}>
      <TitleMedTuslan role="heading" fontSize={22} textAlign="start" numberOfLines={1}>
        {userInfoStore.name ? t('HomeTuslan:greeting', { name: userInfoStore.name }) : t('HomeTuslan:greeting.noName')}
      </TitleMedTuslan>
      {/* The line keeps its place: the menu below must not move under a finger when the steps arrive. */}
      <TextMedTuslan fontSize={16} testID="stepsToday">
        {dailySteps === undefined ? ' ' : t('HomeTuslan:steps.today', { steps: formatSteps(dailySteps) })}
      </TextMedTuslan>
    </View>
  );
});

/**
 * The circles and the conversion circle must share one plain `View`: the latter is positioned
 * absolutely at the bottom of it. The failure notice is drawn above the carousels and does not
 * replace them, because the store keeps the data of the last good answer after a failed refresh.
 */
const Home = observer(function Home() {
  // `getScreenData` and `onResume` are handed to the popups as bare functions, which works because
  // the store binds its methods. A retry calls `onMount`, so it goes through the whole opening of
  // the home and not just the fetch.
  const store = useHomeTuslanStore();
  return (
    <View testID="home" style={styles.screen}>
      <Siblings>
        <TopBar />
      </Siblings>
      <ScrollView contentContainerStyle={styles.sections} showsVerticalScrollIndicator={false}>
        <Siblings subject={store.load.data}>
          <Greeting />
          <View>
            <Circles />
            <StepsConversion />
          </View>
          {store.load.status === 'failed' && (
            <FailedState isCompact error={store.load.error} onRetry={() => void store.onMount()} />
          )}
          <Carousels lists={store.carousels} carouselNamesById={store.load.data?.carouselNamesById} />
        </Siblings>
      </ScrollView>
      <Siblings>
        <StepsNotice />
      </Siblings>
      <HomePopups popups={tuslanPopups} load={store.load} reload={store.getScreenData} onResume={store.onResume} />
      <Popups>
        <ModalFreeFitGym />
      </Popups>
    </View>
  );
});

/** Tuslan's home: a menu of circles, the conversion circle and the benefits. */
export function ScreenHomeTuslan() {
  // The provider has to wrap `Home` from outside, since `Home` itself reads the store from the
  // context.
  return (
    <HomeTuslanStoreProvider>
      <Home />
    </HomeTuslanStoreProvider>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.surface },
  sections: { paddingBottom: 24 },
  greeting: { paddingHorizontal: 20 },
  coins: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginEnd: 16,
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderRadius: 20,
    backgroundColor: theme.tint,
  },
});
