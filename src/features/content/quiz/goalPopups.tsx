/*
 * Two popups for the end of an article quiz: one for a weekly reading goal that has just been met,
 * the other for a quiz that adds nothing to it. The first reads its progress and coins from the
 * stores and clears the coins when it closes, while the second shows fixed texts and touches no
 * store.
 */
import { observer } from 'mobx-react-lite';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { cardIcons } from '@/features/health/cards/cardIcons';
import { describeCoins, GoalReachedPopup } from '@/features/health/goals/GoalReachedPopup';
import { Illustration } from '@/ui/images/Illustration';
import { SimpleModal } from '@/ui/modals/SimpleModal';

/** The quiz just finished has completed the week's reading goal. */
export const GoalReachedPopupArticles = observer(function GoalReachedPopupArticles({ onClose }: { onClose(): void }) {
  const { homeMerovaStore, uiStore } = useRootStore();
  // The goal held by the quiz's store wins over the home store's copy. With neither present, the
  // empty object makes both numbers 0, so the description still gets numbers to fill in.
  const { todayResult = 0, weeklyGoal = 0 } =
    uiStore.uiStoreArticleQuestions.articlesGoal ?? homeMerovaStore.articles ?? {};

  function close() {
    onClose();
    // Once this is null the popup's amount falls back to 0, so coins already shown are not
    // announced again with a later goal.
    homeMerovaStore.gainCoinsDelta = null;
  }

  return (
    <GoalReachedPopup
      picture={cardIcons.articlesCard}
      title={t('HomeMerova:GoalReachedPopupArticles.title')}
      description={t('HomeMerova:GoalReachedPopupArticles.description', { todayResult, weeklyGoal })}
      coinsText={describeCoins(homeMerovaStore.gainCoinsDelta ?? 0)}
      okText={t('HomeMerova:GoalReachedPopupArticles.button')}
      testIdOkBtn="articlesGoalReachedOkBtn"
      onOkPress={close}
      onBackdropPress={close}
    />
  );
});

/** The quiz just finished does not count towards the goal. */
export function GoalNotReachedPopupArticles({ onClose }: { onClose(): void }) {
  return (
    <SimpleModal
      isVisible
      mainImage={<Illustration pictures={[cardIcons.articlesCard]} />}
      title={t('HomeMerova:GoalNotReachedPopupArticles.title')}
      description={t('HomeMerova:GoalNotReachedPopupArticles.description')}
      okText={t('HomeMerova:GoalNotReachedPopupArticles.button')}
      testIdOkBtn="articlesGoalNotReachedOkBtn"
      onOkPress={onClose}
      onBackdropPress={onClose}
    />
  );
}
