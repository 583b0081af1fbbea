import globe from 'fluentui-emoji/icons/flat/globe-showing-europe-africa.svg';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { isFoundIn } from '@/core/validation/tidyText';
import { getScreenDimensions } from '@/editions/scale';
import { theme } from '@/editions/theme';
import { PlatformTouchable } from '../buttons/PlatformTouchable';
import { Icon } from '../Icon';
import { List } from '../lists/List';
import { SearchField } from '../search/SearchField';
import { BottomSheet } from '../sheets/BottomSheet';
import { EmptyState } from '../states/EmptyState';
import { directionStyles } from '../text/direction';
import { TextMed } from '../text/texts';
import { type Country, getCountries, getFlag, getInitial } from './countries';

interface ChoiceProps {
  selectedCode: string;
  isWithCallingCode?: boolean;
  onSelect: (country: Country) => unknown;
}

/** A sheet of all countries, narrowed by a search or by a letter. A choice closes it. */
export function CountryPicker({
  isVisible,
  onClose,
  onSelect,
  ...props
}: ChoiceProps & { isVisible: boolean; onClose: () => unknown }) {
  function choose(country: Country) {
    onSelect(country);
    onClose();
  }
  return (
    <BottomSheet
      hasOwnScroll
      isVisible={isVisible}
      title={t('controls:countryPicker.title')}
      testID="countryPicker"
      onClose={onClose}
      style={styles.sheet}
    >
      <Countries {...props} onSelect={choose} />
    </BottomSheet>
  );
}

function Countries({ selectedCode, isWithCallingCode, onSelect }: ChoiceProps) {
  const [countries] = useState(getCountries);
  const [text, setText] = useState('');
  const [letter, setLetter] = useState<string>();
  const shown = countries.filter((country) =>
    letter ? getInitial(country) === letter : isFoundIn(country.name, text),
  );

  function filterBy(newText: string, newLetter?: string) {
    setText(newText);
    setLetter(newLetter);
  }

  return (
    <>
      <SearchField
        testID="countrySearch"
        placeholder={t('controls:countryPicker.search')}
        value={text}
        onChangeText={(newText) => filterBy(newText)}
        onClear={() => filterBy('')}
      />
      <View>
        <List
          horizontal
          data={[...new Set(countries.map(getInitial))]}
          keyExtractor={(initial) => initial}
          renderItem={({ item }) => (
            <PlatformTouchable
              isChosen={item === letter}
              onPress={() => filterBy('', item === letter ? undefined : item)}
              style={[styles.letter, item === letter && styles.chosenLetter]}
            >
              <TextMed color={item === letter ? theme.onAccent : theme.text}>{item}</TextMed>
            </PlatformTouchable>
          )}
        />
      </View>
      <List
        key={letter}
        data={shown}
        keyExtractor={({ code }) => code}
        ListEmptyComponent={<EmptyState picture={globe} title={t('controls:countryPicker.noMatch')} />}
        renderItem={({ item }) => (
          <PlatformTouchable
            isChosen={item.code === selectedCode}
            testID={`country-${item.code}`}
            onPress={() => onSelect(item)}
            style={styles.row}
          >
            <TextMed aria-hidden fontSize={20}>
              {getFlag(item.code)}
            </TextMed>
            <TextMed color={theme.text} style={styles.name}>
              {item.name}
            </TextMed>
            {item.code === selectedCode && <Icon name="checkmark" size={20} color={theme.accentText} />}
            {isWithCallingCode && <TextMed style={directionStyles.ltr}>{`+${item.callingCode}`}</TextMed>}
          </PlatformTouchable>
        )}
      />
    </>
  );
}

const styles = StyleSheet.create({
  sheet: { height: 0.75 * getScreenDimensions().height, gap: 8, paddingBottom: 0 },
  letter: { width: 38, height: 38, alignItems: 'center', justifyContent: 'center', borderRadius: 19 },
  chosenLetter: { backgroundColor: theme.accent },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 50,
    borderTopWidth: 1,
    borderColor: theme.border,
  },
  name: { flex: 1 },
});
