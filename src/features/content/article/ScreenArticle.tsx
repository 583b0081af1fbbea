/*
 * Loads the item named by the route's parameters into the shared article store and lays out the
 * screen around it. The store's load drives the loading and failure states, and once it has ended
 * Content reads the article from the same store. The store's isFullScreen flag strips the screen
 * down to the video by removing the bars, the HTML, the quiz button and the benefit strip. The two
 * modals stay mounted beside the content and open by themselves when the store's fields change.
 */
import newspaper from 'fluentui-emoji/icons/flat/newspaper.svg';
import weightLifter from 'fluentui-emoji/icons/flat/person-lifting-weights-default.svg';
import { observer } from 'mobx-react-lite';
import { useEffectEvent, useLayoutEffect } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getIsCorvenaOrg } from '@/core/appTypes';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { byEdition } from '@/editions/byEdition';
import { TEXT_BLACK } from '@/editions/colors';
import type { ScreenProps } from '@/navigation/params';
import { Base } from '@/ui/layout/Base';
import { Popups } from '@/ui/overlay/Popups';
import { EmptyState } from '@/ui/states/EmptyState';
import { LoadState } from '@/ui/states/LoadState';
import { ClearOfToasts } from '@/ui/toast/ClearOfToasts';
import { CrossPlatformStatusBar } from '@/ui/topBar/CrossPlatformStatusBar';
import { kindOfItem } from '../contentKinds';
import { ContentTopBar } from '../ContentTopBar';
import { ArticleImage } from './ArticleImage';
import { ArticleLoader } from './ArticleLoader';
import { BenefitStrip } from './BenefitStrip';
import { ButtonRow } from './ButtonRow';
import { HtmlContent } from './HtmlContent';
import { DidntFinishModal } from './modals/DidntFinishModal';
import { LimitReachedModal } from './modals/LimitReachedModal';
import { ButtonOpenWebVideoPassword } from './video/ButtonOpenWebVideoPassword';
import { VideoContent } from './video/VideoContent';

/** One article, training, podcast or lecture, and the way to its quiz. */
export const ScreenArticle = observer(function ScreenArticle({ params }: ScreenProps<'ARTICLE'>) {
  const store = useRootStore().uiStore.uiStoreArticle;
  const kind = kindOfItem(params);

  // As an effect event it reads the latest params without being a dependency, so a change in flags
  // that leaves the id and the kind alone does not load the item again.
  const load = useEffectEvent(() => store.fetchArticle(params.articleId, params));
  // The store outlives the screen and may still hold another item. fetchArticle clears it before
  // its first await, and a layout effect runs before paint, so the old item does not flash up. The
  // kind is compared by identity: kindOfItem must return the same object for the same kind, or
  // each render would start a load.
  useLayoutEffect(() => void load(), [params.articleId, kind]);

  const corvenaTitle = t(params.isTraining ? 'training:video.topBar.label' : 'CorvenaOrg:articles.topHeader');
  return (
    <Base>
      {store.isFullScreen ? (
        <StatusBar hidden />
      ) : (
        <>
          <CrossPlatformStatusBar />
          <ContentTopBar
            title={getIsCorvenaOrg() ? corvenaTitle : t(kind.title)}
            icon={params.isTraining ? weightLifter : newspaper}
          />
        </>
      )}
      {store.load && (
        <LoadState load={store.load} placeholder={byEdition({ default: null, PENDRIX: <ArticleLoader /> })}>
          <Content params={params} />
        </LoadState>
      )}
      <Popups>
        <DidntFinishModal />
        <LimitReachedModal />
      </Popups>
    </Base>
  );
});

// The player keeps its place in the tree in full screen, and so plays on.
const Content = observer(function Content({ params }: ScreenProps<'ARTICLE'>) {
  const { article, isFullScreen } = useRootStore().uiStore.uiStoreArticle;
  // On a phone that is turned, Android's buttons lie at one side, and a notch at the other.
  const { left, right } = useSafeAreaInsets();
  // The larger inset goes on both sides to keep the video centred: with 48 at the left and 0 at
  // the right, both get 48.
  const turned = [styles.dark, { paddingHorizontal: Math.max(left, right) }];
  // A load can succeed and still yield undefined, as the store's types allow. That case ends here,
  // apart from a failed load.
  if (!article) return <EmptyState picture={newspaper} title={t('content:article.missing')} />;

  // A video takes the place of the image. Conditions that come out false still hold their slot
  // among the children, which is why the View around the player is not mounted anew when full
  // screen hides its neighbours. The key on ButtonRow gives another item a fresh button, with no
  // running state left over.
  const { article_id, title = '', video_attributes: video, html_string: html, benefit } = article;
  return (
    <>
      {!video && <ArticleImage uri={article.image_big} />}
      <View testID="articleContent" style={[styles.content, isFullScreen && turned]}>
        {video && <VideoContent videoUrl={video.videoUrl} />}
        {video?.isAllowWebMode && <ButtonOpenWebVideoPassword articleId={article_id} isOnDark={isFullScreen} />}
        {!!html && !isFullScreen && <HtmlContent html={html} title={title} />}
      </View>
      {!isFullScreen && !params.isHideButton && (
        <ClearOfToasts>
          <ButtonRow key={article_id} totalReward={article.totalReward} flags={params} />
        </ClearOfToasts>
      )}
      {!isFullScreen && benefit?.isActiveBusiness && (
        <BenefitStrip benefit={benefit} articleId={article_id} flags={params} />
      )}
    </>
  );
});

const styles = StyleSheet.create({ content: { flex: 1 }, dark: { backgroundColor: TEXT_BLACK } });
