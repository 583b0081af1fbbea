/*
 * Turns the bidding error held in the store into a dialog. An ordinary error gets a picture, a
 * title and perhaps a second text, while the code for a user who already leads can switch to a
 * cheerful body if the edition has one. Showing anything takes two things: `bidding.error` must be
 * set and the visibility flag must be raised.
 */
import partyPopper from 'fluentui-emoji/icons/flat/party-popper.svg';
import personRaisingHand from 'fluentui-emoji/icons/flat/person-raising-hand-default.svg';
import personRunning from 'fluentui-emoji/icons/flat/person-running-default.svg';
import triangularFlag from 'fluentui-emoji/icons/flat/triangular-flag.svg';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { byEdition } from '@/editions/byEdition';
import type { Scene } from '@/editions/sets/types';
import { Illustration } from '@/ui/images/Illustration';
import { CloseIconButton } from '@/ui/modals/closeButtons';
import { PendrixCommonModal } from '@/ui/modals/PendrixCommonModal';
import { Body, Heading } from '@/ui/text/typography';
import { auctionErrorCodes } from '../contract';
import { SegmentPicture } from '../look/SegmentPicture';
import { useStoreAuctionInfo } from '../page/StoreAuctionInfo';

interface CheerLook {
  pictures: Scene;
  /**
   * Left out, it puts the heading below the pictures, as for TUSLAN. CORVENA_ORG sets it to have
   * the heading above.
   */
  isTitleFirst?: boolean;
}

/** Two editions cheer a user who already leads, in place of showing an error. */
const CHEER = byEdition<CheerLook | null>({
  default: null,
  CORVENA_ORG: { pictures: [personRaisingHand, partyPopper], isTitleFirst: true },
  TUSLAN: { pictures: [personRunning, triangularFlag] },
});

/** Says why a bid was not placed. */
export const ModalAuctionError = observer(function ModalAuctionError() {
  const store = useStoreAuctionInfo();
  const { error } = store.bidding;
  // Without an error there is no text to translate, so no modal is mounted. The return comes after
  // the store hook, which keeps the order of hooks the same on each render.
  if (!error) return null;

  // An error that names no picture of its own gets the second error hammer.
  const { code, text, secondText, picture = 'auctionSecondHammerErrorImg' } = error;
  // Gives `false` for another code, `null` for this code in an edition without a cheer, and
  // otherwise that edition's look. The first two both lead to the ordinary error body, so in the
  // default edition a leading user still reads the error's own text.
  const cheer = code === auctionErrorCodes.ERROR_TYPE_ALREADY_HIGHEST_BIDDER && CHEER;
  // The bid step goes along with whichever text the error names, so a message that mentions the
  // step can fill it in.
  const title = t(text, { bidStep: store.bidStep });
  const close = () => store.hide('isModalAuctionErrorIsVisible');
  return (
    <PendrixCommonModal
      isVisible={store.isModalAuctionErrorIsVisible}
      accessibilityLabel={title}
      testID="modalAuctionError"
      okText={t('AuctionInfo:modal.button')}
      onOkPress={close}
      testIdOkBtn="auctionErrorOk"
      onBackdropPress={close}
    >
      {cheer && <CloseIconButton onPressClose={close} />}
      {cheer ? (
        <AlreadyLeading {...cheer} />
      ) : (
        <View style={styles.body}>
          <SegmentPicture name={picture} />
          <Heading isCentered>{title}</Heading>
          {secondText && <Body isCentered>{t(secondText)}</Body>}
        </View>
      )}
    </PendrixCommonModal>
  );
});

function AlreadyLeading({ pictures, isTitleFirst }: CheerLook) {
  const title = <Heading isCentered>{t('AuctionInfo:modalAuctionError.errorCode6.corvenaOrg.title')}</Heading>;
  return (
    <View style={styles.body}>
      {isTitleFirst && title}
      <Illustration pictures={pictures} />
      {!isTitleFirst && title}
      <Body isCentered>{t('AuctionInfo:modalAuctionError.errorCode6.corvenaOrg')}</Body>
    </View>
  );
}

const styles = StyleSheet.create({ body: { alignSelf: 'stretch', gap: 14, paddingTop: 10 } });
