import type { SegmentId } from '@/core/segmentIds';
import { httpCall } from '@/core/server/httpCall';
import { kindOfItem, type ListParams, toItemFlags } from '../contentKinds';
import type { ListSource } from './StoreArticles';

/** The list that the list screen's parameters name. A curated list wins over the flags. */
export function listSourceOf(params: ListParams, segmentId: SegmentId): ListSource {
  const contentType = params.customContentType;
  if (!contentType) return kindOfItem(toItemFlags(params)).list;
  return {
    tag: 'StoreArticles-getCustomPageData',
    request: async () => ({
      articles: (await httpCall('screens/content/getCustomContent', { contentType, segmentId })) || [],
    }),
  };
}
