/*
 * Renders a field for each choice that has options and nothing when neither has. A field does not
 * open a picker itself: a press sets the visibility flag in the store, which `ColorAndSizeModals`
 * reads to show the picker. The chosen value comes back through the same store.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { getIsCorvenaOrg } from '@/core/appTypes';
import { t, type TextKey } from '@/core/i18n/t';
import { SelectField } from '@/ui/fields/SelectField';
import { useServedSource } from '@/ui/served/useServedSource';
import { useFieldLook } from '../../delivery/fields/fieldLook';
import { type ColorAndSizeStore, getOfferedChoices } from './colorAndSize';

interface Props {
  store: ColorAndSizeStore;
  /** In place of the coupon page's. */
  placeholders?: Record<'color' | 'size', TextKey>;
  isSizeFirst?: boolean;
}

/** A field for the colour and one for the size, as far as they are offered. Each opens its picker. */
export const ColorAndSizeInputs = observer(function ColorAndSizeInputs({ store, placeholders, isSizeFirst }: Props) {
  // `getOfferedChoices` filters into a new array on each render, which is why `reverse()` below
  // may work in place. On a shared or cached array the order would flip with every render.
  const offered = getOfferedChoices(store);
  if (offered.length === 0) return null;
  return (
    <View style={styles.row}>
      {(isSizeFirst ? offered.reverse() : offered).map((choice) => (
        <ChoiceInput
          key={choice.kind}
          store={store}
          choice={choice}
          placeholder={t(placeholders?.[choice.kind] ?? choice.label)}
        />
      ))}
    </View>
  );
});

interface ChoiceProps extends Pick<Props, 'store'> {
  choice: ReturnType<typeof getOfferedChoices>[number];
  placeholder: string;
}

const ChoiceInput = observer(function ChoiceInput({ store, choice, placeholder }: ChoiceProps) {
  // `selected` and `isVisible` are names of store fields, not values; for the colour,
  // `store[selected]` reads `store.selectedColor`.
  const { kind, iconName, picture, selected, isVisible } = choice;
  const served = useServedSource(picture, undefined);
  // The operator's picture is used only in Corvena and only once there is a source for it;
  // otherwise the icon stands in.
  const image = getIsCorvenaOrg() && served ? { imageSource: served, imageWidthPercentage: 6 } : { iconName };
  return (
    <SelectField
      {...useFieldLook(store[selected])}
      {...image}
      testID={`${kind}Input`}
      placeholder={placeholder}
      value={store[selected]}
      isFocused={store[isVisible]}
      onPress={() => Object.assign(store, { [isVisible]: true })}
      container={styles.field}
    />
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  field: { flex: 1 },
});
