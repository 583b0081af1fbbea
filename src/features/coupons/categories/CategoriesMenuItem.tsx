/*
 * Draws one cell of the category strip, a disc with a picture or an icon over a name, and sets the
 * measures that the strip and its loader also use. The look follows from the item, from whether it
 * is selected, and in CORVENA_ORG from the segment's theme. An icon wins over pictures, and a
 * server's address wins over a bundled picture. The cell of the categories menu is announced as
 * something that expands, the others as tabs.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { getIsCorvenaOrg } from '@/core/appTypes';
import { useRootStore } from '@/core/rootStore';
import { getScreenDimensions } from '@/editions/scale';
import { theme } from '@/editions/theme';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { Icon } from '@/ui/Icon';
import { CommonImage } from '@/ui/images/CommonImage';
import { TextRegular } from '@/ui/text/texts';
import type { StripElement } from './stripElements';
import { FIND_COUPONS_STRIP_CATEGORIES_BUTTON, getIsSegmentCategory } from './stripTypes';

declare module '@/core/user/segmentTheme' {
  interface SegmentTheme {
    /** Behind the picture of the store's chosen category, in CORVENA_ORG. */
    storeChosenCategoryColor?: string;
  }
}

/**
 * The strip computes its scroll offset from this width, so the cell's style must keep to it,
 * without margins or gaps between cells. It is worked out once, when the module loads.
 */
export const STRIP_CELL_WIDTH = 0.2 * getScreenDimensions().width;
export const ROW_HEIGHT = 100;
export const DISC_SIZE = 56;

interface Props {
  item: StripElement;
  isSelected: boolean;
  onPress: () => unknown;
}

/** One category: its picture on a disc, over its name. */
export const CategoriesMenuItem = observer(function CategoriesMenuItem({ item, isSelected, onPress }: Props) {
  const { theme: segmentTheme } = useRootStore().userInfoStore;
  const isMenuButton = item.categoryId === FIND_COUPONS_STRIP_CATEGORIES_BUTTON;
  // The menu button takes its icon from its state alone: a grid while closed, a chevron while
  // open.
  const glyph = isMenuButton ? (isSelected ? 'chevron-up' : 'grid') : item.glyph;
  const isCorvenaChoice = isSelected && getIsCorvenaOrg();
  // Stands last in the disc's styles, so it covers the tint of `selectedDisc`. Without a colour in
  // the theme the tint stays.
  const corvenaFill = isCorvenaChoice && segmentTheme?.storeChosenCategoryColor;
  // A selected category without a picture for that state keeps its ordinary one. Without either
  // address, `item.picture` is drawn.
  const uri = (isSelected && item.image_url_big_selected) || item.image_url_big;
  // Only a chosen segment category in CORVENA_ORG grows to 40. Id 1026 is above 1000 and
  // qualifies; "all" becomes NaN, which is not greater than anything, and stays at 34.
  const size = isCorvenaChoice && getIsSegmentCategory(item.categoryId) ? 40 : 34;

  return (
    <PlatformTouchable
      {...(isMenuButton ? { 'aria-expanded': isSelected } : { role: 'tab', 'aria-selected': isSelected })}
      testID={`category-${item.categoryId}`}
      onPress={onPress}
      style={styles.cell}
    >
      <View style={[styles.disc, isSelected && styles.selectedDisc, !!corvenaFill && { backgroundColor: corvenaFill }]}>
        {glyph ? (
          <Icon name={glyph} size={24} color={theme.accentText} />
        ) : (
          <CommonImage source={uri ? { uri } : item.picture} width={size} height={size} />
        )}
      </View>
      <TextRegular
        isCentered
        isWithoutScale
        numberOfLines={2}
        color={isSelected && !isCorvenaChoice ? theme.accentText : theme.text}
        style={[styles.label, isSelected && styles.selectedLabel]}
      >
        {item.name}
      </TextRegular>
    </PlatformTouchable>
  );
});

const styles = StyleSheet.create({
  cell: { width: STRIP_CELL_WIDTH, height: ROW_HEIGHT, alignItems: 'center', gap: 3, paddingTop: 4 },
  disc: {
    width: DISC_SIZE,
    height: DISC_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: DISC_SIZE / 2,
    backgroundColor: theme.background,
  },
  selectedDisc: { borderWidth: 2, borderColor: theme.accent, backgroundColor: theme.tint },
  label: { lineHeight: 15 },
  selectedLabel: { fontFamily: theme.fonts.bold },
});
