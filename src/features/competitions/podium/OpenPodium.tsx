import questionMark from 'fluentui-emoji/icons/flat/red-question-mark.svg';
import { CommonImage } from '@/ui/images/CommonImage';
import { PLACE_COLORS } from './places';
import { Stand } from './Stand';

/** A podium whose places are not decided yet: a picture waits on the top step, between two question marks. */
export function OpenPodium({ source, width, picture }: { source: number; width: number; picture: number }) {
  return (
    <Stand
      source={source}
      width={width}
      renderPlace={(place) =>
        place === 1 ? (
          <CommonImage source={picture} width={width / 5} height={width / 5} />
        ) : (
          <CommonImage
            source={questionMark}
            width={width / 8}
            height={width / 8}
            tintColor={PLACE_COLORS[place].text}
          />
        )
      }
    />
  );
}
