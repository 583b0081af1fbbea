/*
 * Offers an organisation's people three ways on: joining as new, logging in, or entering an
 * organisation code. The login button navigates at once, while the new-user button first opens a
 * question, from which people who registered earlier reach the same login route. Whether the
 * question is open is local state; the code popup's visibility lives in the shared UI store, so
 * the link here just sets a flag there.
 */
import bustsInSilhouette from 'fluentui-emoji/icons/flat/busts-in-silhouette.svg';
import officeBuilding from 'fluentui-emoji/icons/flat/office-building.svg';
import trophy from 'fluentui-emoji/icons/flat/trophy.svg';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { EntryFrame } from '@/ui/entry/EntryFrame';
import { EntryHeading } from '@/ui/entry/EntryHeading';
import { EntryLink } from '@/ui/entry/EntryLink';
import { Popups } from '@/ui/overlay/Popups';
import { OrganizationCodePopup } from '../organization/code/OrganizationCodePopup';
import { ConfirmNewUserModal } from './ConfirmNewUserModal';
import { LandingButton } from './LandingButton';

/**
 * Shared by the login button and the question popup, so both arrive with the same parameters. The
 * route is one of registration, and isNewUser: false is what marks the visit as a login.
 */
const goToLogin = () => navigate(routes.REGISTER_OPTIONS, { isNewUser: false });

/** Sorts an organisation's people into those who join now and those who have an account. */
export function ScreenLoginOrRegisterOrganization() {
  // Nothing observable is drawn from this store here, just a setter called, so the screen works
  // without an observer wrapper.
  const { uiStoreLoginOrRegister } = useRootStore().uiStore;
  // True from a press on the new-user button until the popup calls closeModal.
  const [isAsking, setIsAsking] = useState(false);
  return (
    <EntryFrame isBack testID="organizationLanding">
      <EntryHeading
        pictures={[officeBuilding, trophy, bustsInSilhouette]}
        pictureSize={170}
        title={t('loginOrRegisterOrganization:title')}
        subtitle={t('loginOrRegisterOrganization:subtitle')}
      />
      <View style={styles.buttons}>
        <LandingButton
          text={t('loginOrRegisterOrganization:newUserButton')}
          testID="orgNewUserBtn"
          onPress={() => setIsAsking(true)}
        />
        <LandingButton
          isOutlined
          text={t('Registration:LoginOrRegister.login.button')}
          testID="orgLoginBtn"
          onPress={goToLogin}
        />
        <EntryLink
          text={t('loginOrRegisterOrganization:codeButton')}
          testID="orgCodePopupBtn"
          onPress={() => uiStoreLoginOrRegister.setIsOrganizationCodePopupVisible(true)}
        />
      </View>
      <Popups>
        <ConfirmNewUserModal
          isVisible={isAsking}
          closeModal={() => setIsAsking(false)}
          onPressPreviouslyRegistered={goToLogin}
        />
        <OrganizationCodePopup isHideGoToRegistration />
      </Popups>
    </EntryFrame>
  );
}

const styles = StyleSheet.create({
  buttons: { gap: 12, paddingHorizontal: 12 },
});
