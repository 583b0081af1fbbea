import questionMark from 'fluentui-emoji/icons/flat/red-question-mark.svg';
import { StyleSheet } from 'react-native';
import type { ServedPictureName } from '@/editions/served/all';
import { CommonImage, type PictureSource } from '@/ui/images/CommonImage';
import { ServedPicture } from '@/ui/served/ServedPicture';
import { PLACE_LOOKS } from './places';
import { Stand } from './Stand';

interface Props {
  source: PictureSource;
  width: number;
  ratio?: number;
  /** Waits on the top step. */
  picture: number;
  /** The operator's own, for that picture. */
  servedPicture?: ServedPictureName;
}

/** A podium whose places are not decided yet: a picture waits on the top step, between two question marks. */
export function OpenPodium({ source, width, ratio, picture, servedPicture }: Props) {
  const main = <CommonImage source={picture} width={width / 5} height={width / 5} />;
  return (
    <Stand
      source={source}
      width={width}
      ratio={ratio}
      renderPlace={(place) => {
        if (place === 1)
          return servedPicture ? <ServedPicture name={servedPicture} width={width / 5} standIn={main} /> : main;
        const mark = (
          <CommonImage source={questionMark} width={width / 8} height={width / 8} tintColor={PLACE_LOOKS[place].text} />
        );
        return <ServedPicture name="cardQuestionMark" width={width / 16} standIn={mark} />;
      }}
    />
  );
}

/** The operator's picture of such a podium, which holds all of it, or else ours. */
export function ServedPodium({ name, width, ...podium }: Props & { name: ServedPictureName }) {
  return (
    <ServedPicture name={name} width={width} standIn={<OpenPodium width={width} {...podium} />} style={styles.podium} />
  );
}

const styles = StyleSheet.create({
  // Ours stands taller than its place.
  podium: { alignSelf: 'center', justifyContent: 'flex-end', marginTop: 60 },
});
