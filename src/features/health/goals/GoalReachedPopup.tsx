import firstPlace from 'fluentui-emoji/icons/flat/1st-place-medal.svg';
import clappingHands from 'fluentui-emoji/icons/flat/clapping-hands-default.svg';
import crown from 'fluentui-emoji/icons/flat/crown.svg';
import flexedBiceps from 'fluentui-emoji/icons/flat/flexed-biceps-default.svg';
import glowingStar from 'fluentui-emoji/icons/flat/glowing-star.svg';
import partyPopper from 'fluentui-emoji/icons/flat/party-popper.svg';
import partyingFace from 'fluentui-emoji/icons/flat/partying-face.svg';
import raisingHands from 'fluentui-emoji/icons/flat/raising-hands-default.svg';
import rocket from 'fluentui-emoji/icons/flat/rocket.svg';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { drawOne } from '@/core/drawOne';
import { t } from '@/core/i18n/t';
import { YELLOW_SAND } from '@/editions/colors';
import type { ServedPictureName } from '@/editions/served/all';
import type { Scene } from '@/editions/sets/types';
import { CoinImage } from '@/ui/images/CoinImage';
import { Illustration } from '@/ui/images/Illustration';
import { SimpleModal, type SimpleModalProps } from '@/ui/modals/SimpleModal';
import { ServedPicture } from '@/ui/served/ServedPicture';
import { TextMedMerova, TitleMedMerova } from '@/ui/text/texts';
import { PopupBackground } from './PopupBackground';

export interface GoalReachedProps extends Omit<SimpleModalProps, 'isVisible' | 'description' | 'mainImage'> {
  description: string;
  /** The goal's own picture. */
  picture: number;
  /** Always these, in place of a drawn one. */
  fixedPictures?: Scene;
  /** The operator's file in their place. */
  served?: ServedPictureName;
  /** The same behind it. */
  servedGround?: ServedPictureName;
  /** Usually `describeCoins(coins)`. Without it there is no coins row. */
  coinsText?: string;
}

const CHEERS: { picture: number; served?: ServedPictureName }[] = [
  { picture: firstPlace, served: 'goalReached1' },
  { picture: clappingHands, served: 'goalReached2' },
  { picture: crown, served: 'goalReached3' },
  { picture: flexedBiceps, served: 'goalReached4' },
  { picture: glowingStar, served: 'goalReached5' },
  { picture: partyPopper, served: 'goalReached6' },
  { picture: partyingFace, served: 'goalReached7' },
  { picture: raisingHands, served: 'goalReached8' },
  { picture: rocket, served: 'goalReached9' },
];

/** Nothing for a goal that earned no coins. */
export const describeCoins = (coins: number | null | undefined) =>
  coins ? t('HomeMerova:GoalReachedPopup.coinsEarned', { coins }) : undefined;

/** Congratulates on a health goal. Mount it only while it is open: its picture is drawn once per mount. */
export function GoalReachedPopup({
  description,
  picture,
  fixedPictures,
  served,
  servedGround,
  coinsText,
  ...modalProps
}: GoalReachedProps) {
  const [drawn] = useState(() => drawOne([{ picture }, ...CHEERS]));
  const pictures: Scene = fixedPictures ?? (drawn.picture === picture ? [picture] : [drawn.picture, picture]);
  const servedName = served ?? (fixedPictures ? undefined : drawn.served);
  const art = <Illustration pictures={pictures} size={136} />;
  return (
    <SimpleModal
      isVisible
      backgroundImage={
        servedGround ? (
          <ServedPicture isStandInSized name={servedGround} standIn={<PopupBackground />} style={styles.ground} />
        ) : (
          <PopupBackground />
        )
      }
      mainImage={servedName ? <ServedPicture isStandInSized name={servedName} standIn={art} /> : art}
      description={<TextMedMerova isCentered>{description}</TextMedMerova>}
      additionalTextLines={
        coinsText ? (
          <View testID="goalCoins" style={styles.coins}>
            <TitleMedMerova fontSize={17} style={styles.coinsText}>
              {coinsText}
            </TitleMedMerova>
            <CoinImage size={24} />
          </View>
        ) : null
      }
      {...modalProps}
    />
  );
}

const styles = StyleSheet.create({
  ground: { position: 'absolute', top: -20, alignSelf: 'center' },
  coins: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    maxWidth: '100%',
    marginTop: 8,
    paddingVertical: 8,
    paddingHorizontal: 18,
    borderRadius: 22,
    backgroundColor: YELLOW_SAND,
  },
  coinsText: { flexShrink: 1 },
});
