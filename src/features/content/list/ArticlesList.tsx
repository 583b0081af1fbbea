import { observer } from 'mobx-react-lite';
import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { byEdition } from '@/editions/byEdition';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { List } from '@/ui/lists/List';
import { ServedPicture } from '@/ui/served/ServedPicture';
import { EmptyState, PictureDisc } from '@/ui/states/EmptyState';
import { CardsSkeleton } from '@/ui/states/ListSkeletons';
import { LoadingSpinner } from '@/ui/states/LoadingSpinner';
import { type Loadable, LoadState } from '@/ui/states/LoadState';
import { ArticleCard, FIRST_IMAGE_HEIGHT, IMAGE_HEIGHT } from '../cards/ArticleCard';
import { kindOfItem, type ListParams, toItemFlags } from '../contentKinds';
import type { ArticleSummary } from '../contract';
import type { StoreArticles } from './StoreArticles';

interface Props {
  store: Pick<StoreArticles, 'articles' | 'paging'> & { load: Loadable | undefined };
  /** The kind of the items. */
  params?: ListParams;
  /** Above the cards, when there are any. */
  heading?: ReactNode;
}

/** The first item as a big card, above a grid of the others. */
export const ArticlesList = observer(function ArticlesList({ store, params = {}, heading }: Props) {
  const { articles, load, paging } = store;
  const [first, ...others] = articles;
  const isWithTrainingInfo = params.isTrainings || params.isTrainingsBelwin;

  const { picture } = kindOfItem(toItemFlags(params));

  const card = (article: ArticleSummary, isFirst = false) => (
    <ArticleCard
      article={article}
      isFirst={isFirst}
      isWithTrainingInfo={isWithTrainingInfo}
      onPress={() => navigate(routes.ARTICLE, { articleId: article.article_id, ...toItemFlags(params) })}
    />
  );

  if (!load) return null;
  return (
    <LoadState load={load} placeholder={<ArticlesScreenLoader />}>
      {first ? (
        <List
          testID="articlesList"
          data={others}
          numColumns={2}
          keyExtractor={(article, index) => `${article.article_id}-${index}`}
          renderItem={({ item }) => <View style={styles.cell}>{card(item)}</View>}
          ListHeaderComponent={
            <View style={styles.header}>
              {heading}
              {card(first, true)}
            </View>
          }
          contentContainerStyle={styles.content}
          {...paging}
        />
      ) : (
        <EmptyState
          testID="noArticles"
          picture={byEdition<number | ReactElement>({
            default: picture,
            MEROVA: <ServedPicture name="noArticles" standIn={<PictureDisc source={picture} />} />,
          })}
          title={t('article:noArticle:text')}
        />
      )}
    </LoadState>
  );
});

function ArticlesScreenLoader() {
  if (byEdition({ default: true, PENDRIX: false })) return <LoadingSpinner isFetching />;
  return (
    <View style={styles.loader}>
      <CardsSkeleton rows={1} pictureHeight={FIRST_IMAGE_HEIGHT} />
      <CardsSkeleton rows={2} columns={2} pictureHeight={IMAGE_HEIGHT} />
    </View>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 9, paddingTop: 6, paddingBottom: 20 },
  header: { padding: 7, gap: 14 },
  cell: { width: '50%', padding: 7 },
  loader: { flex: 1, overflow: 'hidden' },
});
