/*
 * Draws the landing screen, from which a person registers, logs in or goes through an
 * organisation. The edition's look decides the pictures and texts, the device language decides
 * which set of buttons appears, and each button only navigates or switches the market. The screen
 * holds no state of its own. A tap on the title sends a diagnostic log.
 */
import deciduousTree from 'fluentui-emoji/icons/flat/deciduous-tree.svg';
import redApple from 'fluentui-emoji/icons/flat/red-apple.svg';
import womanRunning from 'fluentui-emoji/icons/flat/woman-running-default.svg';
import womanWalking from 'fluentui-emoji/icons/flat/woman-walking-default.svg';
import wrappedGift from 'fluentui-emoji/icons/flat/wrapped-gift.svg';
import { StyleSheet, View } from 'react-native';
import { languages } from '@/core/i18n/languages';
import { getLocaleInfo } from '@/core/i18n/locale';
import { t, type TextKey } from '@/core/i18n/t';
import { sendLog } from '@/core/logging/log';
import { jsVersion } from '@/core/versions/jsVersion';
import { byEdition } from '@/editions/byEdition';
import { getCoin } from '@/editions/pictures/coins';
import type { Scene } from '@/editions/sets/types';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { device } from '@/platform/device';
import { settings } from '@/platform/settings';
import { MakersLogo } from '@/ui/entry/EntryFooter';
import { EntryFrame } from '@/ui/entry/EntryFrame';
import { EntryHeading } from '@/ui/entry/EntryHeading';
import { EntryLink } from '@/ui/entry/EntryLink';
import { useIsSmallWindow } from '@/ui/layout/useIsSmallWindow';
import { ServedPicture } from '@/ui/served/ServedPicture';
import { LandingButton } from './LandingButton';
import { switchMarket } from './switchMarket';

interface Look {
  pictures: Scene;
  title: TextKey;
  subtitle: TextKey;
  /** With the operator's picture, and the maker's mark at the foot. */
  isMarked?: boolean;
}

/**
 * Worked out once, when the module loads. getCoin() runs then too, in whichever edition, because
 * it sits in the object literal.
 */
const look = byEdition<Look>({
  default: {
    pictures: [womanRunning, getCoin(), wrappedGift],
    title: 'Registration:LoginOrRegister.title',
    subtitle: 'Registration:LoginOrRegister.subtitle',
    isMarked: true,
  },
  SORVIK_LIFE: {
    pictures: [womanWalking, redApple, deciduousTree],
    title: 'sorvikLanding:title',
    subtitle: 'sorvikLanding:subtitle',
  },
});

/** Lets support find the phone of a user who cannot get in: they ask for a tap on the title. */
function debugNativeAndJsInfo() {
  // The build, script version and environment, with the device's unique id by which the log entry
  // can be found.
  const extra = {
    version: device.nativeVersion,
    buildNumber: device.buildNumber,
    jsVer: String(jsVersion),
    environment: settings.ENVIRONMENT_TYPE,
    uniqueId: device.getUniqueId(),
  };
  sendLog({ message: 'debugNativeAndJsInfo', tags: 'important', extra });
}

/** The first screen of the editions that anyone may join. */
export function ScreenLoginOrRegister() {
  const isSmallWindow = useIsSmallWindow();
  // Without locale info this is false, and the local buttons appear.
  const isEnglish = getLocaleInfo()?.language === languages.ENGLISH;
  return (
    <EntryFrame footer={look.isMarked && <MakersLogo />} testID="landing">
      {look.isMarked ? (
        <ServedPicture
          name="pendrixLanding"
          standIn={look.pictures}
          width={isSmallWindow ? 132 : undefined}
          accessibilityLabel={t('loginScreens:Accessibility.image.top')}
          style={styles.picture}
        />
      ) : null}
      <EntryHeading
        pictures={look.isMarked ? undefined : look.pictures}
        pictureSize={isSmallWindow ? 120 : 230}
        title={t(look.title)}
        subtitle={t(look.subtitle)}
        onTitlePress={debugNativeAndJsInfo}
      />
      <View style={styles.buttons}>{isEnglish ? <GlobalButtons /> : <LocalButtons />}</View>
    </EntryFrame>
  );
}

/**
 * Registering is the one filled button; logging in and the organisation are outlined as the lesser
 * choices. The organisation button goes to LOGIN_OR_REGISTER_ORGANIZATION here, whereas
 * GlobalButtons opens the organisation list directly.
 */
function LocalButtons() {
  return (
    <>
      <LandingButton
        text={t('Registration:LoginOrRegister.newUser.button')}
        testID="pendrixRegisterNewUser"
        onPress={() => navigate(routes.REGISTER_OPTIONS, { isNewUser: true })}
      />
      <LoginToAccountButton />
      <OrgButton isOutlined onPress={() => navigate(routes.LOGIN_OR_REGISTER_ORGANIZATION)} />
      <EntryLink
        text={t('Registration:LoginOrRegister.pendrixGlobal.button')}
        testID="pendrixGlobalBtn"
        onPress={() => switchMarket('global', { screen: 'main' })}
      />
    </>
  );
}

/** Abroad one joins only through an organisation. */
function GlobalButtons() {
  // Without isOutlined the organisation button is filled, which makes it the main choice here.
  return (
    <>
      <OrgButton onPress={() => navigate(routes.SELECT_ORGANIZATION, { isFromSettings: false })} />
      <LoginToAccountButton />
    </>
  );
}

/**
 * Opens the same REGISTER_OPTIONS screen as registering does; isNewUser: false is what tells the
 * two apart.
 */
function LoginToAccountButton() {
  return (
    <LandingButton
      isOutlined
      text={t('Registration:LoginOrRegister.login.button')}
      testID="pendrixLoginBtn"
      onPress={() => navigate(routes.REGISTER_OPTIONS, { isNewUser: false })}
    />
  );
}

/**
 * Both button sets share this label, icon and test id, and differ only in outline and destination.
 */
function OrgButton(props: { isOutlined?: boolean; onPress: () => void }) {
  // Two separate texts, joined by a space into a single label.
  const text = `${t('Registration:OrgButton.text1')} ${t('Registration:OrgButton.text2')}`;
  return <LandingButton {...props} text={text} iconName="business-outline" testID="pendrixOrgBtn" />;
}

const styles = StyleSheet.create({
  picture: { alignSelf: 'center' },
  buttons: { gap: 12, paddingHorizontal: 12 },
});
