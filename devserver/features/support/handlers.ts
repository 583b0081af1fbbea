import { defineFeature } from '../../api/feature';

export const support = defineFeature({
  settings: () => ({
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
