import { getNow } from '@/core/format/dates';
import { setUpApp } from '@test/setUpApp';
import type { CriterionInfo, CriterionRefusal } from './contract';
import { getCriterionNotMetRegularText, getDefaultSmallText, getSmallTextByCriterionType } from './criterionTexts';

beforeEach(() => void setUpApp());

const sequence = (currentSequenceLength: number, numberOfStepsRequiredForStreak: number): CriterionRefusal => ({
  criterionInfo: { criterionType: 10 },
  improvementData: {
    numberOfStepsRequiredForStreak,
    generalChallengeInfo: { sequenceLengthInDays: 5 },
    extraImprovementData: { currentSequenceLength },
  },
});

test.each<[CriterionRefusal, string | undefined]>([
  [{ criterionInfo: { criterionType: 1 } }, 'default'],
  [{ criterionInfo: { criterionType: 7, previousRecordStepsCount: 10_000 } }, 'Your record is 10,000'],
  [{ criterionInfo: { criterionType: 7, previousRecordStepsCount: 0 } }, undefined],
  [{ criterionInfo: { criterionType: 8, extraInfo: { stepsLeftToBeatTheChallenge: 1500 } } }, '1,500 more steps'],
  [{ criterionInfo: { criterionType: 8 }, stepsLeftToBeatTheChallenge: 1500 }, '--- more steps'],
  [{ criterionInfo: { criterionType: 9 }, couponWasAlreadyPurchasedToday: true }, undefined],
  [sequence(0, 4000), '4000 more steps today will start'],
  [sequence(1, 500), 'one day of 5. 500 more steps'],
  [sequence(3, 500), '3 of 5 days. 500 more steps'],
  [sequence(1, 0), 'first day of 5'],
  [sequence(3, 0), 'done! That’s 3 of 5 days'],
])('the small print of %j says %s', (extraInfo, expected) => {
  const text = getSmallTextByCriterionType({ smallText: 'default', gender: 1, extraInfo });
  expect(text).toEqual(expected && expect.stringContaining(expected));
});

test.each<[CriterionInfo, number | null, string]>([
  [{ criterionType: 4, criterionSteps: 10_000, daysRange: 7 }, null, '10,000 steps within 7 days'],
  [{ criterionType: 5, daysSuccession: 4 }, null, 'any 4 days'],
  [{ criterionType: 5, daysSuccession: 4 }, 17, 'required share'],
])('%j asks segment %s for %s', (criterion, segmentId, expected) => {
  expect(getDefaultSmallText(criterion, segmentId)).toContain(expected);
});

test.each([
  [0, 'today. A great start'],
  [1, 'yesterday'],
  [3, 'So far'],
])('a run of one day that began %i days ago says %s', (days, expected) => {
  const successionFirstDay = getNow().minus({ days }).toISODate() ?? undefined;
  expect(getCriterionNotMetRegularText({ daysSuccessionCount: 1, successionFirstDay })).toContain(expected);
});
