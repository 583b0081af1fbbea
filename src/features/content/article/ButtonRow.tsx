/*
 * Renders the row below an item that leads to its quiz. The segment id picks one of three looks,
 * while the label, the loading state and the press handler come from a single shared object, so
 * the branches differ in appearance and test id and not in behaviour. A press hands the item's
 * flags to the article store, which decides whether the quiz or a modal opens.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { getIsCorvenaOrg } from '@/core/appTypes';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { MEROVA_SEGMENT_ID, TUSLAN_APP_SEGMENT_ID } from '@/core/segmentIds';
import { useOneAtATime } from '@/core/state/useOneAtATime';
import { GRAY7, MEROVA_LIGHT_BLUE_6, MEROVA_TEXT_BLACK } from '@/editions/colors';
import { FONT_BOLD, FONT_SANS_REGULAR, FONT_SEMI } from '@/editions/fonts';
import { theme } from '@/editions/theme';
import { whileHere } from '@/navigation/rememberScreen';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { TuslanButton } from '@/ui/buttons/TuslanButton';
import { CoinImage } from '@/ui/images/CoinImage';
import { TextSmall } from '@/ui/text/texts';
import { useMainColor } from '@/ui/useMainColor';
import type { ItemFlags } from '../contentKinds';

/** The button that starts the quiz, in the look of the user's segment. */
export const ButtonRow = observer(function ButtonRow({
  totalReward,
  flags,
}: {
  /**
   * Shown in the default look alone. Both undefined and 0 leave the line out: the value is made a
   * boolean first, because a bare 0 inside a View would be rendered as text outside a Text
   * component, which React Native does not allow.
   */
  totalReward?: number;
  flags: ItemFlags;
}) {
  const { userInfoStore, uiStore } = useRootStore();
  const { segmentId } = userInfoStore;
  const mainColor = useMainColor();
  // The flags arrive as an argument of run, so the callback closes over the store and not over the
  // props of one render.
  const { isRunning, run } = useOneAtATime('onPressGoToQuestions', (item: ItemFlags) =>
    whileHere(uiStore.uiStoreArticle.onPressGoToQuestions(item)),
  );
  const button = {
    text: t('article:buttonWithCoin.buttonFlat', null, segmentId),
    isLoading: isRunning,
    onPress: () => run(flags),
  };

  if (segmentId === MEROVA_SEGMENT_ID) {
    return (
      <View style={[styles.row, styles.ruled]}>
        <PendrixButton
          {...button}
          testID="merovaArticleStartTestBtn"
          backgroundColor={MEROVA_LIGHT_BLUE_6}
          textStyle={styles.merovaLabel}
        />
      </View>
    );
  }
  if (segmentId === TUSLAN_APP_SEGMENT_ID) {
    return (
      <View style={styles.row}>
        <TuslanButton {...button} testID="articleStartTestBtn" />
      </View>
    );
  }
  const isCorvena = getIsCorvenaOrg();
  return (
    <View style={styles.row}>
      <PendrixButton
        {...button}
        testID="articleStartTestBtn"
        backgroundColor={mainColor}
        trailing={
          <View style={isCorvena && styles.coinDisc}>
            <CoinImage size={24} />
          </View>
        }
        style={isCorvena && styles.corvenaButton}
        textStyle={isCorvena ? styles.corvenaLabel : styles.label}
      />
      {!!totalReward && (
        <TextSmall isCentered color={theme.textMuted}>
          {t('content:article.useCoins', { totalReward })}
        </TextSmall>
      )}
    </View>
  );
});

/**
 * The coin's disc is round by arithmetic: a coin of 24 with 3 of padding on both sides makes 30,
 * and the radius is half of that. Another coin size needs another radius.
 */
const styles = StyleSheet.create({
  row: { gap: 6, paddingHorizontal: 20, paddingVertical: 10 },
  ruled: { borderTopWidth: StyleSheet.hairlineWidth, borderColor: GRAY7 },
  label: { fontFamily: FONT_BOLD },
  merovaLabel: { fontFamily: FONT_SANS_REGULAR, color: MEROVA_TEXT_BLACK },
  // A gold coin would be lost on Corvena's yellow.
  coinDisc: { padding: 3, borderRadius: 15, backgroundColor: theme.surface },
  corvenaButton: { height: 54 },
  corvenaLabel: { fontFamily: FONT_SEMI, fontSize: 20 },
});
