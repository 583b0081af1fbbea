/*
 * Puts the tab button and the menu under one provider, so that both use the same store: a press
 * runs its `open`, and the menu follows the state that this changes. The button's inner part is a
 * component of its own because the store's hook has to run below the provider.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { tourZones } from '@/features/home/corvenaOrg/tour/steps';
import { TourZone } from '@/ui/tour/TourZone';
import { Button } from '../tabBar/Button';
import type { TabButton } from '../tabBar/tabButtons';
import { MenuCorvenaOrg } from './MenuCorvenaOrg';
import { FeaturesMenuCorvenaOrgStoreProvider, useFeaturesMenuCorvenaOrgStore } from './StoreMenuCorvenaOrg';

const Opener = observer(function Opener({ button }: { button: TabButton }) {
  const store = useFeaturesMenuCorvenaOrgStore();
  // Busy only once the menu has been asked for; a load that runs while it is closed leaves the
  // button unchanged.
  return <Button button={button} isBusy={store.isOpenMenu && store.load.isFetching} onPress={store.open} />;
});

/** The tab bar's button for the features menu, with the menu that it opens. */
export function MenuButton({ button }: { button: TabButton }) {
  return (
    <FeaturesMenuCorvenaOrgStoreProvider>
      <TourZone name={tourZones.menu} style={styles.zone}>
        <Opener button={button} />
      </TourZone>
      <MenuCorvenaOrg />
    </FeaturesMenuCorvenaOrgStoreProvider>
  );
}

const styles = StyleSheet.create({ zone: { flex: 1 } });
