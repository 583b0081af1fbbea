import { StyleSheet } from 'react-native';
import { t } from '@/core/i18n/t';
import { openWebLink } from '@/core/links/openLink';
import { theme } from '@/editions/theme';
import { settings } from '@/platform/settings';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { Card } from '@/ui/cards/Card';
import { Accordion } from '@/ui/lists/Accordion';
import { Body } from '@/ui/text/typography';

/** How fit credit works, and where it is accepted. */
export function Questions() {
  return (
    <Card style={styles.card}>
      <Accordion title={t('LoadFitCredit:Body.information.title')} style={styles.first} testID="howItWorks">
        <Body>{t('LoadFitCredit:Body.information.body')}</Body>
      </Accordion>
      <Accordion title={t('LoadFitCredit:Body.registeredClubs.title')} testID="registeredClubs">
        <PlatformTouchable role="link" onPress={() => openWebLink(settings.PARTNER_CLUBS_URL)} testID="clubsLink">
          <Body color={theme.accentText} style={styles.link}>
            {t('LoadFitCredit:Body.registeredClubs.link')}
          </Body>
        </PlatformTouchable>
      </Accordion>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { padding: 0 },
  first: { borderBottomWidth: 1, borderColor: theme.border },
  link: { textDecorationLine: 'underline' },
});
