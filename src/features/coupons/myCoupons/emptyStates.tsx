import admissionTickets from 'fluentui-emoji/icons/flat/admission-tickets.svg';
import footprints from 'fluentui-emoji/icons/flat/footprints.svg';
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { MEROVA_SEGMENT_ID } from '@/core/segmentIds';
import { halvrenImages } from '@/editions/pictures/halvrenImages';
import { images } from '@/editions/pictures/images';
import { kestraneImages } from '@/editions/pictures/kestraneImages';
import { bySegment } from '@/editions/segments';
import { CommonImage } from '@/ui/images/CommonImage';
import { Illustration } from '@/ui/images/Illustration';
import { ServedPicture } from '@/ui/served/ServedPicture';
import { TextMedMerova, TitleMedMerova } from '@/ui/text/texts';
import { NoCoupons } from './NoCoupons';

const SIZE = 170;

const draw = (source: number) => <CommonImage source={source} width={SIZE} height={SIZE} />;

const pictures = {
  default: { liked: draw(images.emptyLikedImg), purchased: draw(images.emptyPurchasedImg) },
  KESTRANE: {
    liked: (
      <ServedPicture name="kestraneNothingLiked" isStandInSized standIn={draw(kestraneImages.kestraneEmptyLikedImg)} />
    ),
    purchased: (
      <ServedPicture
        name="kestraneNothingBought"
        isStandInSized
        standIn={draw(kestraneImages.kestraneEmptyPurchasedImg)}
      />
    ),
  },
  HALVREN: {
    liked: draw(halvrenImages.halvrenLikedCouponsEmptyStateImg),
    purchased: draw(halvrenImages.halvrenBoughtCouponsEmptyStateImg),
  },
  MEROVA: { liked: <></>, purchased: <Illustration pictures={[admissionTickets, footprints]} size={SIZE} /> },
};

export const EmptyStateLiked = observer(function EmptyStateLiked() {
  const { userInfoStore, screens } = useRootStore();
  const { segmentId } = userInfoStore;
  const { load } = screens.storeMyCoupons;
  return (
    <NoCoupons load={load} picture={bySegment(segmentId, pictures).liked} title={t('MyCoupons:emptyState.Liked')} />
  );
});

export const EmptyStatePurchased = observer(function EmptyStatePurchased({ placeholder }: { placeholder: ReactNode }) {
  const { userInfoStore, screens } = useRootStore();
  const { segmentId } = userInfoStore;
  const { load } = screens.storeMyCoupons;
  const picture = bySegment(segmentId, pictures).purchased;
  if (segmentId !== MEROVA_SEGMENT_ID)
    return (
      <NoCoupons load={load} placeholder={placeholder} picture={picture} title={t('MyCoupons:emptyState.Purchased')} />
    );
  return (
    <NoCoupons load={load} placeholder={placeholder} picture={picture}>
      <View>
        <TitleMedMerova>{t('MyCoupons:emptyState.Purchased.Merova.text1')}</TitleMedMerova>
        <TitleMedMerova>{t('MyCoupons:emptyState.Purchased.Merova.text2')}</TitleMedMerova>
      </View>
      <View>
        <TextMedMerova isCentered>{t('MyCoupons:emptyState.Purchased.Merova.text3')}</TextMedMerova>
        <TextMedMerova isCentered>{t('MyCoupons:emptyState.Purchased.Merova.text4')}</TextMedMerova>
      </View>
    </NoCoupons>
  );
});
