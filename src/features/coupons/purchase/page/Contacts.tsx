/*
 * Lists the ways to reach the business behind a coupon as pill buttons, in the order of
 * `contacts`. Each contact names the coupon field that holds its data, and a contact whose field
 * is empty gets no pill. A press hands the contact, the coupon and the user store to
 * `contactBusiness`.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { byEdition } from '@/editions/byEdition';
import { readableOn } from '@/editions/contrast';
import { theme } from '@/editions/theme';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { Icon, type IconName } from '@/ui/Icon';
import { ServedPicture } from '@/ui/served/ServedPicture';
import { useMainColor } from '@/ui/useMainColor';
import { getCustomizeComponents } from '../../cards/cardLook';
import type { CouponInfo } from '../contract';
import { usePurchaseLook } from '../look/purchaseLook';
import { contactBusiness, contacts } from './contactBusiness';
import { Section } from './Section';

/**
 * A contact needs both this and a `picture` of its own to be drawn with `ContactPicture`; in other
 * cases the pill gets a plain icon, in the contact's colour or else the segment's.
 */
const hasOwnPictures = byEdition({ default: false, PENDRIX: true, HALVREN: true, TUSLAN: true, CORVENA_ORG: true });
/**
 * Shared by the served picture and the disc that stands in for it, so the label does not shift
 * between the two. Half of it, 13, rounds the disc into a circle.
 */
const PICTURE_SIZE = 26;

/** The edition's own picture; without the operator's file, the glyph on a disc in the user's colour. */
function ContactPicture({ name, iconName }: { name: 'businessPhone' | 'businessWebsite'; iconName: IconName }) {
  const backgroundColor = useMainColor();
  const disc = (
    <View style={[styles.disc, { backgroundColor }]}>
      <Icon name={iconName} size={16} color={readableOn(backgroundColor)} />
    </View>
  );
  return <ServedPicture name={name} standIn={disc} width={PICTURE_SIZE} />;
}

/** A pill for each way in which the business can be reached. */
export const Contacts = observer(function Contacts({ coupon }: { coupon: CouponInfo }) {
  const { userInfoStore } = useRootStore();
  const { textStyle } = usePurchaseLook();
  const { iconColor } = getCustomizeComponents(userInfoStore.segmentId);
  // The hooks above have to run before the return below, or their order would change once a coupon
  // gains its first contact.
  const present = contacts.filter(({ field }) => coupon[field]);
  if (present.length === 0) return null;

  return (
    <Section title={t('couponInfo:contact.title')}>
      <View style={styles.pills}>
        {present.map((contact) => (
          <PendrixButton
            key={contact.name}
            testID={contact.testID}
            isFinal
            text={t(`couponInfo:contact.${contact.name}`)}
            {...(contact.picture && hasOwnPictures
              ? { smallImage: <ContactPicture name={contact.picture} iconName={contact.iconName} /> }
              : { iconName: contact.iconName, iconColor: contact.iconColor ?? iconColor, iconSize: 22 })}
            textStyle={[textStyle, styles.label]}
            onPress={() => contactBusiness(contact, coupon, userInfoStore)}
            style={styles.pill}
          />
        ))}
      </View>
    </Section>
  );
});

/**
 * Two pills of 48% fill a row and leave 4% between them; a third one wraps to the next row, 12
 * below.
 */
const styles = StyleSheet.create({
  pills: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 12 },
  pill: { width: '48%', height: 44, borderRadius: 22, backgroundColor: theme.surface, boxShadow: theme.shadow.card },
  label: { fontSize: 16 },
  disc: {
    width: PICTURE_SIZE,
    height: PICTURE_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: PICTURE_SIZE / 2,
  },
});
