import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { theme } from '@/editions/theme';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { getCustomizeComponents } from '../../cards/cardLook';
import type { CouponInfo } from '../contract';
import { usePurchaseLook } from '../look/purchaseLook';
import { contactBusiness, contacts } from './contactBusiness';
import { Section } from './Section';

/** A pill for each way in which the business can be reached. */
export const Contacts = observer(function Contacts({ coupon }: { coupon: CouponInfo }) {
  const { userInfoStore } = useRootStore();
  const { textStyle } = usePurchaseLook();
  const { iconColor } = getCustomizeComponents(userInfoStore.segmentId);
  const present = contacts.filter(({ field }) => coupon[field]);
  if (present.length === 0) return null;

  return (
    <Section title={t('couponInfo:contact.title')}>
      <View style={styles.pills}>
        {present.map((contact) => (
          <PendrixButton
            key={contact.name}
            testID={contact.testID}
            text={t(`couponInfo:contact.${contact.name}`)}
            iconName={contact.iconName}
            iconColor={contact.iconColor ?? iconColor}
            iconSize={22}
            textStyle={[textStyle, styles.label]}
            onPress={() => contactBusiness(contact, coupon, userInfoStore)}
            style={styles.pill}
          />
        ))}
      </View>
    </Section>
  );
});

const styles = StyleSheet.create({
  pills: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 12 },
  pill: { width: '48%', height: 44, borderRadius: 22, backgroundColor: theme.surface, boxShadow: theme.shadow.card },
  label: { fontSize: 16 },
});
