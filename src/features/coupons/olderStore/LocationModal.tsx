import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { RadioGroup } from '@/ui/choices/RadioGroup';
import { BottomSheet } from '@/ui/sheets/BottomSheet';
import { getLocationTypeDisplay, LOCATION_FILTER_NEAR_ME, LOCATION_FILTER_NONE } from './filters';

/** The older store's choice of a location: anywhere, near the user, or a city from the list of cities. */
export const LocationModal = observer(function LocationModal() {
  const store = useRootStore().screens.storeFindCoupons;
  const title = t('findCoupons:locationModal.header');
  const offered = new Set([LOCATION_FILTER_NONE, LOCATION_FILTER_NEAR_ME, store.selectedLocation]);
  const close = () => store.setIsLocationModalOpen(false);

  function choose(selectedLocation: number) {
    close();
    if (selectedLocation === LOCATION_FILTER_NEAR_ME) void store.showNearMe();
    else void store.getScreenData({ selectedLocation });
  }

  function openCities() {
    close();
    navigate(routes.LOCATIONS_LIST, { onPress: ({ id }) => choose(id) });
  }

  return (
    <BottomSheet isVisible={store.isLocationModalOpen} onClose={close} title={title}>
      <RadioGroup
        options={[...offered].map((value) => ({ value, label: getLocationTypeDisplay(value) }))}
        value={store.selectedLocation}
        onChange={choose}
        accessibilityLabel={title}
        style={styles.options}
      />
      <PendrixButton variant="outlined" text={t('findCoupons:locationModal.chooseCity')} onPress={openCities} />
    </BottomSheet>
  );
});

const styles = StyleSheet.create({
  options: { marginBottom: 16 },
});
