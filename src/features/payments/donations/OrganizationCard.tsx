import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { useRootStore } from '@/core/rootStore';
import { segmentIds } from '@/core/segmentIds';
import { Card } from '@/ui/cards/Card';
import { ImageWithCache } from '@/ui/images/ImageWithCache';
import { Body } from '@/ui/text/typography';
import type { Fundraiser } from './contract';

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
