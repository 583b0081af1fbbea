import { observer } from 'mobx-react-lite';
import { t } from '@/core/i18n/t';
import { ScreenWebView } from '@/features/content/webView/ScreenWebView';
import type { ScreenProps } from '@/navigation/params';
import { getTermsLink } from './termsLink';

export const ScreenTermsAndConditions = observer(function ScreenTermsAndConditions({ params }: ScreenProps<'TERMS'>) {
  const webViewLink = getTermsLink(params.termsAndConditionsLink);
  return <ScreenWebView params={{ title: t('termsAndCond:termsAndCondContainer.header'), webViewLink }} />;
});
