import { picture } from './types';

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
  soundSetting: picture('Corvena: settings, the sounds', 'corvena_org/soundSettingImg.png', 1, 7),
  termsSetting: picture('Corvena: settings, the terms', 'corvena_org/termsAndConditions3.png', 1, 7),
  raceTermsSetting: picture('Halvren: settings, the terms of races', 'halvren/raceTermsAndConditions.png', 1, 5),
  verifyMail: picture('Corvena: confirming a new email', 'corvena_org/mail_verify_icon.png', 1.5, 45),
  organizationContact: picture('Contacting the organisation', undefined, 1.3, 50, {
    clients: { TUSLAN: { path: 'tuslanNew/modals/contact_us_tuslan.png' } },
  }),
  approveTrainings: picture(
    'Corvena: the menu’s row for approving trainings',
    'corvena_org/approve+training+icon.png',
    1,
    8,
  ),
  merovaWoman: picture('Merova: a woman without a photo of her own', 'Merova/userImages/userpic_female.png', 1),
  merovaMan: picture('Merova: a man without a photo of his own', 'Merova/userImages/userpic_male.png', 1),
  merovaOther: picture('Merova: anyone else without a photo', 'Merova/userImages/userpic_other.png', 1),
};
