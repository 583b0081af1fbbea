/*
 * Draws the single button that leads on from a question. The label, the disabled state and the
 * press handler come from the quiz store and are shared, while the segment decides the look. The
 * store works out where the press leads, and `flags` matter to it only after the last question.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { getIsCorvenaOrg } from '@/core/appTypes';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { MEROVA_SEGMENT_ID, TUSLAN_APP_SEGMENT_ID } from '@/core/segmentIds';
import { byEdition } from '@/editions/byEdition';
import * as colors from '@/editions/colors';
import { FONT_SEMI } from '@/editions/fonts';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { Icon } from '@/ui/Icon';
import { useMainColor } from '@/ui/useMainColor';
import type { ItemFlags } from '../contentKinds';

/** Moves on once the question has an answer: to the next question, or after the last one to the list. */
export const PrevNextButtons = observer(function PrevNextButtons({ flags }: { flags: ItemFlags }) {
  const { userInfoStore, uiStore } = useRootStore();
  const { segmentId } = userInfoStore;
  const store = uiStore.uiStoreArticleQuestions;
  const mainColor = useMainColor();

  const doneKey = getIsCorvenaOrg()
    ? 'articleQuestions:prevNextButtons.corvenaOrg.done'
    : 'articleQuestions:prevNextButtons.done';
  // The loose comparison covers a missing question as well as a null or undefined answer, while an
  // id of 0 counts as an answer. `isWaiting` is needed too: the store records the choice before it
  // has finished judging it, and moving on in between would skip the result popup.
  const disabled = store.currentQuestion?.chosen_answer_id == null || store.isWaiting;
  // Spread first into both variants below, so the props after it can add to it.
  const button = {
    testID: 'quizNextBtn',
    text: store.isCurrentQuestionLast ? t(doneKey) : t('articleQuestions:prevNextButtons.next', null, segmentId),
    disabled,
    onPress: () => store.goToNextQuestion(flags),
  };

  // This variant returns early and takes neither the main colour nor the faded style; it only
  // passes `disabled` on.
  if (segmentId === TUSLAN_APP_SEGMENT_ID) {
    return (
      <PendrixButton
        {...button}
        textColor={colors.TUSLAN_DARK_BLUE}
        trailing={<Icon isMirrored name="chevron-forward" size={18} color={colors.TUSLAN_DARK_BLUE} />}
        style={styles.tuslan}
      />
    );
  }
  // In this segment the background is the same in both states, so the label changes colour along
  // with the fading.
  const isMerova = segmentId === MEROVA_SEGMENT_ID;
  const merovaLabel = disabled ? colors.MEROVA_INPUT_GREY : colors.MEROVA_TEXT_BLACK;
  return (
    <PendrixButton
      {...button}
      backgroundColor={isMerova ? colors.MEROVA_LIGHT_BLUE_6 : mainColor}
      textColor={isMerova ? merovaLabel : undefined}
      style={[styles.wide, disabled && styles.faded]}
      textStyle={styles.label}
    />
  );
});

const styles = StyleSheet.create({
  wide: { height: 56, borderRadius: byEdition({ default: 13, CORVENA_ORG: 40 }) },
  faded: { opacity: 0.4 },
  label: byEdition({ default: { fontSize: 20 }, CORVENA_ORG: { fontFamily: FONT_SEMI, fontSize: 22 } }),
  tuslan: { alignSelf: 'center', minWidth: 108, paddingHorizontal: 22, backgroundColor: colors.SEARCH_GRAY },
});
