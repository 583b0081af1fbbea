import { makeAutoObservable } from 'mobx';
import { isSameId } from '@/core/isSameId';

const MOST_SELECTED = 3;

/** A choice of up to three categories. */
export class CategorySelection {
  /** In ascending order. */
  selectedCategories: number[] = [];
  isTooManySelectedErrorVisible = false;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  setSelectedCategories(categoryIds: readonly (number | string)[]) {
    this.selectedCategories = [...new Set(categoryIds.map(Number))].sort((first, second) => first - second);
  }

  toggleIsSelectedCategory(categoryId: number) {
    const selected = this.selectedCategories;
    if (selected.includes(categoryId)) {
      this.setSelectedCategories(selected.filter((id) => !isSameId(id, categoryId)));
      this.isTooManySelectedErrorVisible = false;
    } else if (selected.length < MOST_SELECTED) {
      this.setSelectedCategories([...selected, categoryId]);
    } else if (selected.length === MOST_SELECTED) {
      this.isTooManySelectedErrorVisible = true;
    }
  }
}
