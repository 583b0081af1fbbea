import hourglass from 'fluentui-emoji/icons/flat/hourglass-not-done.svg';
import megaphone from 'fluentui-emoji/icons/flat/megaphone.svg';
import wrappedGift from 'fluentui-emoji/icons/flat/wrapped-gift.svg';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { Caption, Strong } from '@/ui/text/typography';
import { getCompetitionState } from '../competitionTypes';
import { Confetti } from '../Confetti';
import type { CompetitionCardData } from '../contract';
import { OpenPodium } from '../podium/OpenPodium';
import { CARD_PODIUM_WIDTH, Podium } from '../podium/Podium';
import { defaultStands, getPodiumImg } from '../podium/stands';
import { getTypeText } from '../typeTexts';
import { ButtonAndPosition } from './ButtonAndPosition';
import { HomeCard, HomeCardTitle } from './HomeCard';

interface Props {
  cardData: CompetitionCardData;
  onPress: () => unknown;
}

function getDaysToEndCompetitionText(daysToEndCompetition: number | undefined): string {
  if (daysToEndCompetition === 0) return t('corvenaOrgHome:competitionCard:lastDayForCompetiton');
  if (daysToEndCompetition === 1) return t('corvenaOrgHome:competitionCard:cometitionEndTomorrow');
  return Number(daysToEndCompetition) > 1
    ? t('corvenaOrgHome:competitionCard:XDaysToEndCompetition', { daysToEndCompetition })
    : t('corvenaOrgHome:competitionCard:competitonIsFinish');
}

function BeforeView({ cardData, onPress }: Props) {
  const stand = getPodiumImg(cardData.relationParticipantsType, defaultStands.circle);
  return (
    <HomeCard onPress={onPress} testID="competitionCard">
      <HomeCardTitle picture={megaphone} title={t('corvenaOrgHome:competitionCard:beforeCompetitionUpperText')} />
      <OpenPodium source={stand} width={CARD_PODIUM_WIDTH} picture={wrappedGift} />
      <Strong isCentered style={styles.sentence}>
        {getTypeText(cardData.competitionType, 'beforeSentence')}
      </Strong>
    </HomeCard>
  );
}

function DataProcessingCompetitionCardView({ cardData, onPress }: Props) {
  const stand = getPodiumImg(cardData.relationParticipantsType, defaultStands.square);
  return (
    <HomeCard onPress={onPress} testID="competitionCard">
      <View>
        <HomeCardTitle
          picture={megaphone}
          title={t('corvenaOrgHome:competitionCard:processingCompetitionResultUpperText1')}
          note={t('corvenaOrgHome:competitionCard:processingCompetitionResultUpperText2')}
        />
        <Caption isCentered>{t('corvenaOrgHome:competitionCard:processingCompetitionResultSubTitle')}</Caption>
      </View>
      <OpenPodium source={stand} width={CARD_PODIUM_WIDTH} picture={hourglass} />
      <Strong isCentered style={styles.sentence}>
        {getTypeText(cardData.competitionType, 'processingSentence')}
      </Strong>
    </HomeCard>
  );
}

function OngoingView({ cardData, onPress }: Props) {
  return (
    <HomeCard
      onPress={onPress}
      testID="competitionCard"
      footer={<ButtonAndPosition cardData={cardData} onPress={onPress} />}
    >
      <View>
        <HomeCardTitle
          title={t('corvenaOrgHome:competitionCard:title')}
          note={getDaysToEndCompetitionText(cardData.daysToEndCompetition)}
        />
        <Caption numberOfLines={1}>{getTypeText(cardData.competitionType, 'cardSubTitle')}</Caption>
      </View>
      <CardPodium cardData={cardData} />
    </HomeCard>
  );
}

function OverView({ cardData, onPress }: Props) {
  const { competitionType, showOneWinner } = cardData;
  return (
    <>
      <Confetti />
      <HomeCard
        onPress={onPress}
        testID="competitionCard"
        footer={<ButtonAndPosition cardData={cardData} onPress={onPress} />}
      >
        <View>
          <Strong isCentered>
            {showOneWinner
              ? t('corvenaOrgHome:competitionCard:competitionIsOver.title.personal.showOneWinner')
              : t('corvenaOrgHome:competitionCard:competitionIsOver.title')}
          </Strong>
          <Caption isCentered numberOfLines={1}>
            {getTypeText(competitionType, showOneWinner ? 'cardOneWinnerSubTitle' : 'cardOverSubTitle')}
          </Caption>
        </View>
        <CardPodium cardData={cardData} />
      </HomeCard>
    </>
  );
}

function CardPodium({ cardData }: Pick<Props, 'cardData'>) {
  const { competitionType, competitionLeaders, competitionWinners, podiumImage, showOneWinner } = cardData;
  return (
    <Podium
      {...{ competitionType, competitionLeaders, competitionWinners, podiumImage, showOneWinner }}
      isFromCompetitionCard
      showCrown={Boolean(competitionWinners)}
    />
  );
}

const VIEWS = {
  before: BeforeView,
  ongoing: OngoingView,
  processing: DataProcessingCompetitionCardView,
  over: OverView,
};

/** The organisation's competition on the Corvena home, in the view of its state. */
export function CompetitionCard(props: Props) {
  const StateView = VIEWS[getCompetitionState(props.cardData)];
  return <StateView {...props} />;
}

const styles = StyleSheet.create({
  sentence: { fontSize: 15 },
});
