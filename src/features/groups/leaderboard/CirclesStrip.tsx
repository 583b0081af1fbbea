import { useRef } from 'react';
import { type FlatList, StyleSheet, useWindowDimensions, View } from 'react-native';
import { theme } from '@/editions/theme';
import { layoutDirection } from '@/platform/layoutDirection';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { Icon, type IconName } from '@/ui/Icon';
import { CommonImage } from '@/ui/images/CommonImage';
import { List } from '@/ui/lists/List';
import { ServedPicture } from '@/ui/served/ServedPicture';
import { Caption } from '@/ui/text/typography';
import { type CircleElement, type CircleType } from './circles';

const CIRCLE_WIDTH = 86;
const TITLE_WIDTH = 80;
const EDGE = 8;

/** The circles that act, and are never selected. */
const ACTION_ICONS: Partial<Record<CircleType, IconName>> = { CREATE_NEW_GROUP: 'add', SEARCH_GROUP: 'search' };

interface Props {
  circles: CircleElement[];
  isSelected: (circle: CircleElement) => boolean;
  onPress: (circle: CircleElement) => unknown;
}

/** The row of circles that chooses whose leaderboard shows. */
export function CirclesStrip({ circles, isSelected, onPress }: Props) {
  const list = useRef<FlatList<CircleElement>>(null);
  const { width } = useWindowDimensions();

  function revealSelected() {
    const index = circles.findIndex(isSelected);
    const overflow = (index + 1) * CIRCLE_WIDTH + 2 * EDGE - width;
    if (overflow > 0)
      list.current?.scrollToOffset({ offset: layoutDirection.toScrollOffset(overflow), animated: false });
  }

  return (
    <List
      horizontal
      ref={list}
      data={circles}
      keyExtractor={({ type, id }) => `${type}-${id}`}
      onContentSizeChange={revealSelected}
      renderItem={({ item }) => (
        <CircleItem circle={item} isSelected={isSelected(item)} onPress={() => onPress(item)} />
      )}
      style={styles.strip}
      contentContainerStyle={styles.circles}
      testID="circlesStrip"
    />
  );
}

function CircleItem({ circle, isSelected, onPress }: { circle: CircleElement; isSelected: boolean; onPress(): void }) {
  const icon = ACTION_ICONS[circle.type];
  const image = (isSelected && circle.imageSelected) || circle.image;
  const picture = image ? (
    <CommonImage source={image} resizeMode="cover" style={StyleSheet.absoluteFill} />
  ) : (
    circle.emblem && <CommonImage source={circle.emblem} width={36} height={36} />
  );
  const width = circle.textWidth ?? TITLE_WIDTH;

  return (
    <PlatformTouchable
      role={icon ? 'button' : 'tab'}
      aria-selected={icon ? undefined : isSelected}
      onPress={onPress}
      testID={`circle-${circle.id}`}
      style={[styles.circle, { minWidth: width }]}
    >
      <View style={[styles.ring, isSelected && styles.selectedRing]}>
        <View style={[styles.disc, icon && styles.actionDisc]}>
          {icon && <Icon name={icon} size={26} color={theme.accentText} />}
          {circle.served ? <ServedPicture name={circle.served} standIn={<>{picture}</>} width={60} /> : picture}
        </View>
      </View>
      <Caption
        writtenAs="name"
        isCentered
        numberOfLines={2}
        style={[styles.title, { width }, isSelected && styles.selectedTitle]}
      >
        {circle.title}
      </Caption>
    </PlatformTouchable>
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0 },
  circles: { paddingHorizontal: EDGE, paddingTop: 12, paddingBottom: 6 },
  circle: { width: CIRCLE_WIDTH, alignItems: 'center', gap: 4 },
  ring: { padding: 2, borderWidth: 2.5, borderRadius: 36, borderColor: 'transparent' },
  selectedRing: { borderColor: theme.accentText },
  disc: {
    width: 60,
    height: 60,
    borderRadius: 30,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.tint,
  },
  actionDisc: {
    borderWidth: 1.5,
    borderStyle: 'dashed',
    borderColor: theme.accentText,
    backgroundColor: theme.surface,
  },
  title: { height: 32, marginBottom: 3, fontSize: 13, lineHeight: 16, color: theme.text },
  selectedTitle: { fontFamily: theme.fonts.bold, textDecorationLine: 'underline' },
});
