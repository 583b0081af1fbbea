/*
 * Turns a question and its options into a row of buttons and reports the chosen option's type. The
 * index from the button row is the only link back to the options, so both keep the same order.
 */
import { t } from '@/core/i18n/t';
import { ButtonGroup } from '@/ui/choices/ButtonGroup';
import { getLtrRow } from '@/ui/layout/ltrRow';
import { directionStyles } from '@/ui/text/direction';
import type { ChoiceQuestion } from './choiceQuestions';
import { QuestionBlock } from './QuestionBlock';

interface Props<Value> {
  question: ChoiceQuestion<Value>;
  value: Value | undefined;
  onChange: (value: Value) => void;
  testID: string;
}

/** A question that is answered by one of a row of buttons. A scale of figures rises to the right in every language. */
export function ChoiceInput<Value>({ question: { text, options }, value, onChange, testID }: Props<Value>) {
  // One label is enough to end the scale; an empty list counts as one.
  const isScale = options.every(({ label }) => !label);
  const choose = (index: number) => {
    const option = options[index];
    if (option) onChange(option.type);
  };
  return (
    <QuestionBlock text={t(text)}>
      <ButtonGroup
        headingArray={options.map(({ type, label }) => (label ? t(label) : String(type)))}
        current={options.findIndex(({ type }) => type === value)}
        isFontSmaller={!isScale && options.length > 3}
        accessibilityLabel={t(text)}
        testID={testID}
        style={isScale && getLtrRow()}
        textStyle={isScale && directionStyles.ltr}
        onChooseOption={choose}
      />
    </QuestionBlock>
  );
}
