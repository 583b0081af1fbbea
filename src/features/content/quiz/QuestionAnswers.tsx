/*
 * Lists the answers of a question and lets the user choose one. The correct answer is requested as
 * soon as the question appears, so it is usually at hand when the choice is judged. A press goes
 * to the store, which writes the choice into the question once the server has it; the observers
 * here then recolour the answers and disable them.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { MEROVA_TEXT_BLACK, TEXT_WHITE } from '@/editions/colors';
import { FONT_SANS_REGULAR } from '@/editions/fonts';
import { theme } from '@/editions/theme';
import { useOnChange, useWhenOutdated } from '@/navigation/focus';
import { ButtonFlat } from '@/ui/buttons/ButtonFlat';
import { Icon } from '@/ui/Icon';
import { TextMed } from '@/ui/text/texts';
import type { Question } from '../contract';
import { getAnswerState, isSameAnswer } from './judging';
import { getCustomizedComponents } from './quizLook';

/** A question's answers, coloured once one has been chosen. */
export const QuestionAnswers = observer(function QuestionAnswers({ question }: { question: Question }) {
  const { userInfoStore, uiStore } = useRootStore();
  const store = uiStore.uiStoreArticleQuestions;
  // `void` is needed because an effect may return only a cleanup function, not a promise. The
  // store keeps one request per question object, so this call, the next one and the judging of the
  // answer share it.
  useEffect(() => void store.getCorrectAnswer(question), [store, question]);
  // Sends a new request only if the earlier one failed or the question object is a new one.
  useWhenOutdated(() => store.getCorrectAnswer(question));
  // Can be passed bare because the store binds its methods. It does nothing unless an answer was
  // left without a clear reply.
  useOnChange(store.catchUp);

  return (
    <View style={{ gap: getCustomizedComponents(userInfoStore.segmentId).gap }}>
      {question.answers.map((answer, index) => (
        <SingleAnswer key={answer.answer_id} question={question} answer={answer} index={index + 1} />
      ))}
    </View>
  );
});

interface Props {
  question: Question;
  answer: Question['answers'][number];
  /** From 1. */
  index: number;
}

const SingleAnswer = observer(function SingleAnswer({ question, answer: { answer_id, body }, index }: Props) {
  const { userInfoStore, uiStore } = useRootStore();
  const store = uiStore.uiStoreArticleQuestions;
  const look = getCustomizedComponents(userInfoStore.segmentId);
  const state = getAnswerState(question, answer_id);
  // `pendingAnswerId` keeps its value after the reply, so without `isWaiting` the spinner could
  // stay on.
  const isPending = store.isWaiting && isSameAnswer(store.pendingAnswerId, answer_id);

  const borderColor = {
    neutral: look.borderColor,
    chosen: theme.textMuted,
    correct: look.correctBorderColor,
    wrong: look.wrongAnswer,
  }[state];
  // Must not exceed 15, since the vertical padding below is 15 minus this width: a border of 1
  // leaves 14, one of 3 leaves 12, and both add up to 15.
  const borderWidth = state === 'neutral' ? 1 : look.borderWidth;
  const backgroundColor = state === 'wrong' ? look.backgroundColor : TEXT_WHITE;
  // A look whose `backgroundColor` is white leaves a wrong answer unfilled. Its text and icon must
  // then stay coloured, or they would be white on white.
  const isFilled = backgroundColor !== TEXT_WHITE;
  // Picks the spoken label and the icon. `neutral` and `chosen` both count as a plain answer, so
  // no verdict is announced before there is one.
  const verdict = state === 'correct' || state === 'wrong' ? state : 'answer';

  return (
    <ButtonFlat
      testID={`answer-${index}`}
      isFinal={question.chosen_answer_id == null}
      accessibilityLabel={t(`article.answer.${verdict}.alt`, { body })}
      disabled={question.chosen_answer_id != null}
      onPress={() => store.setChosenAnswer(answer_id)}
      style={[
        styles.answer,
        // The padding gives way to a thicker border, so that no text moves.
        { paddingVertical: 15 - borderWidth, paddingHorizontal: 20 - borderWidth },
        { borderColor, borderWidth, backgroundColor, borderRadius: look.borderRadius },
      ]}
    >
      <TextMed fontSize={15} color={isFilled ? TEXT_WHITE : MEROVA_TEXT_BLACK} style={styles.text}>
        {body}
      </TextMed>
      <View style={styles.mark}>
        {verdict === 'correct' && <Icon name="checkmark-circle" size={22} color={look.correctBorderColor} />}
        {verdict === 'wrong' && <Icon name="close-circle" size={22} color={isFilled ? TEXT_WHITE : look.wrongAnswer} />}
        {verdict === 'answer' && isPending && <ActivityIndicator color={theme.accentText} />}
      </View>
    </ButtonFlat>
  );
});

/**
 * `mark` keeps its 22 even when empty, the size of the icons, so an answer's text does not wrap
 * anew when one appears.
 */
const styles = StyleSheet.create({
  answer: { minHeight: 56, flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flex: 1, fontFamily: FONT_SANS_REGULAR },
  mark: { width: 22 },
});
