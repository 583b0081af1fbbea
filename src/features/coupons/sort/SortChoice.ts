import { makeAutoObservable } from 'mobx';
import type { TextKey } from '@/core/i18n/t';

const RELEVANCE = 0;

/** The sorts that the server offers. */
export const optionTexts: { sortOptionId: number; text: TextKey }[] = [
  { sortOptionId: RELEVANCE, text: 'modalSortCoupons:option.relevance' },
  { sortOptionId: 1, text: 'modalSortCoupons:option.recommended' },
  { sortOptionId: 2, text: 'modalSortCoupons:option.popular' },
  { sortOptionId: 3, text: 'modalSortCoupons:option.newest' },
  { sortOptionId: 4, text: 'modalSortCoupons:option.shekelsUp' },
  { sortOptionId: 5, text: 'modalSortCoupons:option.shekelsDown' },
  { sortOptionId: 6, text: 'modalSortCoupons:option.coinsUp' },
  { sortOptionId: 7, text: 'modalSortCoupons:option.coinsDown' },
];

/** The sort of one list, as its button and its sheet show it. */
export class SortChoice {
  modalSortCouponsIsVisible = false;
  /** The option of the last load that succeeded. */
  sortOptionId = RELEVANCE;

  constructor(private readonly reload: (sortOptionId: number) => unknown) {
    makeAutoObservable<this, 'reload'>(this, { reload: false }, { autoBind: true });
  }

  get isSortedCoupons() {
    return this.sortOptionId !== RELEVANCE;
  }

  open() {
    this.modalSortCouponsIsVisible = true;
  }

  close() {
    this.modalSortCouponsIsVisible = false;
  }

  confirm(sortOptionId: number) {
    this.close();
    this.reload(sortOptionId);
  }

  setLoadedOption(sortOptionId = RELEVANCE) {
    this.sortOptionId = sortOptionId;
  }
}
