import { appTypes, getAppType } from '@/core/appTypes';
import { t, type TextKey } from '@/core/i18n/t';
import { pageOf } from '@/core/links/buildLinks';
import { openWebLink } from '@/core/links/openLink';
import { openNotificationSettings } from '@/core/push/pushService';
import { MEROVA_SEGMENT_ID, TUSLAN_APP_SEGMENT_ID } from '@/core/segmentIds';
import type { UserInfoStore } from '@/core/user/UserInfoStore';
import { byEdition } from '@/editions/byEdition';
import type { ServedPictureName } from '@/editions/served/all';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { settings } from '@/platform/settings';
import type { IconName } from '@/ui/Icon';
import type { StorePrivacySettings } from './StorePrivacySettings';

export interface Setting {
  /** Its test id is "settings-" and this. */
  id: string;
  icon: IconName;
  /** The operator's picture in place of the icon. */
  served?: ServedPictureName;
  title: TextKey;
  description?: TextKey;
  isHidden?: boolean;
  /** Makes the row a switch. */
  isOn?: boolean;
  /** A change of the switch is on its way to the server. */
  isSending?: boolean;
  isDestructive?: boolean;
  onPress: () => unknown;
}

const shown = (rows: Setting[]) => rows.filter(({ isHidden }) => !isHidden);

export function getSwitches(store: StorePrivacySettings): Setting[] {
  const user = store.rootStore.userInfoStore;
  return shown([
    {
      id: 'mailingList',
      icon: 'mail-outline',
      title: 'privacy:privacy.mailingList',
      description: 'privacy:privacy.mailingList.text',
      isOn: user.isMailingListOptIn,
      isSending: user.isMailingListOptInSending,
      onPress: store.toggleMailingList.run,
    },
    {
      id: 'privateAccount',
      icon: 'lock-closed-outline',
      title: 'privacy:privacy.privateAccount',
      description: 'privacy:privacy.privateAccount.text',
      isHidden: user.segmentId === MEROVA_SEGMENT_ID || user.segmentId === TUSLAN_APP_SEGMENT_ID,
      isOn: !user.isPublicProfile,
      isSending: user.isPublicProfileSending,
      onPress: store.togglePrivateAccount.run,
    },
    {
      id: 'sound',
      icon: 'volume-medium-outline',
      served: 'soundSetting',
      title: 'privacy:privacy.sound',
      description: 'privacy:privacy.sound.text',
      isOn: !user.isSoundOff,
      onPress: store.toggleSound,
    },
  ]);
}

function getAccessibilityLink({ segmentFeatures, language, isSelfServiceSegment }: UserInfoStore) {
  return byEdition({
    default: pageOf(settings.CORVENA_WEB_SITE_URL, `accessibility-policy-${isSelfServiceSegment ? 'en' : 'heb'}/`),
    MEROVA: segmentFeatures?.accessibilityStatementLink?.[language === 'ar' ? 'ar' : 'he'] ?? '',
    HALVREN: '',
    TUSLAN: '',
  });
}

function openAccessibilityStatement(webViewLink: string | undefined) {
  if (getAppType() !== appTypes.MEROVA) return openWebLink(webViewLink);
  return navigate(routes.WEB_VIEW_SCREEN, { webViewLink, title: t('webViewScreen:accessibility.header:Merova') });
}

export function getLinks(store: StorePrivacySettings): Setting[] {
  const user = store.rootStore.userInfoStore;
  const accessibilityLink = getAccessibilityLink(user);
  const raceTermsLink = user.segmentFeatures?.raceTermsAndConditions;
  return shown([
    {
      id: 'notifications',
      icon: 'notifications-outline',
      title: 'privacy:privacy.changeNotificationSettings',
      isHidden: user.segmentId !== MEROVA_SEGMENT_ID,
      onPress: openNotificationSettings,
    },
    {
      id: 'terms',
      icon: 'document-text-outline',
      served: byEdition({ default: undefined, CORVENA_ORG: 'termsSetting' as const }),
      title: 'privacy:privacy.termsAndConditions',
      onPress: () => navigate(routes.TERMS),
    },
    {
      id: 'raceTerms',
      icon: 'flag-outline',
      served: 'raceTermsSetting',
      title: 'privacy:privacy.raceTermsAndConditions',
      isHidden: !raceTermsLink,
      onPress: () => openWebLink(raceTermsLink),
    },
    {
      id: 'accessibility',
      icon: 'accessibility-outline',
      served: 'accessibilityStatement',
      title: 'privacy:privacy.accessibility',
      isHidden: !accessibilityLink,
      onPress: () => openAccessibilityStatement(accessibilityLink),
    },
    {
      id: 'deleteAccount',
      icon: 'trash-outline',
      title: 'privacy:deleteAccount.link',
      isDestructive: true,
      onPress: () => store.setIsShowDeleteAccountPopUp(true),
    },
  ]);
}
