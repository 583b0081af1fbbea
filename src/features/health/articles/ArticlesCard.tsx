/*
 * Shows how many articles the user has read against the goal, with a button to the articles
 * screen. The numbers come from the articles record in the health store, and the note under them
 * changes once the goal is met.
 */
import openBook from 'fluentui-emoji/icons/flat/open-book.svg';
import { observer } from 'mobx-react-lite';
import { t } from '@/core/i18n/t';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { Illustration } from '@/ui/images/Illustration';
import { CardButton } from '../cards/CardButton';
import { CardFrame, type CardProps } from '../cards/CardFrame';
import { cardIcons } from '../cards/cardIcons';
import { CardNote, CardStrong, CardText } from '../cards/cardTexts';
import { useHomeMerovaStore } from '../store/HomeMerovaStore';

export const ArticlesCard = observer(function ArticlesCard({ closeCard }: CardProps) {
  // With no record the count is 0 and the goal undefined; the text then shows the bare count.
  const { todayResult = 0, weeklyGoal } = useHomeMerovaStore().articles ?? {};
  // Reaching the goal exactly is enough, so 3 of 3 is met. With a missing or zero goal it is never
  // met, and the note stays an invitation.
  const isGoalMet = !!weeklyGoal && todayResult >= weeklyGoal;
  return (
    <CardFrame title={t('HomeMerova:articlesCard.title')} closeCard={closeCard}>
      <Illustration pictures={[openBook, cardIcons.articlesCard]} size={112} />
      <CardText>
        {t('HomeMerova:articlesCard.read')}
        <CardStrong>
          {weeklyGoal ? t('HomeMerova:articlesCard.count', { todayResult, weeklyGoal }) : todayResult}
        </CardStrong>
      </CardText>
      <CardNote>{t(isGoalMet ? 'HomeMerova:articlesCard.goalMet' : 'HomeMerova:articlesCard.invitation')}</CardNote>
      <CardButton text={t('HomeMerova:articlesCard.button')} onPress={() => navigate(routes.ARTICLES)} />
    </CardFrame>
  );
});
