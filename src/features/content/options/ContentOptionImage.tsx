/*
 * Draws one content option as a wide, pressable tile in one of two looks. `useServedSource`
 * decides between them: if it hands back the very `picture` it was given, the tile is built from a
 * gradient, texts and an icon, and any other source is laid over the whole tile as a picture. Both
 * looks sit in the same button, which carries the press handler, the spoken label and the shape.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { t, type TextKey } from '@/core/i18n/t';
import { TEXT_BLACK, TEXT_WHITE } from '@/editions/colors';
import { withOpacity } from '@/editions/contrast';
import type { ServedPictureName } from '@/editions/served/all';
import { findServedPicture } from '@/editions/served/findServed';
import type { PictureStyle } from '@/editions/sets/types';
import { theme } from '@/editions/theme';
import { ButtonFlat } from '@/ui/buttons/ButtonFlat';
import { CoinImage } from '@/ui/images/CoinImage';
import { CommonImage, type PictureSource } from '@/ui/images/CommonImage';
import { Gradient } from '@/ui/layout/Gradient';
import { ServedPicture } from '@/ui/served/ServedPicture';
import { useServedSource } from '@/ui/served/useServedSource';
import { TextRegular, TitleBig } from '@/ui/text/texts';

export interface ContentOption {
  title: TextKey;
  /**
   * Also the fallback source: `ContentOptionImage` compares it by identity with the source in use
   * to choose the look.
   */
  picture: number;
  /** The operator's picture in place of our tile. */
  served: ServedPictureName;
  /** Where our picture and the badge of what earns coins lie on the operator's. */
  places?: { picture?: PictureStyle; coins?: PictureStyle };
  /** Both must carry white text. */
  colors: [from: string, to: string];
  /** Its items end in quizzes that pay. */
  isWithCoins?: boolean;
  /** How the coins are earned, when it is not by watching. */
  coinsText?: TextKey;
  onPress(): void;
  /**
   * Doubles as the React key in `OptionsScreen`, so it must be unique among the options of one
   * screen.
   */
  testID: string;
}

/** A wide picture tile that leads to a content list. */
export const ContentOptionImage = observer(function ContentOptionImage(option: ContentOption) {
  const { title, picture, served, onPress, testID } = option;
  // The ratio belongs to the operator's picture but shapes our own tile too, so the height stays
  // the same whichever look is drawn.
  const { ratio } = findServedPicture(served);
  const source = useServedSource(served, picture);
  return (
    <ButtonFlat testID={testID} aria-label={t(title)} onPress={onPress} style={[styles.tile, { aspectRatio: ratio }]}>
      {source === picture ? <OwnTile {...option} /> : <ServedTile {...option} source={source} />}
    </ButtonFlat>
  );
});

/**
 * Later children lie over earlier ones, so the full-size picture has to come first. The coin badge
 * hangs on `places.coins` alone: `isWithCoins` has no effect in this look. The title is left out
 * when the picture has words of its own, which would otherwise appear twice.
 */
function ServedTile({ source, served, places, picture, title }: ContentOption & { source: PictureSource }) {
  return (
    <>
      <CommonImage source={source} resizeMode="cover" style={styles.served} />
      {places?.picture && (
        <CommonImage source={picture} widthPercentage={18} ratio={1} style={[styles.placed, places.picture]} />
      )}
      {places?.coins && (
        <View style={[styles.placed, places.coins]}>
          <ServedPicture name="worthCoins" standIn={<CoinImage size={32} />} />
        </View>
      )}
      {!findServedPicture(served).hasWords && (
        <TitleBig isCentered fontSize={20} color={TEXT_WHITE} style={styles.title}>
          {t(title)}
        </TitleBig>
      )}
    </>
  );
}

/**
 * Here the coins line depends on `isWithCoins`, and `places` is not used. A `coinsText` without
 * `isWithCoins` shows nothing.
 */
function OwnTile({ title, picture, colors, isWithCoins, coinsText }: ContentOption) {
  return (
    <Gradient isHorizontal colorFrom={colors[0]} colorTo={colors[1]} style={styles.ground}>
      <View style={styles.texts}>
        <TitleBig fontSize={22} color={TEXT_WHITE}>
          {t(title)}
        </TitleBig>
        {isWithCoins && (
          <View style={styles.coins}>
            <CoinImage />
            <TextRegular canShrink color={TEXT_WHITE}>
              {t(coinsText ?? 'content:options.earnCoins')}
            </TextRegular>
          </View>
        )}
      </View>
      <View style={styles.halo}>
        <View style={styles.disc}>
          <CommonImage source={picture} width={66} height={66} />
        </View>
      </View>
    </Gradient>
  );
}

/**
 * The radii of `halo` and `disc` must stay at least half their size to give circles: the 66 wide
 * picture with padding 16 makes a disc of 98 (half is 49, radius 60), and padding 10 makes a halo
 * of 118 (half is 59, radius 70).
 */
const styles = StyleSheet.create({
  tile: { width: '100%', borderRadius: 20, boxShadow: theme.shadow.raised },
  served: { ...StyleSheet.absoluteFill, borderRadius: 20 },
  placed: { position: 'absolute' },
  title: {
    position: 'absolute',
    bottom: '10%',
    width: '100%',
    textShadowColor: withOpacity(TEXT_BLACK, 0.6),
    textShadowRadius: 6,
  },
  ground: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8, paddingStart: 20, paddingEnd: 12 },
  texts: { flex: 1, gap: 6 },
  coins: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  halo: { padding: 10, borderRadius: 70, backgroundColor: withOpacity(TEXT_WHITE, 0.18) },
  disc: { padding: 16, borderRadius: 60, backgroundColor: withOpacity(TEXT_WHITE, 0.92) },
});
