import type { Acknowledgement } from '@/core/server/functions';

/** The picture popup that the server defines. */
export interface OnOpenModalParams {
  isShowOnOpenModal?: boolean;
  /** These users see it even while it is switched off. */
  testerUsers?: number[];
  /** Names the campaign in its events. */
  reference?: string | number;

  source?: { uri: string };
  /** A poster that is the whole popup, in Merova and Tuslan. */
  fullImageSource?: { uri: string };
  /** The size of `source` where it stands on a card: a share of the window's width, and width over height. */
  widthPercentage?: number;
  ratio?: number;
  isSmallPopUp?: boolean;
  /** @provisional These two stand under the picture on a card. */
  title?: string;
  description?: string;

  okText?: string;
  isWithOkButton?: boolean;
  isWithCloseButton?: boolean;
  /** A link wins over the route. */
  buttonPressExternalLink?: string;
  imagePressExternalLink?: string;
  buttonPressRoute?: string;
  routeParams?: object;
}

export type SeenPopupType = 'DUNMARO_DAY' | 'VORRICK_POPUP' | 'SLEEP_GOAL_REACHED';

declare module '@/core/server/functions' {
  interface ServerFunctions {
    'screens/home/saveUserSeenPopup': { params: { type: SeenPopupType; isMerova?: boolean }; answer: Acknowledgement };
    'setUserSaw/onOpenModal': { params: { onOpenModal: OnOpenModalParams }; answer: Acknowledgement };
  }
}
