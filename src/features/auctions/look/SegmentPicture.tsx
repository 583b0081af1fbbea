import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { useRootStore } from '@/core/rootStore';
import type { Scene } from '@/editions/sets/types';
import { CommonImage } from '@/ui/images/CommonImage';
import { Illustration } from '@/ui/images/Illustration';
import { getSegmentScenes, type SceneName } from './pictures';

// In the browser an imported picture is not a number, whatever its type says.
const isScene = (picture: number | Scene): picture is Scene => Array.isArray(picture);

/** A large auction picture, in the version of the user's segment. */
export const SegmentPicture = observer(function SegmentPicture({
  name,
  size = 140,
}: {
  name: SceneName;
  size?: number;
}) {
  const picture = getSegmentScenes(useRootStore().userInfoStore.segmentId)[name];
  if (isScene(picture)) return <Illustration pictures={picture} size={size} />;
  return <CommonImage source={picture} width={size * 1.4} height={size} style={styles.picture} />;
});

const styles = StyleSheet.create({ picture: { alignSelf: 'center' } });
