import sparkles from 'fluentui-emoji/icons/flat/sparkles.svg';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { t } from '@/core/i18n/t';
import { CompetitionCard } from '@/features/competitions/homeCard/CompetitionCard';
import { LeadersCard } from '@/features/competitions/leaders/LeadersCard';
import { WeeklyBonusCardView } from '@/features/steps/weeklyBonus/WeeklyBonusCardView';
import { FailedState } from '@/ui/states/FailedState';
import { Bone, Skeleton } from '@/ui/states/Skeleton';
import { useHomeCorvenaOrgStore } from '../useHomeCorvenaOrgStore';
import { AuctionsCardView } from './AuctionsCardView';
import { config } from './config';
import { ArticlesCardView, VideosCardView } from './contentCards';
import { cardTypes } from './contract';
import { EventCardView } from './EventCardView';
import type { HomeCard } from './HomeCard';
import { navigateToScreenByCardType } from './navigateToScreenByCardType';
import { NoticeCard } from './NoticeCard';
import { UpdatesCardView } from './UpdatesCardView';

/** The view of a card's type, once its data has come. */
export const CardContent = observer(function CardContent({ card }: { card: HomeCard }) {
  const store = useHomeCorvenaOrgStore();
  useEffect(() => void card.getSelectedCardData(), [card]);

  const { data, load } = card;
  if (!data)
    return load.status === 'failed' ? (
      <FailedState isCompact error={load.error} onRetry={load.retry} />
    ) : (
      <CardSkeleton />
    );

  const onPress = () => navigateToScreenByCardType(data);
  switch (data.cardType) {
    case cardTypes.WEEKLY_BONUS:
      return (
        <WeeklyBonusCardView
          cardData={data}
          isTodayOver={store.rootStore.screens.storeHome.dailySteps === undefined}
          dailyStepsGoal={store.dailyStepsGoal}
          coinsPerDay={store.coinsPerDay}
          height={config.SLIDE_HEIGHT}
          onPress={onPress}
        />
      );
    case cardTypes.UPDATES:
      return <UpdatesCardView data={data} onPress={onPress} />;
    case cardTypes.AUCTION:
      return <AuctionsCardView data={data} onPress={onPress} />;
    case cardTypes.LEADERS:
      return <LeadersCard cardData={data} onPress={onPress} />;
    case cardTypes.COMPETITIONS:
      return <CompetitionCard cardData={data} onPress={onPress} />;
    case cardTypes.ARTICLES:
      return <ArticlesCardView data={data} onPress={onPress} />;
    case cardTypes.VIDEOS:
      return <VideosCardView data={data} onPress={onPress} />;
    case cardTypes.EVENTS:
      return <EventCardView data={data} onPress={onPress} />;
    default:
      return <NoticeCard picture={sparkles} text={t('corvenaOrgHome:cards.unknown')} />;
  }
});

function CardSkeleton() {
  return (
    <Skeleton style={styles.skeleton}>
      <Bone radius={12} style={styles.picture} />
      <Bone width="70%" height={18} />
      <Bone width="40%" />
    </Skeleton>
  );
}

const styles = StyleSheet.create({
  skeleton: { flex: 1, gap: 12, padding: 14 },
  picture: { flexGrow: 1 },
});
