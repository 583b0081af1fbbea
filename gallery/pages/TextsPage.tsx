/*
 * Draws one translated line in everything the texts module exports, labelled by export name, so
 * each runtime export there must be a component taking children.
 */
import { t } from '@/core/i18n/t';
import * as texts from '@/ui/text/texts';
import { Page, Section } from '../Page';

export function TextsPage() {
  const sample = t('Halvren:Race:registerToRaceScreen.counter.title');
  return (
    <Page>
      <Section title="Texts">
        {Object.entries(texts).map(([name, KitText]) => (
          <KitText key={name}>{`${name}: ${sample}`}</KitText>
        ))}
      </Section>
    </Page>
  );
}
