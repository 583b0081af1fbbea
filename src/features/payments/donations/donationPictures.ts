import blueHeart from 'fluentui-emoji/icons/flat/light-blue-heart.svg';
import militaryMedal from 'fluentui-emoji/icons/flat/military-medal.svg';
import orangeHeart from 'fluentui-emoji/icons/flat/orange-heart.svg';
import pottedPlant from 'fluentui-emoji/icons/flat/potted-plant.svg';
import purpleHeart from 'fluentui-emoji/icons/flat/purple-heart.svg';
import seedling from 'fluentui-emoji/icons/flat/seedling.svg';
import sportsMedal from 'fluentui-emoji/icons/flat/sports-medal.svg';
import { useRootStore } from '@/core/rootStore';
import { images } from '@/editions/pictures/images';
import { bySegment } from '@/editions/segments';

const general = { trophy: images.trophy, heart: images.heart, emptyStateHistory: seedling };

const pictures = {
  default: general,
  HALVREN: { trophy: sportsMedal, heart: purpleHeart, emptyStateHistory: seedling },
  MEROVA: { trophy: militaryMedal, heart: blueHeart, emptyStateHistory: pottedPlant },
  TUSLAN: { trophy: images.trophy, heart: orangeHeart, emptyStateHistory: pottedPlant },
};

/** The pictures of giving in the look of the user's client. Call it in an observer. */
export const useDonationPictures = () => bySegment(useRootStore().userInfoStore.segmentId, pictures);
