import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { t } from '@/core/i18n/t';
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

const PHONE_ICONS = { default: images.smallPhoneIcon, HALVREN: halvrenImages.halvrenSmallPhoneIcon };

/** Asks for the number that the server wants with a bid, and then places that bid. */
export const ModalAuctionPhoneInput = observer(function ModalAuctionPhoneInput() {
  const store = useStoreAuctionInfo();
  const [phone, setPhone] = useState('');
  const [isInvalid, setIsInvalid] = useState(false);
  const title = t('AuctionInfo:modalPhoneInput.title');
  const close = () => store.hide('isModalAuctionPhoneInputIsVisible');

  function edit(text: string) {
    setPhone(text);
    setIsInvalid(false);
  }

  function submit() {
    const digits = tidyPhone(phone);
    if (validatePhoneNumber(digits)) void store.bidding.answerPhoneRequest(digits);
    else setIsInvalid(true);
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
      <PendrixTextInput
        label={t('AuctionInfo:modalPhoneInput.label')}
        value={phone}
        onChangeText={edit}
        onSubmitEditing={submit}
        keyboardType="phone-pad"
        autoComplete="tel"
        imageSource={bySegment(store.rootStore.userInfoStore.segmentId, PHONE_ICONS)}
        errorText={isInvalid ? t('AuctionInfo:modalPhoneInput.error') : undefined}
        testID="bidPhone"
      />
      <PendrixButton text={t('AuctionInfo:modalPhoneInput.ok')} onPress={submit} testID="bidPhoneOk" />
      <PendrixButton
        variant="plain"
        text={t('AuctionInfo:modalPhoneInput.withoutPhone')}
        onPress={() => store.bidding.answerPhoneRequest()}
      />
    </Modal>
  );
});

const styles = StyleSheet.create({ card: { alignItems: 'stretch', gap: 10, paddingBottom: 10 } });
