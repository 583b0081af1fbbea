import { StyleSheet, View } from 'react-native';
import { t, type TextKey } from '@/core/i18n/t';
import { TEXT_WHITE } from '@/editions/colors';
import { withOpacity } from '@/editions/contrast';
import { theme } from '@/editions/theme';
import { ButtonFlat } from '@/ui/buttons/ButtonFlat';
import { CoinImage } from '@/ui/images/CoinImage';
import { CommonImage } from '@/ui/images/CommonImage';
import { Gradient } from '@/ui/layout/Gradient';
import { TextRegular, TitleBig } from '@/ui/text/texts';

export interface ContentOption {
  title: TextKey;
  picture: number;
  /** Both must carry white text. */
  colors: [from: string, to: string];
  /** Its items end in quizzes that pay. */
  isWithCoins?: boolean;
  /** How the coins are earned, when it is not by watching. */
  coinsText?: TextKey;
  onPress(): void;
  testID: string;
}

/** A wide picture tile that leads to a content list. */
export function ContentOptionImage({ title, picture, colors, isWithCoins, coinsText, onPress, testID }: ContentOption) {
  return (
    <ButtonFlat testID={testID} onPress={onPress} style={styles.tile}>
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
    </ButtonFlat>
  );
}

const styles = StyleSheet.create({
  tile: { width: '100%', aspectRatio: 2.33, borderRadius: 20, boxShadow: theme.shadow.raised },
  ground: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8, paddingStart: 20, paddingEnd: 12 },
  texts: { flex: 1, gap: 6 },
  coins: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  halo: { padding: 10, borderRadius: 70, backgroundColor: withOpacity(TEXT_WHITE, 0.18) },
  disc: { padding: 16, borderRadius: 60, backgroundColor: withOpacity(TEXT_WHITE, 0.92) },
});
