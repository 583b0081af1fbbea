/*
 * Shows a modal that asks why a coupon should leave the active ones, and reports the answer
 * through callbacks. Both main buttons are answers and call onHide, with 1 for used and 2 for not
 * relevant; a press on the backdrop or on the bottom link calls onClose and hides nothing. The
 * segment decides the button style, their order, the cancel text and whether there is a link.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { TUSLAN_APP_SEGMENT_ID } from '@/core/segmentIds';
import { images } from '@/editions/pictures/images';
import { getCostumizeComponents } from '@/editions/sets/getCostumizeComponents';
import { theme } from '@/editions/theme';
import { TextLink } from '@/ui/buttons/TextLink';
import { EditionPicture } from '@/ui/images/EditionPicture';
import { hasEditionCloseButton } from '@/ui/modals/closeButtons';
import { SimpleModal } from '@/ui/modals/SimpleModal';
import { ServedPicture } from '@/ui/served/ServedPicture';
import { hideActiveCouponReasons } from './contract';

interface Props {
  /**
   * The parent owns this. The modal does not close itself after an answer, so the parent has to
   * reset it.
   */
  isVisible: boolean;
  /** Gets the `number` of one of `hideActiveCouponReasons`. */
  onHide: (hideType: number) => unknown;
  /** The user keeps the coupon. */
  onClose: () => unknown;
}

/** Asks why a coupon should leave the active ones. */
export const ModalDeleteActiveCouponCommon = observer(function ModalDeleteActiveCouponCommon(props: Props) {
  const { isVisible, onHide, onClose } = props;
  const { segmentId, isSelfServiceSegment } = useRootStore().userInfoStore;
  // cancelText may be missing; the general "not relevant" text is then used. The button still
  // sends reason 2, whatever its text says.
  const { reverseButtons, btnStyle, isNoBottomComponent, cancelText } = getCostumizeComponents(segmentId);
  // Either condition is enough to drop the link: an edition without a bottom component, or the
  // Tuslan segment.
  const hasLink = !isNoBottomComponent && segmentId !== TUSLAN_APP_SEGMENT_ID;
  // The cancel slot of SimpleModal carries the second answer here, so onCancelPress must not be
  // wired to onClose. The close image is passed only when the edition has no close button of its
  // own, and self-service segments keep the usual button order even where the edition reverses it.
  return (
    <SimpleModal
      isVisible={isVisible}
      mainImage={
        <ServedPicture
          name="deleteActiveCoupon"
          standIn={<EditionPicture name="deleteActiveCouponImg" />}
          style={styles.picture}
        />
      }
      title={t('home:activeCouponsList:modalDeleteActiveCoupon.title')}
      description={t('home:activeCouponsList:modalDeleteActiveCoupon.text3')}
      okText={t('home:activeCouponsList:modalDeleteActiveCoupon.useButton')}
      testIdOkBtn="hideCouponUsed"
      onOkPress={() => onHide(hideActiveCouponReasons.USER_HIDE_ALREADY_USED.number)}
      cancelText={cancelText ?? t('home:activeCouponsList:modalDeleteActiveCoupon.notRelevantButton')}
      testID="hideCouponNotRelevant"
      onCancelPress={() => onHide(hideActiveCouponReasons.USER_HIDE_NOT_RELEVANT.number)}
      onBackdropPress={onClose}
      closeButtonImg={hasEditionCloseButton() ? undefined : images.closeIcon}
      closeButtonWidthPercentageValue={5}
      btnStyle={btnStyle}
      reverseButtons={reverseButtons && !isSelfServiceSegment}
      bottomText={
        hasLink && (
          <TextLink testID="hideCouponCancel" text={t('Common:confused')} color={theme.textMuted} onPress={onClose} />
        )
      }
    />
  );
});

// The stand-ins are square, and larger than the file's place.
const styles = StyleSheet.create({ picture: { alignSelf: 'center', minHeight: 126 } });
