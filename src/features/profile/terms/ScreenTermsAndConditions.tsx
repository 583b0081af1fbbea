import { observer } from 'mobx-react-lite';
import { t } from '@/core/i18n/t';
import { getTermsLink } from '@/editions/termsLink';
import type { ScreenProps } from '@/navigation/params';
import { ScreenWebView } from '@/ui/webView/ScreenWebView';

export const ScreenTermsAndConditions = observer(function ScreenTermsAndConditions({ params }: ScreenProps<'TERMS'>) {
  const webViewLink = getTermsLink(params.termsAndConditionsLink);
  return <ScreenWebView params={{ title: t('termsAndCond:termsAndCondContainer.header'), webViewLink }} />;
});
