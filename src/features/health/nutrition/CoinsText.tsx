import { observer } from 'mobx-react-lite';
import { t } from '@/core/i18n/t';
import { cardIcons } from '../cards/cardIcons';
import { MeetingDailyGoal } from '../cards/MeetingDailyGoal';
import { useHomeMerovaStore } from '../store/HomeMerovaStore';

/** What a day of reported meals is worth. */
export const CoinsText = observer(function CoinsText({ text }: { text: string }) {
  const { nutrition } = useHomeMerovaStore();
  return (
    <MeetingDailyGoal
      text={text}
      icon={cardIcons.nutritionCard}
      sign={t('HomeMerova:nutritionCard.coinsText2')}
      coin={nutrition?.nutritionGoalCoins}
    />
  );
});
