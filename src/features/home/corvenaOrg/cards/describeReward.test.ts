import { describeReward } from './describeReward';

it.each([
  [{ totalReward: 30, numOfQuestionsInArticle: 4 }, '+30'],
  [{ numOfQuestionsInArticle: 4 }, '+8'],
  [{}, '--'],
])('the reward of %j reads %s', (card, expected) => {
  expect(describeReward(card)).toBe(expected);
});
