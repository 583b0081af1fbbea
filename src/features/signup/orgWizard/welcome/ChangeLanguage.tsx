/*
 * Shows the current language on a button and lets the user choose another from a bottom sheet.
 * Opening the sheet reports an analytics event, and choosing a row closes the sheet and then
 * applies that row's locale together with the user's store. The list carries rows with and without
 * a locale, and that one field decides whether a row can be pressed, how it is coloured and
 * whether it has a note.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { setTextDirectionAndLanguage } from '@/core/i18n/applyLocale';
import { type Language, type LocaleInfo, localFallbackEn, localFallbackHe } from '@/core/i18n/languages';
import { getLanguage } from '@/core/i18n/locale';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { useOneAtATime } from '@/core/state/useOneAtATime';
import { theme } from '@/editions/theme';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { Icon } from '@/ui/Icon';
import { BottomSheet } from '@/ui/sheets/BottomSheet';
import { TextMed, TextSmall } from '@/ui/text/texts';

/**
 * Short labels for the button. The Record type makes the compiler ask for an entry here whenever
 * Language gains a member.
 */
const languageCodes: Record<Language, string> = { en: 'EN', he: 'עב', ar: 'ع' };

/** A language without a locale is not supported yet. */
const languagesListForModal: { code: string; title: string; locale?: LocaleInfo }[] = [
  { code: 'en', title: 'English', locale: localFallbackEn },
  { code: 'he', title: 'עברית', locale: localFallbackHe },
  { code: 'zh', title: '中国人' },
  { code: 'ru', title: 'Русский' },
];

/** The globe button and the language chooser that it opens. */
export const ChangeLanguage = observer(function ChangeLanguage() {
  const { userInfoStore } = useRootStore();
  const [isOpen, setIsOpen] = useState(false);
  // Read anew at each render, and used both for the button's label and for the mark in the list.
  const savedLanguage = getLanguage();

  const open = () => {
    sendAnalyticsEvent('Click on language change');
    setIsOpen(true);
  };
  // The promise is returned so that the runner can follow the change until it ends. Without the
  // return it would count as finished at once, and a failure would go past it.
  const choose = useOneAtATime('changeLanguage', (locale: LocaleInfo) => {
    // Closed first, so the sheet does not stay open while the language is being applied.
    setIsOpen(false);
    return setTextDirectionAndLanguage(locale, userInfoStore);
  });

  // For 'zh' the locale is undefined: the row is disabled, muted and followed by the note. The
  // check in onPress also narrows the type, since choose.run takes a LocaleInfo and not undefined.
  return (
    <>
      <PlatformTouchable
        aria-label={t('CorvenaOrg:registration.language.title')}
        testID="changeLanguageBtn"
        style={styles.button}
        onPress={open}
      >
        <Icon name="globe-outline" size={20} color={theme.text} />
        <TextMed color={theme.text} style={styles.code}>
          {languageCodes[savedLanguage]}
        </TextMed>
      </PlatformTouchable>
      <BottomSheet
        isVisible={isOpen}
        title={t('CorvenaOrg:registration.language.title')}
        onClose={() => setIsOpen(false)}
      >
        {languagesListForModal.map(({ code, title, locale }) => (
          <PlatformTouchable
            key={code}
            role="radio"
            aria-checked={code === savedLanguage}
            disabled={!locale}
            testID={`language-${code}`}
            style={styles.row}
            onPress={() => locale && choose.run(locale)}
          >
            <TextMed color={locale ? theme.text : theme.textMuted}>{title}</TextMed>
            {code === savedLanguage && <Icon name="checkmark-circle" size={22} color={theme.accentText} />}
            {!locale && (
              <TextSmall color={theme.textMuted}>{t('CorvenaOrg:registration.language.notSupported')}</TextSmall>
            )}
          </PlatformTouchable>
        ))}
      </BottomSheet>
    </>
  );
});

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 44, paddingHorizontal: 10 },
  code: { textDecorationLine: 'underline' },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 48 },
});
