/*
 * Runs the auction store and its bidding against the simulated server and phone, without drawing
 * anything. Most tests go through `open`, which loads one demo auction, and then change the
 * server's world or its answers behind the store's back. Time is faked, so the store's one-second
 * clock and the half-second delay of the error modal move only when a test calls `pass`. The
 * headphones auction starts at a leading bid of 620 with a step of 20, and most sums below build
 * on that.
 */
import { t } from '@/core/i18n/t';
import * as records from '@/core/storage/records';
import { HOUR_MS } from '@/core/time';
import { showToast } from '@/core/toast/showToast';
import { isStaying } from '@/navigation/stayHere';
import { phoneControls } from '@/platform/simulator/controls';
import { findAuction } from '@devserver/features/auctions/demoAuctions';
import { setUpApp } from '@test/setUpApp';
import type { AuctionInfo } from '../contract';
import { StoreAuctionInfo } from './StoreAuctionInfo';

jest.mock('@/core/toast/showToast');

const GET_DATA = 'screens/auctionInfo/getData';
const NEW_BID = 'screens/auctionInfo/newbid';
/**
 * The names stand for the demo auctions' ids, by position.
 */
const [HEADPHONES, SPRINT, NEEDS_PHONE, POOR_SPRINT, DEAR, MEMBERS_ONLY, COMING, ENDED] = [1, 2, 3, 4, 5, 6, 7, 8];

// Must come before a store is mounted, or its interval would run on real time.
beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

/**
 * The async form lets promises settle between timers. With 0 it only finishes work that is already
 * due, such as what follows an answer.
 */
const pass = (milliseconds = 0) => jest.advanceTimersByTimeAsync(milliseconds);

/**
 * Gives back a store that has loaded and whose clock is running. `changes` are written over the
 * auction in the server's answer, so the store sees them as if the server had sent them.
 */
async function open(auctionId: number, options?: Parameters<typeof setUpApp>[0], changes?: Partial<AuctionInfo>) {
  const app = setUpApp(options);
  const { rootStore, server } = app;
  server.amend(GET_DATA, ({ auction }) => auction && Object.assign(auction, changes));
  const store = new StoreAuctionInfo(rootStore, auctionId);
  await store.onMount();
  // A function, so that each assertion reads the events sent up to then.
  const events = () => server.callsTo('addAnalyticsEvent').map(({ eventName }) => eventName);
  return { ...app, store, bidding: store.bidding, events };
}

describe('loading', () => {
  test('an auction that never loaded has no state, and can be retried', async () => {
    const { rootStore, server } = setUpApp();
    // An answer without an auction makes fetchAuction throw, which counts as a failed load.
    server.replace(GET_DATA, {});
    const store = new StoreAuctionInfo(rootStore, HEADPHONES);
    await store.onMount();
    // The clock ticks here too. Without an auction it works out undefined, equal to the present
    // state, so a tick starts no load.
    await pass(2000);
    expect([store.load.status, store.state]).toEqual(['failed', undefined]);

    server.restore(GET_DATA);
    store.load.retry();
    await pass();
    expect(store.state).toBe('running');
  });

  test('a failed refresh leaves the auction running', async () => {
    const { store, server } = await open(HEADPHONES);
    server.fail(GET_DATA);
    const refresh = store.getScreenData(true);
    // Checked before the await, while the refresh is still under way.
    expect([store.isFetching, store.isFetchingSmallSpinner]).toEqual([false, true]);
    await refresh;
    await pass(2000);
    expect(store).toMatchObject({ state: 'running', highestBid: 620, isFetchingSmallSpinner: false });
  });

  test('a user who comes back can bid at once, and learns from the server that others have bid', async () => {
    const { store, bidding, server, member } = await open(HEADPHONES);
    const [leading] = findAuction({ world: server.world, member }, HEADPHONES)?.bids ?? [];
    // Changes the server's bid only. The store still believes in 620 until its refresh is done.
    if (leading) leading.bidValue = 700;
    const refresh = store.catchUp();
    await bidding.bidWithStep(50);
    expect(bidding.error?.code).toBe(4);

    await refresh;
    await bidding.bidWithStep(50);
    // The first bid went out with the old 620 and was refused. The second carries the 700 that the
    // refresh brought.
    expect(server.callsTo(NEW_BID)).toMatchObject([{ maxBidClient: 620 }, { maxBidClient: 700 }]);
  });

  test('the auction ends with the clock, asks once who won, and only then has the winner paid', async () => {
    const { store, bidding, server, member, rootStore } = await open(HEADPHONES);
    await bidding.bidWithStep(50);
    await pass();
    // Leading costs nothing yet: the balance is whole until the auction is over.
    expect(member.coinsTotal).toBe(1250);
    const loads = server.callsTo(GET_DATA).length;
    rootStore.lifecycleHooks.reloadHome = jest.fn();
    // Server and device keep separate clocks, and both must pass the end: the store works out the
    // state from its own time, the server decides who pays.
    server.world.advance(6 * HOUR_MS);
    jest.setSystemTime(Date.now() + 6 * HOUR_MS);
    // Setting the system time fires no timers, so the interval needs these seconds to notice the
    // end.
    await pass(3000);
    expect(store.state).toBe('ended');
    // Three ticks but one load, because followClock stores the new state before it asks the
    // server.
    expect(server.callsTo(GET_DATA)).toHaveLength(loads + 1);
    // The winning bid was 620 + 50 = 670, and 1250 - 670 = 580.
    expect(member.coinsTotal).toBe(580);
    expect(rootStore.lifecycleHooks.reloadHome).toHaveBeenCalledTimes(1);
  });
});

