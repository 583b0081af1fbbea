import personRunning from 'fluentui-emoji/icons/flat/person-running-default.svg';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { useRootStore } from '@/core/rootStore';
import { RED_LIGHT_2 } from '@/editions/colors';
import { readableOn, readableOnWhite } from '@/editions/contrast';
import { scale } from '@/editions/scale';
import { theme } from '@/editions/theme';
import { CommonImage } from '@/ui/images/CommonImage';
import { getLtrRow } from '@/ui/layout/ltrRow';
import { ServedPicture } from '@/ui/served/ServedPicture';
import { Caption, Heading, Strong } from '@/ui/text/typography';
import { useMainColor } from '@/ui/useMainColor';
import type { CompetitionSides } from '../contract';
import { getSides, type Side } from './versusTexts';

interface Props {
  competition: CompetitionSides;
  title: string;
  status: string | undefined;
}

const WIDTH = scale(342);
const BANNER = 'M10 0H346Q357 0 355 10L347 52Q345 60 336 60H20Q11 60 9 52L1 10Q-1 0 10 0Z';

/** The user's side against the other one, under the competition's title and over its status. */
export const VersusHeader = observer(function VersusHeader({ competition, title, status }: Props) {
  const mainColor = useMainColor();
  const [mine, theirs] = getSides(competition, useRootStore().userInfoStore.name);

  return (
    <View testID="versusHeader" style={styles.root}>
      <ServedPicture name="versus" standIn={<Runners />} width={WIDTH} style={styles.opponents} />
      <Strong role="heading" isCentered style={styles.title}>
        {title}
      </Strong>
      <View style={styles.banner}>
        <View style={StyleSheet.absoluteFill}>
          <Svg width="100%" height="100%" viewBox="0 0 356 60" preserveAspectRatio="none">
            <Path d={BANNER} fill={mainColor} />
          </Svg>
        </View>
        <Competitor {...mine} color={readableOn(mainColor)} />
        <ServedPicture name="versusBox" standIn={<View style={styles.versusBox} />} width={56}>
          <VersusLetters />
        </ServedPicture>
        <Competitor {...theirs} color={readableOn(mainColor)} />
      </View>
      <Strong isCentered color={RED_LIGHT_2} style={styles.status}>
        {status}
      </Strong>
    </View>
  );
});

/** One from each side, running at the other. */
function Runners() {
  return (
    <View style={[styles.runners, getLtrRow()]}>
      <CommonImage source={personRunning} style={[styles.runner, styles.turned]} />
      <CommonImage source={personRunning} style={styles.runner} />
    </View>
  );
}

const VersusLetters = observer(function VersusLetters() {
  const color = readableOnWhite(useMainColor(), theme.accentText);
  const slash = (
    <Heading isCentered color={color} style={styles.slash}>
      /
    </Heading>
  );
  return (
    <View aria-hidden style={[styles.letters, getLtrRow()]}>
      <Heading color={color}>V</Heading>
      <ServedPicture name="versusSlash" standIn={slash} width={9} />
      <Heading color={color}>S</Heading>
    </View>
  );
});

function Competitor({ title, subtitle, color }: Side & { color: string }) {
  return (
    <View style={styles.side}>
      <Strong
        isCentered
        numberOfLines={1}
        adjustsFontSizeToFit
        minimumFontScale={0.75}
        color={color}
        style={styles.sideTitle}
      >
        {title}
      </Strong>
      <Caption isCentered numberOfLines={1} color={color}>
        {subtitle}
      </Caption>
    </View>
  );
}

const styles = StyleSheet.create({
  root: { marginHorizontal: 14, marginBottom: 16 },
  opponents: { position: 'absolute', top: 0, alignSelf: 'center', justifyContent: 'flex-start' },
  runners: { alignSelf: 'stretch', justifyContent: 'space-between', paddingHorizontal: 12 },
  runner: { width: 48, height: 48 },
  turned: { transform: [{ scaleX: -1 }] },
  title: { minHeight: 48, paddingHorizontal: 66, paddingVertical: 3, fontSize: 16, lineHeight: 20 },
  letters: { position: 'absolute', alignItems: 'center' },
  // A phone cuts what runs out of a text's own box, which would be no larger than the picture's place.
  slash: { width: 18, height: 30, lineHeight: 30 },
  banner: { flexDirection: 'row', alignItems: 'center', height: 62, paddingHorizontal: 10 },
  side: { flex: 1, paddingHorizontal: 3 },
  sideTitle: { fontSize: 16 },
  versusBox: {
    width: 50,
    height: 46,
    borderRadius: 12,
    backgroundColor: theme.surface,
    boxShadow: theme.shadow.card,
    transform: [{ rotate: '-6deg' }],
  },
  status: { marginTop: 8, fontSize: 15 },
});
