/*
 * Shows the two header components in several combinations of flags, along with the search field.
 * Search events from the headers and from CorvenaSearch all go through note into one list, printed
 * below them, so a test can read which callbacks fired and in what order.
 */
import { useState } from 'react';
import { t } from '@/core/i18n/t';
import { CorvenaSearch } from '@/ui/search/CorvenaSearch';
import { TextMed } from '@/ui/text/texts';
import { ScreenHeader } from '@/ui/topBar/ScreenHeader';
import { TopHeader } from '@/ui/topBar/TopHeader';
import { Page, Section } from '../Page';

export function HeadersPage() {
  const [searches, setSearches] = useState<string[]>([]);
  // Appends through an updater function, so two events in the same batch are both kept.
  // Parentheses mark the events that carry no typed text.
  const note = (text: string) => setSearches((earlier) => [...earlier, text]);
  const title = t('topBar:notifications');

  return (
    <Page>
      <Section title="TopHeader" isFullWidth>
        <TopHeader isBack isSearch isCoins onTextSearchChanged={note} onClearPressed={() => note('(cleared)')} />
        <TopHeader isBack onSearchButtonPress={() => note('(button)')} />
        <TopHeader isBack isQuestion titleText={title} />
        <TopHeader isBack isCoins isHalvren titleText={title} />
        <CorvenaSearch testID="corvenaSearch" onTextSearchChanged={note} />
        <TextMed isCentered testID="searches">
          {searches.join(' ')}
        </TextMed>
      </Section>
      <Section title="ScreenHeader" isFullWidth>
        <ScreenHeader isShowBackButton title={title} />
        <ScreenHeader isShowPendrixLogo isShowHelp isShowSettingsButton />
      </Section>
    </Page>
  );
}