// Expected are coinsUserCanUse, isEligibleToBid and canAfford(20). The sprint's leading bid is
// 240, so 260 coins just reach the next step and 259 do not. A null figure falls back to the
// balance of 1250. Outside a sprint a figure of 5 lowers only isEligibleToBid, and 0 is passed
// over by `||`. Without steps Math.min gives Infinity, so nobody is eligible, while canAfford
// never looks at the steps.
test.each([
  ['a sprint', SPRINT, { userTotalCoins: 260 }, [260, true, true]],
  ['a sprint, a coin short', SPRINT, { userTotalCoins: 259 }, [259, false, false]],
  ['a sprint without coins', SPRINT, { userTotalCoins: 0 }, [0, false, false]],
  ['a sprint without a figure', SPRINT, { userTotalCoins: null }, [1250, true, true]],
  ['an ordinary auction with a low figure', HEADPHONES, { userTotalCoins: 5 }, [1250, false, true]],
  ['an ordinary auction with a figure of 0', HEADPHONES, { userTotalCoins: 0 }, [1250, true, true]],
  ['an auction without steps', HEADPHONES, { extra: undefined }, [1250, false, true]],
])('the coins of %s', async (_name, auctionId, changes, expected) => {
  const { store } = await open(auctionId, {}, changes);
  expect([store.coinsUserCanUse, store.isEligibleToBid, store.canAfford(20)]).toEqual(expected);
});

