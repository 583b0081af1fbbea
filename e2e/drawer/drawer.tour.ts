import { EDITIONS } from '@/platform/settings/types';
import { openDrawer } from '../support/drawer';
import { tour } from '../support/tour';

tour('drawer', [
  {
    name: 'drawer and logout',
    editions: [...EDITIONS],
    onSmallPhone: ['PENDRIX', 'MEROVA', 'TUSLAN', 'CORVENA_ORG'],
    prepare(server, edition) {
      Object.assign(server.member(edition).info, { isEmailVerified: false, isCanSeeVersion: true });
    },
    async visit({ app, shot }) {
      await openDrawer(app);
      await shot('drawer');
      await app.id('drawer-logout').click();
      await app.id('logout-confirm').waitFor();
      await shot('logout');
    },
  },
  {
    name: "an administrator's last rows and the verification mail",
    editions: ['HALVREN'],
    prepare(server, edition) {
      Object.assign(server.member(edition).info, { isEmailVerified: false, isAdmin: true });
    },
    async visit({ app, shot }) {
      await openDrawer(app);
      await app.id('drawer-poweredBy').scrollIntoViewIfNeeded();
      await shot('last-rows');
      await app.id('drawer-verifyEmail').click();
      await app.id('verifyEmail-ok').waitFor();
      await shot('verification-sent');
    },
  },
  {
    name: 'the operator’s logo',
    editions: ['HALVREN', 'TUSLAN'],
    languages: ['en'],
    open: { content: 'plates' },
    async visit({ app, shot }) {
      await openDrawer(app);
      await app.id('drawer-poweredBy').scrollIntoViewIfNeeded();
      await shot('plates-last-rows');
    },
  },
]);
