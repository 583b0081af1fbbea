/*
 * Draws the coins picture from the source that `useServedSource` returns; callers set its width
 * and style, but the source and ratio stand after the spread and can't be overridden.
 */
import { observer } from 'mobx-react-lite';
import { images } from '@/editions/pictures/images';
import { CommonImage, type CommonImageProps } from '../images/CommonImage';
import { useServedSource } from '../served/useServedSource';

/** A pile of coins, `widthPercentage` of the window wide. */
export const StackedCoinsImage = observer(function StackedCoinsImage(
  props: Pick<CommonImageProps, 'widthPercentage' | 'style'>,
) {
  const source = useServedSource('coinsOfOrganization', images.coinsImage);
  return <CommonImage {...props} source={source} ratio={1.05769} />;
});