describe('bidding', () => {
  test('two presses bid once, and the page and the list show the new leader', async () => {
    const { store, bidding, server, rootStore, events } = await open(HEADPHONES);
    // Neither call is awaited before the other starts, as with two quick presses. Only the first,
    // with step 50, reaches the server.
    const bids = [bidding.bidWithStep(50), bidding.bidWithStep(100)];
    expect(isStaying()).toBe(true);
    await Promise.all(bids);
    await pass();

    expect(server.callsTo(NEW_BID)).toMatchObject([{ auctionId: 1, maxBidClient: 620, bidStepFromClient: 50 }]);
    // 620 + 50 = 670, and the step is the auction's own 20 again, not the 50 of this bid.
    expect(store).toMatchObject({ highestBid: 670, bidStep: 20 });
    expect(rootStore.auctionsStore.auctions[0]?.bidValue).toBe(670);
    expect(events()).toEqual(['auction_info_set_bid', 'new_bid']);
    const spoken = phoneControls.read().activity.filter(({ kind }) => kind === 'announcement');
    expect(spoken.map(({ detail }) => detail)).toEqual(['Leading bid, Noa Levi, 670 coins']);
  });

  test('a bid whose answer was lost is looked for before the user is told anything', async () => {
    const { store, bidding, server } = await open(HEADPHONES);
    // The server takes the bid but its answer never arrives. Only a fresh load can show the 670.
    server.loseAnswer(NEW_BID);
    await bidding.bidWithStep(50);
    // Long enough for the error modal to have opened, had the bid been taken for a failure.
    await pass(500);
    expect(store).toMatchObject({ highestBid: 670, isModalAuctionErrorIsVisible: false });
    expect(showToast).not.toHaveBeenCalled();
  });

  test('while nobody can tell whether a bid has arrived, it is not called lost', async () => {
    const { store, bidding, server } = await open(HEADPHONES);
    server.loseAnswer(NEW_BID);
    // With the loads failing too, the store cannot find out whether the bid arrived, so the user
    // gets a toast saying so instead of an error.
    server.fail(GET_DATA, 'drop');
    await bidding.bidWithStep(50);
    await pass(500);
    expect(store.isModalAuctionErrorIsVisible).toBe(false);
    expect(showToast).toHaveBeenCalledWith(t('Common:failed.maybeDone'), 'error', true);
  });

  test('an answer without bids keeps its outcome and the list', async () => {
    const { store, bidding, server } = await open(HEADPHONES);
    server.replace(NEW_BID, { isSuccess: true, extra: undefined });
    await bidding.bidWithStep(20);
    await pass(500);
    expect(store.isModalAuctionErrorIsVisible).toBe(false);

    // A refusal without bids must keep its code and must not empty the list, which would bring
    // highestBid down to 0.
    server.replace(NEW_BID, { isSuccess: false, errorCode: 2 });
    await bidding.bidWithStep(20);
    expect([bidding.error?.code, store.highestBid]).toEqual([2, 620]);
  });

  test.each([
    ['approve', 1, 'auction_info_modal_approve_bid_ok'],
    ['cancel', 0, 'auction_info_modal_approve_bid_cancel'],
  ])('%s goes on when the choice cannot be stored', async (answer, bids, event) => {
    const { bidding, server, rootStore, events } = await open(HEADPHONES);
    // The choice still holds in memory for this session, though writing it to storage fails.
    const persist = jest.spyOn(records, 'persistObjectToKey').mockRejectedValue(new Error('The disk is full'));
    await bidding.addBid();
    bidding.toggleModalApproveBidCheckBoxIsChecked();
    // Approving while addBid is called again must still end in a single bid. Cancelling ends in
    // none, which also shows that the first addBid sent nothing by itself.
    await (answer === 'approve' ? Promise.all([bidding.approve.run(), bidding.addBid()]) : bidding.cancelApproval());
    await pass();

    expect(persist).toHaveBeenCalled();
    expect(rootStore.userInfoStore.isDontShowModalApproveBidAnymore).toBe(true);
    expect(server.callsTo(NEW_BID)).toHaveLength(bids);
    expect(events()).toContain(event);
  });
});

