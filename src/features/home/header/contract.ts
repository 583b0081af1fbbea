import type { ThemePicture } from '@/core/user/segmentTheme';

declare module '@/core/user/segmentTheme' {
  interface SegmentTheme {
    /** @provisional Stands in for the header's colour. */
    homeBackgroundImage?: string;
    /** A gap under the header's top row, to clear the art of that picture. */
    homeScreenVerticalHeight?: number;
    homeTopLogos?: { uri: string; width: number; height: number }[];
    homeLogoBottom?: string;
    homeLogoBottomWidth?: number;
    homeLogoBottomHeight?: number;
    depositMessage?: string;
    depositButtonImage?: ThemePicture & { shouldIgnoreOtherButtonTypes?: boolean };
    homeScreenTrophy?: ThemePicture;
  }
}

declare module '@/core/user/segmentFeatures' {
  interface SegmentFeatures {
    countDownFlags?: { campaignStartDate?: string; text?: string; icon?: string };
    customizedHomeIcon?: {
      isIconDisplayed?: boolean;
      iconSource?: string;
      /** The size: a share of the window's width, and width over height. */
      iconWidthPercentage?: number;
      iconRatio?: number;
      /** Only spoken. */
      accessibilityLabel?: string;
      navigateTo?: string;
      routeParams?: object;
    };
    /** @provisional */
    externalLinkHomeIcon?: { link: string; iconSource?: string; text?: string };
  }
}
