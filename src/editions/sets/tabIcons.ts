import bellGlyph from '@/resources/pictures/glyphs/bell.svg';
import cartGlyph from '@/resources/pictures/glyphs/cart.svg';
import communityGlyph from '@/resources/pictures/glyphs/community.svg';
import heartGlyph from '@/resources/pictures/glyphs/heart.svg';
import homeGlyph from '@/resources/pictures/glyphs/home.svg';
import searchGlyph from '@/resources/pictures/glyphs/search.svg';
import { BOTTOM_NAV_INACTIVE } from '../colors';
import type { EditionComponents, Picture } from './types';

const icon = (source: number, tintColor: string): Picture => ({ source, tintColor, width: 22, height: 22 });

/** The tab and search icons of a set, with the active ones in its colour. */
export const tabIcons = (activeColor: string, couponsGlyph = heartGlyph): EditionComponents => ({
  homeIcon: icon(homeGlyph, BOTTOM_NAV_INACTIVE),
  homeIconActive: icon(homeGlyph, activeColor),
  storeIcon: icon(cartGlyph, BOTTOM_NAV_INACTIVE),
  storeIconActive: icon(cartGlyph, activeColor),
  myCouponsIcon: icon(couponsGlyph, BOTTOM_NAV_INACTIVE),
  myCouponsIconActive: icon(couponsGlyph, activeColor),
  communityIcon: icon(communityGlyph, BOTTOM_NAV_INACTIVE),
  communityIconActive: icon(communityGlyph, activeColor),
  activitiesIcon: icon(bellGlyph, BOTTOM_NAV_INACTIVE),
  activitiesIconActive: icon(bellGlyph, activeColor),
  searchIcon: { source: searchGlyph, tintColor: activeColor, width: 18, height: 18 },
});
