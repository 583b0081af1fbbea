import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useRootStore } from '@/core/rootStore';
import { HALVREN_DARK_BLUE_2, TEXT_BLACK } from '@/editions/colors';
import { theme } from '@/editions/theme';
import { isIos } from '@/platform/device';
import { ButtonFlat } from '../buttons/ButtonFlat';
import { TextMed } from '../text/texts';
import { WheelPicker } from './WheelPicker';

interface Props {
  /** iOS shows the labels and Android the values. */
  options: readonly { label: string; value: string }[];
  selected: string | null | undefined;
  setSelected: (value: string) => void;
  /** On Android one tap both selects and confirms; on iOS the caller confirms with its own buttons. */
  onPressOk: (value: string) => void;
  accessibilityLabel?: string;
}

/** A choice among texts, the way each platform does it: a wheel on iOS, a list on Android. */
export const Picker = observer(function Picker(props: Props) {
  const color = useRootStore().userInfoStore.isSelfServiceSegment ? TEXT_BLACK : HALVREN_DARK_BLUE_2;
  return isIos() ? <IosPicker {...props} color={color} /> : <AndroidPicker {...props} color={color} />;
});

function IosPicker({ options, selected, setSelected, accessibilityLabel, color }: Props & { color: string }) {
  const select = (index: number) => {
    const option = options[index];
    if (option) setSelected(option.value);
  };
  return (
    <WheelPicker
      data={options.map(({ label }) => label)}
      selectedItem={Math.max(
        0,
        options.findIndex(({ value }) => value === selected),
      )}
      onItemSelected={select}
      selectedItemTextColor={color}
      accessibilityLabel={accessibilityLabel}
      style={styles.wheel}
    />
  );
}

function AndroidPicker({
  options,
  selected,
  setSelected,
  onPressOk,
  accessibilityLabel,
  color,
}: Props & { color: string }) {
  const choose = (value: string) => {
    setSelected(value);
    onPressOk(value);
  };
  return (
    <ScrollView nestedScrollEnabled style={styles.list}>
      {/* With this role, TalkBack would not know the list itself as one that scrolls, and stop at the last row in view. */}
      <View role="radiogroup" aria-label={accessibilityLabel}>
        {options.map(({ value }) => (
          <ButtonFlat
            key={value}
            role="radio"
            aria-checked={value === selected}
            onPress={() => choose(value)}
            style={[styles.option, value === selected && styles.chosen]}
          >
            <TextMed isCentered color={color}>
              {value}
            </TextMed>
          </ButtonFlat>
        ))}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  wheel: { width: '100%' },
  list: { width: '100%', maxHeight: 300, flexGrow: 0 },
  option: { padding: 12, marginBottom: 8, borderWidth: 1, borderColor: theme.border, borderRadius: theme.radius.field },
  chosen: { borderColor: theme.accentText, backgroundColor: theme.tint },
});
