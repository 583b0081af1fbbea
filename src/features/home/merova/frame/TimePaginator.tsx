/*
 * Connects the day pager to the home's store. An arrow starts the store's move to another day, and
 * a failed load is then reported in a toast. The label, the arrows' availability and the dimming
 * all come from the store, so nothing is kept here.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { t } from '@/core/i18n/t';
import { showFailureToast } from '@/core/toast/showFailureToast';
import { useHomeMerovaStore } from '@/features/health/store/HomeMerovaStore';
import { PeriodPager } from '@/ui/paging/PeriodPager';

/** Moves the whole home from day to day. */
export const TimePaginator = observer(function TimePaginator() {
  const store = useHomeMerovaStore();
  const { periodStart } = store;

  // The failure is read from the pager's load state and not caught, so the toast depends on the
  // move resolving even when loading fails. The state must be read after the await, since before
  // it there is no outcome of this move yet.
  async function page(move: () => Promise<void>) {
    await move();
    const { error } = store.pager.load;
    if (error) showFailureToast(error, 'HomeMerova:timePaginator.failed');
  }

  // The date is drawn at half opacity while the store is fetching.
  return (
    <PeriodPager
      hidesDisabledArrows
      label={periodStart}
      spokenLabel={t('HomeMerova:timePaginator.accessibility.date', { periodStart })}
      labelStyle={[styles.date, store.isFetching && styles.leaving]}
      canGoBack={!store.isPressBackwardsDisabled}
      canGoForward={!store.isPressForwardDisabled}
      backLabel={t('HomeMerova:timePaginator.accessibility.buttonPreviousDay')}
      forwardLabel={t('HomeMerova:timePaginator.accessibility.buttonNextDay')}
      onBack={() => void page(store.periodGoBackwards)}
      onForward={() => void page(store.periodGoFarwards)}
      testID="merovaDay"
      backTestID="merovaHomeDateBackwards"
      style={styles.pill}
    />
  );
});

const styles = StyleSheet.create({
  pill: { alignSelf: 'center', marginBottom: 12, borderRadius: 22, backgroundColor: 'rgba(255, 255, 255, 0.6)' },
  date: { minWidth: 120, fontSize: 17 },
  leaving: { opacity: 0.5 },
});
