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
import { halvrenImages } from '@/editions/pictures/halvrenImages';
import { images } from '@/editions/pictures/images';
import { kestraneImages } from '@/editions/pictures/kestraneImages';
import { bySegment } from '@/editions/segments';
import type { Scene } from '@/editions/sets/types';

/** A drawing of our own, or small pictures to compose. */
export type Picture = number | Scene;

interface GiftCodeLook {
  giftCodeImg: Picture;
  giftCodeErrorImg: Picture;
  giftCodeSuccessImg: Picture;
  pictureLabel: TextKey;
  hasTitle?: boolean;
}

const general: GiftCodeLook = {
  giftCodeImg: images.giftCode,
  giftCodeErrorImg: [images.giftCodeErrorImg],
  giftCodeSuccessImg: [images.giftCodePopup],
  pictureLabel: 'more:giftCodeScreen:accessibility.image',
};

const corvenaOrg: GiftCodeLook = {
  ...general,
  giftCodeImg: [wrappedGift, label, sparkles],
  giftCodeErrorImg: [wrappedGift, crossMark],
  giftCodeSuccessImg: [wrappedGift, confettiBall],
};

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
    },
    TUSLAN: {
      ...general,
      giftCodeImg: [wrappedGift, balloon],
      giftCodeErrorImg: [wrappedGift, crossMark],
      giftCodeSuccessImg: [partyPopper, wrappedGift],
    },
  });
