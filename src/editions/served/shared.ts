/*
 * Describes pictures that several screens have in common: coins, arrows, logos and the avatars of
 * people and groups without a photo. Where no width is given, as for the avatars and `coinStack`,
 * the screen has to set the size, and the ratio of 1 makes it a square.
 */
import { picture } from './types';

/**
 * The path of `tuslanLogo` is already percent-encoded, invisible characters included; encoding it
 * again would turn each percent sign into `%25` and ask for another file. The avatars for people
 * have files for two editions and no path otherwise, so callers must cope with a missing address.
 * `backArrow` swaps its file in English and keeps its size.
 */
export const sharedPictures = {
  coinStack: picture('Scan and earn: beside sums of coins', 'coins.png', 1),
  coinsOfOrganization: picture(
    'Corvena: beside coins, on articles and the steps chart',
    'corvena_org/coins.png',
    1.057,
    5,
  ),
  backArrow: picture('Corvena: the back arrow, and the arrows beside a period', 'corvena_org/back_arrow.png', 0.6, 3, {
    languages: { en: { path: 'corvena_org/backBtnRtl.png' } },
  }),
  makersLogo: picture(
    'Pendrix and Kestrane: organisation code, login and sign-up, at the bottom',
    'assets/pendrix-by-corvena-logo.png',
    2.311,
    35,
  ),
  poweredBy: picture('Halvren and Tuslan: the menu, at the bottom', 'assets/powered-by-corvena.png', 2.676, 25),
  tuslanLogo: picture(
    'Tuslan: login, and the middle of the home’s circles',
    'tuslanNew/modals/%E2%80%8E%E2%81%A8tuslan_logo%E2%81%A9.png',
    2.57,
    53,
  ),
  womanAvatar: picture('A woman without a photo of her own', undefined, 1, undefined, {
    editions: {
      CORVENA_ORG: { path: 'corvena_org/woman+avatar.png' },
      MEROVA: { path: 'Merova/userImages/userpic_female.png' },
    },
  }),
  manAvatar: picture('A man without a photo of his own', undefined, 1, undefined, {
    editions: {
      CORVENA_ORG: { path: 'corvena_org/man+avatar.png' },
      MEROVA: { path: 'Merova/userImages/userpic_male.png' },
    },
  }),
  otherAvatar: picture('Anyone else without a photo', undefined, 1, undefined, {
    editions: {
      CORVENA_ORG: { path: 'corvena_org/other+avatat.png' },
      MEROVA: { path: 'Merova/userImages/userpic_other.png' },
    },
  }),
  groupAvatar: picture('Corvena: a group without a picture, in lists', undefined, 1, undefined, {
    editions: { CORVENA_ORG: { path: 'corvena_org/competition_group.png' } },
  }),
  expandIcon: picture('Corvena: the corner of a home card that opens', 'corvena_org/expand_icon_v2.png', 1, 5.5),
};
