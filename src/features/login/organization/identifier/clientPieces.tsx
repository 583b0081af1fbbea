/*
 * Supplies the parts that the clients' own identifier screens are built from: a heading, links for
 * those who needn't be on the list, and a popup for a failed check. The heading and the links
 * depend only on their props and the app's settings, while the popup follows the organisation
 * login store. Opening it is the store's doing; the popup itself only lowers the flag.
 */
import identificationCard from 'fluentui-emoji/icons/flat/identification-card.svg';
import magnifyingGlass from 'fluentui-emoji/icons/flat/magnifying-glass-tilted-left.svg';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { getIsCorvenaOrg } from '@/core/appTypes';
import { languages } from '@/core/i18n/languages';
import { getLanguage } from '@/core/i18n/locale';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import type { OrganizationSegment } from '@/core/startup/contract';
import { theme } from '@/editions/theme';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { EntryHeading, EntryText } from '@/ui/entry/EntryHeading';
import { EntryLink } from '@/ui/entry/EntryLink';
import { SupportMailError } from '@/ui/fields/SupportMailError';
import { Illustration } from '@/ui/images/Illustration';
import { Logo } from '@/ui/images/Logo';
import { SimpleModal } from '@/ui/modals/SimpleModal';
import { ServedPicture } from '@/ui/served/ServedPicture';
import type { OrgLoginInfo } from '../contract';
import { OrganizationLogo } from '../OrganizationBadge';
import type { Client } from './clients';
import { getSupportContact } from './supportContact';

/** The welcome, the client's logo and its own explanation. */
export function ClientHeading({ client, segment }: { client: Client; segment?: OrganizationSegment }) {
  return (
    <>
      <EntryHeading title={t('loginOrRegister:title.upper')} subtitle={t('loginOrRegister:title.lower')} />
      {client.logo ? (
        <ServedPicture
          name={client.logo}
          standIn={<OrganizationLogo segment={segment} />}
          accessibilityLabel={segment?.name}
          style={styles.logo}
        />
      ) : (
        <Logo edition="TUSLAN" height={56} style={styles.logo} />
      )}
      <EntryText>{t(client.explanation)}</EntryText>
    </>
  );
}

/** For whoever has an account, and need not be found on the list. */
export function LoginLink({ orgLoginInfo }: { orgLoginInfo: OrgLoginInfo }) {
  // Someone coming from the settings already has an account open, so a login link would lead
  // nowhere useful. An absent flag counts as not from the settings.
  if (orgLoginInfo.isFromSettings) return null;
  const goToLogin = () =>
    getIsCorvenaOrg()
      ? navigate(routes.LOGIN_CORVENA_ORG_STEP_1, { isNewUser: false })
      : navigate(routes.REGISTER_OPTIONS, { isNewUser: false });
  return <EntryLink text={t('organizationLogin:goToLogin')} testID="orgGoToLoginBtn" onPress={goToLogin} />;
}

/** The other ways in, for a user who is not logged in. */
export function ClientLinks({ orgLoginInfo }: { orgLoginInfo: OrgLoginInfo }) {
  // LoginLink asks this for itself, but the registration link below has no such check and relies
  // on this one.
  if (orgLoginInfo.isFromSettings) return null;
  // Abroad one joins only through an organisation.
  const isAbroad = getLanguage() === languages.ENGLISH;
  // Registration needs both conditions: isHideGoToRegistration removes it in any language, and
  // English removes it even where that flag is unset. The login link stays in both cases.
  return (
    <View>
      <LoginLink orgLoginInfo={orgLoginInfo} />
      {!orgLoginInfo.isHideGoToRegistration && !isAbroad && (
        <EntryLink
          text={t('organizationLogin:goToRegistration')}
          onPress={() => navigate(routes.REGISTER_OPTIONS, { isNewUser: true })}
        />
      )}
    </View>
  );
}

/**
 * Has to be an observer: the flag, the message and the contact are read from the store during
 * render, and without it a failed check wouldn't open the popup.
 */
export const ErrorPopup = observer(function ErrorPopup({ orgLoginInfo }: { orgLoginInfo: OrgLoginInfo }) {
  const store = useRootStore().uiStore.uiStoreOrganizationLogin;
  // Both the button and a tap outside end here. The message stays in the store, so the text
  // doesn't vanish while the popup closes; the next edit or check clears it.
  const close = () => store.setIsErrorPopupVisible(false);
  return (
    <SimpleModal
      isVisible={store.isErrorPopupVisible}
      mainImage={<Illustration pictures={[identificationCard, magnifyingGlass]} size={104} />}
      title={t('Common:Ops')}
      description={
        <SupportMailError
          errorText={store.errorMsg}
          contact={getSupportContact(store, orgLoginInfo)}
          color={theme.text}
          testID="organizationIdentifierError"
        />
      }
      okText={t('common:button.okButton')}
      testIdOkBtn="organizationErrorOk"
      onOkPress={close}
      onBackdropPress={close}
    />
  );
});

const styles = StyleSheet.create({
  logo: { alignSelf: 'center', marginVertical: 12 },
});
