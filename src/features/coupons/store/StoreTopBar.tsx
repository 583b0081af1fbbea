import shoppingBags from 'fluentui-emoji/icons/flat/shopping-bags.svg';
import { StyleSheet, View } from 'react-native';
import type { ServedPictureName } from '@/editions/served/all';
import { theme } from '@/editions/theme';
import { CommonImage, type PictureSource } from '@/ui/images/CommonImage';
import { ServedPicture } from '@/ui/served/ServedPicture';
import { BackIcon } from '@/ui/topBar/BackIcon';
import { HeadLine } from '@/ui/topBar/HeadLine';
import { TopBarRow } from '@/ui/topBar/TopBarRow';

/**
 * Shared by the bar, the corner and the served picture's width. As the corner's radius it curves
 * the whole start side, which leaves 100 - 84 = 16 of the bottom edge straight.
 */
const HEIGHT = 84;

interface Props {
  title: string;
  picture?: PictureSource;
  /** The operator's picture for the whole corner. */
  served?: ServedPictureName;
}

/** The Tuslan look's tall bar, with a picture in its far corner. */
export function StoreTopBar({ title, picture = shoppingBags, served }: Props) {
  const corner = (
    <View style={styles.corner}>
      <CommonImage source={picture} width={46} height={46} />
    </View>
  );
  return (
    <TopBarRow
      layout="fill"
      start={<BackIcon />}
      center={<HeadLine style={styles.title}>{title}</HeadLine>}
      end={served ? <ServedPicture name={served} width={HEIGHT} standIn={corner} style={styles.end} /> : corner}
      tintColor={theme.text}
      style={styles.bar}
    />
  );
}

const styles = StyleSheet.create({
  bar: { height: HEIGHT },
  title: { alignSelf: 'flex-start', fontFamily: theme.fonts.bold },
  end: { alignItems: 'flex-end' },
  corner: {
    width: 100,
    height: HEIGHT,
    alignItems: 'flex-end',
    paddingTop: 10,
    paddingEnd: 16,
    borderBottomStartRadius: HEIGHT,
    backgroundColor: theme.tint,
  },
});
