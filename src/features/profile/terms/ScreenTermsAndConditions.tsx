import { observer } from 'mobx-react-lite';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { ScreenWebView } from '@/features/content/webView/ScreenWebView';
import type { ScreenProps } from '@/navigation/params';
import { getEditionTermsLink } from './termsLink';

/** The organisation's terms, else those that the caller names, else the edition's. */
export const ScreenTermsAndConditions = observer(function ScreenTermsAndConditions({ params }: ScreenProps<'TERMS'>) {
  const segmentLink = useRootStore().userInfoStore.segmentFeatures?.settingsScreenFeatures?.termsAndConditionsLink;
  const webViewLink = segmentLink || params.termsAndConditionsLink || getEditionTermsLink();
  return <ScreenWebView params={{ title: t('termsAndCond:termsAndCondContainer.header'), webViewLink }} />;
});
