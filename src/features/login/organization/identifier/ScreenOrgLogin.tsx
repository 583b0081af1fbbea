/*
 * Picks the screen for someone entering an organisation by the segment in the route's params. A
 * segment that asks for groups leads to the group choice, one that doesn't leads to the identifier
 * screen, and without a segment the code is asked for again. That last case works through two
 * flags of the login store, set on opening and again at each press of the button.
 */
import key from 'fluentui-emoji/icons/flat/key.svg';
import officeBuilding from 'fluentui-emoji/icons/flat/office-building.svg';
import { useCallback, useEffect } from 'react';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import type { ScreenProps } from '@/navigation/params';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { EntryFrame } from '@/ui/entry/EntryFrame';
import { EntryHeading } from '@/ui/entry/EntryHeading';
import { OrganizationCodePopup } from '../code/OrganizationCodePopup';
import type { OrgLoginInfo } from '../contract';
import { ScreenOrganizationSelectGroup } from '../groups/ScreenOrganizationSelectGroup';
import { LoginLink } from './clientPieces';
import { OrganizationLoginScreen } from './OrganizationLoginScreen';

/** Where the code popup and an organisation's install link lead: its people are asked for an identifier or their groups. */
export function ScreenOrgLogin({ params }: ScreenProps<'ORG_LOGIN'>) {
  const { orgLoginInfo } = params;
  // How its people log in is known only with the organisation.
  if (!orgLoginInfo.segment) return <UnknownCode orgLoginInfo={orgLoginInfo} />;
  // Missing segmentFeatures count as no groups. An absent isFromSettings gives isNewUser true.
  return orgLoginInfo.segment.segmentFeatures?.isSelectOrganizationGroup ? (
    <ScreenOrganizationSelectGroup params={{ orgLoginInfo, isNewUser: !orgLoginInfo.isFromSettings }} />
  ) : (
    <OrganizationLoginScreen params={params} />
  );
}

/** Asks for the code again, at once and by a button. */
function UnknownCode({ orgLoginInfo }: { orgLoginInfo: OrgLoginInfo }) {
  const { isFromSettings = false, isHideGoToRegistration } = orgLoginInfo;
  const store = useRootStore().uiStore.uiStoreLoginOrRegister;
  // The settings flag goes in before the popup is shown, so the popup doesn't open with a value
  // left by an earlier visit.
  const ask = useCallback(() => {
    store.setIsFromSettings(isFromSettings);
    store.setIsOrganizationCodePopupVisible(true);
  }, [store, isFromSettings]);
  // Runs after the first render, then only when the store or isFromSettings changes. Without
  // useCallback, ask would differ on each render and reopen a popup that its user had closed.
  useEffect(ask, [ask]);

  return (
    <EntryFrame isBack testID="unknownOrganization">
      <EntryHeading
        pictures={[officeBuilding, key]}
        title={t('selectOrganization:title')}
        subtitle={t('selectOrganization:subtitle')}
      />
      <PendrixButton text={t('loginOrRegisterOrganization:codeButton')} testID="orgCodePopupBtn" onPress={ask} />
      <LoginLink orgLoginInfo={orgLoginInfo} />
      <OrganizationCodePopup isHideGoToRegistration={isHideGoToRegistration} />
    </EntryFrame>
  );
}
