import { findRootStore } from '@/core/rootStore';
import type { Segment } from '@/core/user/segment';
import type { MailToInfo } from '@/core/user/segmentFeatures';
import { settings } from '@/platform/settings';

/** The editions made for a client have two mailboxes: the client's own, and the maker's for that edition. */
function getEditionMailboxes(): { client?: string; maker?: string } {
  const language: string | undefined = findRootStore()?.userInfoStore.language;
  const general = language === 'he' || language === 'heb' ? settings.TEAM_PENDRIX : settings.TEAM_PENDRIX_COM;
  return {
    PENDRIX: { maker: general },
    SORVIK_LIFE: { maker: general },
    KESTRANE: { maker: settings.TEAM_KESTRANE },
    CORVENA_ORG: { maker: settings.TEAM_CORVENA_ORG },
    HALVREN: { client: settings.TEAM_HALVREN, maker: settings.TEAM_HALVREN_PENDRIX },
    MEROVA: { client: settings.TEAM_MEROVA, maker: settings.TEAM_MEROVA_PENDRIX },
    TUSLAN: { client: settings.TEAM_TUSLAN, maker: settings.TEAM_TUSLAN_PENDRIX },
  }[settings.APP_EDITION];
}

/** The segment's own mail settings, when it has any. */
export function isMailToAvailable(segment?: Segment | null): MailToInfo | undefined {
  return segment?.segmentFeatures?.mailToInfo;
}

/** The support mailbox: the segment's own when it has one, else the edition's. */
export function getDefaultMail(isMakersMailbox?: boolean | null, segment?: Segment | null): string {
  const { client, maker } = getEditionMailboxes();
  return isMailToAvailable(segment)?.defaultMail?.mailTo || (isMakersMailbox ? maker : client) || maker || '';
}

/** The maker's mailbox that gets a blind copy of mail to `mailbox`, or the empty text. */
export function getBccByDefaultMail(mailbox: string): string {
  if (mailbox === settings.TEAM_HALVREN) return settings.TEAM_HALVREN_PENDRIX ?? '';
  if (mailbox === settings.TEAM_MEROVA) return settings.TEAM_MEROVA_PENDRIX ?? '';
  return '';
}
