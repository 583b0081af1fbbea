import envelope from 'fluentui-emoji/icons/flat/envelope.svg';
import headphone from 'fluentui-emoji/icons/flat/headphone.svg';
import mailbox from 'fluentui-emoji/icons/flat/open-mailbox-with-raised-flag.svg';
import speechBalloon from 'fluentui-emoji/icons/flat/speech-balloon.svg';
import telephoneReceiver from 'fluentui-emoji/icons/flat/telephone-receiver.svg';
import { observer } from 'mobx-react-lite';
import { type ComponentType, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { MEROVA_SEGMENT_ID } from '@/core/segmentIds';
import { bySegment } from '@/editions/segments';
import { theme } from '@/editions/theme';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { CloseIconButton, MerovaCloseButton } from '@/ui/modals/closeButtons';
import { Modal } from '@/ui/modals/Modal';
import { Title } from '@/ui/modals/Title';
import { ServedIllustration } from '@/ui/served/ServedIllustration';
import { TextBase } from '@/ui/text/texts';
import { ButtonColumn, ButtonRow, CircleRow, type ContactButtonsProps, LinkColumn } from './contactButtons';
import { type ContactHolder, getContactWays } from './contactWays';

interface Look {
  picture: number;
  Buttons: ComponentType<ContactButtonsProps>;
  hasOkButton?: boolean;
}

const getLook = (segmentId: ContactHolder['segmentId']) =>
  bySegment<Look>(segmentId, {
    default: { picture: envelope, Buttons: LinkColumn, hasOkButton: true },
    MEROVA: { picture: mailbox, Buttons: ButtonColumn },
    HALVREN: { picture: headphone, Buttons: CircleRow },
    TUSLAN: { picture: telephoneReceiver, Buttons: ButtonRow },
  });

interface Props {
  holder: ContactHolder;
  isVisible: boolean;
  onClose: () => void;
  /** The mail then says that it is about the one-time code. */
  isFromLogin?: boolean;
}

/** How to reach an organisation's support, in the look of its segment. Without a contact record it draws nothing. */
export const ContactModal = observer(function ContactModal({ holder, isVisible, onClose, isFromLogin }: Props) {
  const contact = holder.contactOrganizationModal;
  if (!contact || !isVisible) return null;

  const { picture, Buttons, hasOkButton } = getLook(holder.segmentId);
  return (
    <Modal
      isVisible
      onBackdropPress={onClose}
      accessibilityLabel={contact.titleText}
      testID="contactModal"
      style={styles.card}
    >
      <ServedIllustration
        name="organizationContact"
        pictures={[picture, speechBalloon]}
        size={112}
        style={styles.picture}
      />
      <Title title={contact.titleText} />
      <TextBase style={styles.body}>{contact.bodyText}</TextBase>
      <Buttons ways={getContactWays(holder, isFromLogin)} />
      {hasOkButton && <PendrixButton text={t('ModalOrganizationContectInfoPendrix:okButton')} onPress={onClose} />}
      {holder.segmentId === MEROVA_SEGMENT_ID ? (
        <MerovaCloseButton onPress={onClose} />
      ) : (
        <CloseIconButton onPressClose={onClose} />
      )}
    </Modal>
  );
});

/** The signed-in user's contact modal, which the drawer and the help answers open. */
export const ModalOrganizationContactInfo = observer(function ModalOrganizationContactInfo() {
  const { userInfoStore, sharedHome } = useRootStore();
  // Several screens draw this modal, and the one in view shows it. When that screen closes, the next must not show it.
  useEffect(() => () => sharedHome.setModalOrganizationContactInfoVisible(false), [sharedHome]);
  return (
    <ContactModal
      holder={userInfoStore}
      isVisible={sharedHome.isModalOrganizationContactInfoVisible}
      onClose={() => sharedHome.setModalOrganizationContactInfoVisible(false)}
    />
  );
});

const styles = StyleSheet.create({
  card: { alignItems: 'stretch', gap: 14, paddingVertical: 26 },
  picture: { alignSelf: 'center' },
  body: { fontSize: 17, lineHeight: 24, fontFamily: theme.fonts.regular, color: theme.text, textAlign: 'center' },
});
