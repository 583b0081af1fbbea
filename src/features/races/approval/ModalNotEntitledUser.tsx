import { t } from '@/core/i18n/t';
import { getMailLink } from '@/core/links/buildLinks';
import { openLink } from '@/core/links/openLink';
import { settings } from '@/platform/settings';
import { Illustration } from '@/ui/images/Illustration';
import { SimpleModal } from '@/ui/modals/SimpleModal';
import { raceScenes } from '../look/raceAssets';

/** Offers a mail to the organisation. It is open for as long as it is mounted. */
export function ModalNotEntitledUser({ onClose }: { onClose: () => void }) {
  function writeMail() {
    onClose();
    const to = settings.RACE_NOT_ENTITLED_MAILBOX ?? '';
    void openLink(
      getMailLink({
        to,
        subject: t('Halvren:Race:.modalNotEntitledUser.mail.subject'),
        body: t('Halvren:Race:.modalNotEntitledUser.mail.body'),
      }),
    );
  }

  return (
    <SimpleModal
      isVisible
      mainImage={<Illustration pictures={raceScenes.notEntitledUserModalImage} size={120} />}
      title={t('Halvren:Race:.modalNotEntitledUser.title')}
      description={t('Halvren:Race:.modalNotEntitledUser.body')}
      okText={t('Halvren:Race:.modalNotEntitledUser.button')}
      testIdOkBtn="notEntitledOk"
      onOkPress={writeMail}
      onBackdropPress={onClose}
    />
  );
}
