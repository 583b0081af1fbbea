import { t } from '@/core/i18n/t';
import { getMailLink } from '@/core/links/buildLinks';
import { openLink } from '@/core/links/openLink';
import { settings } from '@/platform/settings';
import { Illustration } from '@/ui/images/Illustration';
import { SimpleModal } from '@/ui/modals/SimpleModal';
import { raceScenes } from '../look/raceAssets';

const KEY = 'Halvren:Race:.modalNotEntitledUser';

/** Offers a mail to the organisation. It is open for as long as it is mounted. */
export function ModalNotEntitledUser({ onClose }: { onClose: () => void }) {
  function writeMail() {
    onClose();
    const to = settings.RACE_NOT_ENTITLED_MAILBOX ?? '';
    void openLink(getMailLink({ to, subject: t(`${KEY}.mail.subject`), body: t(`${KEY}.mail.body`) }));
  }

  return (
    <SimpleModal
      isVisible
      mainImage={<Illustration pictures={raceScenes.notEntitledUserModalImage} size={120} />}
      title={t(`${KEY}.title`)}
      description={t(`${KEY}.body`)}
      okText={t(`${KEY}.button`)}
      testIdOkBtn="notEntitledOk"
      onOkPress={writeMail}
      onBackdropPress={onClose}
    />
  );
}
