import chequeredFlag from 'fluentui-emoji/icons/flat/chequered-flag.svg';
import link from 'fluentui-emoji/icons/flat/link.svg';
import personRunning from 'fluentui-emoji/icons/flat/person-running-default.svg';
import { observer } from 'mobx-react-lite';
import { t } from '@/core/i18n/t';
import { openWebLink } from '@/core/links/openLink';
import { useRootStore } from '@/core/rootStore';
import { GREEN } from '@/editions/colors';
import { getCostumizeComponents } from '@/editions/sets/getCostumizeComponents';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { Icon } from '@/ui/Icon';
import { HomeShortcut } from './HomeShortcut';
import { OpenAuctionsIcon } from './OpenAuctionsIcon';
import { ShortcutToMonthly } from './ShortcutToMonthly';

export function RunningGroupsIcon() {
  return (
    <HomeShortcut
      testID="runningGroupsIcon"
      picture={personRunning}
      label={t('home:halvrenMenu.button.runningGroup')}
      onPress={() => navigate(routes.RUNNING_GROUPS)}
    />
  );
}

function OrganizationRaceIcon() {
  return (
    <HomeShortcut
      testID="organizationRaceIcon"
      picture={chequeredFlag}
      label={t('home:shortcuts.organizationRace')}
      onPress={() => navigate(routes.ORGANIZATION_RACE)}
    />
  );
}

function ReferralWhatsAppIcon() {
  return (
    <HomeShortcut
      testID="referralWhatsAppIcon"
      label={t('home:shortcuts.referral')}
      onPress={() => navigate(routes.Referral)}
    >
      <Icon name="logo-whatsapp" size={32} color={GREEN} />
    </HomeShortcut>
  );
}

function ExternalLinkHomeIcon(icon: { link: string; iconSource?: string; text?: string }) {
  return (
    <HomeShortcut
      testID="externalLinkHomeIcon"
      picture={icon.iconSource ? { uri: icon.iconSource } : link}
      label={icon.text ?? t('home:shortcuts.externalLink')}
      onPress={() => openWebLink(icon.link)}
    />
  );
}

/** One place that six shortcuts compete for; the first that applies takes it. */
export const LeftIconButton = observer(function LeftIconButton() {
  const { userInfoStore: user, screens } = useRootStore();
  const features = user.activeSegmentFeatures;
  const isMonthlyOffered = user.isShowToMonthlyLeadersHome || user.isShowToMonthlyLeadersHomeToGroups;

  if (screens.storeHome.isShowHomeRunningGroups) return <RunningGroupsIcon />;
  if (features?.isShowHomeOrganizationRace) return <OrganizationRaceIcon />;
  if (screens.storeHome.activeAuctionIds?.length) return <OpenAuctionsIcon />;
  if (features?.isShowReferralHomeButton) return <ReferralWhatsAppIcon />;
  if (features?.externalLinkHomeIcon) return <ExternalLinkHomeIcon {...features.externalLinkHomeIcon} />;
  if (isMonthlyOffered && getCostumizeComponents(user.segmentId).shortcutToMonthly) return <ShortcutToMonthly />;
  return null;
});
