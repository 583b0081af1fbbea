import { DAY_MS } from '@/core/time';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { setUpApp } from '@test/setUpApp';
import type { CompetitionCardData, CompetitionWinner, SmartSentenceParams } from './contract';
import { getRewardTitle } from './ended/rewardTitle';
import { getImprovementPercentageFormat } from './figures';
import { openCompetitionCard } from './homeCard/openCompetitionCard';
import { getDailyLeaders } from './leaders/getDailyLeaders';
import { getLastStepsDateLabel } from './myStatus/getLastStepsDateLabel';
import { getSmartSentence } from './myStatus/smartSentences';
import { getName } from './podium/leaders';
import { shortenName } from './shortenName';
import { getDaysToCompetitionText } from './versus/versusTexts';

jest.mock('@/navigation/actions');

const inDays = (days: number) => new Date(Date.now() + days * DAY_MS).toISOString();

beforeEach(() => void setUpApp({ edition: 'CORVENA_ORG' }));

test('the home card opens the description once, then the competition, and with winners the results', () => {
  const card: CompetitionCardData = { competitionId: 5, daysToEndCompetition: 3 };
  openCompetitionCard(card);
  openCompetitionCard(card);
  openCompetitionCard({ ...card, competitionWinners: [] });
  expect(jest.mocked(navigate).mock.calls.map(([route]) => route)).toEqual([
    routes.COMPETITION_DESCRIPTION,
    routes.COMPETITIONS,
    routes.END_COMPETITIONS,
  ]);
});

test('without a tenth leader, the leaders card tells someone who has no place yet the way to the first', () => {
  const card = { leaderboard: [{ name: 'Maya', steps: 9000 }], currentUserPosition: { steps: 3000 } };
  expect(getDailyLeaders(card)).toMatchObject({ isFirstPlace: false, isInTopTen: true, stepsNeeded: 6000 });
});

test.each([
  [1, { hideLastItem: true, isFirstPlace: true }],
  [3, { hideLastItem: true, isFirstPlace: false, stepsNeeded: 6000 }],
  [10, { hideLastItem: false, isInTopTen: true, stepsNeeded: 6000 }],
  [11, { hideLastItem: false, isInTopTen: false, stepsNeeded: 500 }],
])('the leaders card in place %d', (position, expected) => {
  const card = { leaderboard: [{ name: 'Maya', steps: 9000 }], leaderNumberTen: { steps: 3500 } };
  expect(getDailyLeaders({ ...card, currentUserPosition: { position, steps: 3000 } })).toMatchObject(expected);
});

test('a list of winners names the podium, without falling back on the leaders', () => {
  const competitionLeaders = [1, 2].map((position) => ({ position, name: `Leader ${position}` }));
  const competitionWinners = [{ position: '1', userName: 'Winner' }];
  const names = (winners?: CompetitionWinner[]) =>
    [1, 2].map((place) => getName(place, { competitionType: '2', competitionLeaders, competitionWinners: winners }));
  expect([names(), names(competitionWinners)]).toEqual([
    ['Leader 1', 'Leader 2'],
    ['Winner', undefined],
  ]);
});

test('an improvement carries its sign', () => {
  const texts = [1234.5, 12.3456, -3, 0, undefined].map((value) => getImprovementPercentageFormat(value)?.text);
  expect(texts).toEqual(['+1,234.5%', '+12.3%', '-3%', '0%', undefined]);
});

test.each<[number, number | undefined, SmartSentenceParams, string]>([
  [1, 1, { isFirstPosition: true, groupNameInSecondPosition: 'Sales' }, 'You lead Sales by 1,200'],
  [1, 1, { isFirstPosition: true }, 'You are in first place with 1,200'],
  [1, 3, {}, 'The gap to first place is 1,200'],
  [1, 1, {}, 'The gap to the podium is 1,200'],
  [5, 4, {}, 'Another 1,200% puts you on the podium'],
  [4, 1, { isFirstPosition: true }, 'You are in first place!'],
  [4, 10, {}, 'Another 1,200% takes you to first place'],
  [4, 20, {}, 'Another 1,200% takes you into the top 10'],
  [4, undefined, {}, 'Another 1,200% takes you into the top 20'],
  [4, 2, { deltaParam: 0.03 }, 'Another 0.1% takes you to first place'],
])('the sentence of type %d in place %s with %j', (type, rank, params, sentence) => {
  const stepsToDo = params.isFirstPosition ? undefined : '4,500';
  expect(getSmartSentence(type, rank, { deltaParam: 1200.03, amountOfStepsParam: 4500.4, ...params })).toEqual({
    sentence,
    stepsToDo,
  });
});

test.each([
  [1, 1, 'The winning team takes the prize'],
  [1, 5, 'First place takes the prize'],
  [3, 2, 'The top places take the prize'],
  [10, 1, 'The top 10 teams take the prize'],
  [11, 1, undefined],
  [0, 1, undefined],
])('the title for %d winners of type %d', (count, type, title) => {
  expect(getRewardTitle(count, type).title).toBe(title);
});

test.each([
  ['en', 0.2, 'One day to go'],
  ['en', 1.5, '2 days to go'],
  ['he', 1.5, 'עוד יומיים לזינוק'],
  ['he', 2.1, 'עוד 3 ימים לזינוק'],
] as const)('the days to the start in %s, %d days ahead', (language, days, text) => {
  setUpApp({ edition: 'CORVENA_ORG', language });
  expect(getDaysToCompetitionText(inDays(days))).toBe(text);
});

test.each([
  [0, /^Today$/],
  [13, /^\d\d\/\d\d\/\d\d$/],
  [14.1, /week/],
])('the label of a sync %d days ago', (days, label) => {
  expect(getLastStepsDateLabel(inDays(-days))).toMatch(label);
});

test('Android cuts a name only when it is over the limit', () => {
  expect(['Seventeen letters', 'Eighteen letters!!'].map((name) => shortenName(name, 17))).toEqual([
    'Seventeen letters',
    'Eighteen lette...',
  ]);
});
