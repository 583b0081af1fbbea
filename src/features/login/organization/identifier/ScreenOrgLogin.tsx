import { observer } from 'mobx-react-lite';
import { createStoreContext } from '@/core/state/createStoreContext';
import { Load } from '@/core/state/Load';
import type { ScreenProps } from '@/navigation/params';
import { lookUpOrganization } from '../code/lookUpOrganization';
import { OrganizationCodePopup } from '../code/OrganizationCodePopup';
import type { OrgLoginInfo } from '../contract';
import { OrganizationLoginScreen } from './OrganizationLoginScreen';

type Props = { orgLoginInfo: OrgLoginInfo };

/** An install link brings only a code: this fetches the kind of identifier, or asks again when the code is nobody's. */
const [LookupProvider, useLookup] = createStoreContext(({ uiStore }, { orgLoginInfo }: Props) => {
  const load = new Load(
    'getSegmentByOrganizationCode',
    () => lookUpOrganization(orgLoginInfo.organizationCode),
    (verdict) => {
      if (verdict.orgLoginInfo || !verdict.isUnknown) return;
      uiStore.uiStoreLoginOrRegister.setIsFromSettings(Boolean(orgLoginInfo.isFromSettings));
      uiStore.uiStoreLoginOrRegister.setIsOrganizationCodePopupVisible(true);
    },
  );
  return { load, onMount: () => !orgLoginInfo.segment && load.run() };
});

/** The identifier screen as the code popup and an organisation's install link open it. */
export function ScreenOrgLogin({ params: { orgLoginInfo, segmentId, segment } }: ScreenProps<'ORG_LOGIN'>) {
  return (
    <LookupProvider key={orgLoginInfo.organizationCode} orgLoginInfo={orgLoginInfo}>
      <Content orgLoginInfo={{ segmentId, segment, ...orgLoginInfo }} />
      <OrganizationCodePopup />
    </LookupProvider>
  );
}

const Content = observer(function Content({ orgLoginInfo }: Props) {
  const found = useLookup().load.data?.orgLoginInfo;
  return <OrganizationLoginScreen params={{ orgLoginInfo: { ...orgLoginInfo, ...found } }} />;
});
