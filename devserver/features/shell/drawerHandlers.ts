import { defineFeature } from '../../api/feature';
import { userInfoOf } from '../../people/userInfo';

export const drawer = defineFeature({
  signedIn: {
    'screens/settings/getData'(_params, { world, member }) {
      const { isEmailVerified, isAdmin } = userInfoOf(world, member);
      return {
        isEmailVerified: Boolean(isEmailVerified),
        isShowChangeSegment: member.edition === 'PENDRIX' || member.edition === 'CORVENA_ORG',
        isBusinessDashboard: Boolean(isAdmin),
        isShowSelfServiceDashboard: member.edition === 'CORVENA_ORG',
      };
    },
    // Nobody here has a mailbox, so the mail's link counts as followed. The app learns of it when it next asks.
    sendverification(_params, { member }) {
      member.info.isEmailVerified = true;
      return null;
    },
  },
  settings: () => ({
    BUSINESS_DASHBOARD_URL: 'https://partners.pendrix.example/',
    SELF_SERVICE_URL: 'https://dashboard.corvena.example/',
    SELF_SERVICE_STAGING_URL: 'https://staging-dashboard.corvena.example/',
  }),
});
