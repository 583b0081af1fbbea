/*
 * Offers a link for users without an organisation code, and the modal that it opens. The modal's
 * visibility and chosen language live in the root store's `userInfoStore`, which the small
 * functions here write and the observing modal reads. From there the user can switch to the
 * Israeli market or write to support, both in the language chosen in the modal.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { languages } from '@/core/i18n/languages';
import { t } from '@/core/i18n/t';
import { getMailLink } from '@/core/links/buildLinks';
import { openLink } from '@/core/links/openLink';
import { getSupportMailBody } from '@/core/links/supportMail';
import { getDefaultMail } from '@/core/links/supportMailboxes';
import { getRootStore, useRootStore } from '@/core/rootStore';
import { theme } from '@/editions/theme';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { Chip } from '@/ui/choices/Chip';
import { EntryLink } from '@/ui/entry/EntryLink';
import { CloseIconButton } from '@/ui/modals/closeButtons';
import { Modal } from '@/ui/modals/Modal';
import { Popups } from '@/ui/overlay/Popups';
import { useServedSource } from '@/ui/served/useServedSource';
import { directionStyles } from '@/ui/text/direction';
import { TextMed } from '@/ui/text/texts';
import { switchMarket } from '../../landing/switchMarket';

/** The modal has a language of its own, for a Hebrew speaker whose app came up in English. */
const WORDINGS = {
  en: {
    name: 'loginOrRegisterPendrixGlobal:modal.button.english',
    description: 'loginOrRegisterPendrixGlobal:modal.description',
    goToIsrael: 'loginOrRegisterPendrixGlobal:modal.button.goToPendrixIsrael',
    support: 'loginOrRegisterPendrixGlobal:modal.button.support',
    mailSubject: 'loginOrRegisterPendrixGlobal:modal.support.mailSubject.english',
    mailbox: 'supportGlobalEmailEng',
    direction: directionStyles.ltr,
  },
  he: {
    name: 'loginOrRegisterPendrixGlobal:modal.button.hebrew',
    description: 'loginOrRegisterPendrixGlobal:modal.description.hebrew',
    goToIsrael: 'loginOrRegisterPendrixGlobal:modal.button.goToPendrixIsrael.hebrew',
    support: 'loginOrRegisterPendrixGlobal:modal.button.support.hebrew',
    mailSubject: 'loginOrRegisterPendrixGlobal:modal.support.mailSubject.hebrew',
    mailbox: 'supportGlobalEmailHeb',
    direction: directionStyles.rtl,
  },
} as const;

/**
 * Follows the keys of `WORDINGS`, so a language added there is accepted by the functions below,
 * but the modal's chips and its choice between two languages need extending by hand.
 */
type PopupLanguage = keyof typeof WORDINGS;

function setIsShown(isShown: boolean) {
  getRootStore().userInfoStore.isShowNoOrganizationCodeModal = isShown;
}

function chooseLanguage(language: PopupLanguage) {
  const { userInfoStore } = getRootStore();
  // The two flags are written together, so that choosing one language also clears the other:
  // Hebrew sets them to true and false, English to false and true.
  userInfoStore.isHebrewButtonChosen = language === languages.HEBREW;
  userInfoStore.isEnglishButtonChosen = language === languages.ENGLISH;
}

function goToPendrixIsrael(popupLanguage: PopupLanguage) {
  // The flag outlives this component because it sits in the root store, so the modal is closed
  // explicitly before the market changes.
  setIsShown(false);
  return switchMarket('israel', { screen: 'NoOrganizationCodeModal', popupLanguage });
}

async function writeToSupport(language: PopupLanguage) {
  const { mailbox, mailSubject } = WORDINGS[language];
  // Fetched on each press, so the mail opens only after this call has finished.
  const contact = await getRootStore().userInfoStore.getGlobalSupportContact();
  const makersMailbox = getDefaultMail(true);
  // `||` rather than `??`, so that an empty address also falls back to the default mailbox, as
  // does a missing contact.
  const to = contact?.[mailbox] || makersMailbox;
  await openLink(getMailLink({ to, bcc: makersMailbox, subject: t(mailSubject), body: getSupportMailBody({}) }));
}

/** For a user of the global app who has no code: the way to the local app, and to support. */
export function NoCodeButton() {
  // The modal is mounted along with the link even while hidden; the store's flag alone makes it
  // visible.
  return (
    <>
      <EntryLink text={t('selectOrganization:button.noCode')} testID="noCodeBtn" onPress={() => setIsShown(true)} />
      <Popups>
        <NoOrganizationCodeModal />
      </Popups>
    </>
  );
}

/**
 * Declared after `NoCodeButton`, which is fine because the button refers to it only when it
 * renders, once the whole module has been evaluated.
 */
const NoOrganizationCodeModal = observer(function NoOrganizationCodeModal() {
  const { isShowNoOrganizationCodeModal, isHebrewButtonChosen } = useRootStore().userInfoStore;
  // Only the Hebrew flag is read, so the modal starts in English as long as nothing has been
  // chosen.
  const chosen = isHebrewButtonChosen ? languages.HEBREW : languages.ENGLISH;
  // `direction` goes to every text in the chosen language, since that language can run the other
  // way from the app's own. The chips do not need it: each shows the name of its own language.
  const { description, goToIsrael, support, direction } = WORDINGS[chosen];
  const cross = useServedSource('noOrganizationCodeCross', undefined);
  const close = () => setIsShown(false);
  return (
    <Modal
      isVisible={isShowNoOrganizationCodeModal}
      accessibilityLabel={t('selectOrganization:button.noCode')}
      style={styles.card}
      onBackdropPress={close}
    >
      <CloseIconButton onPressClose={close} picture={cross} widthPercentage={6} />
      <View style={styles.languages}>
        {[languages.ENGLISH, languages.HEBREW].map((language) => (
          <Chip
            key={language}
            text={t(WORDINGS[language].name)}
            isSelected={language === chosen}
            testID={`noCodeLanguage-${language}`}
            onPress={() => chooseLanguage(language)}
          />
        ))}
      </View>
      <TextMed isCentered color={theme.text} style={direction}>
        {t(description)}
      </TextMed>
      <PendrixButton text={t(goToIsrael)} textStyle={direction} onPress={() => goToPendrixIsrael(chosen)} />
      <PendrixButton
        variant="outlined"
        text={t(support)}
        textStyle={direction}
        onPress={() => writeToSupport(chosen)}
      />
    </Modal>
  );
});

const styles = StyleSheet.create({
  card: { alignItems: 'stretch', gap: 14, paddingTop: 12, paddingBottom: 24 },
  languages: { flexDirection: 'row', justifyContent: 'center', gap: 6 },
});
