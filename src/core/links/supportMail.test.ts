import type { Edition } from '@/platform/settings/types';
import { setUpApp } from '@test/setUpApp';
import { getMailToUrl, mailToUrlLocations, type SupportMail } from './supportMail';

const segment = {
  segmentId: 90,
  segmentFeatures: {
    mailToInfo: {
      defaultMail: { mailTo: 'hr@org.example' },
      mailToLocationOrgLoginError: { mailTo: 'it@org.example' },
    },
  },
};
const location = mailToUrlLocations.MAIL_TO_LOCATION_ORG_LOGIN_ERROR;

const settings = {
  TEAM_PENDRIX: 'pendrix@example.com',
  TEAM_PENDRIX_COM: 'pendrix_com@example.com',
  TEAM_KESTRANE: 'kestrane@example.com',
  TEAM_MEROVA: 'merova@example.com',
  TEAM_MEROVA_PENDRIX: 'merova_pendrix@example.com',
  TEAM_TUSLAN: 'tuslan@example.com',
  TEAM_TUSLAN_PENDRIX: 'tuslan_pendrix@example.com',
};

test.each<[Edition, 'he' | 'ar', SupportMail, string, string]>([
  ['PENDRIX', 'he', {}, settings.TEAM_PENDRIX, ''],
  ['SORVIK_LIFE', 'ar', {}, settings.TEAM_PENDRIX_COM, ''],
  ['KESTRANE', 'he', { isMakersMailbox: true }, settings.TEAM_KESTRANE, ''],
  ['MEROVA', 'he', {}, settings.TEAM_MEROVA, settings.TEAM_MEROVA_PENDRIX],
  ['MEROVA', 'he', { isMakersMailbox: true }, settings.TEAM_MEROVA_PENDRIX, ''],
  ['TUSLAN', 'he', {}, settings.TEAM_TUSLAN, ''],
  ['MEROVA', 'he', { segment, isMakersMailbox: true }, 'hr@org.example', ''],
  ['MEROVA', 'he', { segment, location }, 'it@org.example', ''],
  ['MEROVA', 'he', { segment, location, mailTo: 'a@b.example', bcc: 'c@d.example' }, 'a@b.example', 'c@d.example'],
])('recipients in %s (%s), case %#', (edition, language, mail, to, bcc) => {
  setUpApp({ edition, language, settings });
  expect(getMailToUrl(mail).split('&subject=')[0]).toBe(`mailto:${to}?cc=&bcc=${bcc}`);
});

test("the body carries the user's text, the ticket and the identity number", () => {
  const url = getMailToUrl({ body: 'Q & A', externalUserId: 'x7', segment, uniqueId: 'dev1', idNum: '123456782' });
  expect(new URL(url).searchParams.get('body')).toMatch(/^Q & A\n.*U:x7 S:90 D:dev1 123456782$/s);
});
