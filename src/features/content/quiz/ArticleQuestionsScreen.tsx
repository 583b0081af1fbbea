/*
 * Shows the current question of the quiz store under the article's image, with its answers, the
 * button that moves on and the popup with the result. The store owns the position: the children
 * change it through `goToNextQuestion`, and this observer then renders the new question. The
 * route's params are passed down as item flags, because they name the list to return to at the
 * end. Without a current question an empty state offers the way back.
 */
import thinkingFace from 'fluentui-emoji/icons/flat/thinking-face.svg';
import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import type { ScreenProps } from '@/navigation/params';
import { Base } from '@/ui/layout/Base';
import { Popups } from '@/ui/overlay/Popups';
import { EmptyState } from '@/ui/states/EmptyState';
import { TextMed } from '@/ui/text/texts';
import { CrossPlatformStatusBar } from '@/ui/topBar/CrossPlatformStatusBar';
import { ArticleImage } from '../article/ArticleImage';
import { ContentTopBar } from '../ContentTopBar';
import type { Question } from '../contract';
import { PrevNextButtons } from './PrevNextButtons';
import { QuestionAnswers } from './QuestionAnswers';
import { getTextsLook } from './quizLook';
import { ResultPopup } from './ResultPopup';

/** The quiz of an item, one question at a time. */
export const ArticleQuestionsScreen = observer(function ArticleQuestionsScreen({
  params,
}: ScreenProps<'ARTICLE_QUESTIONS'>) {
  const { uiStoreArticle, uiStoreArticleQuestions: store } = useRootStore().uiStore;
  const question = store.currentQuestion;
  // With no questions `currentQuestionIndex` is -1, so `goToNextQuestion` looks at index 0, finds
  // nothing and returns to the list. If there are questions but none is current, the same press
  // shows the first one.
  const backToList = { text: t('content:quiz.backToList'), onPress: () => store.goToNextQuestion(params) };

  // The key on the `ScrollView` makes a new one for each question, so the next question starts at
  // the top and not where the last was scrolled to. The footer stays outside it to remain in view.
  return (
    <Base>
      <CrossPlatformStatusBar />
      <ContentTopBar title={t('articleQuestions:topHeader')} />
      {question ? (
        <>
          <ScrollView key={question.question_id}>
            <ArticleImage uri={uiStoreArticle.article?.image_big} />
            <View style={styles.body}>
              <QuestionHeading question={question} />
              <QuestionAnswers question={question} />
            </View>
          </ScrollView>
          <View style={styles.footer}>
            <PrevNextButtons flags={params} />
          </View>
          <Popups>
            <ResultPopup question={question} flags={params} />
          </Popups>
        </>
      ) : (
        <EmptyState picture={thinkingFace} title={t('content:quiz.noQuestions')} action={backToList} />
      )}
    </Base>
  );
});

/**
 * The position is counted from 1 for the reader: index 0 of 5 questions reads as 1 of 5. The coins
 * line is hidden only when `coins` is undefined, so a question worth 0 still shows it.
 */
const QuestionHeading = observer(function QuestionHeading({ question: { body, coins } }: { question: Question }) {
  const { userInfoStore, uiStore } = useRootStore();
  const { segmentId } = userInfoStore;
  const { currentQuestionIndex, sortedQuestions } = uiStore.uiStoreArticleQuestions;
  const look = getTextsLook(segmentId);
  const position = { currentQuestionIndex: currentQuestionIndex + 1, sortedQuestions: sortedQuestions.length };
  return (
    <View style={styles.heading}>
      <TextMed style={look.position}>{t('articleQuestions:questionPositionText.text', position)}</TextMed>
      <TextMed role="heading" style={look.question}>
        {body}
      </TextMed>
      {coins !== undefined && (
        <TextMed style={look.coins}>{t('articleQuestions:coinsToWin.coins', { coins }, segmentId)}</TextMed>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  body: { gap: 18, paddingHorizontal: 20, paddingVertical: 16 },
  heading: { gap: 6 },
  footer: { paddingHorizontal: 20, paddingTop: 8, paddingBottom: 16 },
});
