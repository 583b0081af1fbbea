/*
 * Builds the two popups that ask for a like, in a table keyed by the flag that opens each of them.
 * Both take their picture, words and button from one builder and differ in the pair of answers
 * handed to it. The Tuslan entry spreads that shared content first and then adds a line about
 * coins and a logo.
 */
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { PENDRIX_SEGMENT_ID } from '@/core/segmentIds';
import { FACEBOOK_BLUE } from '@/editions/colors';
import { theme } from '@/editions/theme';
import type { RootStore } from '@/shell/RootStore';
import { TextLink } from '@/ui/buttons/TextLink';
import { CoinImage } from '@/ui/images/CoinImage';
import { EditionPicture } from '@/ui/images/EditionPicture';
import { Logo } from '@/ui/images/Logo';
import { TextMed } from '@/ui/text/texts';
import type { PopupTable } from '../popups/HomePopups';
import { type PopupContent, simplePopup } from '../popups/simplePopup';
import {
  getLikeVariant,
  onPressPendrixLikeCancel,
  onPressPendrixLikeOk,
  onPressTuslanLikeCancel,
  onPressTuslanLikeOk,
} from './answers';

type Answer = (rootStore: RootStore) => void;

function getLikeContent(rootStore: RootStore, onOk: Answer, onCancel: Answer): PopupContent {
  // The variant picks both the picture and the title, so each value it can take needs a
  // `modalImgFacebookLike` picture in the Pendrix set and a `textTitle` of its own. The body and
  // the button are the same for all variants.
  const variant = getLikeVariant(rootStore.userInfoStore);
  // One closure serves the backdrop and the link below the button, so both ways out give the same
  // answer.
  const cancel = () => onCancel(rootStore);
  return {
    // The page is the maker's, and only its picture set has these.
    mainImage: <EditionPicture name={`modalImgFacebookLike${variant}`} segmentId={PENDRIX_SEGMENT_ID} />,
    title: t(`home:modalLike${variant}.textTitle`),
    description: t('home:modalLike.textBody'),
    okText: t('home:modalLike.button'),
    btnStyle: styles.button,
    testIdOkBtn: 'likeOkBtn',
    onOkPress: () => onOk(rootStore),
    onBackdropPress: cancel,
    bottomText: (
      <TextLink color={theme.textMuted} text={t('home:popups.notNow')} testID="likeCancelBtn" onPress={cancel} />
    ),
  };
}

function LikeForCoinsText() {
  return (
    <View style={styles.coins}>
      <CoinImage size={19} />
      <TextMed color={theme.text} style={styles.coinsText}>
        {t('Home:modalTotalMoneySaved.coinsForLike')}
      </TextMed>
    </View>
  );
}

/** Ask for a like of the maker's page, or of Tuslan's, which pays for it. */
export const likePopups: PopupTable = {
  modalPendrixLikeIsVisible: simplePopup((rootStore) =>
    getLikeContent(rootStore, onPressPendrixLikeOk, onPressPendrixLikeCancel),
  ),

  modalTuslanLikeIsVisible: simplePopup((rootStore) => ({
    ...getLikeContent(rootStore, onPressTuslanLikeOk, onPressTuslanLikeCancel),
    additionalTextLines: (
      <>
        <LikeForCoinsText />
        <Logo edition="TUSLAN" height={40} />
      </>
    ),
  })),
};

const styles = StyleSheet.create({
  button: { backgroundColor: FACEBOOK_BLUE },
  coins: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  coinsText: { flexShrink: 1 },
});
