/*
 * Shows a link that opens a mail to support, with the given subject if there is one, for somebody
 * stuck in the organisation's sign-up.
 */
import { t } from '@/core/i18n/t';
import { createMailCorvenaOrg } from '@/core/links/corvenaOrgLinks';
import { openLink } from '@/core/links/openLink';
import { EntryLink } from '@/ui/entry/EntryLink';

export function ContactToSupportButton({ subject }: { subject?: string }) {
  return (
    <EntryLink
      text={t('CorvenaOrg:registration.step2.text.somethingHappened')}
      testID="contactSupportCorvena"
      onPress={() => openLink(createMailCorvenaOrg({ subject }))}
    />
  );
}
