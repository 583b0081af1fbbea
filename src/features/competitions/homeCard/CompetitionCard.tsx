import hourglass from 'fluentui-emoji/icons/flat/hourglass-not-done.svg';
import megaphone from 'fluentui-emoji/icons/flat/megaphone.svg';
import wrappedGift from 'fluentui-emoji/icons/flat/wrapped-gift.svg';
import { StyleSheet, View } from 'react-native';
import { isRightToLeft } from '@/core/i18n/locale';
import { t } from '@/core/i18n/t';
import spot from '@/resources/pictures/competitions/spot.svg';
import spotlight from '@/resources/pictures/competitions/spotlight.svg';
import { ServedPicture } from '@/ui/served/ServedPicture';
import { Caption, Strong } from '@/ui/text/typography';
import { getCompetitionState } from '../competitionTypes';
import { Confetti } from '../Confetti';
import type { CompetitionCardData } from '../contract';
import { OpenPodium, ServedPodium } from '../podium/OpenPodium';
import { CARD_PODIUM_RATIO, CARD_PODIUM_WIDTH, Podium } from '../podium/Podium';
import { getPodiumImg } from '../podium/stands';
import { getTypeText } from '../typeTexts';
import { ButtonAndPosition } from './ButtonAndPosition';
import { HomeCard, HomeCardTitle } from './HomeCard';

interface Props {
  cardData: CompetitionCardData;
  onPress: () => unknown;
}

function getDaysToEndCompetitionText(daysToEndCompetition: number): string {
  if (daysToEndCompetition === 0) return t('corvenaOrgHome:competitionCard:lastDayForCompetiton');
  if (daysToEndCompetition === 1) return t('corvenaOrgHome:competitionCard:cometitionEndTomorrow');
  return daysToEndCompetition > 1
    ? t('corvenaOrgHome:competitionCard:XDaysToEndCompetition', { daysToEndCompetition })
    : t('corvenaOrgHome:competitionCard:competitonIsFinish');
}

const Speaker = () => (
  <ServedPicture
    name="cardSpeaker"
    width={30}
    standIn={megaphone}
    style={isRightToLeft() ? undefined : styles.mirrored}
  />
);

function BeforeView({ cardData, onPress }: Props) {
  const { podiumImage, relationParticipantsType } = cardData;
  return (
    <HomeCard onPress={onPress} testID="competitionCard">
      <View style={styles.lights}>
        <ServedPicture name="cardSpotlight" standIn={spotlight} />
        <ServedPicture name="cardSpot" standIn={spot} style={styles.lamp} />
      </View>
      <HomeCardTitle leading={<Speaker />} title={t('corvenaOrgHome:competitionCard:beforeCompetitionUpperText')} />
      <OpenPodium
        source={podiumImage ? { uri: podiumImage } : getPodiumImg(relationParticipantsType, 'USER_VS_GROUP').standIn}
        ratio={podiumImage ? CARD_PODIUM_RATIO : undefined}
        width={CARD_PODIUM_WIDTH}
        picture={wrappedGift}
        servedPicture="cardGift"
      />
      <Strong isCentered style={styles.sentence}>
        {getTypeText(cardData.competitionType, 'beforeSentence')}
      </Strong>
    </HomeCard>
  );
}

function DataProcessingCompetitionCardView({ cardData, onPress }: Props) {
  const { inProgress, standIn } = getPodiumImg(cardData.relationParticipantsType, 'GROUP_VS_GROUP');
  return (
    <HomeCard onPress={onPress} testID="competitionCard">
      <View>
        <HomeCardTitle
          leading={<Speaker />}
          title={t('corvenaOrgHome:competitionCard:processingCompetitionResultUpperText1')}
          note={t('corvenaOrgHome:competitionCard:processingCompetitionResultUpperText2')}
        />
        <Caption isCentered>{t('corvenaOrgHome:competitionCard:processingCompetitionResultSubTitle')}</Caption>
      </View>
      <ServedPodium name={inProgress} source={standIn} width={CARD_PODIUM_WIDTH} picture={hourglass} />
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
  mirrored: { transform: [{ scaleX: -1 }] },
  lights: { position: 'absolute', top: 38, start: 0, end: 0, alignItems: 'center' },
  lamp: { position: 'absolute', top: -8 },
});
