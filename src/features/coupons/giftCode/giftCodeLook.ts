/*
 * Holds the pictures, the picture's label and the field style of the gift code screen for each
 * edition. Most looks start as a copy of a general one and replace some fields; getGiftCodeLook
 * then hands the whole set to bySegment together with the user's segment. The spreads are shallow,
 * so a look that sets input replaces all of it and inherits neither the dashed variant nor the
 * icon.
 */
import balloon from 'fluentui-emoji/icons/flat/balloon.svg';
import confettiBall from 'fluentui-emoji/icons/flat/confetti-ball.svg';
import crossMark from 'fluentui-emoji/icons/flat/cross-mark.svg';
import label from 'fluentui-emoji/icons/flat/label.svg';
import partyPopper from 'fluentui-emoji/icons/flat/party-popper.svg';
import sparkles from 'fluentui-emoji/icons/flat/sparkles.svg';
import thinkingFace from 'fluentui-emoji/icons/flat/thinking-face.svg';
import wrappedGift from 'fluentui-emoji/icons/flat/wrapped-gift.svg';
import { getIsCorvenaOrg } from '@/core/appTypes';
import type { TextKey } from '@/core/i18n/t';
import type { SegmentId } from '@/core/segmentIds';
import { TUSLAN_DARK_BLUE } from '@/editions/colors';
import { halvrenImages } from '@/editions/pictures/halvrenImages';
import { images } from '@/editions/pictures/images';
import { kestraneImages } from '@/editions/pictures/kestraneImages';
import { bySegment } from '@/editions/segments';
import type { Scene } from '@/editions/sets/types';
import type { TextFieldProps } from '@/ui/fields/PendrixTextInput';

/** A drawing of our own, or small pictures to compose. */
export type Picture = number | Scene;

interface GiftCodeLook {
  giftCodeImg: Picture;
  giftCodeErrorImg: Picture;
  giftCodeSuccessImg: Picture;
  /**
   * A key and not the text itself, so whoever shows the picture has to translate it.
   */
  pictureLabel: TextKey;
  /**
   * Left undefined by the looks that do not set it, which reads as no title.
   */
  hasTitle?: boolean;
  /** Where the code is typed. */
  input: Partial<TextFieldProps>;
}

/**
 * A field changed here also changes each look that spreads it without setting that field itself.
 */
const general: GiftCodeLook = {
  giftCodeImg: images.giftCode,
  giftCodeErrorImg: [images.giftCodeErrorImg],
  giftCodeSuccessImg: [images.giftCodePopup],
  pictureLabel: 'more:giftCodeScreen:accessibility.image',
  input: { variant: 'dashed', iconName: 'gift-outline' },
};

/**
 * Its input repeats the icon because the object replaces the general one; the variant is left to
 * the text field's default.
 */
const corvenaOrg: GiftCodeLook = {
  ...general,
  input: { iconName: 'gift-outline' },
  giftCodeImg: [wrappedGift, label, sparkles],
  giftCodeErrorImg: [wrappedGift, crossMark],
  giftCodeSuccessImg: [wrappedGift, confettiBall],
};

/**
 * The organisation check is made on each call and decides only the default, so a segment with an
 * entry of its own gets that entry in either case. MEROVA spreads nothing: a new required field in
 * GiftCodeLook must be added there by hand, while the other looks take it from general.
 */
export const getGiftCodeLook = (segmentId: SegmentId | undefined) =>
  bySegment<GiftCodeLook>(segmentId, {
    default: getIsCorvenaOrg() ? corvenaOrg : general,
    PENDRIX: { ...general, hasTitle: true },
    KESTRANE: { ...general, giftCodeImg: kestraneImages.kestraneGiftCodeImg },
    HALVREN: {
      ...general,
      hasTitle: true,
      giftCodeImg: halvrenImages.halvrenGiftImg,
      giftCodeErrorImg: [label, crossMark],
      giftCodeSuccessImg: [confettiBall, wrappedGift],
    },
    MEROVA: {
      giftCodeImg: [wrappedGift, confettiBall, sparkles],
      giftCodeErrorImg: [thinkingFace, label],
      giftCodeSuccessImg: [wrappedGift, partyPopper],
      pictureLabel: 'more:giftCodeScreen:accessibility.merovaImage',
      input: { variant: 'underlined' },
    },
    TUSLAN: {
      ...general,
      giftCodeImg: [wrappedGift, balloon],
      input: {
        variant: 'underlined',
        width: '80%',
        textColor: TUSLAN_DARK_BLUE,
        container: { alignSelf: 'center' },
      },
      giftCodeErrorImg: [wrappedGift, crossMark],
      giftCodeSuccessImg: [partyPopper, wrappedGift],
    },
  });
