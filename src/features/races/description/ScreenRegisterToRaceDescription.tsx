/*
 * Introduces a race to someone who may register, with its dates, a countdown, the gift for early
 * registrants and the terms, and leads on to the choice of a heat. The store loads the answer, and
 * Content hands it to Description, which passes it on in parts. A race that is not active is not
 * drawn: the store's own callback takes the user home instead. The link to the terms comes from
 * the user's segment features in the root store, not from this answer.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { analyticsEvents } from '@/core/analytics/analyticsEvents';
import { sendAnalyticsEvent } from '@/core/analytics/sendAnalytics';
import { formatDate } from '@/core/format/dates';
import { formatWithCommas } from '@/core/format/numbers';
import { formatRange } from '@/core/format/range';
import { t } from '@/core/i18n/t';
import { openWebLink } from '@/core/links/openLink';
import { useRootStore } from '@/core/rootStore';
import { theme } from '@/editions/theme';
import { navigate } from '@/navigation/actions';
import { useFreshLoad } from '@/navigation/focus';
import { routes } from '@/navigation/routes';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { CommonImage } from '@/ui/images/CommonImage';
import { ImageWithCache } from '@/ui/images/ImageWithCache';
import { LoadState } from '@/ui/states/LoadState';
import type { GiftOffer, RaceDescription } from '../contract';
import { raceAssets } from '../look/raceAssets';
import { RaceButton } from '../look/RaceButton';
import { RaceCountdown } from '../look/RaceCountdown';
import { RaceBody, RaceScreen } from '../look/RaceScreen';
import { RaceText, MainTitle, Note, RaceStrong } from '../look/texts';
import { RegisterToRaceDescriptionProvider, useRegisterToRaceDescriptionStore } from './StoreRegisterToRaceDescription';

/**
 * Needs nothing from the loaded race, so it can stand outside the components. The heat itself is
 * picked on the next screen.
 */
function chooseHeat() {
  sendAnalyticsEvent(analyticsEvents.CHOOSE_HEAT_BUTTON_CLICK);
  navigate(routes.REGISTER_TO_RACE_CHOOSE_HEAT);
}

function FirstSubscribers({ isPreRegistrationGift, preRegistrationLimit, coupon }: GiftOffer) {
  // Both are needed: a coupon without the flag stays hidden, and so does the flag without a
  // coupon. A coupon with no title still shows its text and picture, while the title "Towel" reads
  // "Towel!".
  if (!isPreRegistrationGift || !coupon) return null;
  return (
    <View testID="firstSubscribers" style={styles.gift}>
      <View>
        <RaceText>
          {t('Halvren:Race:registerToRaceChooseHeat.firstSubscribers.description', {
            preRegistrationLimit: formatWithCommas(preRegistrationLimit),
          })}
        </RaceText>
        {coupon.title ? <RaceStrong>{`${coupon.title}!`}</RaceStrong> : null}
      </View>
      <ImageWithCache uri={coupon.imageUrl} style={styles.giftImage} />
    </View>
  );
}

/**
 * An observer, so that the link can appear when the address reaches the store after this page has
 * been drawn.
 */
const TermsAndConditions = observer(function TermsAndConditions() {
  const address = useRootStore().userInfoStore.segmentFeatures?.raceTermsAndConditions;
  // Without an address the explanatory note goes too, not just the link.
  if (!address) return null;
  return (
    <View>
      <PlatformTouchable role="link" onPress={() => void openWebLink(address)}>
        <RaceText fontSize={15} color={theme.accentText} style={styles.link}>
          {t('Halvren:Race:registerToRaceScreen.termsAndConditionsLink')}
        </RaceText>
      </PlatformTouchable>
      <Note>{t('Halvren:Race:registerToRaceScreen.explanation')}</Note>
    </View>
  );
});

/**
 * Takes the race's fields as its own props and spreads them again into FirstSubscribers. The range
 * runs from the launch to the end of registration, day first: 20 June 2026 reads 20/06/26. The
 * countdown hangs on isAllowedToBegin, not on whether launchAllowBegin is there.
 */
function Description(race: RaceDescription) {
  return (
    <RaceBody
      isFestive
      footer={
        <RaceButton
          testID="chooseHeat"
          text={t('Halvren:Race:registerToRaceScreen.ChooseHeatButton')}
          onPress={chooseHeat}
        />
      }
    >
      <View>
        <MainTitle role="heading">{t('Halvren:Race:registerToRaceChooseHeat.mainTitle')}</MainTitle>
        <MainTitle fontSize={18} color={theme.accentText}>
          {formatRange(formatDate(race.launchAllowBegin, 'DD/MM/YY'), formatDate(race.registrationEnd, 'DD/MM/YY'))}
        </MainTitle>
      </View>
      {race.isAllowedToBegin && <RaceCountdown launchAllowBegin={race.launchAllowBegin} />}
      <View>
        <RaceStrong>{t('Halvren:Race:registerToRaceScreen.description1.bold')}</RaceStrong>
        <RaceText>{t('Halvren:Race:registerToRaceScreen.description1')}</RaceText>
      </View>
      <RaceText>{t('Halvren:Race:registerToRaceScreen.description2')}</RaceText>
      <FirstSubscribers {...race} />
      <RaceStrong>{t('Halvren:Race:registerToRaceScreen.description2.bold')}</RaceStrong>
      <CommonImage source={raceAssets.descriptionImage} widthPercentage={73} ratio={3.5541} />
      <TermsAndConditions />
    </RaceBody>
  );
}

function Content() {
  const { load } = useRegisterToRaceDescriptionStore();
  useFreshLoad(load);
  // An inactive race gives false, which React draws as nothing, so the page stays empty while
  // backToHome navigates away.
  return <LoadState load={load}>{(race) => !race.raceIsNotActive && <Description {...race} />}</LoadState>;
}

export function ScreenRegisterToRaceDescription() {
  return (
    <RegisterToRaceDescriptionProvider>
      <RaceScreen isBack title={t('Halvren:Race:registerToRaceScreen.TopBar')}>
        <Content />
      </RaceScreen>
    </RegisterToRaceDescriptionProvider>
  );
}

const styles = StyleSheet.create({
  gift: {
    alignSelf: 'stretch',
    alignItems: 'center',
    gap: 10,
    padding: 14,
    borderRadius: theme.radius.card,
    backgroundColor: theme.tint,
  },
  giftImage: { width: 180, height: 110, borderRadius: 10 },
  link: { textDecorationLine: 'underline' },
});
