/*
 * Offers the articles tile unconditionally and the videos tile by a feature flag in the route's
 * params.
 */
import { t } from '@/core/i18n/t';
import type { ScreenProps } from '@/navigation/params';
import { contentOptions } from './contentOptions';
import { OptionsScreen } from './OptionsScreen';

/** Articles and videos, for the members of an international organisation. */
export function ScreenContentWorldGlobal({ params: { segmentFeatures } }: ScreenProps<'CONTENT_WORLD_GLOBAL'>) {
  // `Boolean` turns missing features into `false`, the one value that `OptionsScreen` filters out.
  return (
    <OptionsScreen
      title={t('Articles:screenContentWorldGlobal.title')}
      options={[contentOptions.articles, Boolean(segmentFeatures?.trainingVideos) && contentOptions.videos]}
    />
  );
}
