import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { t, type TextKey } from '@/core/i18n/t';
import { SelectField } from '@/ui/fields/SelectField';
import { type ColorAndSizeStore, getOfferedChoices } from './colorAndSize';

interface Props {
  store: ColorAndSizeStore;
  /** In place of the coupon page's. */
  placeholders?: Record<'color' | 'size', TextKey>;
  isSizeFirst?: boolean;
}

/** A field for the colour and one for the size, as far as they are offered. Each opens its picker. */
export const ColorAndSizeInputs = observer(function ColorAndSizeInputs({ store, placeholders, isSizeFirst }: Props) {
  const offered = getOfferedChoices(store);
  if (offered.length === 0) return null;
  return (
    <View style={styles.row}>
      {(isSizeFirst ? offered.reverse() : offered).map(({ kind, iconName, label, selected, isVisible }) => (
        <SelectField
          key={kind}
          testID={`${kind}Input`}
          iconName={iconName}
          placeholder={t(placeholders?.[kind] ?? label)}
          value={store[selected]}
          isFocused={store[isVisible]}
          onPress={() => Object.assign(store, { [isVisible]: true })}
          container={styles.field}
        />
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  field: { flex: 1 },
});
