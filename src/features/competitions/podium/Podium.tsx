/*
 * Draws up to three leaders on the steps of a podium, in a compact look for a card or a larger one
 * for a screen. The look sets the width, ratio and avatar size; the stand then asks for the
 * content of each place in turn. A place finds its own leader by position and its name through the
 * shared lookup, so the leaders need not arrive in order.
 */
import crown from 'fluentui-emoji/icons/flat/crown.svg';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { getScreenDimensions } from '@/editions/scale';
import { Avatar } from '@/ui/cards/Avatar';
import { CommonImage } from '@/ui/images/CommonImage';
import { Siblings } from '@/ui/states/Boundary';
import { Strong } from '@/ui/text/typography';
import { isImprovementCompetition } from '../competitionTypes';
import { Score } from '../figures';
import { useAvatar } from '../useAvatar';
import { type Contenders, findAtPlace, getName } from './leaders';
import { type Place, PLACE_LOOKS } from './places';
import { Stand } from './Stand';
import { defaultStand, STAND_RATIO } from './stands';

interface Props extends Contenders {
  /**
   * When missing, the default stand is drawn instead.
   */
  podiumImage: string | undefined;
  /** The compact look, without figures. */
  isFromCompetitionCard?: boolean;
  /** Over the first place. */
  showCrown?: boolean;
  /**
   * Leaves the second and third steps empty.
   */
  showOneWinner?: boolean;
}

/**
 * Read once when the module loads, so the sizes below do not follow a later change of the window.
 */
const WINDOW = getScreenDimensions();

/** A home card grows with the window, and its podium with it. */
export const CARD_PODIUM_WIDTH = Math.min(WINDOW.width * 0.73, WINDOW.height * 0.42, 340);

/** Width over height of the pictures for the card. */
export const CARD_PODIUM_RATIO = 5;

/**
 * In a window of 400 by 800 the width is the least of 292, 336 and 340, so 292, and the avatar is
 * 800 / 15, rounded to 53.
 */
const CARD_LOOK = {
  width: CARD_PODIUM_WIDTH,
  ratio: CARD_PODIUM_RATIO,
  avatarSize: Math.round(Math.min(WINDOW.height / 15, 60)),
};
/**
 * Leaves 20 on either side: a window 400 wide gives 360, and from 420 on it stays at 380.
 */
const SCREEN_LOOK = { width: Math.min(WINDOW.width - 40, 380), ratio: STAND_RATIO, avatarSize: 56 };

/** The first three of a competition, on their steps. */
export function Podium(props: Props) {
  const { width, ratio, avatarSize } = props.isFromCompetitionCard ? CARD_LOOK : SCREEN_LOOK;
  // A place that renders false still keeps its column in the stand, so a lone winner stays in the
  // middle.
  return (
    <Stand
      source={props.podiumImage ? { uri: props.podiumImage } : defaultStand}
      width={width}
      ratio={ratio}
      renderPlace={(place) =>
        (place === 1 || !props.showOneWinner) && (
          <Siblings subject={props.competitionLeaders}>
            <PodiumPlace {...props} place={place} avatarSize={avatarSize} />
          </Siblings>
        )
      }
    />
  );
}

const PodiumPlace = observer(function PodiumPlace(props: Props & { place: Place; avatarSize: number }) {
  const { place, avatarSize, competitionType, isFromCompetitionCard } = props;
  // May be undefined, and the place is then drawn with a fallback avatar. Group records carry
  // imageUrl and personal ones userImageUrl, which is why the avatar tries both.
  const leader = findAtPlace(props.competitionLeaders, place);
  // With winners given, the name comes from them while the picture and steps still come from the
  // leaders.
  const name = getName(place, props);
  const { ring, text, stepsIcon } = PLACE_LOOKS[place];
  const hasCrown = props.showCrown && place === 1;
  // Outside the card, a score of 0 or none is hidden, except in improvement competitions, which
  // show it regardless.
  const hasScore = !isFromCompetitionCard && (Boolean(leader?.steps) || isImprovementCompetition(competitionType));

  return (
    <View accessible={!isFromCompetitionCard} testID={`podiumPlace-${place}`} style={styles.place}>
      {hasCrown && <CommonImage source={crown} style={isFromCompetitionCard ? styles.tiltedCrown : styles.crown} />}
      {hasScore && (
        <Score competitionType={competitionType} steps={leader?.steps} size={14} color={text} icon={stepsIcon} />
      )}
      <Avatar
        name={name}
        uri={leader?.imageUrl ?? leader?.userImageUrl}
        fallback={useAvatar(competitionType, leader?.gender)}
        size={avatarSize}
        style={{ borderWidth: 3, borderColor: ring }}
      />
      <Strong
        isCentered
        writtenAs="name"
        // The place is drawn on the step.
        aria-label={[place, name].filter(Boolean).join(', ')}
        numberOfLines={isFromCompetitionCard ? 1 : 2}
        color={text}
        style={styles.name}
      >
        {name}
      </Strong>
    </View>
  );
});

const styles = StyleSheet.create({
  place: { alignSelf: 'stretch', alignItems: 'center', gap: 1 },
  crown: { width: 32, height: 32 },
  tiltedCrown: { position: 'absolute', top: -12, end: '16%', zIndex: 1, width: 22, height: 22 },
  name: { fontSize: 12, lineHeight: 15 },
});
