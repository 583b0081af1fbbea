/*
 * Carries one heat's photo from the share button to the preview screen. openPicker records the
 * outcome and shows the picker, uploadPhoto stores the chosen picture and navigates, and the
 * instance itself travels along as the preview's store.
 */
import { makeAutoObservable } from 'mobx';
import { analyticsEvents } from '@/core/analytics/analyticsEvents';
import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import type { SharedPictureStore } from '@/features/home/sharePreview/ScreenSharePreview';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import type { Picture } from '@/platform/picturePicker/types';
import type { HeatResult, OfRace } from '../contract';

/** The way from either summary to a framed photo of the user's heat. */
export class PictureSharing implements SharedPictureStore {
  /**
   * Drives the visibility of the photo sheet in ShareHeatButton.
   */
  isShowImagePickerModal = false;
  shareImage: SharedPictureStore['shareImage'] = undefined;
  /**
   * Stays undefined until openPicker copies it from the heat's result.
   */
  status: HeatResult['status'] = undefined;

  constructor() {
    // autoBind lets closePicker and uploadPhoto be passed as bare callbacks without losing this.
    makeAutoObservable(this, {}, { autoBind: true });
  }

  openPicker({ status }: HeatResult, event: OfRace & { isFromSummaryScreen: boolean }): void {
    sendAnalyticsEvent(analyticsEvents.SHARE_RACE_HEAT_BUTTON_CLICK, event);
    this.status = status;
    this.isShowImagePickerModal = true;
  }

  closePicker(): void {
    this.isShowImagePickerModal = false;
  }

  uploadPhoto({ mimeType, base64 }: Picture): void {
    // The image is set before navigating, so the preview finds it in the store from its first
    // render.
    this.shareImage = { mime: mimeType, data: base64 };
    navigate(routes.SHARE_PREVIEW, { storeToUse: this, isRace: true });
  }
}
