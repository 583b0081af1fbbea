import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { appTypes, getAppType, getIsCorvenaOrg } from '@/core/appTypes';
import { t } from '@/core/i18n/t';
import { byEdition } from '@/editions/byEdition';
import { BACKGROUND_GRAY_1, MEROVA_LIGHT_GREY_1, TEXT_GRAY_DARKER, TEXT_WHITE } from '@/editions/colors';
import { PlatformTouchable } from '../buttons/PlatformTouchable';
import { Icon } from '../Icon';
import { CommonImage, type PictureSource } from '../images/CommonImage';

interface Props {
  onPressClose?: () => unknown;
  /** Shifts it from the card's top start corner. */
  buttonStyle?: StyleProp<ViewStyle>;
  /** For a card with a full background picture: a white cross on smoked glass. */
  isBackTransparent?: boolean;
  /** Drawn in place of the cross, `widthPercentage` of the window wide. */
  picture?: PictureSource;
  widthPercentage?: number;
  testID?: string;
}

/** The cross in the corner of a modal's card. */
export function CloseIconButton({
  onPressClose,
  buttonStyle,
  isBackTransparent,
  picture,
  widthPercentage = 8,
  testID,
}: Props) {
  return (
    <PlatformTouchable
      accessibilityLabel={t('accessibility.modals.exit')}
      testID={testID}
      hitSlop={6}
      onPress={onPressClose}
      style={[styles.corner, buttonStyle ?? styles.editionInset]}
    >
      {picture ? (
        <CommonImage source={picture} widthPercentage={widthPercentage} ratio={1} />
      ) : (
        <View
          style={[
            styles.disc,
            isBackTransparent && styles.glass,
            getAppType() === appTypes.MEROVA && !isBackTransparent && styles.merovaDisc,
          ]}
        >
          <Icon name="close" size={20} color={isBackTransparent ? TEXT_WHITE : TEXT_GRAY_DARKER} />
        </View>
      )}
    </PlatformTouchable>
  );
}

/** Whether the edition's modals carry a close button of their own accord. */
export const hasEditionCloseButton = () => getAppType() === appTypes.MEROVA || getIsCorvenaOrg();

/** The close button of the MEROVA and CORVENA_ORG editions; nothing in the others. */
export function MerovaCloseButton({ onPress, testID }: { onPress?: () => unknown; testID?: string }) {
  if (!hasEditionCloseButton()) return null;
  return <CloseIconButton onPressClose={onPress} testID={testID} />;
}

const styles = StyleSheet.create({
  corner: {
    position: 'absolute',
    top: 10,
    start: 10,
    zIndex: 1,
    minWidth: 40,
    minHeight: 40,
    alignItems: 'center',
    justifyContent: 'center',
  },
  // Merova's cards are rounder and its cross is larger.
  editionInset: byEdition<ViewStyle>({ default: {}, MEROVA: { top: 20, start: 17 } }),
  disc: {
    width: 32,
    height: 32,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: BACKGROUND_GRAY_1,
  },
  merovaDisc: { width: 40, height: 40, borderWidth: 1, borderColor: MEROVA_LIGHT_GREY_1, backgroundColor: TEXT_WHITE },
  glass: { backgroundColor: 'rgba(0, 0, 0, 0.35)' },
});
