import { settleAnswer } from './settleAnswer';

test('null means absent at any depth, except in the records that it empties', () => {
  const answer = {
    groups: null,
    extra: { name: null, members: [null, { userId: 3, image: null }], isFirst: false, count: 0 },
    userInfo: { userImageUrl: null, segment: { name: 'Merova', theme: null } },
  };

  const settled = settleAnswer(answer);

  expect(settled).toStrictEqual({
    extra: { members: [{ userId: 3 }], isFirst: false, count: 0 },
    userInfo: { userImageUrl: null, segment: { name: 'Merova' } },
  });
});

test('only what the contracts call a number is read as one', () => {
  const sent = {
    coinsTotal: '1250.50',
    createdAt: '0',
    activeAuctionIds: ['4', 5],
    couponId: '90071992547409931',
    code: '0123',
  };
  expect(settleAnswer(sent)).toEqual({ ...sent, coinsTotal: 1250.5, activeAuctionIds: [4, 5] });
  expect(settleAnswer({ rank: '0', coins: 'many' })).toEqual({ rank: 0, coins: 'many' });
  // Also where another answer has a record of that name.
  expect(settleAnswer({ steps: { todayResult: '3' } })).toEqual({ steps: { todayResult: 3 } });
  expect(settleAnswer([{ errorCode: '2' }, { errorCode: 'no_more_loads' }])).toEqual([
    { errorCode: 2 },
    { errorCode: 'no_more_loads' },
  ]);
});

test.each([null, '', true])('an answer that is %j stays as it is', (answer) => {
  expect(settleAnswer(answer)).toBe(answer);
});
