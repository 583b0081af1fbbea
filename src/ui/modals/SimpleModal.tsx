import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import type { PictureSource } from '../images/CommonImage';
import { CloseIconButton, hasEditionCloseButton, MerovaCloseButton } from './closeButtons';
import { Description, type DescriptionProps } from './Description';
import { PendrixCommonModal, type CommonModalProps } from './PendrixCommonModal';
import { Title } from './Title';

export interface SimpleModalProps extends Omit<CommonModalProps, 'children' | 'testIdCancelBtn'>, DescriptionProps {
  title?: ReactNode;
  /** CORVENA_ORG only. */
  titleStyle?: StyleProp<TextStyle>;
  mainImage?: ReactNode;
  /** The spaces above and below `mainImage`. */
  topSpace?: number;
  underImgSpace?: number;
  /** Drawn behind the content. */
  backgroundImage?: ReactNode;
  additionalTextLines?: ReactNode;
  /** No space between the texts and `bottomComponent`. */
  isNoGap?: boolean;
  /** Only the buttons end it. */
  isNotAllowdToCloseThePopUp?: boolean;
  /** The close control's picture, in any edition, and its share of the window's width. */
  closeButtonImg?: PictureSource;
  closeButtonWidthPercentageValue?: number;
  /** Rounder corners. */
  isPopupCorvena?: boolean;
  /** Of the cancel button, or without one of the close control. */
  testID?: string;
}

const CLOSE_BUTTON_CLEARANCE = 40;

/** The app's standard popup: a picture, a title, a description and one or two buttons, in the edition's look. */
export function SimpleModal({
  title,
  titleStyle,
  description,
  decriptionStyle,
  giftCodeType,
  mainImage,
  topSpace,
  underImgSpace = 16,
  backgroundImage,
  additionalTextLines,
  isNoGap,
  isNotAllowdToCloseThePopUp,
  closeButtonImg,
  closeButtonWidthPercentageValue,
  isPopupCorvena,
  onBackdropPress,
  style,
  testID,
  ...modalProps
}: SimpleModalProps) {
  const { cancelText, bottomComponent, isFromGiftCodePopup } = modalProps;
  const onClose = isNotAllowdToCloseThePopUp ? undefined : onBackdropPress;
  const closeTestId = cancelText ? undefined : testID;
  const isTitleBesideClose = !mainImage && onClose && (closeButtonImg || hasEditionCloseButton());

  return (
    <PendrixCommonModal
      accessibilityLabel={typeof title === 'string' ? title : undefined}
      {...modalProps}
      onBackdropPress={onClose}
      testIdCancelBtn={testID}
      style={[isPopupCorvena && styles.corvenaCard, style]}
    >
      {backgroundImage && <View style={styles.background}>{backgroundImage}</View>}
      {onClose &&
        (closeButtonImg ? (
          <CloseIconButton
            picture={closeButtonImg}
            widthPercentage={closeButtonWidthPercentageValue}
            onPressClose={onClose}
            testID={closeTestId}
          />
        ) : (
          <MerovaCloseButton onPress={onClose} testID={closeTestId} />
        ))}
      <View style={[styles.content, { paddingTop: topSpace ?? (isTitleBesideClose ? CLOSE_BUTTON_CLEARANCE : 10) }]}>
        {mainImage && <View style={[styles.content, { marginBottom: underImgSpace }]}>{mainImage}</View>}
        <View style={[styles.content, styles.texts, Boolean(bottomComponent) && !isNoGap && styles.gapBelow]}>
          {title ? <Title title={title} titleStyle={titleStyle} isFromGiftCodePopup={isFromGiftCodePopup} /> : null}
          {description ? (
            <Description
              description={description}
              decriptionStyle={decriptionStyle}
              isFromGiftCodePopup={isFromGiftCodePopup}
              giftCodeType={giftCodeType}
            />
          ) : null}
          {additionalTextLines}
        </View>
      </View>
    </PendrixCommonModal>
  );
}

const styles = StyleSheet.create({
  corvenaCard: { borderRadius: 20 },
  background: { position: 'absolute', inset: 0, alignItems: 'center', pointerEvents: 'none' },
  content: { alignSelf: 'stretch', alignItems: 'center' },
  texts: { gap: 8 },
  gapBelow: { marginBottom: 12 },
});
