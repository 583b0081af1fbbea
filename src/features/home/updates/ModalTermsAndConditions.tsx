import checkMark from 'fluentui-emoji/icons/flat/check-mark-button.svg';
import scroll from 'fluentui-emoji/icons/flat/scroll.svg';
import { confirmTerms } from '@/core/actions/slices/home';
import { t } from '@/core/i18n/t';
import { openWebLink } from '@/core/links/openLink';
import { getTermsLink } from '@/features/profile/terms/termsLink';
import { TextLink } from '@/ui/buttons/TextLink';
import { Illustration } from '@/ui/images/Illustration';
import { simplePopup } from '../popups/simplePopup';

/** New terms to confirm. It closes only once the server has recorded the confirmation. */
export const ModalTermsAndConditions = simplePopup(({ reduxStore }) => ({
  mainImage: <Illustration pictures={[scroll, checkMark]} />,
  title: t('Home:modalTerms.title'),
  description: t('Home:modalTerms.body'),
  // In the browser: a screen of the app would open underneath the popup.
  bottomText: (
    <TextLink text={t('Home:modalTerms.link')} testID="termsLink" onPress={() => openWebLink(getTermsLink())} />
  ),
  okText: t('Home:modalTerms.button'),
  onOkPress: () => reduxStore.dispatch(confirmTerms()),
  isNotAllowdToCloseThePopUp: true,
}));
