import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import { isIos } from '@/platform/device';
import { clampIndex } from '@/ui/paging/swipeMath';
import { SwipePager } from '@/ui/paging/SwipePager';
import { Boundary } from '@/ui/states/Boundary';
import { TourZone } from '@/ui/tour/TourZone';
import { STEP_FIVE, tourZones } from '../tour/steps';
import { useHomeCorvenaOrgStore } from '../useHomeCorvenaOrgStore';
import { AnimationHandSwipeCards } from './AnimationHandSwipeCards';
import { CardContent } from './CardContent';
import { config } from './config';
import type { HomeCard } from './HomeCard';

/** The organisation's cards, one at a time. A card is fetched once it peeks in, and drawn until it has slid out of sight. */
export const CardSlider = observer(function CardSlider() {
  const { homeCardsDataArr, tour } = useHomeCorvenaOrgStore();
  const [brokenCards, setBrokenCards] = useState<ReadonlySet<HomeCard>>(new Set());
  const cards = homeCardsDataArr.filter((card) => !brokenCards.has(card));
  const [[chosen, left], setChosen] = useState([0, 0]);
  if (cards.length === 0) return null;

  const current = clampIndex(chosen, cards.length);
  const isNear = (index: number) => Math.abs(index - current) <= 1 || Math.abs(index - left) <= 1;
  return (
    <TourZone name={tourZones.cards}>
      <SwipePager
        items={cards}
        index={current}
        onIndexChange={(index) => setChosen([index, current])}
        itemWidth={config.ITEM_WIDTH}
        gap={12}
        inactiveOpacity={isIos() ? 0.7 : 1}
        accessibilityLabel={t('corvenaOrgHome:cards.label')}
        testID="homeCards"
        renderItem={(card, index) => (
          <View style={styles.sliderCard}>
            <View style={styles.clip}>
              {isNear(index) && (
                <Boundary
                  tag="drawHomeCard"
                  subject={card}
                  onFailed={() => {
                    // Kept for the next load of the home, it would fail again before new data is asked for.
                    card.data = undefined;
                    setBrokenCards((broken) => new Set(broken).add(card));
                  }}
                >
                  <CardContent card={card} />
                </Boundary>
              )}
            </View>
          </View>
        )}
      />
      {tour.tourCurrentStep === STEP_FIVE && <AnimationHandSwipeCards />}
    </TourZone>
  );
});

const styles = StyleSheet.create({
  sliderCard: {
    height: config.SLIDE_HEIGHT,
    marginTop: 12,
    marginBottom: 8,
    borderRadius: theme.radius.card,
    backgroundColor: theme.surface,
    boxShadow: theme.shadow.card,
  },
  clip: { flex: 1, overflow: 'hidden', borderRadius: theme.radius.card },
});
