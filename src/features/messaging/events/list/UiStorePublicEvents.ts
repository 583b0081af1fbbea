import { makeAutoObservable } from 'mobx';
import { httpCall } from '@/core/server/httpCall';
import { Load } from '@/core/state/Load';
import { OneAtATime } from '@/core/state/OneAtATime';
import { whileHere } from '@/navigation/rememberScreen';
import { ALL_CATEGORIES } from '../contract';

/** The general events list and its filter, which holds the numbers of the categories that are on. */
export class UiStorePublicEvents {
  checkedCategories = [ALL_CATEGORIES];
  /** The filter being edited in the chooser. */
  checkedCategoriesTemp = [ALL_CATEGORIES];
  isCategoriesModalVisible = false;

  readonly load = new Load(
    'UiStorePublicEvents-fetchPublicEvents',
    async (isReset = false) => {
      const filter = isReset ? [ALL_CATEGORIES] : [...this.checkedCategories];
      // The answer replaces the list, so it has to start from the first event.
      const { publicEvents, categories } = await httpCall('getpublicevents', {
        lastPublicEventId: null,
        categoriesArr: isReset ? filter : filter.map(String).sort(),
      });
      if (!publicEvents) throw new Error('The answer has no events list');
      return { publicEvents, categories, filter };
    },
    ({ filter }) => {
      this.checkedCategories = filter;
    },
  );

  /**
   * The chooser stays until the events are there, and the filter in force for as long as its events are shown. One that was
   * closed and opened again meanwhile, or has another choice by now, stays open.
   */
  readonly onFilterOk = new OneAtATime('UiStorePublicEvents-onFilterOk', () => whileHere(this.applyFilter()));

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  fetchPublicEvents(isReset: boolean) {
    return this.load.refresh(isReset);
  }

  onPressFilterBar() {
    this.onFilterOk.release();
    this.checkedCategoriesTemp = [...this.checkedCategories];
    this.isCategoriesModalVisible = true;
  }

  onPressCategory(category: number) {
    const checked = this.checkedCategoriesTemp;
    if (checked.includes(category)) this.checkedCategoriesTemp = checked.filter((other) => other !== category);
    else if (category === ALL_CATEGORIES) this.checkedCategoriesTemp = [ALL_CATEGORIES];
    else this.checkedCategoriesTemp = [...checked.filter((other) => other !== ALL_CATEGORIES), category];
  }

  onFilterCancel() {
    this.isCategoriesModalVisible = false;
  }

  private async applyFilter() {
    const { checkedCategoriesTemp: chosen } = this;
    this.checkedCategories = [...chosen];
    if (await this.fetchPublicEvents(false)) {
      if (this.checkedCategoriesTemp === chosen) this.isCategoriesModalVisible = false;
    } else if (this.load.error !== undefined) {
      this.checkedCategories = this.load.data?.filter ?? [ALL_CATEGORIES];
      throw this.load.error;
    }
  }
}
