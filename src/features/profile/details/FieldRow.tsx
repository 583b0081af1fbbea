/*
 * Draws a pressable row with an icon, a label and the current value under a caption, and leaves
 * all changing of the value to whatever onPress opens. It also lends its caption style to other
 * rows of the form.
 */
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { Icon, type IconName } from '@/ui/Icon';
import { ruledRow } from '@/ui/lists/ruledRow';
import { createText } from '@/ui/text/createText';
import { IconDisc } from '../IconDisc';

interface Props {
  caption: string;
  icon: IconName;
  label: string;
  /**
   * An empty string counts as missing: the row then shows a translated placeholder in the accent
   * colour.
   */
  value: string;
  /** For an address, which would lose its beginning in Hebrew where it is cut. */
  isLeftToRight?: boolean;
  onPress: () => void;
  /** The value's is this and "Output". */
  testID: string;
}

/**
 * Exported so that the gender buttons carry the same heading as the rows.
 */
export const Caption = createText({ fontFamily: theme.fonts.semi, fontSize: 14, color: theme.text });
const InputLabelText = createText({ fontFamily: theme.fonts.regular, fontSize: 12, color: theme.textMuted });
const InputValueText = createText({ fontFamily: theme.fonts.semi, fontSize: 16, color: theme.text });

/** One detail under its question. A press opens the screen that changes it. */
export function FieldRow({ caption, icon, label, value, isLeftToRight, onPress, testID }: Props) {
  // The left-to-right style depends on the value too, since the placeholder is in the user's
  // language and must keep its own direction.
  return (
    <View style={styles.block}>
      <Caption>{caption}</Caption>
      <PlatformTouchable testID={testID} onPress={onPress} style={styles.row}>
        <IconDisc name={icon} />
        <View style={styles.texts}>
          <InputLabelText>{label}</InputLabelText>
          <InputValueText
            numberOfLines={1}
            testID={`${testID}Output`}
            style={[!value && styles.missing, value && isLeftToRight && styles.leftToRight]}
          >
            {value || t('PersonalDetails:value.missing')}
          </InputValueText>
        </View>
        <Icon name="chevron-forward" isMirrored size={18} color={theme.textMuted} />
      </PlatformTouchable>
    </View>
  );
}

/**
 * With flex-start the address is only as wide as its text and stays on the side where the label
 * begins.
 */
const styles = StyleSheet.create({
  block: { gap: 6 },
  row: { ...ruledRow, paddingBottom: 10 },
  texts: { flex: 1 },
  leftToRight: { writingDirection: 'ltr', alignSelf: 'flex-start' },
  missing: { fontFamily: theme.fonts.regular, color: theme.accentText },
});
