import type { HomeMerovaStore } from '@/features/health/store/HomeMerovaStore';

/** A breath between one popup and the one that it leads to. */
const FOLLOW_UP_MS = 500;
const MOST_RATING_CLOSINGS = 3;

export function offerShareOptions(store: HomeMerovaStore): void {
  setTimeout(() => (store.isSharePhotoModalVisible = true), FOLLOW_UP_MS);
}

/** Asks for a rating, unless the user has closed that question often enough. */
export function checkIsShowRatingPopup(store: HomeMerovaStore): void {
  if (store.ratingPopupShownCount > MOST_RATING_CLOSINGS) return;
  setTimeout(() => (store.isRatingPopupVisible = true), FOLLOW_UP_MS);
}
