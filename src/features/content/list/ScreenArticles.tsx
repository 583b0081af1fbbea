import { useEffectEvent, useLayoutEffect } from 'react';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { useOnReturn } from '@/navigation/focus';
import type { ScreenProps } from '@/navigation/params';
import { Base } from '@/ui/layout/Base';
import { CrossPlatformStatusBar } from '@/ui/topBar/CrossPlatformStatusBar';
import { kindOfItem, toItemFlags } from '../contentKinds';
import { ContentTopBar } from '../ContentTopBar';
import { ArticlesList } from './ArticlesList';
import { listSourceOf } from './listSource';

/** A list of articles, trainings, podcasts or lectures, or one that the server curates. */
export function ScreenArticles({ params }: ScreenProps<'ARTICLES'>) {
  const { screens, userInfoStore } = useRootStore();
  const kind = kindOfItem(toItemFlags(params));

  // The end of a quiz returns here with the same kind, and the list keeps its place.
  const load = useEffectEvent(() => screens.storeArticles.getScreenData(listSourceOf(params, userInfoStore.segmentId)));
  useLayoutEffect(() => void load(), [kind, params.customContentType]);
  useOnReturn(screens.storeArticles.catchUp);

  return (
    <Base>
      <CrossPlatformStatusBar />
      <ContentTopBar title={(params.customContentType && params.customContentTitle) || t(kind.title)} />
      <ArticlesList store={screens.storeArticles} params={params} />
    </Base>
  );
}
