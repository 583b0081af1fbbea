import dove from 'fluentui-emoji/icons/flat/dove.svg';
import { observer } from 'mobx-react-lite';
import { t } from '@/core/i18n/t';
import { getFailureText } from '@/core/toast/showFailureToast';
import { useWhenOutdated } from '@/navigation/focus';
import { VerticalSpace } from '@/ui/layout/VerticalSpace';
import { Description, MindfulnessPage, OkButton, TitleText } from '../MindfulnessPage';
import { spacing } from '../spacing';
import { useMindfulnessSessionStore } from './StoreMindfulnessSession';

/** A finished session whose coins have not come. They are asked for again once the connection is back. */
export const UnpaidSession = observer(function UnpaidSession() {
  const { finish, rewardError } = useMindfulnessSessionStore();
  useWhenOutdated(finish.run);
  const [betweenTexts, aboveButton, underButton, underLink] = spacing.end;
  return (
    <MindfulnessPage picture={dove}>
      <TitleText role="heading">{t('Mindfulness:endScreen.description.1')}</TitleText>
      <VerticalSpace height={betweenTexts} />
      <Description testID="mindfulnessUnpaid">{t('mindfulness:unpaid.description')}</Description>
      <VerticalSpace height={betweenTexts} />
      <Description role="alert">{getFailureText(rewardError)}</Description>
      <VerticalSpace height={aboveButton} />
      <OkButton text={t('displays:failed.retry')} isLoading={finish.isRunning} onPress={finish.run} />
      <VerticalSpace height={underButton + underLink} />
    </MindfulnessPage>
  );
});
