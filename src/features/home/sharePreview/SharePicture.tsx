/*
 * Draws an achievement as a gradient with the logo, an illustration, a title and a text. The
 * caller gives text keys, which are translated here, and the coins as finished text.
 */
import { StyleSheet } from 'react-native';
import { t, type TextKey } from '@/core/i18n/t';
import { palettes } from '@/editions/palettes';
import { scale } from '@/editions/scale';
import type { Scene } from '@/editions/sets/types';
import { Illustration } from '@/ui/images/Illustration';
import { Logo } from '@/ui/images/Logo';
import { Gradient } from '@/ui/layout/Gradient';
import { TextBigMerova, TitleBigMerova } from '@/ui/text/texts';

/**
 * The colours and the logo are those of MEROVA, whichever edition is running.
 */
const [COLOR_FROM, COLOR_TO] = palettes.MEROVA.gradient;

interface Props {
  pictures: Scene;
  title: TextKey;
  text: TextKey;
  /** For a text that names them. */
  coins?: string;
}

/** A ready-made picture of an achievement. */
export function SharePicture({ pictures, title, text, coins }: Props) {
  return (
    <Gradient colorFrom={COLOR_FROM} colorTo={COLOR_TO} style={styles.picture}>
      <Logo edition="MEROVA" height={36} />
      <Illustration pictures={pictures} size={scale(180)} />
      <TitleBigMerova>{t(title)}</TitleBigMerova>
      <TextBigMerova isCentered>{t(text, { coins })}</TextBigMerova>
    </Gradient>
  );
}

/**
 * `flex: 1` fills the parent, so the caller must give it a size, as `DefaultImage` does with an
 * absolute fill.
 */
const styles = StyleSheet.create({
  picture: { flex: 1, alignItems: 'center', justifyContent: 'space-evenly', padding: 16 },
});
