/*
 * Draws a Hebrew and an Arabic chip and hands the pressed language to onChoose, or to a default
 * that stores and applies it. The selected chip follows the locale in the user store, so a choice
 * shows once that store changes. In international editions and in native versions that fail the
 * version check nothing is drawn.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { type Language, languages, localFallbackHe } from '@/core/i18n/languages';
import { t } from '@/core/i18n/t';
import { logException } from '@/core/logging/log';
import { getRootStore, useRootStore } from '@/core/rootStore';
import { persist } from '@/core/user/persist';
import { isCurrentVersionBiggerThan } from '@/core/versions/nativeVersion';
import { getIsInternational } from '@/editions/segments';
import { theme } from '@/editions/theme';
import { Chip } from '@/ui/choices/Chip';

const FIRST_VERSION_WITH_ARABIC = '1.1.3';

const BUTTONS = [
  { language: languages.HEBREW, text: 'Merova:switchLang.hebrewBtn' },
  { language: languages.ARABIC, text: 'Merova:switchLang.arabicBtn' },
] as const;

/**
 * The stored locale is spread over the Hebrew fallback, so missing fields are filled and known
 * ones kept, also when no locale is stored yet. isRtl can be fixed at true because both languages
 * offered run right to left.
 */
async function chooseLanguage(language: Language) {
  const { userInfoStore } = getRootStore();
  userInfoStore.setLocaleInfo({ ...localFallbackHe, ...userInfoStore.localeInfo, language, isRtl: true });
  try {
    // Persisting comes first: if it throws, changeAppLanguage is skipped and the error is logged
    // instead of reaching the press handler.
    await persist(userInfoStore);
    await userInfoStore.changeAppLanguage();
  } catch (error) {
    logException(error, 'ChangingLanguageButtons');
  }
}

export const isLanguageOffered = () => !getIsInternational() && isCurrentVersionBiggerThan(FIRST_VERSION_WITH_ARABIC);

interface Props {
  /** Without it the choice is applied at once: before a login there is no user for whom the server could keep it. */
  onChoose?: (language: Language) => unknown;
}

/** Hebrew or Arabic. */
export const ChangingLanguageButtons = observer(function ChangingLanguageButtons({ onChoose = chooseLanguage }: Props) {
  // Hebrew stands in for a missing locale or an empty language. The hook must stay above the early
  // return, since React needs the same hooks on each render.
  const chosen = useRootStore().userInfoStore.localeInfo?.language || languages.HEBREW;
  if (!isLanguageOffered()) return null;
  return (
    <View style={styles.row}>
      {BUTTONS.map(({ language, text }) => {
        // With another language stored, such as English, neither chip is selected.
        const isSelected = language === chosen;
        return (
          <Chip
            key={language}
            text={t(text)}
            isSelected={isSelected}
            testID={`language-${language}`}
            style={!isSelected && styles.resting}
            onPress={() => onChoose(language)}
          />
        );
      })}
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 8 },
  resting: { borderWidth: 1, borderColor: theme.border, backgroundColor: theme.surface },
});
