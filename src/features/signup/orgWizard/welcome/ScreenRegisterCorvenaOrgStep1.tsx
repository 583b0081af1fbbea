/*
 * Shows the entry screen of the organisation's sign-up, with a greeting, three ways on and a link
 * to the web site. Signing up leads to the second wizard step, while having signed up before leads
 * to the login. Creating a project opens a web page and the login together. The language chooser
 * sits in the frame's top corner, so the language can be changed before anything is entered.
 */
import runningShoe from 'fluentui-emoji/icons/flat/running-shoe.svg';
import trophy from 'fluentui-emoji/icons/flat/trophy.svg';
import wrappedGift from 'fluentui-emoji/icons/flat/wrapped-gift.svg';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { getSelfServiceUrl } from '@/core/links/corvenaOrgLinks';
import { openWebLink } from '@/core/links/openLink';
import { theme } from '@/editions/theme';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { settings } from '@/platform/settings';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { EntryFrame } from '@/ui/entry/EntryFrame';
import { EntryHeading, EntryText } from '@/ui/entry/EntryHeading';
import { EntryLink } from '@/ui/entry/EntryLink';
import { ChangeLanguage } from './ChangeLanguage';

/**
 * Shared by the login button and by createProject, so both arrive with the same isNewUser value of
 * false.
 */
const openLogin = () => navigate(routes.LOGIN_CORVENA_ORG_STEP_1, { isNewUser: false });

/** A project is made on the web site; its owner then logs in here. */
function createProject() {
  // Not awaited: the login screen is opened at once, whatever becomes of the link, and is what the
  // user finds on coming back from the browser. `void` marks the promise as left alone on purpose.
  void openWebLink(getSelfServiceUrl());
  openLogin();
}

/** The organisation edition's first screen. */
export const ScreenRegisterCorvenaOrgStep1 = observer(function ScreenRegisterCorvenaOrgStep1() {
  // The sign-up button passes no params, because no organisation is known yet at this point. The
  // web site link is nested inside the muted text, so that it flows within the same sentence
  // instead of standing on a line of its own.
  return (
    <EntryFrame topEnd={<ChangeLanguage />} testID="wizardStep1">
      <View style={styles.texts}>
        <EntryHeading
          pictures={[runningShoe, trophy, wrappedGift]}
          title={t('CorvenaOrg:registration.title')}
          subtitle={t('CorvenaOrg:registration.description1')}
        />
        <EntryText>{t('CorvenaOrg:registration.description2')}</EntryText>
        <EntryText style={styles.invitation}>{t('CorvenaOrg:registration.description3')}</EntryText>
      </View>
      <View style={styles.buttons}>
        <PendrixButton
          text={t('CorvenaOrg:registration.signUp.button')}
          testID="firstRegisterBtnCorvena"
          onPress={() => navigate(routes.REGISTER_CORVENA_ORG_STEP_2)}
        />
        <PendrixButton
          variant="outlined"
          text={t('CorvenaOrg:registration.previouslySignedUp.button')}
          testID="firstLoginBtnCorvena"
          onPress={openLogin}
        />
        <EntryLink
          text={t('CorvenaOrg:registration.CreateProject')}
          testID="createProjectBtnCorvena"
          onPress={createProject}
        />
      </View>
      <EntryText fontSize={13} color={theme.textMuted}>
        {`${t('CorvenaOrg:registration.description4')} `}
        <EntryText
          role="link"
          fontSize={13}
          style={styles.link}
          onPress={() => void openWebLink(settings.CORVENA_WEB_SITE_URL)}
        >
          {t('CorvenaOrg:registration.description5')}
        </EntryText>
      </EntryText>
    </EntryFrame>
  );
});

const styles = StyleSheet.create({
  texts: { gap: 6 },
  invitation: { fontFamily: theme.fonts.semi },
  buttons: { gap: 10 },
  link: { textDecorationLine: 'underline' },
});
