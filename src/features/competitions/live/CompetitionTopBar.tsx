import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { analyticsEvents } from '@/core/analytics/analyticsEvents';
import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { t } from '@/core/i18n/t';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { Icon } from '@/ui/Icon';
import { CorvenaOrgCommonTopBar } from '@/ui/topBar/CorvenaOrgCommonTopBar';
import { getCompetitionState } from '../competitionTypes';
import type { CompetitionData } from '../contract';
import { GiftIcon } from './GiftIcon';
import { useCompetitionsStore } from './StoreCompetitions';

const TITLE_WORDS = { before: 'before', ongoing: 'ongoing', processing: 'ongoing', over: 'finished' } as const;

/** The competition's state as a title, with the ways to its chat and to its prize. */
export const CompetitionTopBar = observer(function CompetitionTopBar() {
  const { competitionData, isChatOn, rootStore } = useCompetitionsStore();
  const word = TITLE_WORDS[getCompetitionState(competitionData ?? {})];

  function renderIcons({ competitionId, type: competitionType }: CompetitionData) {
    const event = { segmentId: rootStore.userInfoStore.segmentId, competitionType, competitionId };
    const openChat = () => {
      sendAnalyticsEvent(analyticsEvents.COMPETITIONS_CHAT_ICON, event);
      navigate(routes.CHANNEL_LIST);
    };
    const openDescription = () => {
      sendAnalyticsEvent(analyticsEvents.COMPETITIONS_GIFT_ICON, event);
      navigate(routes.COMPETITION_DESCRIPTION, { competitionId });
    };

    return (
      <View style={styles.icons}>
        {isChatOn && (
          <PlatformTouchable
            accessibilityLabel={t('corvenaOrg:CompetitionDescription:chatButton')}
            onPress={openChat}
            testID="competitionChat"
            style={styles.button}
          >
            <Icon name="chatbubbles-outline" size={26} />
          </PlatformTouchable>
        )}
        {word === 'ongoing' && (
          <PlatformTouchable
            accessibilityLabel={t('competitions:prizeAndRules')}
            testID="giftIcon"
            onPress={openDescription}
            style={styles.button}
          >
            <GiftIcon />
          </PlatformTouchable>
        )}
      </View>
    );
  }

  return (
    <CorvenaOrgCommonTopBar
      isBack
      BodyText={t(`CorvenaOrg:competitions.topbar.title.${word}`)}
      isBeforeCompetition={word === 'before'}
      leftComponent={competitionData && renderIcons(competitionData)}
    />
  );
});

const styles = StyleSheet.create({
  icons: { flexDirection: 'row' },
  button: { alignItems: 'center', justifyContent: 'center', width: 44, height: 44 },
});
