import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import {
  StyleSheet,
  TextInput,
  type TextInputInstance,
  View,
  type StyleProp,
  type TextInputProps,
  type ViewStyle,
} from 'react-native';
import { getIsCorvenaOrg } from '@/core/appTypes';
import { isRightToLeft } from '@/core/i18n/locale';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { byEdition } from '@/editions/byEdition';
import { SEARCH_GRAY } from '@/editions/colors';
import { getCostumizeComponents } from '@/editions/sets/getCostumizeComponents';
import { theme } from '@/editions/theme';
import { PlatformTouchable } from '../buttons/PlatformTouchable';
import { Icon } from '../Icon';
import { EditionPicture } from '../images/EditionPicture';
import { getWrittenDirectionStyle } from '../text/direction';
import { TextMed } from '../text/texts';

export interface SearchFieldProps extends Pick<
  TextInputProps,
  'placeholder' | 'autoFocus' | 'onFocus' | 'onBlur' | 'onSubmitEditing' | 'testID'
> {
  value: string;
  onChangeText: (text: string) => unknown;
  /** Called by the clear button, which shows while there is text. */
  onClear: () => unknown;
  /** The magnifier's, in place of the edition's. */
  iconColor?: string;
  /** The pill's style. */
  style?: StyleProp<ViewStyle>;
}

/** The edition's search pill, for a text that the caller keeps. `DebouncedSearch` keeps its own. */
export function SearchField({
  placeholder = t('topBar:title.placeholder'),
  onChangeText,
  onClear,
  iconColor,
  style,
  ...inputProps
}: SearchFieldProps) {
  const input = useRef<TextInputInstance>(null);

  function clear() {
    onClear();
    // Whoever clears a search has another one in mind.
    input.current?.focus();
  }

  return (
    <View style={[styles.pill, style]}>
      <Magnifier color={iconColor} />
      <TextInput
        ref={input}
        {...inputProps}
        // Blanks alone are no search.
        onChangeText={(text) => onChangeText(text.trimStart())}
        role="searchbox"
        aria-label={placeholder}
        placeholder={placeholder}
        placeholderTextColor={theme.textMuted}
        selectionColor={theme.textMuted}
        allowFontScaling={false}
        autoCorrect={false}
        enterKeyHint="search"
        style={[
          styles.input,
          getWrittenDirectionStyle(inputProps.value ?? ''),
          { textAlign: isRightToLeft() ? 'right' : 'left' },
        ]}
      />
      {inputProps.value !== '' && (
        <PlatformTouchable accessibilityLabel={t('topBar:search.clear')} style={styles.clear} onPress={clear}>
          <Icon name={getIsCorvenaOrg() ? 'close-circle' : 'close'} size={22} color={theme.textMuted} />
        </PlatformTouchable>
      )}
    </View>
  );
}

/** Looks like the search pill, and leads to a search screen. */
export function SearchButton({
  text = t('topBar:title.titleSearchButton'),
  isOnlyIcon,
  iconColor,
  style,
  testID,
  onPress,
}: {
  text?: string;
  /** Speaks the text, but leaves no room for it. */
  isOnlyIcon?: boolean;
  /** In place of the edition's. */
  iconColor?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  onPress: () => unknown;
}) {
  return (
    <PlatformTouchable
      testID={testID}
      accessibilityLabel={text}
      style={[styles.pill, isOnlyIcon && styles.onlyIcon, style]}
      onPress={onPress}
    >
      <Magnifier color={iconColor} />
      {!isOnlyIcon && (
        <TextMed isWithoutScale numberOfLines={1} color={theme.textMuted} style={styles.label}>
          {text}
        </TextMed>
      )}
    </PlatformTouchable>
  );
}

/** The one of the client's set, if it has one and the screen has no colour of its own. Corvena's is dark. */
const Magnifier = observer(function Magnifier({ color }: { color?: string }) {
  const { searchIcon } = getCostumizeComponents(useRootStore().userInfoStore.segmentId);
  if (getIsCorvenaOrg()) return <Icon name="search" size={18} color={color ?? theme.text} />;
  if (searchIcon && !color) return <EditionPicture name="searchIcon" />;
  return <Icon name="search" size={18} color={color ?? theme.accentText} />;
});

const styles = StyleSheet.create({
  pill: {
    height: 42,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingStart: 14,
    borderRadius: 50,
    backgroundColor: SEARCH_GRAY,
    boxShadow: byEdition({ default: undefined, CORVENA_ORG: '0 1px 4px rgba(0, 0, 0, 0.25)' }),
  },
  onlyIcon: { justifyContent: 'center', paddingStart: 0 },
  input: {
    flex: 1,
    minWidth: 0,
    alignSelf: 'stretch',
    padding: 0,
    fontFamily: theme.fonts.regular,
    fontSize: 16,
    color: theme.text,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  label: { flex: 1, marginEnd: 14 },
  clear: { width: 44, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' },
});
