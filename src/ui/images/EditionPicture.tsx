import { observer } from 'mobx-react-lite';
import { StyleSheet, View, type StyleProp } from 'react-native';
import { useRootStore } from '@/core/rootStore';
import type { SegmentId } from '@/core/segmentIds';
import { TEXT_WHITE } from '@/editions/colors';
import { FONT_BOLD } from '@/editions/fonts';
import { getScreenDimensions } from '@/editions/scale';
import { getCostumizeComponents } from '@/editions/sets/getCostumizeComponents';
import type { Picture, PictureName, PictureStyle } from '@/editions/sets/types';
import { ServedPicture } from '../served/ServedPicture';
import { createText } from '../text/createText';
import { CommonImage } from './CommonImage';
import { Illustration } from './Illustration';

interface EditionPictureProps {
  name: PictureName;
  /** The user's segment unless given. */
  segmentId?: SegmentId;
  style?: StyleProp<PictureStyle>;
  testID?: string;
}

const Caption = createText({
  fontFamily: FONT_BOLD,
  fontSize: 19,
  lineHeight: 22,
  isUnscaled: true,
  color: TEXT_WHITE,
  textAlign: 'center',
});

/** One picture of the client's set, at the set's size; nothing when the set has none by that name. */
export const EditionPicture = observer(function EditionPicture({
  name,
  segmentId,
  style,
  testID = name,
}: EditionPictureProps) {
  const { userInfoStore } = useRootStore();
  const picture = getCostumizeComponents(segmentId === undefined ? userInfoStore.segmentId : segmentId)[name];
  if (!picture) return null;

  const placed = { style: [picture.style, style], testID };
  const drawn = <DrawnPicture picture={picture} {...placed} />;
  if (!picture.served) return drawn;
  const width = 'scene' in picture ? undefined : picture.width;
  return <ServedPicture isStandInSized name={picture.served} standIn={drawn} width={width} {...placed} />;
});

function DrawnPicture({ picture, ...placed }: { picture: Picture } & Pick<EditionPictureProps, 'style' | 'testID'>) {
  if ('scene' in picture) {
    const size = (getScreenDimensions().width * picture.widthPercentage) / 100;
    return <Illustration pictures={picture.scene} size={size} {...placed} />;
  }

  const { caption, served: _served, ...imageProps } = picture;
  const image = <CommonImage {...imageProps} {...placed} />;
  if (!caption) return image;
  return (
    <View style={styles.captioned}>
      {image}
      <Caption style={styles.caption}>{caption}</Caption>
    </View>
  );
}

const styles = StyleSheet.create({
  captioned: { alignSelf: 'center', alignItems: 'center' },
  caption: { position: 'absolute', top: '42%', width: '70%' },
});
