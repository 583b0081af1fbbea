/*
 * Describes the pictures of settings, logging out, confirming an email and contacting the
 * organisation. Several have no file of their own and depend on the user's client or on the
 * edition to bring one.
 */
import { picture } from './types';

/**
 * `verifyMail` starts with 1.65 and 50. HALVREN and TUSLAN change the ratio to 1.66 and 1.22 and
 * keep the width, while CORVENA_ORG replaces both, with 1.5 and 45, and is laid on last. `logOut`
 * gives HALVREN a path alone, so that file is drawn with the entry's 1.53 and 60.
 */
export const profilePictures = {
  accessibilityStatement: picture(
    'Settings: the accessibility statement',
    'Accessibility/pendrix-accessibility.png',
    1,
    5,
    {
      editions: { CORVENA_ORG: { path: 'Accessibility/corvena-accessibility.png', widthPercentage: 7 } },
    },
  ),
  soundSetting: picture('Settings: the sounds', 'corvena_org/soundSettingImg.png', 1, 7),
  termsSetting: picture('Corvena: settings, the terms', 'corvena_org/termsAndConditions3.png', 1, 7),
  raceTermsSetting: picture('Halvren: settings, the terms of races', 'halvren/raceTermsAndConditions.png', 1, 5),
  verifyMail: picture('Confirming a new email', undefined, 1.65, 50, {
    clients: {
      HALVREN: { path: 'segment/17+-+Halvren/verify_mail.png', ratio: 1.66 },
      TUSLAN: { path: 'tuslanNew/modals/verify_mail_tuslan.png', ratio: 1.22 },
    },
    editions: { CORVENA_ORG: { path: 'corvena_org/mail_verify_icon.png', ratio: 1.5, widthPercentage: 45 } },
  }),
  logOut: picture('Logging out', undefined, 1.53, 60, {
    clients: { HALVREN: { path: 'segment/17+-+Halvren/log_out.png' } },
  }),
  organizationContact: picture('Contacting the organisation', undefined, 1.3, 50, {
    clients: {
      HALVREN: { path: 'segment/17+-+Halvren/contact_us.png', ratio: 1.8, widthPercentage: 40 },
      TUSLAN: { path: 'tuslanNew/modals/contact_us_tuslan.png' },
    },
  }),
  approveTrainings: picture(
    'Corvena: the menu’s row for approving trainings',
    'corvena_org/approve+training+icon.png',
    1,
    8,
  ),
};
