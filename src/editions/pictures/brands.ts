import corvenaOrgLogoWhite from '@/resources/pictures/brands/corvena_org/logo-white.svg';
import corvenaOrgLogo from '@/resources/pictures/brands/corvena_org/logo.svg';
import corvenaOrgMark from '@/resources/pictures/brands/corvena_org/mark.svg';
import halvrenLogoWhite from '@/resources/pictures/brands/halvren/logo-white.svg';
import halvrenLogo from '@/resources/pictures/brands/halvren/logo.svg';
import halvrenMark from '@/resources/pictures/brands/halvren/mark.svg';
import kestraneLogoWhite from '@/resources/pictures/brands/kestrane/logo-white.svg';
import kestraneLogo from '@/resources/pictures/brands/kestrane/logo.svg';
import kestraneMark from '@/resources/pictures/brands/kestrane/mark.svg';
import merovaLogoWhite from '@/resources/pictures/brands/merova/logo-white.svg';
import merovaLogo from '@/resources/pictures/brands/merova/logo.svg';
import merovaMark from '@/resources/pictures/brands/merova/mark.svg';
import pendrixLogoWhite from '@/resources/pictures/brands/pendrix/logo-white.svg';
import pendrixLogo from '@/resources/pictures/brands/pendrix/logo.svg';
import pendrixMark from '@/resources/pictures/brands/pendrix/mark.svg';
import sorvikLifeLogoWhite from '@/resources/pictures/brands/sorvik_life/logo-white.svg';
import sorvikLifeLogo from '@/resources/pictures/brands/sorvik_life/logo.svg';
import sorvikLifeMark from '@/resources/pictures/brands/sorvik_life/mark.svg';
import tuslanLogoWhite from '@/resources/pictures/brands/tuslan/logo-white.svg';
import tuslanLogo from '@/resources/pictures/brands/tuslan/logo.svg';
import tuslanMark from '@/resources/pictures/brands/tuslan/mark.svg';
import type { EditionKey } from '../byEdition';

interface Brand {
  /** The square symbol without the name, for light surfaces. */
  mark: number;
  logo: number;
  whiteLogo: number;
  /** The logos' width over their height. */
  logoRatio: number;
}

/** Every edition's logos. */
export const brands: Record<EditionKey, Brand> = {
  PENDRIX: { mark: pendrixMark, logo: pendrixLogo, whiteLogo: pendrixLogoWhite, logoRatio: 3.96 },
  KESTRANE: { mark: kestraneMark, logo: kestraneLogo, whiteLogo: kestraneLogoWhite, logoRatio: 4.12 },
  HALVREN: { mark: halvrenMark, logo: halvrenLogo, whiteLogo: halvrenLogoWhite, logoRatio: 4.26 },
  MEROVA: { mark: merovaMark, logo: merovaLogo, whiteLogo: merovaLogoWhite, logoRatio: 3.82 },
  TUSLAN: { mark: tuslanMark, logo: tuslanLogo, whiteLogo: tuslanLogoWhite, logoRatio: 3.49 },
  CORVENA_ORG: {
    mark: corvenaOrgMark,
    logo: corvenaOrgLogo,
    whiteLogo: corvenaOrgLogoWhite,
    logoRatio: 4.14,
  },
  SORVIK_LIFE: {
    mark: sorvikLifeMark,
    logo: sorvikLifeLogo,
    whiteLogo: sorvikLifeLogoWhite,
    logoRatio: 4.86,
  },
};
