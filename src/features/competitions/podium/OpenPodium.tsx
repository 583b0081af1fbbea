import questionMark from 'fluentui-emoji/icons/flat/red-question-mark.svg';
import { CommonImage, type PictureSource } from '@/ui/images/CommonImage';
import { PLACE_LOOKS } from './places';
import { Stand } from './Stand';

interface Props {
  source: PictureSource;
  width: number;
  ratio?: number;
  picture: number;
}

/** A podium whose places are not decided yet: a picture waits on the top step, between two question marks. */
export function OpenPodium({ source, width, ratio, picture }: Props) {
  return (
    <Stand
      source={source}
      width={width}
      ratio={ratio}
      renderPlace={(place) =>
        place === 1 ? (
          <CommonImage source={picture} width={width / 5} height={width / 5} />
        ) : (
          <CommonImage source={questionMark} width={width / 8} height={width / 8} tintColor={PLACE_LOOKS[place].text} />
        )
      }
    />
  );
}
