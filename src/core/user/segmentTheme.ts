/** A segment's own picture: `ratio` is width over height, `widthPercentage` its share of the window's width. */
export interface ThemePicture {
  url: string;
  ratio: number;
  widthPercentage?: number;
}

/** The look of the organisation's login and sign-up screens. */
export interface OrganizationLoginTheme {
  gradientFrom?: string;
  gradientTo?: string;
  titleColor?: string;
  buttonColor?: string;
  bottomText?: string;
  organizationLogo?: { uri: string; ratio: number; widthPercentage: number };
}

/** A segment's colours and pictures. A feature adds the keys that only it reads by augmenting this interface. */
export interface SegmentTheme {
  color?: string;
  colorDarker?: string;
  mainColor?: string;
  secondaryColor?: string;
  gradientColorFrom?: string;
  gradientColorTo?: string;
  organizationLogin?: OrganizationLoginTheme;
}
