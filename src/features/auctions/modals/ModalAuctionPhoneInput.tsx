/*
 * Collects a phone number for a bid that is waiting for one. The typed text lives in a small
 * observable of this component, and the answer goes to `bidding.answerPhoneRequest`. There are
 * three ways out: submit a valid number, continue with no number, or close, which hides the dialog
 * without answering the request.
 */
import { observable } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { noteTry } from '@/core/state/OneAtATime';
import { tidyPhone } from '@/core/validation/tidyText';
import { validatePhoneNumber } from '@/core/validation/validatePhoneNumber';
import { halvrenImages } from '@/editions/pictures/halvrenImages';
import { images } from '@/editions/pictures/images';
import { bySegment } from '@/editions/segments';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { PendrixTextInput } from '@/ui/fields/PendrixTextInput';
import { CloseIconButton } from '@/ui/modals/closeButtons';
import { Modal } from '@/ui/modals/Modal';
import { Body, Heading } from '@/ui/text/typography';
import { SegmentPicture } from '../look/SegmentPicture';
import { useStoreAuctionInfo } from '../page/StoreAuctionInfo';

/**
 * Looked up with the user's segment; `default` covers a segment that has no icon of its own.
 */
const PHONE_ICONS = { default: images.smallPhoneIcon, HALVREN: halvrenImages.halvrenSmallPhoneIcon };

/** Asks for the number that the server wants with a bid, and then places that bid. */
export const ModalAuctionPhoneInput = observer(function ModalAuctionPhoneInput() {
  const store = useStoreAuctionInfo();
  // Created once by the initializer, so the typed number survives re-renders of the modal. During
  // rendering its fields are read in `PhoneField` alone, so a key press redraws the field and not
  // the whole dialog.
  const [form] = useState(() => observable({ phone: '', isInvalid: false }));
  const title = t('AuctionInfo:modalPhoneInput.title');
  const close = () => store.hide('isModalAuctionPhoneInputIsVisible');

  // Serves both the keyboard's submit key and the button.
  function submit() {
    noteTry();
    // Validation and sending use the same tidied text, so what was checked is what goes to the
    // bid; the field keeps showing what the user typed.
    const digits = tidyPhone(form.phone);
    // A number that fails the check is not sent. It raises `isInvalid`, which makes the field show
    // its error until the next edit.
    if (validatePhoneNumber(digits)) void store.bidding.answerPhoneRequest(digits);
    else form.isInvalid = true;
  }

  return (
    <Modal
      isVisible={store.isModalAuctionPhoneInputIsVisible}
      accessibilityLabel={title}
      testID="modalAuctionPhoneInput"
      onBackdropPress={close}
      style={styles.card}
    >
      <CloseIconButton onPressClose={close} />
      <SegmentPicture name="bigPhoneImg" size={110} />
      <Heading isCentered>{title}</Heading>
      <Body isCentered>{t('AuctionInfo:modalPhoneInput.text')}</Body>
      <PhoneField form={form} onSubmitEditing={submit} />
      <PendrixButton text={t('AuctionInfo:modalPhoneInput.ok')} onPress={submit} testID="bidPhoneOk" />
      <PendrixButton
        variant="plain"
        text={t('AuctionInfo:modalPhoneInput.withoutPhone')}
        onPress={() => store.bidding.answerPhoneRequest()}
      />
    </Modal>
  );
});

interface PhoneFieldProps {
  /**
   * The observable itself is passed on. Handing over `phone` and `isInvalid` as separate props
   * would make the parent read them and redraw on each key press.
   */
  form: { phone: string; isInvalid: boolean };
  onSubmitEditing: () => void;
}

/**
 * An edit stores the new text and lowers `isInvalid` together, so the error disappears as soon as
 * the user starts correcting and comes back only after another failed submit.
 */
const PhoneField = observer(function PhoneField({ form, onSubmitEditing }: PhoneFieldProps) {
  const { segmentId } = useRootStore().userInfoStore;
  return (
    <PendrixTextInput
      label={t('AuctionInfo:modalPhoneInput.label')}
      value={form.phone}
      onChangeText={(phone) => Object.assign(form, { phone, isInvalid: false })}
      onSubmitEditing={onSubmitEditing}
      keyboardType="phone-pad"
      autoComplete="tel"
      imageSource={bySegment(segmentId, PHONE_ICONS)}
      errorText={form.isInvalid ? t('AuctionInfo:modalPhoneInput.error') : undefined}
      testID="bidPhone"
    />
  );
});

const styles = StyleSheet.create({ card: { alignItems: 'stretch', gap: 10, paddingBottom: 10 } });
