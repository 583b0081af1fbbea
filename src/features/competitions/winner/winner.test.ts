/*
 * Follows a win from its announcement to its settling, and checks the form and the popup's words
 * on the way. Requests are answered by the development server's own code, whose answers a test can
 * replace, lose or fail. Navigation and toasts are mocked, so the tests look at the calls made to
 * them, at the requests the server received and at the state of the stores.
 */
import { httpCall } from '@/core/server/httpCall';
import { DAY_MS } from '@/core/time';
import { showToast } from '@/core/toast/showToast';
import { isOpen, navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { competitionIds } from '@devserver/features/competitions/competitions';
import { awardWin, winsOf } from '@devserver/features/competitions/wins';
import { ledgerOf } from '@devserver/features/steps/ledger';
import { setUpApp } from '@test/setUpApp';
import { winTypes } from '../contract';
import { CompetitionWin } from './CompetitionWin';
import { getPlaceEnding, getPopupContent } from './getPopupContent';
import { UserDetailsFormStore } from './UserDetailsFormStore';

// Jest lifts these mocks above the imports, so the stores receive them too. The mocked isOpen
// answers with nothing unless a test says otherwise, so the form counts as closed by default.
jest.mock('@/navigation/actions');
jest.mock('@/core/toast/showToast');

const SETTLE = 'screens/homeCorvenaOrg/updateCompetitionWinnerFlow';
/**
 * Has to be the competition that awardWin awards, because the tests compare it with the id that
 * was sent.
 */
const competitionId = 507;

function setUp(winType: number) {
  // The mocks are shared by the whole module, so calls left by an earlier test would otherwise
  // satisfy or spoil the checks on toasts and navigation.
  jest.clearAllMocks();
  const app = setUpApp({ edition: 'CORVENA_ORG' });
  awardWin(app.server.world, app.member, winType);
  const win = new CompetitionWin(app.rootStore);
  // Announces the win as a load of the home would, but without winnerDetails. The popup is visible
  // from here on, which settling requires.
  win.announce({ competitionUserWon: winsOf(app.member)[0] });
  return { ...app, win };
}

test('the prize of a competition awaits its winner once the results are out', async () => {
  const { server, member } = setUpApp({ edition: 'CORVENA_ORG' });
  const getWin = async () =>
    (await httpCall('screens/homeCorvenaOrg/getData', { performanceMetrics: [] })).competitionUserWon;
  expect(await getWin()).toBeUndefined();
  const now = server.world.now().toMillis();
  // A single bucket with enough steps to put the member in first place.
  ledgerOf(member, server.world).buckets.push({ start: now, end: now, steps: 500_000 });
  // Moves the server's clock past the end of the competition; until then the home speaks of no
  // win, as the check above shows.
  server.world.advance(4 * DAY_MS);
  expect(await getWin()).toMatchObject({ competitionId: competitionIds.totalSteps, winnerPlace: 1 });
});

describe('the popup', () => {
  test('pays a prize of coins once', async () => {
    const { win, rootStore, member, server } = setUp(winTypes.GET_HEALTH_COINS);
    // A load that was under way may have brought the prize already.
    rootStore.userInfoStore.setCoinsTotal(2750);
    rootStore.lifecycleHooks.reloadHome = async () => rootStore.userInfoStore.setCoinsTotal(member.coinsTotal);
    // Two presses at once stand for a double tap, and only one request may come of them.
    await Promise.all([win.colseWinnerPopup.run(), win.colseWinnerPopup.run()]);
    expect(server.callsTo(SETTLE)).toEqual([{ competitionId }]);
    expect(win).toMatchObject({ shouldGetCoinsReward: true, coinsRewardAmount: 1500 });
    // The member begins with 1250 coins and wins 1500, which makes 2750. The app's total was
    // already 2750 before the settling, so adding the prize to it on the client would give 4250
    // and fail here.
    expect([rootStore.userInfoStore.coinsTotal, member.coinsTotal]).toEqual([2750, 2750]);
  });

  test('pays a prize that the answer does not speak of', async () => {
    const { win, server } = setUp(winTypes.GET_HEALTH_COINS);
    // JSON.parse returns any, which lets an empty answer past the type that the request demands.
    // With no extra in it, rewardStatus is undefined and the coins are shown.
    server.replace(SETTLE, JSON.parse('{}'));
    await win.colseWinnerPopup.run();
    expect(win.shouldGetCoinsReward).toBe(true);
  });

  // Each row stops the coins at a different point: a refusal throws before they are reached, a
  // rewardStatus that is set rules them out, and the last win type is no prize of coins. The popup
  // is gone in all three, because settling hides it before it asks the server.
  test.each([
    [winTypes.GET_HEALTH_COINS, { isSuccess: false, errorCode: 1 }],
    [winTypes.GET_HEALTH_COINS, { extra: { rewardStatus: true } }],
    [winTypes.CONTACT_MANAGER, { extra: {} }],
  ] as const)('shows no coins for the win type %d and the answer %j', async (winType, answer) => {
    const { win, rootStore, server } = setUp(winType);
    server.replace(SETTLE, answer);
    await win.colseWinnerPopup.run();
    expect(win).toMatchObject({ shouldGetCoinsReward: false, isCompetitionWinnerPopupVisible: false });
    // Still the opening balance, since only showCoins asks for a fresh one.
    expect(rootStore.userInfoStore.coinsTotal).toBe(1250);
  });

  test('says that a prize whose answer was lost is safe', async () => {
    const { win, server } = setUp(winTypes.GET_HEALTH_COINS);
    server.loseAnswer(SETTLE);
    // The run resolves although the request failed: the error goes to the handler, which shows the
    // toast.
    await win.colseWinnerPopup.run();
    expect(showToast).toHaveBeenCalledWith(expect.stringMatching(/It’s safe/), 'error', true);
  });

  test('leaves a prize that is delivered to the form', async () => {
    const { win, server } = setUp(winTypes.GET_REWARD);
    await win.colseWinnerPopup.run();
    // The call also carries winnerDetails as undefined, which this matcher treats as absent.
    expect(navigate).toHaveBeenCalledWith(routes.USER_DETAILS_FORM, { competitionId });
    expect(server.callsTo(SETTLE)).toEqual([]);
  });

  test('does not return over the form that is being filled in', () => {
    const { win } = setUp(winTypes.GET_REWARD);
    // Holds for one call only, the one that announce makes below. The popup was made visible by
    // setUp, so the test shows it being taken away and not merely never shown.
    jest.mocked(isOpen).mockReturnValueOnce(true);
    win.announce(win.news);
    expect(win.isCompetitionWinnerPopupVisible).toBe(false);
  });

  test('says nothing of a place or an amount that it does not know', () => {
    const { win } = setUp(winTypes.GET_HEALTH_COINS);
    const { winnerPlace, healthCoinsRewardAmount, ...won } = win.news.competitionUserWon!;
    // Makes sure that the win had both values, so that the empty texts below can come only from
    // leaving them out.
    expect([winnerPlace, healthCoinsRewardAmount]).toEqual([1, 1500]);
    expect(getPopupContent(won, false)).toMatchObject({ placeText: '', prizeText: '' });
  });

  test('ends English places rightly', () => {
    const places = [1, 2, 3, 4, 10, 11, 12, 13, 21, 112].map((place) => place + getPlaceEnding(place));
    expect(places.join(' ')).toBe('1st 2nd 3rd 4th 10th 11th 12th 13th 21st 112th');
  });
});

describe('the form', () => {
  // Fills in a form that is ready to send. The name, email and phone arrive through the
  // constructor, as details already known would, and the rest through the store's actions. The
  // apartment stays empty because it is optional.
  function fillIn() {
    const winnerDetails = { userName: 'Noa', email: 'noa@example.com', phone: '0501234567' };
    const form = new UserDetailsFormStore({ competitionId, winnerDetails });
    form.onSelectStreet({ street: 'Herzl', city: 'Haifa' });
    form.setField('houseNumber', '12');
    return form;
  }

  test.each([
    ['userName', ' ', 'Please fill in all the required fields'],
    ['houseNumber', '', 'Please fill in all the required fields'],
    ['phone', '050-123', 'Please enter a valid mobile number'],
    ['email', 'noa@', 'Please enter a valid email address'],
  ] as const)('sends nothing while %s is "%s", whatever was typed after it', async (field, text, error) => {
    const { server } = setUp(winTypes.GET_REWARD);
    const form = fillIn();
    form.setField(field, text);
    // Typing another field clears the message that the bad one left, so the error expected below
    // must come from the check on sending.
    form.setField('apartment', '5');
    await form.onSendButtonPress();
    expect([form.errorMessage, server.callsTo(SETTLE)]).toEqual([error, []]);
  });

  test('keeps the details through a refusal', async () => {
    const { server, member } = setUp(winTypes.GET_REWARD);
    const form = fillIn();
    server.replace(SETTLE, { isSuccess: false, errorCode: 1 });
    await form.onSendButtonPress();
    expect(form.errorMessage).toMatch(/couldn’t send/);

    server.restore(SETTLE);
    // Sends the same form again with nothing retyped, so the address that reaches the server is
    // the one kept through the refusal.
    await form.onSendButtonPress();
    expect(winsOf(member)[0]?.winnerInfo).toMatchObject({ street: 'Herzl', houseNumber: '12' });
  });

  test('tells whoever leaves before it fails that the prize is safe, unless they may have declined it', async () => {
    const { server } = setUp(winTypes.GET_REWARD);
    server.fail(SETTLE);
    await fillIn().onSendButtonPress();
    expect(showToast).toHaveBeenCalledWith(expect.stringMatching(/It’s safe/), 'error', true);

    // Here the connection drops during a refusal of the prize, which the server may have carried
    // out already. The store therefore does not promise that the prize is kept, as it does for the
    // details above.
    server.fail(SETTLE, 'drop');
    await fillIn().onDeclineButtonPress();
    expect(showToast).toHaveBeenLastCalledWith(expect.stringMatching(/may have worked/), 'error', true);
  });

  test('declines without giving the details away', async () => {
    const { server } = setUp(winTypes.GET_REWARD);
    await fillIn().onDeclineButtonPress();
    // toEqual ignores undefined fields, so this holds as long as no details go out with the id.
    expect(server.callsTo(SETTLE)).toEqual([{ competitionId }]);
  });
});
