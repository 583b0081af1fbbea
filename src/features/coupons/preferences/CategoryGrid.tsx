import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { readableOn } from '@/editions/contrast';
import { theme } from '@/editions/theme';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { Icon } from '@/ui/Icon';
import { CommonImage } from '@/ui/images/CommonImage';
import { TextRegular } from '@/ui/text/texts';
import { useMainColor } from '@/ui/useMainColor';
import type { CategorySelection } from './CategorySelection';

interface Category {
  categoryId: number;
  name: string;
  picture: number;
}

interface Props {
  categories: Category[];
  selection: CategorySelection;
}

/** Categories as tiles, three to a row, of which the user picks up to three. */
export function CategoryGrid({ categories, selection }: Props) {
  return (
    <View style={styles.grid}>
      {categories.map((category) => (
        <CategoryButton key={category.categoryId} {...category} selection={selection} />
      ))}
    </View>
  );
}

const CategoryButton = observer(function CategoryButton({
  categoryId,
  name,
  picture,
  selection,
}: Category & Pick<Props, 'selection'>) {
  const mainColor = useMainColor();
  const isSelected = selection.selectedCategories.includes(categoryId);
  return (
    <PlatformTouchable
      accessibilityLabel={`${t(isSelected ? 'iconUnselect' : 'iconSelect')} ${name ?? ''}`}
      testID={`preference-${categoryId}`}
      onPress={() => selection.toggleIsSelectedCategory(categoryId)}
      style={[styles.tile, isSelected && { borderColor: mainColor, backgroundColor: theme.tint }]}
    >
      <CommonImage source={picture} width={48} height={48} />
      <TextRegular isCentered isWithoutScale color={theme.text} style={styles.name}>
        {name}
      </TextRegular>
      {isSelected && (
        <View style={[styles.check, { backgroundColor: mainColor }]}>
          <Icon name="checkmark" size={16} color={readableOn(mainColor)} />
        </View>
      )}
    </PlatformTouchable>
  );
});

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 12 },
  tile: {
    width: '30%',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 6,
    paddingVertical: 16,
    borderWidth: 2,
    borderRadius: theme.radius.card,
    borderColor: theme.background,
    backgroundColor: theme.background,
  },
  name: { fontFamily: theme.fonts.semi },
  check: {
    position: 'absolute',
    top: -8,
    start: -7,
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
  },
});
