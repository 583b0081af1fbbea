/*
 * Shows the personal details as rows over a draft, with no separate save button in the form: the
 * back action and the tick in the top bar both run the same save. The store closes the screen
 * itself once the save has gone through, or after the popup about the verification mail is closed.
 * A failed save keeps the user here and shows the reason, with the choice to stay or to leave
 * without saving.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { appTypes, getAppType } from '@/core/appTypes';
import { t } from '@/core/i18n/t';
import { TUSLAN_APP_SEGMENT_ID } from '@/core/segmentIds';
import { theme } from '@/editions/theme';
import { useFreshLoad, useOnAppLeft } from '@/navigation/focus';
import { useOwnBack } from '@/navigation/useOwnBack';
import { Avatar } from '@/ui/cards/Avatar';
import { getUserDefaultPic } from '@/ui/cards/defaultPictures';
import { Popups } from '@/ui/overlay/Popups';
import { Spinner } from '@/ui/states/Spinner';
import { TextRegular, TitleMed } from '@/ui/text/texts';
import { HeadLine } from '@/ui/topBar/HeadLine';
import { TopBar } from '@/ui/topBar/TopBar';
import { TopBarIcon } from '@/ui/topBar/TopBarIcon';
import { useTopBarTint } from '@/ui/topBar/TopBarRow';
import { TransparentTopBar } from '@/ui/topBar/TransparentTopBar';
import { FieldsCard, ProfileFrame } from '../ProfileFrame';
import { EmailInputVerification } from '../verifyEmail/EmailInputVerification';
import { ModalVerifyEmailUI } from '../verifyEmail/ModalVerifyEmailUI';
import { GenderBtnsRow } from './GenderBtnsRow';
import { ModalNotSaved } from './ModalNotSaved';
import { PersonalDetailsStoreProvider, usePersonalDetailsStore } from './PersonalDetailsStore';
import { CheckBoxText, CityInput, TypedInput } from './rows';

/**
 * The provider has to stand outside Content, which reads the store from its context.
 */
export function ScreenPersonalDetails() {
  return (
    <PersonalDetailsStoreProvider>
      <Content />
    </PersonalDetailsStoreProvider>
  );
}

const Content = observer(function Content() {
  const store = usePersonalDetailsStore();
  const { user, draft, edit, verification, closeVerification, setPersonalDetails, city, saveError } = store;
  // Going back means saving, so this handler does not leave by itself. With nothing refused and no
  // popup open, the save ends by closing the screen.
  useOwnBack(setPersonalDetails.run);
  // If the app is left midway, the changed details are saved without closing the screen. A new
  // e-mail is held back, as the user has to be told of its mail.
  useOnAppLeft(store.keepDetails);
  // A city picked while this load is under way wins, because setting it cancels the load.
  useFreshLoad(city);

  // This goes by the user's segment, while the header below goes by the type of the app. A Tuslan
  // user in another app therefore gets both the e-mail field and the header.
  const isTuslan = user.segmentId === TUSLAN_APP_SEGMENT_ID;
  const bar = {
    isBack: true,
    onBackPressed: setPersonalDetails.run,
    center: <HeadLine>{t('PersonalDetails:TopBar', null, user.segmentId)}</HeadLine>,
    right: <ConfirmButton />,
  };

  // The error text doubles as the popup's switch: staying sets it to undefined, which hides the
  // popup and keeps the draft. Closing the verification popup leaves the screen only if a save has
  // finished, so after the link alone the user can go on editing.
  return (
    <ProfileFrame
      testID="personalDetails"
      topBar={
        isTuslan ? (
          <TransparentTopBar {...bar} tintColor={theme.text} />
        ) : (
          <TopBar {...bar} testIdBack="personalDetailsBackBtn" />
        )
      }
    >
      {getAppType() !== appTypes.TUSLAN && <Header />}
      <FieldsCard>
        <TypedInput name="name" />
        {isTuslan && (
          <View style={styles.email}>
            <TypedInput name="email" />
            <EmailInputVerification email={draft.email} verification={verification} />
          </View>
        )}
        <TypedInput name="phoneNumber" />
        <TypedInput name="birthYear" />
        <CityInput />
        <GenderBtnsRow value={draft.gender} onChange={(gender) => edit({ gender })} />
      </FieldsCard>
      <CheckBoxText />
      <Popups>
        <ModalVerifyEmailUI isVisible={verification.isModalVerifyOpen} onClose={closeVerification} />
        <ModalNotSaved isVisible={Boolean(saveError)} text={saveError} onStay={() => store.setSaveError()} />
      </Popups>
    </ProfileFrame>
  );
});

const ConfirmButton = observer(function ConfirmButton() {
  const { isRunning, run } = usePersonalDetailsStore().setPersonalDetails;
  // Read before the early return, since hooks must run in the same order on every render. The
  // spinner then takes the tick's place, so it cannot be pressed again during a save.
  const tint = useTopBarTint();
  if (isRunning) return <Spinner color={tint} style={styles.spinner} />;
  return (
    <TopBarIcon
      iconName="checkmark"
      accessibilityLabel={t('TopBar:ConfirmIconAccessibility')}
      testID="personalDetailsConfirmBtn"
      onPress={run}
    />
  );
});

/**
 * The greeting and the fallback picture follow the draft, so they change as the user types a name
 * or picks a gender. The avatar's own name and picture come from the saved user.
 */
const Header = observer(function Header() {
  const { user, draft } = usePersonalDetailsStore();
  return (
    <View style={styles.header}>
      <Avatar
        name={user.name}
        uri={user.userImageUrl}
        fallback={getUserDefaultPic(draft.gender)}
        size={88}
        style={styles.avatar}
      />
      <TitleMed role="heading">
        {draft.name ? t('PersonalDetails:Header.text', { name: draft.name }) : t('PersonalDetails:Header.noName')}
      </TitleMed>
      <TextRegular isCentered color={theme.textMuted}>
        {t('PersonalDetails:Header.text2')}
      </TextRegular>
    </View>
  );
});

const styles = StyleSheet.create({
  header: { alignItems: 'center' },
  avatar: { marginBottom: 6, borderWidth: 3, borderColor: theme.surface },
  email: { gap: 6 },
  spinner: { marginHorizontal: 16 },
});
