import { currentToast } from '@/core/toast/showToast';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { device } from '@/platform/device';
import { setUpApp } from '@test/setUpApp';
import { StoreSelectOrganization } from './StoreSelectOrganization';

jest.mock('@/navigation/actions');

const LOOKUP = 'getSegmentByOrganizationCode';
const openedRoute = () => jest.mocked(navigate).mock.calls[0]?.[0];

async function enter(code: string, isFromSettings = false) {
  const store = new StoreSelectOrganization(isFromSettings);
  store.setorganizationCode(code);
  await store.check.run();
  return store;
}

describe('the code screen', () => {
  test.each([
    ['he', '2001', undefined, routes.ORGANIZATION_LOGIN],
    ['he', '2005', undefined, routes.ORGANIZATION_SELECT_GROUP],
    ['he', '2006', 'global', undefined],
    ['en', '2001', 'israel', undefined],
    ['en', '2006', undefined, routes.ORGANIZATION_LOGIN],
    ['ar', '٢٠٠١', undefined, routes.ORGANIZATION_LOGIN],
    ['ar', '2006', undefined, routes.ORGANIZATION_LOGIN],
  ] as const)('in %s, code %s asks for the market %s or opens %s', async (language, code, market, route) => {
    setUpApp({ user: 'none', language });
    expect([(await enter(code)).otherMarket, openedRoute()]).toEqual([market, route]);
  });

  test.each([
    ['', []],
    ['12345678901', []],
    ['  ', []],
    [' 1234567890 ', [{ organizationCode: '1234567890' }]],
  ])('"%s" is refused', async (code, calls) => {
    const { server } = setUpApp({ user: 'none' });
    expect((await enter(code)).errorMsg).toContain('couldn’t find an organisation');
    expect(server.callsTo(LOOKUP)).toEqual(calls);
  });

  test('too many wrong codes shut out a right one', async () => {
    setUpApp({ user: 'none' });
    for (let attempt = 0; attempt < 8; attempt++) await enter('9');
    expect((await enter('2006')).errorMsg).toContain('Too many attempts');
  });
});

test.each(['screen', 'popup'])(
  'in the %s, a code that is corrected during its check is sent at once, and alone leads on',
  async (place) => {
    const { rootStore, server } = setUpApp({ user: 'none', language: 'he' });
    const screen = new StoreSelectOrganization(false);
    const popup = rootStore.uiStore.uiStoreLoginOrRegister;
    popup.setIsOrganizationCodePopupVisible(true);
    const type = place === 'screen' ? screen.setorganizationCode : popup.setOrganizationCodeField;
    const submit = () => (place === 'screen' ? screen.check.run() : popup.check.run(false));

    const answer = server.holdAnswer(LOOKUP);
    type('2002');
    const check = submit();
    type('2001');
    const nextCheck = submit();
    answer();
    await Promise.all([check, nextCheck]);
    expect(jest.mocked(navigate).mock.calls).toMatchObject([
      [expect.any(String), { orgLoginInfo: { organizationCode: '2001' } }],
    ]);
  },
);

describe('the code popup', () => {
  test.each([
    ['2001.', ['2001'], routes.ORG_LOGIN],
    ['.2007', ['2007'], routes.REGISTER],
    ['2001..', [], undefined],
    ['20.01', [], undefined],
  ])('"%s" sends %j and opens %s', async (typed, sent, route) => {
    const { rootStore, server } = setUpApp({ user: 'none' });
    const store = rootStore.uiStore.uiStoreLoginOrRegister;
    store.setIsOrganizationCodePopupVisible(true);
    store.setOrganizationCodeField(typed);
    await store.check.run(false);
    expect(server.callsTo(LOOKUP).map(({ organizationCode }) => organizationCode)).toEqual(sent);
    expect([openedRoute(), Boolean(store.errorMsg)]).toEqual([route, !route]);
  });

  test.each([false, true])(
    'a popup that was closed during its check opens and says nothing (again open: %s)',
    async (isAgainOpen) => {
      const { rootStore, server } = setUpApp({ user: 'none' });
      const store = rootStore.uiStore.uiStoreLoginOrRegister;
      for (const spoil of [() => undefined, () => server.fail(LOOKUP)]) {
        spoil();
        store.setIsOrganizationCodePopupVisible(true);
        store.setOrganizationCodeField('2001');
        const check = store.check.run(false);
        store.setIsOrganizationCodePopupVisible(false);
        if (isAgainOpen) {
          store.setIsOrganizationCodePopupVisible(true);
          store.setOrganizationCodeField('2001');
        }
        await check;
        expect([openedRoute(), currentToast.get(), store.isOrganizationCodePopupVisible]).toEqual([
          undefined,
          null,
          isAgainOpen,
        ]);
      }
    },
  );

  test('a logged-in user joins Prasko with the code alone', async () => {
    const { rootStore, server, member } = setUpApp();
    const store = rootStore.uiStore.uiStoreLoginOrRegister;
    store.setIsFromSettings(true);
    store.setIsOrganizationCodePopupVisible(true);
    store.setOrganizationCodeField('2007');
    await store.check.run(false);
    expect(server.callsTo('setsegmentByOrgCode')).toMatchObject([{ uniqueId: device.getUniqueId(), idNum: null }]);
    expect([member.segmentId, store.isFromSettings]).toEqual([42, false]);
  });
});
