import type { EditionKey } from '@/editions/byEdition';
import { identities } from '@/editions/identities';
import { brands } from '@/editions/pictures/brands';
import { settings } from '@/platform/settings';
import { CommonImage, type CommonImageProps } from './CommonImage';

interface LogoProps extends Pick<CommonImageProps, 'style' | 'testID' | 'accessibilityLabel'> {
  /** The build's edition unless given. */
  edition?: EditionKey;
  /** For dark grounds. */
  isWhite?: boolean;
  height?: number;
}

/** An edition's symbol and name. */
export function Logo({ edition = settings.APP_EDITION, isWhite, height = 36, ...imageProps }: LogoProps) {
  const { logo, whiteLogo, logoRatio } = brands[edition];
  return (
    <CommonImage
      source={isWhite ? whiteLogo : logo}
      width={height * logoRatio}
      height={height}
      accessibilityLabel={identities[edition].name}
      {...imageProps}
    />
  );
}
