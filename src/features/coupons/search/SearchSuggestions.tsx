import shoppingBags from 'fluentui-emoji/icons/flat/shopping-bags.svg';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { theme } from '@/editions/theme';
import { ButtonFlat } from '@/ui/buttons/ButtonFlat';
import { Chip } from '@/ui/choices/Chip';
import { Icon } from '@/ui/Icon';
import { ruledRow } from '@/ui/lists/ruledRow';
import { EmptyState } from '@/ui/states/EmptyState';
import { RowsSkeleton } from '@/ui/states/ListSkeletons';
import { TextMed, TitleBig } from '@/ui/text/texts';

/** Invites the user to type. */
export function SearchPrompt() {
  return (
    <ScrollView keyboardShouldPersistTaps="handled">
      <EmptyState
        picture={shoppingBags}
        title={t('searchAll:prompt.title')}
        description={t('searchAll:prompt.text')}
        style={styles.prompt}
      />
    </ScrollView>
  );
}

/** The user's last searches and the popular ones. */
export const SearchSuggestions = observer(function SearchSuggestions() {
  const store = useRootStore().screens.storeSearchAll;
  const { lastTextsSearches, popularSearchTexts } = store;
  useEffect(() => void store.getSearchScreenData(), [store]);

  if (store.suggestions.status === 'loading') return <RowsSkeleton count={3} />;
  if (lastTextsSearches.length + popularSearchTexts.length === 0) return <SearchPrompt />;
  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
      {lastTextsSearches.length > 0 && (
        <View>
          <Heading text={t('searchAll:lastTextsSearches.title')} />
          {lastTextsSearches.map((text, index) => (
            <ButtonFlat key={index} testID="lastSearch" onPress={() => store.setTextSearch(text)} style={styles.last}>
              <Icon name="time-outline" size={20} color={theme.textMuted} />
              <TextMed numberOfLines={1} color={theme.text} style={styles.lastText}>
                {text}
              </TextMed>
            </ButtonFlat>
          ))}
        </View>
      )}
      {popularSearchTexts.length > 0 && (
        <View>
          <Heading text={t('searchAll:popularSearchTexts.title')} />
          <View style={styles.chips}>
            {popularSearchTexts.map((text, index) => (
              <Chip
                key={index}
                text={text}
                testID="popularSearch"
                backgroundColor={theme.accent}
                textColor={theme.onAccent}
                onPress={() => store.setTextSearch(text)}
              />
            ))}
          </View>
        </View>
      )}
    </ScrollView>
  );
});

function Heading({ text }: { text: string }) {
  return (
    <TitleBig role="heading" isWithoutScale color={theme.text} style={styles.heading}>
      {text}
    </TitleBig>
  );
}

const styles = StyleSheet.create({
  prompt: { paddingTop: 56 },
  content: { gap: 24, paddingHorizontal: '5%', paddingVertical: 14 },
  heading: { marginBottom: 6 },
  last: { ...ruledRow, minHeight: 46 },
  lastText: { flex: 1 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 10, marginTop: 6 },
});
