import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { formatSteps } from '@/core/format/numbers';
import { NO_VALUE } from '@/core/i18n/placeholders';
import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { Caption, Figure, Strong } from '@/ui/text/typography';
import type { LeaderboardStore } from './LeaderboardStore';
import { shareSocialMedia } from './shareSocialMedia';

interface Props {
  board: LeaderboardStore;
  /** Names the ranking in the shared message. */
  groupName?: string;
}

/** The bar under the leaderboard: the user's own place, and a button that shares it. Some have none yet. */
export const CurrentUserPosition = observer(function CurrentUserPosition({ board, groupName }: Props) {
  const own = board.currentUserPosition;
  if (!own) return null;

  const needsDeposit = board.isUserDepositInCurrentSession === false;
  return (
    <View testID="currentUserPosition" style={styles.bar}>
      <View style={styles.disc}>
        <Figure color={theme.accentText} style={styles.position}>
          {own.position || NO_VALUE}
        </Figure>
      </View>
      <View style={styles.texts}>
        <Caption>{t(needsDeposit ? 'Groups:currentUserPosition.deposit' : 'Groups:currentUserPosition.title')}</Caption>
        <Strong>{t('Groups:steps', { steps: formatSteps(own.steps ?? 0) })}</Strong>
      </View>
      {!!own.position && (
        <PendrixButton
          text={t('common:shareWhatsApp')}
          iconName="share-social"
          iconSize={18}
          onPress={() => shareSocialMedia(own, groupName)}
          style={styles.share}
          textStyle={styles.shareText}
        />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  bar: {
    minHeight: 72,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    backgroundColor: theme.surface,
    boxShadow: theme.shadow.raised,
  },
  disc: {
    minWidth: 46,
    height: 46,
    paddingHorizontal: 8,
    borderRadius: 23,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.tint,
  },
  position: { fontSize: 20 },
  texts: { flex: 1 },
  share: { height: 42, paddingHorizontal: 16 },
  shareText: { fontSize: 16 },
});
