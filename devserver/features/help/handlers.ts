import { defineFeature } from '../../api/feature';
import { REFERRAL_COINS } from '../coupons/referral/referrals';

export const support = defineFeature({
  signedIn: {
    'screens/help': () => ({
      supportPhoneNumber: '03-5550124',
      COINS_FOR_GIFT_CODE_OWNER: REFERRAL_COINS,
      COINS_FOR_GIFT_CODE_ACTIVATOR: REFERRAL_COINS,
    }),
  },

  settings: () => ({
    MEROVA_SUPPORT_WHATSAPP_NUMBER: '972500000025',
    CORVENA_WEB_SITE_URL: 'https://corvena.example/',
    BRADDEL_SITE_URL: 'https://braddel.example/',
    BRADDEL_CALL_CENTER_PHONE: '*5517',
    HALVREN_RACES_URL: 'https://halvren.example/races',
    TEAM_PENDRIX: 'support-he@pendrix.example',
    TEAM_PENDRIX_COM: 'support@pendrix.example',
    TEAM_KESTRANE: 'kestrane@pendrix.example',
    TEAM_HALVREN: 'support@halvren.example',
    TEAM_HALVREN_PENDRIX: 'halvren@pendrix.example',
    TEAM_MEROVA: 'support@merova.example',
    TEAM_MEROVA_PENDRIX: 'merova@pendrix.example',
    TEAM_TUSLAN: 'support@tuslan.example',
    TEAM_TUSLAN_PENDRIX: 'tuslan@pendrix.example',
    TEAM_CORVENA_ORG: 'corvena@pendrix.example',
  }),
});
