/*
 * Builds the popups that announce the referral and walking-day competitions. Each entry gives
 * simplePopup a function that gets the root store and a close function and returns the texts, the
 * picture and the buttons. The buttons come from one shared helper, so both popups lead to their
 * competition in the same way.
 */
import megaphone from 'fluentui-emoji/icons/flat/megaphone.svg';
import personWalking from 'fluentui-emoji/icons/flat/person-walking-default.svg';
import sun from 'fluentui-emoji/icons/flat/sun.svg';
import { t } from '@/core/i18n/t';
import { images } from '@/editions/pictures/images';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { Illustration } from '@/ui/images/Illustration';
import type { PopupTable } from './HomePopups';
import { type PopupContent, simplePopup } from './simplePopup';

/**
 * The result is spread last into each popup's content, so a field added here would replace one of
 * the same name there. The route is a key of routes, limited to the two competitions.
 */
const leadingTo = (route: 'REFERRAL_COMPETITION' | 'WALKING_DAY_COMPETITION', close: () => void): PopupContent => ({
  okText: t('home:popups.toCompetition'),
  // Clears the flag before leaving, so that the popup is not still open when the user returns to
  // the home.
  onOkPress() {
    close();
    navigate(routes[route]);
  },
  cancelText: t('home:popups.notNow'),
});

/** Announce a competition that is open to everybody. */
export const eventPopups: PopupTable = {
  isModalReferralCompetitionIsVisible: simplePopup((_rootStore, close) => ({
    mainImage: <Illustration pictures={[images.trophy, megaphone]} />,
    title: t('home:referralCompetition.title'),
    description: t('home:referralCompetition.description'),
    testIdOkBtn: 'referralCompetitionOkBtn',
    ...leadingTo('REFERRAL_COMPETITION', close),
  })),

  modalWalkingDayIsVisible: simplePopup(({ screens: { storeHome } }, close) => ({
    mainImage: <Illustration pictures={[personWalking, images.trophy, sun]} />,
    title: storeHome.pendrixEventPopupsParams?.isShowWalkingDayPopupExtraDays
      ? t('home:walkingDay.extraDays.title')
      : t('home:walkingDay.title'),
    description: t('home:walkingDay.description'),
    testIdOkBtn: 'walkingDayOkBtn',
    ...leadingTo('WALKING_DAY_COMPETITION', close),
  })),
};
