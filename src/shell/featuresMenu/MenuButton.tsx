import { observer } from 'mobx-react-lite';
import { Button } from '../tabBar/Button';
import type { TabButton } from '../tabBar/tabButtons';
import { MenuCorvenaOrg } from './MenuCorvenaOrg';
import { FeaturesMenuCorvenaOrgStoreProvider, useFeaturesMenuCorvenaOrgStore } from './StoreMenuCorvenaOrg';

const Opener = observer(function Opener({ button }: { button: TabButton }) {
  const store = useFeaturesMenuCorvenaOrgStore();
  return <Button button={button} isBusy={store.isOpenMenu && store.load.isFetching} onPress={store.open} />;
});

/** The tab bar's button for the features menu, with the menu that it opens. */
export function MenuButton({ button }: { button: TabButton }) {
  return (
    <FeaturesMenuCorvenaOrgStoreProvider>
      <Opener button={button} />
      <MenuCorvenaOrg />
    </FeaturesMenuCorvenaOrgStoreProvider>
  );
}
