/*
 * Serves the article feed of the one community that a member belongs to, and lets the member
 * switch. The choice is kept per member, and the next feed request reads it to filter the shared
 * articles.
 */
import { tuslanCommunityTexts } from '@/resources/texts/content/tuslanCommunities';
import { defineFeature, refuse, succeed } from '../../api/feature';
import { pictureUrl } from '../../content/pictures';
import type { Member } from '../../people/members';
import { slice } from '../../world';
import { ARTICLES } from './articles';
import { pageOf } from './library';

/**
 * No community has more than five of the six articles, so one page holds a whole feed.
 */
const PAGE_SIZE = 8;
const NO_SUCH_COMMUNITY = 1;

/**
 * The ids are the ones that articles list in communityIds, and each name completes a text key, so
 * neither can change alone.
 */
const COMMUNITIES = [
  { id: 1, name: 'running', picture: 'person-running-default' },
  { id: 2, name: 'cycling', picture: 'bicycle' },
  { id: 3, name: 'healthyCooking', picture: 'cooking' },
  { id: 4, name: 'pregnancyAndBirth', picture: 'pregnant-woman-default' },
  { id: 5, name: 'middleAge', picture: 'glowing-star' },
  { id: 6, name: 'healthyNutrition', picture: 'green-salad' },
] as const;

/**
 * A member who has not chosen yet belongs to community 1, whose feed has articles 1, 2, 4 and 5.
 */
export const membershipOf = slice((_member: Member) => ({ communityId: 1 }));

export const tuslanCommunities = defineFeature({
  signedIn: {
    'screens/articlesTuslan/getData'({ lastArticleDate }, call) {
      const { communityId } = membershipOf(call.member);
      const community = COMMUNITIES.find(({ id }) => id === communityId);
      if (!community) return refuse(NO_SUCH_COMMUNITY);
      // Filtering comes before paging, so that a page is filled from this community alone. An
      // article without communityIds appears in none.
      const articles = ARTICLES.filter(({ communityIds }) => communityIds?.includes(communityId));
      return succeed({
        articles: pageOf(articles, call, lastArticleDate, PAGE_SIZE),
        community: {
          communityId,
          communityName: tuslanCommunityTexts[`selectTuslanCommunities:${community.name}`][call.language],
          communityImgUrl: pictureUrl(call.world, { of: community.picture }),
          communityImgRatio: 1,
          communityImgWidthPercentage: 11,
        },
      });
    },
    'screens/selectTuslanCommunities/setCommunity'({ communityId }, { member }) {
      // Checked before storing, so that a refused id leaves the earlier choice in place.
      if (!COMMUNITIES.some(({ id }) => id === communityId)) return refuse(NO_SUCH_COMMUNITY);
      membershipOf(member).communityId = communityId;
      return succeed();
    },
  },
});
