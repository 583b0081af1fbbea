/*
 * Shows a farewell with a button that writes to a support address fetched from the server. The
 * provider creates the load and runs it on mount; the button reads that load from the context and
 * opens a mail with the address filled in.
 */
import envelope from 'fluentui-emoji/icons/flat/envelope.svg';
import wavingHand from 'fluentui-emoji/icons/flat/waving-hand-default.svg';
import { t } from '@/core/i18n/t';
import { getMailLink } from '@/core/links/buildLinks';
import { openLink } from '@/core/links/openLink';
import { httpCall } from '@/core/server/httpCall';
import { extraOf } from '@/core/server/refusal';
import { createStoreContext } from '@/core/state/createStoreContext';
import { Load } from '@/core/state/Load';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { EntryFrame } from '@/ui/entry/EntryFrame';
import { EntryHeading } from '@/ui/entry/EntryHeading';
import { LoadState } from '@/ui/states/LoadState';

const getUserWasDeletedScreenData = () => httpCall('screens/settings/getContactEmailCorvena').then(extraOf);

/**
 * The load is made inside the factory, so it belongs to the provider's store and not to the
 * module.
 */
const [ContactProvider, useContact] = createStoreContext(() => {
  const load = new Load('getUserWasDeletedScreenData', getUserWasDeletedScreenData);
  return { load, onMount: load.run };
});

/** Tells a user who tried to log in that the account is gone, and whom to write to. */
export function ScreenUserWasDeleted() {
  return (
    <ContactProvider>
      <EntryFrame isBack testID="userWasDeleted">
        <EntryHeading
          pictures={[wavingHand, envelope]}
          title={t('userWasDeleted:title')}
          subtitle={t('userWasDeleted:description')}
        />
        <ContactButton />
      </EntryFrame>
    </ContactProvider>
  );
}

/**
 * A component of its own because useContact needs ContactProvider above it: called in the body of
 * ScreenUserWasDeleted, it would run outside the provider rendered there.
 */
function ContactButton() {
  return (
    <LoadState load={useContact().load}>
      {({ email }) => (
        <PendrixButton
          text={email}
          iconName="mail-outline"
          testID="userWasDeletedMail"
          onPress={() => openLink(getMailLink({ to: email, subject: t('userWasDeleted:mailSubject') }))}
        />
      )}
    </LoadState>
  );
}
