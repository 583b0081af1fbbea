import { observer } from 'mobx-react-lite';
import { isValidElement, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useRootStore } from '@/core/rootStore';
import { theme } from '@/editions/theme';
import { CommonImage } from '@/ui/images/CommonImage';
import { Accordion } from '@/ui/lists/Accordion';
import { AnswerText } from './AnswerText';
import type { Block, Question } from './question';
import { getRowLook, type RowLook, RowLookContext } from './rowLook';

/** Questions that open to show their answers, on rows that are plain and shaded in turn. */
export const QuestionList = observer(function QuestionList(props: { questions: Question[]; firstRow?: ReactNode }) {
  const { questions, firstRow } = props;
  const { segmentId } = useRootStore().userInfoStore;
  const rowsBefore = firstRow ? 1 : 0;
  return (
    <ScrollView style={styles.list}>
      {firstRow}
      {questions.map((question, index) => (
        <CollapsibleQuestion
          key={question.id}
          question={question}
          look={getRowLook(segmentId, (rowsBefore + index) % 2 === 1)}
        />
      ))}
    </ScrollView>
  );
});

function CollapsibleQuestion({ question, look }: { question: Question; look: RowLook }) {
  const { id, text, answer, picture, testID = `question-${id}` } = question;
  return (
    <Accordion
      title={text}
      testID={testID}
      color={look.color}
      leading={picture && <CommonImage source={picture} width={22} height={22} />}
      titleStyle={{ fontSize: look.questionSize }}
      style={{ backgroundColor: look.background }}
    >
      <RowLookContext value={look}>
        <View testID={id} style={styles.answer}>
          {answer.filter(Boolean).map((block, index) => (
            <AnswerBlock key={index} block={block} look={look} />
          ))}
        </View>
      </RowLookContext>
    </Accordion>
  );
}

function AnswerBlock({ block, look }: { block: Block; look: RowLook }) {
  if (typeof block === 'string') return <AnswerText pieces={[block]} />;
  if (!block || isValidElement(block) || !('pieces' in block)) return block;
  if (block.kind !== 'item') return <AnswerText pieces={block.pieces} style={block.kind && styles.footnote} />;
  return (
    <View style={styles.item}>
      <View style={[styles.bullet, { backgroundColor: look.linkColor }]} />
      <View style={styles.itemText}>
        <AnswerText pieces={block.pieces} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: theme.surface },
  answer: { gap: 8 },
  footnote: { fontSize: 13, lineHeight: 19 },
  item: { flexDirection: 'row', gap: 10, paddingStart: 6 },
  bullet: { width: 6, height: 6, marginTop: 10, borderRadius: 3 },
  itemText: { flex: 1 },
});
