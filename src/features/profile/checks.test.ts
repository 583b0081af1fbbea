/*
 * Tests the checks behind the profile fields, and the editor that applies such a check before it
 * hands a value over. Both tests are tables: a row of the first names a check, one verdict and the
 * values that must get it, and a row of the second gives the typed text and the calls expected
 * from saving.
 */
import { getNow } from '@/core/format/dates';
import { t, type TextKey } from '@/core/i18n/t';
import { closeScreen } from '@/navigation/closeScreen';
import { setUpApp } from '@test/setUpApp';
import { getErrorCodeBirthYear, getErrorCodeName } from './checks';
import { SetPersonalDetailsStore } from './editor/SetPersonalDetailsStore';
import { NUMBER_FIELDS } from './merova/questionnaire/numberFields';

// An automatic mock, so that closing can be counted without any navigation.
jest.mock('@/navigation/closeScreen');
beforeEach(() => setUpApp());

/**
 * Counted from the current year, so the limits hold in any year: in 2030, `aged(16)` is "2014" and
 * `aged(-1)` is "2031", a year still to come.
 */
const aged = (age: number) => String(getNow().year - age);
const { birthYear, weight, height } = NUMBER_FIELDS;

// An undefined verdict means that the value passes. The years lie on both sides of each limit: 8
// to 100 pass the general check, 16 to 100 the Merova one.
test.each<[string, (value: string) => string | undefined, TextKey | undefined, string[]]>([
  ['name', getErrorCodeName, 'MerovaChangeEmail:nameInput.error', ['', '  ']],
  ['year', getErrorCodeBirthYear, undefined, [aged(100), aged(8)]],
  ['year', getErrorCodeBirthYear, 'personalDetails.error:birthDate:noBirthDate', ['']],
  ['year', getErrorCodeBirthYear, 'personalDetails.error:birthDate:tooOld', [aged(101)]],
  ['year', getErrorCodeBirthYear, 'personalDetails.error:birthDate:tooYoung', [aged(7)]],
  ['Merova year', birthYear.getErrorCode, undefined, [aged(100), aged(16)]],
  ['Merova year', birthYear.getErrorCode, 'MerovaPersonalDetails:birthYear.inputError.empty', ['']],
  [
    'Merova year',
    birthYear.getErrorCode,
    'MerovaPersonalDetails:birthYear.inputError.invalid',
    ['abcd', '199', aged(-1), aged(101)],
  ],
  ['Merova year', birthYear.getErrorCode, 'MerovaPersonalDetails:birthYear.inputError.underAge', [aged(15)]],
  ['weight', weight.getErrorCode, undefined, ['15', '70.5', '70,5', '500']],
  ['weight', weight.getErrorCode, 'MerovaPersonalDetails:weight.inputError.invalid', ['0', '14', '501']],
  ['height', height.getErrorCode, 'MerovaPersonalDetails:height.inputError.empty', ['']],
  ['height', height.getErrorCode, 'MerovaPersonalDetails:height.inputError.invalid', ['49', '1755']],
])('%s check %#', (_name, check, verdict, values) => {
  // Texts are looked up here and not in the table, which is built before `beforeEach` has set up
  // the app.
  expect(values.map(check)).toEqual(values.map(() => verdict && t(verdict)));
});

// "19a85" becomes "1985", passes and gives one call; "19a" becomes "19", fails and gives none.
test.each([
  ['an untouched number as its text', undefined, [['1990']]],
  ['only the digits', '19a85', [['1985']]],
  ['nothing when the digits that are kept fail the check', '19a', []],
])('the editor hands over %s', (_case, typed, calls) => {
  const onChange = jest.fn();
  const params = { value: 1990, label: 'Year', isNumeric: true, getErrorCode: getErrorCodeBirthYear, onChange };
  const editor = new SetPersonalDetailsStore(params);
  // Left out for the untouched case, where saving has to fall back on the number 1990 it was
  // given.
  if (typed) editor.setInputValue(typed);
  editor.save();
  expect(onChange.mock.calls).toEqual(calls);
  // A refused value stays in its field, with the reason under it.
  expect(jest.mocked(closeScreen)).toHaveBeenCalledTimes(calls.length);
});