describe('refusals', () => {
  // The third column is a rival's bid that the store has not seen, with 0 for no change. The user
  // bids 620 + 20 = 640, so a rival's 640 is the same amount (code 1) and 700 is above it (code
  // 4).
  test.each([
    [1, HEADPHONES, 640, 'this very amount'],
    [2, ENDED, 0, 'already ended'],
    [3, COMING, 0, 'hasn’t opened'],
    [4, HEADPHONES, 700, 'top it by 20 coins'],
    [5, DEAR, 0, 'enough coins'],
    [8, POOR_SPRINT, 0, 'enough coins'],
  ])('code %d opens the error modal half a second later', async (code, auctionId, rivalBid, text) => {
    const { store, bidding, server, member, events } = await open(auctionId);
    const [leading] = findAuction({ world: server.world, member }, auctionId)?.bids ?? [];
    if (leading && rivalBid) leading.bidValue = rivalBid;
    await bidding.approve.run();
    // One millisecond short of the delay, so that the next step pins it to exactly 500.
    await pass(499);
    expect(store.isModalAuctionErrorIsVisible).toBe(false);
    await pass(1);

    expect([store.isModalAuctionErrorIsVisible, bidding.error?.code]).toEqual([true, code]);
    expect(bidding.error && t(bidding.error.text, { bidStep: store.bidStep })).toContain(text);
    expect(Boolean(bidding.error?.secondText)).toBe(code === 8);
    // A refusal also brings the page up to date: the rival's bid now leads. An auction without
    // bids counts as 0.
    expect(store.highestBid).toBe(leading?.bidValue ?? 0);
    // The event is sent for a refused bid as well, since the server did answer.
    expect(events()).toContain('new_bid');
  });

  test('the leader cannot outbid herself', async () => {
    const { store, bidding } = await open(HEADPHONES);
    await bidding.bidWithStep(20);
    await pass();
    await bidding.bidWithStep(50);
    await pass(500);
    // The first bid of 640 made her the leader, so the server refuses the next one and 640 stays.
    expect(bidding.error).toEqual({ code: 6, text: 'AuctionInfo:modalAuctionError.errorCode6' });
    expect(store).toMatchObject({ isModalAuctionErrorIsVisible: true, highestBid: 640 });
  });

  test('a failed call and an unknown code are the general error', async () => {
    const { bidding, server, events } = await open(HEADPHONES);
    // Unlike the undecided bid above, loads still work here, so the bid can be called failed. With
    // no answer from the server, no 'new_bid' event is sent.
    server.fail(NEW_BID, 'drop');
    await bidding.bidWithStep(20);
    expect(bidding.error).toEqual({ code: 7, text: 'AuctionInfo:modalAuctionError.errorCode7' });
    expect(events()).not.toContain('new_bid');

    server.replace(NEW_BID, { isSuccess: false, errorCode: 99 });
    await bidding.bidWithStep(20);
    // An unknown code keeps its number but borrows the text of code 7.
    expect(bidding.error).toEqual({ code: 99, text: 'AuctionInfo:modalAuctionError.errorCode7' });
  });

  test.each(['PENDRIX', 'HALVREN'] as const)('a members’ auction opens only its own modal in %s', async (edition) => {
    const { store, bidding } = await open(MEMBERS_ONLY, { edition });
    await bidding.bidWithStep(20);
    expect(store.isModalNotEligibleUserHalvrenVisible).toBe(true);
    // Waits out the delay after which the general error modal would have opened on top.
    await pass(500);
    expect(store.isModalAuctionErrorIsVisible).toBe(false);
  });

  test('iOS asks for the phone number late, and declining repeats the bid without one', async () => {
    const { store, bidding, server } = await open(NEEDS_PHONE, { phone: { os: 'ios' } });
    await bidding.bidWithStep(100);
    expect(store.isModalAuctionPhoneInputIsVisible).toBe(false);
    await pass(500);
    expect(store.isModalAuctionPhoneInputIsVisible).toBe(true);

    // No argument means the user declined. The bid is sent again with the same step and a flag,
    // and 1000 becomes the leading bid.
    await bidding.answerPhoneRequest();
    expect(server.callsTo(NEW_BID)[1]).toMatchObject({ isWithoutPhoneNumber: true, bidStepFromClient: 100 });
    expect(store.highestBid).toBe(1000);
  });

  test('a bid that waited for a phone number is the one that was approved, though others have bid since', async () => {
    const { store, bidding, server } = await open(NEEDS_PHONE);
    const seen = store.highestBid;
    await bidding.approve.run();
    // The list is replaced, not changed in place, because the store observes only the reference.
    store.bidListArray = [{ bidId: 99, userId: 7, userName: 'Rival', bidValue: 5000, bidTime: '' }];
    await bidding.answerPhoneRequest('0501234567');
    // Both calls carry the amount seen at approval. Sending 5000 the second time would bid on a
    // price the user never agreed to.
    expect(server.callsTo(NEW_BID).map(({ maxBidClient }) => maxBidClient)).toEqual([seen, seen]);
  });
});
