/*
 * Draws a horizontal row of circles and passes a press on one to the statistics store, which
 * selects it and loads its figures. The elements come from the store; this code puts the new-group
 * button among them and picks a picture and a caption by type. The selection is not kept here: an
 * item compares its key with that of the store's `selected`, so a change there moves the
 * highlight.
 */
import busts from 'fluentui-emoji/icons/flat/busts-in-silhouette.svg';
import globe from 'fluentui-emoji/icons/flat/globe-showing-europe-africa.svg';
import officeBuilding from 'fluentui-emoji/icons/flat/office-building.svg';
import personWalking from 'fluentui-emoji/icons/flat/person-walking-default.svg';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { t, type TextKey } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { WARM_GRAY } from '@/editions/colors';
import { halvrenImages } from '@/editions/pictures/halvrenImages';
import { bySegment } from '@/editions/segments';
import { theme } from '@/editions/theme';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { Icon } from '@/ui/Icon';
import { CommonImage } from '@/ui/images/CommonImage';
import { ImageWithCache } from '@/ui/images/ImageWithCache';
import { List } from '@/ui/lists/List';
import { TextRegular } from '@/ui/text/texts';
import {
  keyOf,
  soleElement,
  STRIP_ELEMENT_EMPTY,
  STRIP_ELEMENT_NEW_GROUP_BUTTON,
  type StripElement,
  type StripElementType,
} from './stripElements';
import { useStatisticsStore } from './useStatisticsStore';

const CIRCLE_STRIP_ITEM_SIZE = 60;

/**
 * What is left out here has a meaning. Without a caption, as for a segment or a group, the
 * element's own text is shown. Without a picture, as for the button, the circle is dashed and
 * holds `NewGroupPicture`.
 */
const LOOKS: Partial<Record<StripElementType, { picture?: number; caption?: TextKey }>> = {
  STRIP_ELEMENT_ME: { picture: personWalking, caption: 'statistics:strip.me' },
  STRIP_ELEMENT_ALL_USERS_IN_PENDRIX: { picture: globe, caption: 'statistics:strip.allUsers' },
  STRIP_ELEMENT_SEGMENT: { picture: officeBuilding },
  STRIP_ELEMENT_GROUP: { picture: busts },
  STRIP_ELEMENT_NEW_GROUP_BUTTON: { caption: 'statistics:circleStrupeItemNewGroup.text' },
};

const isEmpty = ({ type }: StripElement) => type === STRIP_ELEMENT_EMPTY;

/** The circles that choose whose steps are shown. The new-group button takes the first empty cell. */
export const CircleStrip = observer(function CircleStrip() {
  const { stripElements } = useStatisticsStore();
  // Filled circles first, then the button, then the empty cells less one. Two filled and two empty
  // elements give two circles, the button and one empty cell, so the row keeps its four cells.
  // With no empty element the button makes the row one cell longer.
  const cells = [
    ...stripElements.filter((element) => !isEmpty(element)),
    soleElement(STRIP_ELEMENT_NEW_GROUP_BUTTON),
    ...stripElements.filter(isEmpty).slice(1),
  ];
  return (
    <List
      horizontal
      data={cells}
      keyExtractor={keyOf}
      renderItem={({ item }) => <CircleStripItem element={item} />}
      style={styles.strip}
      contentContainerStyle={styles.cells}
    />
  );
});

/** A client may have its own for the new-group button. */
const NewGroupPicture = observer(function NewGroupPicture() {
  const { segmentId } = useRootStore().userInfoStore;
  // The undefined default is what leads the other segments to the plain add icon below.
  const own = bySegment(segmentId, { default: undefined, HALVREN: halvrenImages.halvrenNewGroupGroupsCircleImg });
  if (own) return <CommonImage source={own} width={44} height={44} />;
  return <Icon name="add" size={28} color={theme.accentText} />;
});

const CircleStripItem = observer(function CircleStripItem({ element }: { element: StripElement }) {
  const store = useStatisticsStore();
  // An empty cell is only a dashed outline. It returns before the touchable, so it can't be
  // pressed or selected.
  if (isEmpty(element)) {
    return (
      <View style={styles.item}>
        <View style={[styles.circle, styles.vacant]} />
      </View>
    );
  }

  // Compared by key and not by identity, because `stripElements` is built anew and the same circle
  // may be another object than the one selected.
  const isSelected = keyOf(element) === keyOf(store.selected);
  const { picture, caption } = LOOKS[element.type] ?? {};
  // A selected element prefers `imageSelected` and falls back to `image` when it has none. If both
  // are missing, `uri` is falsy and the local picture for the type is drawn.
  const uri = (isSelected && element.imageSelected) || element.image;
  return (
    <PlatformTouchable
      isChosen={isSelected}
      onPress={() => store.selectStripElement(element)}
      testID={element.type}
      style={styles.item}
    >
      <View style={[styles.circle, !picture && styles.vacant, isSelected && styles.selectedCircle]}>
        {!picture && <NewGroupPicture />}
        {uri ? (
          <ImageWithCache uri={uri} style={StyleSheet.absoluteFill} />
        ) : (
          !!picture && <CommonImage source={picture} width={34} height={34} />
        )}
      </View>
      <TextRegular isCentered numberOfLines={2} style={[styles.caption, isSelected && styles.selectedCaption]}>
        {caption ? t(caption) : element.text}
      </TextRegular>
    </PlatformTouchable>
  );
});

/**
 * A cell takes 80 across: 70 wide with a margin of 5 on either side. The caption's fixed height of
 * 34 holds two lines of 16, so circles stay level whether a caption takes one line or two.
 */
const styles = StyleSheet.create({
  strip: { flexGrow: 0, backgroundColor: theme.surface },
  cells: { paddingTop: 14, paddingBottom: 4, paddingHorizontal: 6 },
  item: { width: 70, marginHorizontal: 5, alignItems: 'center' },
  circle: {
    width: CIRCLE_STRIP_ITEM_SIZE,
    height: CIRCLE_STRIP_ITEM_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: CIRCLE_STRIP_ITEM_SIZE / 2,
    backgroundColor: theme.tint,
  },
  vacant: { borderWidth: 1.5, borderStyle: 'dashed', borderColor: theme.border, backgroundColor: theme.surface },
  selectedCircle: { borderWidth: 2.5, borderColor: theme.accentText },
  caption: { height: 34, marginTop: 6, fontSize: 13, lineHeight: 16, fontFamily: theme.fonts.semi, color: WARM_GRAY },
  selectedCaption: { fontFamily: theme.fonts.bold, color: theme.accentText, textDecorationLine: 'underline' },
});
