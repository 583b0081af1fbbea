/*
 * Puts the look of all editions on one screen, whichever edition is running. Palettes, marks and
 * logos are looked up per entry of EDITIONS, so each edition needs an entry in both palettes and
 * brands. The coins go by segment id instead, and the fonts come from theme, the one part here
 * that isn't picked per edition or segment.
 */
import { LinearGradient } from 'expo-linear-gradient';
import crown from 'fluentui-emoji/icons/flat/crown.svg';
import partyPopper from 'fluentui-emoji/icons/flat/party-popper.svg';
import runningShoe from 'fluentui-emoji/icons/flat/running-shoe.svg';
import trophy from 'fluentui-emoji/icons/flat/trophy.svg';
import { StyleSheet, Text, View } from 'react-native';
import { segmentIds } from '@/core/segmentIds';
import { TEXT_WHITE } from '@/editions/colors';
import { palettes } from '@/editions/palettes';
import { brands } from '@/editions/pictures/brands';
import { theme } from '@/editions/theme';
import { EDITIONS } from '@/platform/settings/types';
import { CommonImage } from '@/ui/images/CommonImage';
import { EditionPicture } from '@/ui/images/EditionPicture';
import { Illustration } from '@/ui/images/Illustration';
import { Logo } from '@/ui/images/Logo';
import { Page, Section } from '../Page';

/**
 * The as const keeps the names as literal types, so that palettes[edition][role] type-checks. Each
 * name must be a palette key that holds a single colour, as it becomes a backgroundColor.
 */
const SWATCHES = ['accent', 'highlight', 'tint', 'text'] as const;
/**
 * The null entry shows the coin picture without a segment. Its React key becomes the text 'null',
 * which is why the key goes through String.
 */
const COIN_SEGMENTS = [
  null,
  segmentIds.KESTRANE_SEGMENT_ID,
  segmentIds.HALVREN_SEGMENT_ID,
  segmentIds.MEROVA,
  segmentIds.TUSLAN_APP_SEGMENT_ID,
];

export function LookPage() {
  // The gradient runs from [0, 0] to [1, 0], straight across from left to right. The logo turns
  // white only where onAccent is exactly the TEXT_WHITE string; the same white in another notation
  // wouldn't match. Illustrations get one, two and three pictures to show each arrangement. The
  // font sample mixes Latin, Hebrew and Arabic, so a weight that lacks a script stands out.
  return (
    <Page>
      <Section title="Palettes and logos">
        {EDITIONS.map((edition) => (
          <View key={edition} style={styles.row}>
            <CommonImage source={brands[edition].mark} width={32} height={32} />
            <LinearGradient colors={palettes[edition].gradient} start={[0, 0]} end={[1, 0]} style={styles.banner}>
              <Logo edition={edition} height={26} isWhite={palettes[edition].onAccent === TEXT_WHITE} />
            </LinearGradient>
            {SWATCHES.map((role) => (
              <View key={role} style={[styles.swatch, { backgroundColor: palettes[edition][role] }]} />
            ))}
          </View>
        ))}
      </Section>
      <Section title="Coins">
        <View style={styles.row}>
          {COIN_SEGMENTS.map((segmentId) => (
            <EditionPicture key={String(segmentId)} name="coinImage" segmentId={segmentId} style={styles.coin} />
          ))}
        </View>
      </Section>
      <Section title="Illustrations">
        <View style={styles.row}>
          <Illustration pictures={[runningShoe]} size={100} />
          <Illustration pictures={[trophy, partyPopper]} size={100} />
          <Illustration pictures={[trophy, runningShoe, crown]} size={100} />
        </View>
      </Section>
      <Section title="Fonts">
        {Object.entries(theme.fonts).map(([weight, fontFamily]) => (
          <Text key={weight} style={[styles.sample, { fontFamily }]}>
            Every step · כל צעד נחשב · كل خطوة
          </Text>
        ))}
      </Section>
    </Page>
  );
}

/**
 * The banner's flex takes the width left over by the mark and the swatches. A radius of 13 on a
 * 26-point square makes each swatch a circle.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 6 },
  banner: { flex: 1, padding: 8, borderRadius: 10 },
  swatch: { width: 26, height: 26, borderRadius: 13 },
  coin: { width: 52, height: 52 },
  sample: { fontSize: 17, color: theme.text },
});
