import heartWithRibbon from 'fluentui-emoji/icons/flat/heart-with-ribbon.svg';
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { segmentIds } from '@/core/segmentIds';
import { Card } from '@/ui/cards/Card';
import { PendrixTextInput, type TextFieldProps } from '@/ui/fields/PendrixTextInput';
import { ImageWithCache } from '@/ui/images/ImageWithCache';
import { EmptyState } from '@/ui/states/EmptyState';
import { Body } from '../../groups/typography';
import type { Fundraiser } from './contract';

/** More digits than any balance has, and few enough to stay an exact number. */
const MAX_DIGITS = 9;

export function AmountInput(props: Pick<TextFieldProps, 'value' | 'onChangeText'>) {
  const label = t('activeDonation:DonateTextInput');
  return (
    <PendrixTextInput
      {...props}
      placeholder={label}
      accessibilityLabel={label}
      keyboardType="number-pad"
      maxLength={MAX_DIGITS}
      testID="coinsToDonate"
    />
  );
}

export function NoFundRaiser() {
  return (
    <EmptyState
      picture={heartWithRibbon}
      title={t('donations:noFundraiser.title')}
      description={t('donations:noFundraiser.description')}
      testID="noFundraiser"
    />
  );
}

/** The logo of the organisation that receives the coins, and what it does. */
export const OrganizationCard = observer(function OrganizationCard({ logoUrl, orgAbout }: Fundraiser) {
  const { segmentId } = useRootStore().userInfoStore;
  const height = segmentId === segmentIds.CADRIMO ? 150 : 70;
  return (
    <Card style={styles.organization}>
      <ImageWithCache uri={logoUrl} resizeMode="contain" style={{ width: '100%', height }} />
      <Body isCentered fontSize={14}>
        {orgAbout}
      </Body>
    </Card>
  );
});

const styles = StyleSheet.create({ organization: { gap: 10 } });
