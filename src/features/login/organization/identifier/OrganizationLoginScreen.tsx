import { observer } from 'mobx-react-lite';
import { useLayoutEffect } from 'react';
import { StyleSheet } from 'react-native';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { goBack } from '@/navigation/actions';
import type { ScreenProps } from '@/navigation/params';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { EntryField } from '@/ui/entry/EntryField';
import { BottomPicture } from '@/ui/entry/EntryFooter';
import { EntryFrame } from '@/ui/entry/EntryFrame';
import { EntryHeading } from '@/ui/entry/EntryHeading';
import { Plate } from '@/ui/entry/ErrorNote';
import { FormCard } from '@/ui/entry/FormCard';
import { WHITE_GROUND } from '@/ui/entry/ground';
import { SupportMailError } from '@/ui/fields/SupportMailError';
import { Popups } from '@/ui/overlay/Popups';
import type { OrgLoginInfo } from '../contract';
import { OrganizationBadge } from '../OrganizationBadge';
import { groundOf } from '../organizationLook';
import { ClientHeading, ClientLinks, ErrorPopup, LoginLink } from './clientPieces';
import { findClient, type Client } from './clients';
import { IDENTIFIER_KINDS, kindOf } from './identifierKinds';
import { getSupportContact } from './supportContact';

/** Asks for the identifier by which an organisation knows its people: in its theme, or in a client's own words. */
export function OrganizationLoginScreen({ params: { orgLoginInfo } }: ScreenProps<'ORGANIZATION_LOGIN'>) {
  const store = useRootStore().uiStore.uiStoreOrganizationLogin;
  const { organizationCode, segment, segmentId } = orgLoginInfo;
  useLayoutEffect(() => store.enter(organizationCode), [store, organizationCode]);
  const client = findClient(segmentId);
  const leave = () => {
    store.clear();
    goBack();
  };

  return (
    <EntryFrame
      isBack
      onBack={leave}
      ground={client ? WHITE_GROUND : groundOf(segment)}
      footer={!client && <BottomPicture name="organizationLoginBottom" />}
      testID="organizationLogin"
    >
      {client ? (
        <>
          <ClientHeading client={client} segment={segment} />
          <IdentifierForm orgLoginInfo={orgLoginInfo} client={client} />
          <ClientLinks orgLoginInfo={orgLoginInfo} />
          <Popups>
            <ErrorPopup orgLoginInfo={orgLoginInfo} />
          </Popups>
        </>
      ) : (
        <>
          <OrganizationBadge segment={segment} />
          <EntryHeading title={t('organizationLogin:title')} />
          <IdentifierForm orgLoginInfo={orgLoginInfo} />
          <LoginLink orgLoginInfo={orgLoginInfo} />
        </>
      )}
    </EntryFrame>
  );
}

const IdentifierForm = observer(function IdentifierForm({
  orgLoginInfo,
  client,
}: {
  orgLoginInfo: OrgLoginInfo;
  client?: Client;
}) {
  const store = useRootStore().uiStore.uiStoreOrganizationLogin;
  const look = orgLoginInfo.segment?.theme?.organizationLogin;
  const kind = client?.hasIdNumCheck ? IDENTIFIER_KINDS.isIdNum : kindOf(orgLoginInfo);
  const check = () =>
    client?.hasIdNumCheck ? store.checkIdNum(orgLoginInfo) : store.checkExternalIdentifier(orgLoginInfo);
  const themedField = {
    placeholder: look?.employeeIdPlaceholder || t('organizationLogin:employeeIdentifier'),
    accessibilityLabel: t('organizationLogin:employeeIdentifier'),
    style: styles.centered,
  };

  return (
    <FormCard isOpen>
      <EntryField
        {...(client ? { label: t(kind.name) } : themedField)}
        value={store.identifier}
        keyboardType={kind.keyboardType}
        autoCapitalize="none"
        autoCorrect={false}
        fontSize={18}
        testID="organizationIdentifierInput"
        onChangeText={store.setIdentifier}
        onSubmitEditing={check}
      />
      <PendrixButton
        text={t('selectOrganization:button')}
        backgroundColor={look?.buttonColor}
        isLoading={store.isFetching}
        testID="organizationIdentifierBtn"
        onPress={check}
      />
      {!client && store.errorMsg && (
        <Plate>
          <SupportMailError
            errorText={store.errorMsg}
            contact={getSupportContact(store, orgLoginInfo)}
            testID="organizationIdentifierError"
          />
        </Plate>
      )}
    </FormCard>
  );
});

const styles = StyleSheet.create({
  centered: { textAlign: 'center' },
});
