/*
 * Explains a heat in a bubble outlined in the heat's colour: its steps and distance, its time
 * limit with the coins it pays, and the coupon that finishers may buy. DescriptionBubble spreads
 * the heat into the smaller parts, which pick out the fields they need and hold no state.
 */
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import { ImageWithCache } from '@/ui/images/ImageWithCache';
import type { Heat } from '../contract';
import { CoinSentence } from '../look/CoinSentence';
import { RaceText, Note, RaceStrong } from '../look/texts';
import { getDurationText } from './durations';

const LONGEST_COUPON_TITLE = 25;

/**
 * With a limit of 25, a title of 25 characters stays whole, while one of 30 keeps its first 25 and
 * gets three dots, 28 in all. A missing title becomes an empty text.
 */
const addThreeDotsAndGetText = (text = '', limit: number) =>
  text.length > limit ? `${text.slice(0, limit)}...` : text;

/**
 * The explicit spaces are needed because JSX drops the line breaks around the bold part, which
 * would run the words together. A missing reward goes in as an empty text, while a reward of 0 is
 * passed on as 0.
 */
function TimeSentence(heat: Heat) {
  return (
    <CoinSentence
      before={
        <>
          {t('Halvren:Race:registerToRaceChooseHeat.speechBubble.time.first')}{' '}
          <RaceStrong>
            {t('Halvren:Race:registerToRaceChooseHeat.speechBubble.time.second', {
              durationText: getDurationText(heat),
            })}
          </RaceStrong>{' '}
          {t('Halvren:Race:registerToRaceChooseHeat.speechBubble.time.third')}
        </>
      }
      after={t('Halvren:Race:registerToRaceChooseHeat.speechBubble.time.fourth', {
        coinsReward: heat.coinsReward ?? '',
      })}
    />
  );
}

/**
 * A limit of 2 gives two lines, the first of them with the number. A limit of 0 counts like a
 * missing one and gives the single no-limit line.
 */
function PostRaceCoupon({ postRaceCouponType, postRacePurchaseLimit }: Heat) {
  // Without a coupon type the note at the bottom goes as well.
  if (!postRaceCouponType) return null;
  return (
    <>
      <View style={styles.coupon}>
        <View style={styles.couponLines}>
          {postRacePurchaseLimit ? (
            <>
              <RaceText fontSize={13} textAlign="start">
                {t('Halvren:Race:registerToRaceChooseHeat.descriptionBubble:text1', { postRacePurchaseLimit })}
              </RaceText>
              <RaceText fontSize={13} textAlign="start">
                {t('Halvren:Race:registerToRaceChooseHeat.descriptionBubble:text2')}
              </RaceText>
            </>
          ) : (
            <RaceText fontSize={13} textAlign="start">
              {t('Halvren:Race:registerToRaceChooseHeat.descriptionBubble:noLimit')}
            </RaceText>
          )}
          <RaceStrong fontSize={14} textAlign="start">
            {addThreeDotsAndGetText(postRaceCouponType.title, LONGEST_COUPON_TITLE)}
          </RaceStrong>
        </View>
        <ImageWithCache uri={postRaceCouponType.imageUrl} style={styles.couponImage} />
      </View>
      <Note>{t('Halvren:Race:registerToRaceScreen.ChooseHeat.Bubble.bottomText')}</Note>
    </>
  );
}

/** What a heat asks for and what it pays. */
export function DescriptionBubble({ heat }: { heat: Heat }) {
  return (
    <View testID="heatBubble" style={[styles.bubble, { borderColor: heat.color }]}>
      <RaceStrong fontSize={18}>
        {t('Halvren:Race:registerToRaceChooseHeat.speechBubble.steps', {
          formattedSteps: heat.formattedSteps,
          kms: heat.distanceInkms,
        })}
      </RaceStrong>
      <TimeSentence {...heat} />
      <Note>{t('Halvren:Race:registerToRaceChooseHeat.speechBubble.star')}</Note>
      <PostRaceCoupon {...heat} />
    </View>
  );
}

/**
 * The coupon's lines take the width that the picture's fixed 116 and the gap leave over.
 */
const styles = StyleSheet.create({
  bubble: { alignSelf: 'stretch', gap: 6, padding: 16, borderWidth: 3, borderRadius: 25 },
  coupon: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    marginTop: 6,
    paddingTop: 12,
    borderTopWidth: 1,
    borderColor: theme.border,
  },
  couponLines: { flex: 1 },
  couponImage: { width: 116, height: 76, borderRadius: 10 },
});
