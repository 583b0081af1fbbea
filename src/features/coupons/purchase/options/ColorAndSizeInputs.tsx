import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { FieldFrame } from '@/ui/fields/FieldFrame';
import { Icon } from '@/ui/Icon';
import { TextMed } from '@/ui/text/texts';
import { type ColorAndSizeStore, getOfferedChoices } from './colorAndSize';

/** A field for the colour and one for the size, as far as they are offered. Each opens its picker. */
export const ColorAndSizeInputs = observer(function ColorAndSizeInputs({ store }: { store: ColorAndSizeStore }) {
  return (
    <View style={styles.row}>
      {getOfferedChoices(store).map(({ kind, iconName, label, selected, isVisible }) => (
        <FieldFrame key={kind} iconName={iconName} isFocused={store[isVisible]} container={styles.field}>
          <PlatformTouchable
            testID={`${kind}Input`}
            aria-label={[t(label), store[selected]].filter(Boolean).join(', ')}
            onPress={() => Object.assign(store, { [isVisible]: true })}
            style={styles.value}
          >
            <TextMed numberOfLines={1} color={store[selected] ? theme.text : theme.textMuted} style={styles.field}>
              {store[selected] || t(label)}
            </TextMed>
            <Icon name="chevron-down" size={18} color={theme.textMuted} />
          </PlatformTouchable>
        </FieldFrame>
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  field: { flex: 1 },
  value: { flex: 1, alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center' },
});
