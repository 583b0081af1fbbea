/*
 * Fills one place among the home's shortcuts, with the articles, with an icon described by the
 * server, or with nothing. The features of the user's segment decide, and the articles are checked
 * first.
 */
import openBook from 'fluentui-emoji/icons/flat/open-book.svg';
import { observer } from 'mobx-react-lite';
import { analyticsEvents } from '@/core/analytics/analyticsEvents';
import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { navigate, navigateToServerRoute } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { HomeShortcut } from './HomeShortcut';

function ArticlesIcon() {
  return (
    <HomeShortcut
      testID="articlesIcon"
      picture={openBook}
      label={t('home:halvrenMenu.button.articles')}
      onPress={() => navigate(routes.ARTICLES)}
    />
  );
}

/** The shortcut that the server defines, unless the articles take its place. */
export const CustomizedHomeIcon = observer(function CustomizedHomeIcon() {
  const { activeSegmentFeatures, pendrixSegmentFeatures, segmentFeatures, segmentId } = useRootStore().userInfoStore;
  if (activeSegmentFeatures?.isShowArticlesHomeButton) return <ArticlesIcon />;

  // The choice is between whole feature sets: if `pendrixSegmentFeatures` exists but has no icon,
  // nothing is drawn, and `segmentFeatures` is not asked.
  const icon = (pendrixSegmentFeatures ?? segmentFeatures)?.customizedHomeIcon;
  if (!icon?.isIconDisplayed) return null;
  // The picture, its size and its target all come from the server. An empty accessibility label is
  // replaced by a general one, so that the icon has a name for screen readers.
  const { iconSource, iconWidthPercentage, iconRatio, accessibilityLabel, navigateTo, routeParams } = icon;
  return (
    <HomeShortcut
      testID="customizedHomeIcon"
      picture={{ uri: iconSource }}
      widthPercentage={iconWidthPercentage}
      ratio={iconRatio}
      accessibilityLabel={accessibilityLabel || t('home:shortcuts.customized')}
      onPress={() => {
        // Sent before leaving the home, and also when the icon has no target and the press leads
        // nowhere.
        sendAnalyticsEvent(analyticsEvents.PRESS_HOME_PENDRIX_CUSTOMIZED_ICON, { segmentId, navigateTo, routeParams });
        if (navigateTo) navigateToServerRoute(navigateTo, routeParams);
      }}
    />
  );
});
