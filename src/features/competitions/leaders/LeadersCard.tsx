import crown from 'fluentui-emoji/icons/flat/crown.svg';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { theme } from '@/editions/theme';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { BottomRowButtonAndText } from '@/ui/cards/BottomRowButtonAndText';
import { Icon } from '@/ui/Icon';
import { getLtrRow } from '@/ui/layout/ltrRow';
import { ServedPicture } from '@/ui/served/ServedPicture';
import { Siblings } from '@/ui/states/Boundary';
import { Caption, Strong } from '@/ui/text/typography';
import { useMainColor } from '@/ui/useMainColor';
import type { LeadersCardData } from '../contract';
import { StepsFigure } from '../figures';
import { HomeCard, HomeCardTitle } from '../homeCard/HomeCard';
import { OWN_LOOK, PLACE_LOOKS } from '../podium/places';
import { getDailyLeaders } from './getDailyLeaders';
import { LeaderItem } from './LeaderItem';

interface Props {
  cardData: LeadersCardData;
  onPress: () => unknown;
  /** Only the title shows meanwhile. */
  isFetchingCardData?: boolean;
}

const PICTURE_SIZES = [
  [1, 66],
  [2, 56],
  [3, 48],
] as const;

/** Today's three leaders on the Corvena home, with the user's own place and the steps to their next goal. */
export function LeadersCard({ cardData, onPress, isFetchingCardData }: Props) {
  return (
    <HomeCard
      onPress={onPress}
      testID="leadersCard"
      footer={!isFetchingCardData && <LowerStripe cardData={cardData} />}
    >
      <HomeCardTitle title={t('CorvenaOrg:leaderBoardCard.title')} />
      {!isFetchingCardData && <MainContent cardData={cardData} />}
    </HomeCard>
  );
}

const MainContent = observer(function MainContent({ cardData }: Pick<Props, 'cardData'>) {
  const { userImageUrl, gender } = useRootStore().userInfoStore;
  const { leaderboard, currentUserPosition: own } = cardData;
  return (
    <View style={[styles.leaders, getLtrRow()]}>
      <Siblings subject={leaderboard}>
        {PICTURE_SIZES.map(([place, size]) => (
          <LeaderItem
            key={place}
            leader={leaderboard?.[place - 1]}
            position={place}
            look={PLACE_LOOKS[place]}
            size={size}
            hidesZero={place === 1}
          />
        ))}
      </Siblings>
      {own && !getDailyLeaders(cardData).hideLastItem && (
        <>
          <ServedPicture
            name="leadersDots"
            standIn={<Icon name="ellipsis-horizontal" size={14} color={theme.textMuted} />}
            width={20}
            style={styles.dots}
          />
          <LeaderItem
            leader={{
              name: t('CorvenaOrg:leaderBoardCard.me'),
              steps: own.steps,
              userImageUrl: userImageUrl ?? undefined,
            }}
            gender={gender}
            position={own.position}
            look={OWN_LOOK}
            size={42}
            hidesZero
          />
        </>
      )}
    </View>
  );
});

const LowerStripe = observer(function LowerStripe({ cardData }: Pick<Props, 'cardData'>) {
  const { isFirstPlace, isInTopTen, stepsNeeded } = getDailyLeaders(cardData);
  const sentence = isFirstPlace ? (
    <>
      <Strong color={theme.accentText} style={styles.firstPlace}>
        {t('CorvenaOrg:leaderBoardCard.firstPlace')}
      </Strong>
      <Caption color={theme.text}>{t('CorvenaOrg:leaderBoardCard.firstPlace.crown')}</Caption>
      <ServedPicture name="sentenceCrown" standIn={crown} width={18} />
    </>
  ) : (
    <>
      <StepsFigure steps={stepsNeeded} size={14} color={theme.accentText} />
      <Caption color={theme.text}>
        {t(isInTopTen ? 'CorvenaOrg:leaderBoardCard.toTheFirstPlace' : 'CorvenaOrg:leaderBoardCard.toTheTop10')}
      </Caption>
    </>
  );

  return (
    <BottomRowButtonAndText
      rightComponent={<View style={styles.sentence}>{sentence}</View>}
      buttonText={t('CorvenaOrg:leaderBoardCard.button')}
      color={useMainColor()}
      onPress={() => navigate(routes.LEADERBOARD)}
    />
  );
});

const styles = StyleSheet.create({
  leaders: { alignItems: 'flex-end', marginVertical: 'auto' },
  dots: { height: 14, marginBottom: 50, marginHorizontal: -8 },
  sentence: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 4 },
  firstPlace: { fontSize: 14 },
});
