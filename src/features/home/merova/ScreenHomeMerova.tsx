import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import { cardIcons } from '@/features/health/cards/cardIcons';
import { MeasurementCard } from '@/features/health/cards/MeasurementCard';
import { getMenuCards, onCircleSelect } from '@/features/health/cards/onCircleSelect';
import { useHomeMerovaStore } from '@/features/health/store/HomeMerovaStore';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { TopBarCoins } from '@/ui/coins/TopBarCoins';
import { FormScroll } from '@/ui/fields/FormScroll';
import { CommonImage } from '@/ui/images/CommonImage';
import { Logo } from '@/ui/images/Logo';
import { PeriodPager } from '@/ui/paging/PeriodPager';
import { LoadState } from '@/ui/states/LoadState';
import { TopBar } from '@/ui/topBar/TopBar';

/** The day's health measurements. */
export const ScreenHomeMerova = observer(function ScreenHomeMerova() {
  const store = useHomeMerovaStore();
  useEffect(() => {
    void store.getScreenData();
    return store.rootStore.screens.storeHome.mount({ popups: [], onResume: store.onResume });
  }, [store]);

  return (
    <View testID="merovaHome" style={styles.root}>
      <TopBar isMerova center={<Logo height={28} />} right={<TopBarCoins />} />
      <LoadState load={{ status: store.loader.load.status, retry: () => void store.getScreenData() }}>
        <FormScroll contentContainerStyle={styles.content}>
          <PeriodPager
            label={store.periodStart}
            canGoBack={!store.isPressBackwardsDisabled}
            canGoForward={!store.isPressForwardDisabled}
            onBack={() => void store.periodGoBackwards()}
            onForward={() => void store.periodGoFarwards()}
            testID="merovaDay"
          />
          <View style={styles.circles}>
            {getMenuCards(store.isUnderage).map((name, index) => (
              <PlatformTouchable
                key={name}
                aria-label={t(`HomeMerova:${name}.title`)}
                onPress={() => onCircleSelect(store, index)}
                testID={`merovaCircle-${name}`}
                style={[styles.circle, name === store.openCard && styles.chosen]}
              >
                <CommonImage source={cardIcons[name]} width={26} height={26} />
              </PlatformTouchable>
            ))}
          </View>
          {store.openCard && <MeasurementCard name={store.openCard} closeCard={store.closeAllCards} />}
        </FormScroll>
      </LoadState>
    </View>
  );
});

const styles = StyleSheet.create({
  root: { flex: 1, backgroundColor: theme.background },
  content: { gap: 12, padding: 12, paddingBottom: 32 },
  circles: { flexDirection: 'row', justifyContent: 'space-between' },
  circle: { padding: 7, borderWidth: 2, borderColor: theme.border, borderRadius: 22, backgroundColor: theme.surface },
  chosen: { borderColor: theme.accentText },
});
