import personRunning from 'fluentui-emoji/icons/flat/person-running-default.svg';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { useRootStore } from '@/core/rootStore';
import { RED_LIGHT_2 } from '@/editions/colors';
import { readableOn, readableOnWhite } from '@/editions/contrast';
import { theme } from '@/editions/theme';
import { CommonImage } from '@/ui/images/CommonImage';
import { getLtrRow } from '@/ui/layout/ltrRow';
import { directionStyles } from '@/ui/text/direction';
import { Caption, Heading, Strong } from '@/ui/text/typography';
import { useMainColor } from '@/ui/useMainColor';
import type { CompetitionSides } from '../contract';
import { getSides, type Side } from './versusTexts';

interface Props {
  competition: CompetitionSides;
  title: string;
  status: string | undefined;
}

const BANNER = 'M10 0H346Q357 0 355 10L347 52Q345 60 336 60H20Q11 60 9 52L1 10Q-1 0 10 0Z';

/** The user's side against the other one, under the competition's title and over its status. */
export const VersusHeader = observer(function VersusHeader({ competition, title, status }: Props) {
  const mainColor = useMainColor();
  const [mine, theirs] = getSides(competition, useRootStore().userInfoStore.name);

  return (
    <View testID="versusHeader" style={styles.root}>
      <View style={[styles.titleRow, getLtrRow()]}>
        <CommonImage source={personRunning} style={[styles.runner, styles.turned]} />
        <Strong role="heading" isCentered style={styles.title}>
          {title}
        </Strong>
        <CommonImage source={personRunning} style={styles.runner} />
      </View>
      <View style={styles.banner}>
        <View style={StyleSheet.absoluteFill}>
          <Svg width="100%" height="100%" viewBox="0 0 356 60" preserveAspectRatio="none">
            <Path d={BANNER} fill={mainColor} />
          </Svg>
        </View>
        <Competitor {...mine} color={readableOn(mainColor)} />
        <View aria-hidden style={styles.versusBox}>
          <Heading color={readableOnWhite(mainColor, theme.accentText)} style={directionStyles.ltr}>
            V/S
          </Heading>
        </View>
        <Competitor {...theirs} color={readableOn(mainColor)} />
      </View>
      <Strong isCentered color={RED_LIGHT_2} style={styles.status}>
        {status}
      </Strong>
    </View>
  );
});

function Competitor({ title, subtitle, color }: Side & { color: string }) {
  return (
    <View style={styles.side}>
      <Strong isCentered numberOfLines={1} color={color} style={styles.sideTitle}>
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
  titleRow: { alignItems: 'flex-end', gap: 6, paddingHorizontal: 12 },
  runner: { width: 48, height: 48 },
  turned: { transform: [{ scaleX: -1 }] },
  title: { flex: 1, alignSelf: 'center', paddingBottom: 6, fontSize: 16, lineHeight: 20 },
  banner: { flexDirection: 'row', alignItems: 'center', height: 62, paddingHorizontal: 10 },
  side: { flex: 1, paddingHorizontal: 3 },
  sideTitle: { fontSize: 16 },
  versusBox: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 50,
    height: 46,
    borderRadius: 12,
    backgroundColor: theme.surface,
    boxShadow: theme.shadow.card,
    transform: [{ rotate: '-6deg' }],
  },
  status: { marginTop: 8, fontSize: 15 },
});
