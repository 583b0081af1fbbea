import { observer } from 'mobx-react-lite';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { images } from '@/editions/pictures/images';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { HomeShortcut } from './HomeShortcut';
import { sendHomeClick } from './sendHomeClick';

/** In percent of the window's width. */
const TROPHY_WIDTH = 15;

/** A medal, a trophy or the organisation's own picture, that opens the month's leaders. */
export const ShortcutToMonthly = observer(function ShortcutToMonthly() {
  const { theme, segmentFeatures, isShowToMonthlyLeadersHomeToGroups } = useRootStore().userInfoStore;
  const isTrophy = segmentFeatures?.isShowTrophyInMonthlyLeadersHome;
  const own = theme?.homeScreenTrophy;
  const picture = own ? { uri: own.url } : theme && isTrophy ? images.trophy : images.whiteMedal;
  const text = t('home:toMonthlyShortcut.text');

  function openLeaders() {
    if (isShowToMonthlyLeadersHomeToGroups) return navigate(routes.GROUPS);
    const isSumCompetitionDefault = segmentFeatures?.isShowSumCompetitionsCircleDefault || null;
    navigate(routes.GROUPS_SEGMENT, { competitionId: null, isMonthly: true, isSumCompetitionDefault });
    sendHomeClick('trophee_logo_home_click');
  }

  return (
    <HomeShortcut
      testID="shortcutToMonthly"
      picture={picture}
      widthPercentage={own && TROPHY_WIDTH}
      ratio={own?.ratio}
      isOnDark={picture === images.whiteMedal}
      label={isTrophy ? undefined : text}
      accessibilityLabel={text}
      onPress={openLeaders}
    />
  );
});
