import { images } from '@/editions/pictures/images';
import { CommonImage, type CommonImageProps } from '../images/CommonImage';

/** A pile of coins, `widthPercentage` of the window wide. */
export function StackedCoinsImage(props: Pick<CommonImageProps, 'widthPercentage' | 'style'>) {
  return <CommonImage {...props} source={images.coinsImage} ratio={1.05769} />;
}
