/*
 * Renders the gender buttons with a stored answer and checks that a single button reports itself
 * as selected to a screen reader, and that this button carries the label of the stored answer.
 */
import { render, screen } from '@testing-library/react-native';
import { t } from '@/core/i18n/t';
import { GENDER_FEMALE } from '@/core/user/gender';
import { genderOptions } from './choiceQuestions';
import { GenderButtons } from './GenderButtons';

test('whoever comes back to the question hears which answer was chosen', async () => {
  await render(<GenderButtons value={GENDER_FEMALE} onChoose={() => {}} />);
  const chosen = screen.getAllByRole('button', { selected: true });
  const { label } = genderOptions.find(({ type }) => type === GENDER_FEMALE)!;
  expect(chosen).toHaveLength(1);
  expect(chosen[0]).toHaveTextContent(new RegExp(t(label)));
});
