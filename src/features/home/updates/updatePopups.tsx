/*
 * Defines three blocking popups as a table keyed by the flag that shows each of them. Every entry
 * is a function from the stores to the popup's content, so segment, user id and dispatch are read
 * from what `simplePopup` passes in. One entry sends the user to the app's link, one confirms new
 * terms, and one shows a spinner with a way to write to support. All three forbid closing, so a
 * new entry that may be dismissed needs a different setting.
 */
import buildingConstruction from 'fluentui-emoji/icons/flat/building-construction.svg';
import checkMark from 'fluentui-emoji/icons/flat/check-mark-button.svg';
import construction from 'fluentui-emoji/icons/flat/construction.svg';
import gear from 'fluentui-emoji/icons/flat/gear.svg';
import mobilePhone from 'fluentui-emoji/icons/flat/mobile-phone-with-arrow.svg';
import rocket from 'fluentui-emoji/icons/flat/rocket.svg';
import scroll from 'fluentui-emoji/icons/flat/scroll.svg';
import { confirmTerms } from '@/core/actions/slices/home';
import { getIsCorvenaOrg } from '@/core/appTypes';
import { t } from '@/core/i18n/t';
import { getAppLink } from '@/core/links/getAppLink';
import { openLink, openWebLink } from '@/core/links/openLink';
import { getMailToUrl, mailToUrlLocations } from '@/core/links/supportMail';
import type { SegmentId } from '@/core/segmentIds';
import { bySegment } from '@/editions/segments';
import { getCostumizeComponents } from '@/editions/sets/getCostumizeComponents';
import { getTermsLink } from '@/editions/termsLink';
import { TextLink } from '@/ui/buttons/TextLink';
import { EditionPicture } from '@/ui/images/EditionPicture';
import { Illustration } from '@/ui/images/Illustration';
import { Spinner } from '@/ui/states/Spinner';
import type { PopupTable } from '../popups/HomePopups';
import { simplePopup } from '../popups/simplePopup';

/**
 * Picks the picture for the forced update. The mandatory JS popup falls back to it as well when
 * the edition has no picture of its own, so a change here shows in both.
 */
function getForceNativeImg(segmentId: SegmentId | undefined) {
  // This check comes first and wins over the segment: when it holds, even a `TUSLAN` or `MEROVA`
  // segment gets the rocket.
  if (getIsCorvenaOrg()) return <Illustration pictures={[rocket, mobilePhone]} />;
  // `MEROVA` is listed with null on purpose of the result: it has no picture at all, whereas
  // leaving the key out would give it the default one.
  return bySegment(segmentId, {
    default: <Illustration pictures={[buildingConstruction, mobilePhone]} />,
    TUSLAN: <Illustration pictures={[buildingConstruction, gear]} size={110} />,
    HALVREN: <Illustration pictures={[construction, mobilePhone]} />,
    MEROVA: null,
  });
}

/**
 * Opens a mail to support with a translated subject. The user id may be null or undefined, because
 * this popup can be up when no id is known, and it is passed on as it is.
 */
function writeToSupport(externalUserId: string | null | undefined) {
  const subject = t('Home:modalMandatoryJs.subject');
  const location = mailToUrlLocations.MAIL_TO_LOCATION_MANDATORY_JS;
  return openLink(getMailToUrl({ externalUserId, subject, location, isMakersMailbox: true }));
}

/** Shown by every home when the app, or the terms that the user accepted, are too old. None can be dismissed. */
export const updatePopups: PopupTable = {
  modalForceNativeIsVisible: simplePopup(({ userInfoStore: { segmentId } }) => ({
    mainImage: getForceNativeImg(segmentId),
    title: t('Home:modalForceNative.title'),
    description: t('Home:modalForceNative.body'),
    okText: t('Home:modalForceNative.button'),
    testIdOkBtn: 'forceNativeOkBtn',
    // The press only opens the link and lowers no flag, so this handler does not close the popup
    // for a user who comes back without having updated.
    onOkPress: () => openLink(getAppLink()),
    isNotAllowdToCloseThePopUp: true,
  })),

  // It closes only once the server has recorded the confirmation.
  modalTermsAndConditionsIsVisible: simplePopup(({ reduxStore }) => ({
    mainImage: <Illustration pictures={[scroll, checkMark]} />,
    title: t('Home:modalTerms.title'),
    description: t('Home:modalTerms.body'),
    // In the browser: a screen of the app would open underneath the popup.
    bottomText: (
      <TextLink text={t('Home:modalTerms.link')} testID="termsLink" onPress={() => openWebLink(getTermsLink())} />
    ),
    okText: t('Home:modalTerms.button'),
    // The handler returns the result of the dispatch and does not hide the popup itself. Lowering
    // the flag here would let the user past the terms even if the confirmation failed.
    onOkPress: () => reduxStore.dispatch(confirmTerms()),
    isNotAllowdToCloseThePopUp: true,
  })),

  modalMandatoryJsIsVisible: simplePopup(({ userInfoStore: { segmentId, externalUserId } }) => ({
    mainImage:
      !getIsCorvenaOrg() && getCostumizeComponents(segmentId).modalMandatoryJsImg ? (
        <EditionPicture name="modalMandatoryJsImg" />
      ) : (
        getForceNativeImg(segmentId)
      ),
    title: t('Home:modalMandatoryJs.title'),
    description: t('Home:modalMandatoryJs.body'),
    bottomComponent: <Spinner size="large" />,
    bottomText: (
      <TextLink
        text={t('Home:modalMandatoryJs.error')}
        testID="mandatoryJsSupport"
        onPress={() => writeToSupport(externalUserId)}
      />
    ),
    isNotAllowdToCloseThePopUp: true,
  })),
};
