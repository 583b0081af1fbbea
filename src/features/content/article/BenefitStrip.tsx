/*
 * Shows a business's offer as a strip that can be pressed, and lets the benefit's type decide
 * where a press leads: to the coupons, to the lead form's screen, or to a modal over the item.
 * Whether the modal is open is local state, while the segment and the article's questions come
 * from the root store. Sending from the modal closes it and, for one type, moves the questions on.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { performanceDataForBusinessOrigins } from '@/core/metrics/contract';
import { useRootStore } from '@/core/rootStore';
import { TUSLAN_APP_SEGMENT_ID } from '@/core/segmentIds';
import { TUSLAN_GRAIDENT_PURPLE_FROM } from '@/editions/colors';
import { readableOnWhite } from '@/editions/contrast';
import { theme } from '@/editions/theme';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { ButtonFlat } from '@/ui/buttons/ButtonFlat';
import { Icon } from '@/ui/Icon';
import { ImageWithCache } from '@/ui/images/ImageWithCache';
import { Popups } from '@/ui/overlay/Popups';
import { TextMed } from '@/ui/text/texts';
import { useMainColor } from '@/ui/useMainColor';
import type { ItemFlags } from '../contentKinds';
import type { Benefit } from '../contract';
import { ModalLead } from '../lead/ModalLead';

/**
 * The articleId goes along with a lead, whichever way it is left. The flags are not used for
 * drawing; they are only passed on when the questions advance.
 */
interface Props {
  benefit: Benefit;
  articleId: number;
  flags: ItemFlags;
}

/** The offer of the business behind an item: its coupons, or a way to leave it one's details. */
export const BenefitStrip = observer(function BenefitStrip({ benefit, articleId, flags }: Props) {
  const { userInfoStore, uiStore } = useRootStore();
  // Worked out for every segment, even though one of them ignores it below, because useMainColor
  // is a hook and may not be skipped on some renders.
  const chevronColor = readableOnWhite(useMainColor(), theme.accentText);
  const [isModalVisible, setIsModalVisible] = useState(false);
  const { type, businessId, logoUrl, isWithEmail } = benefit;
  const isTuslan = userInfoStore.segmentId === TUSLAN_APP_SEGMENT_ID;

  // Only 'coupons' and 'leadForm' leave the item for another screen. Any other type opens the
  // modal, so a type added to the contract ends up there until it has a branch of its own.
  function onPress() {
    const origin = performanceDataForBusinessOrigins.ARTICLES;
    if (type === 'coupons') navigate(routes.COUPON_TYPES, { businessId, businessLogo: logoUrl, origin });
    else if (type === 'leadForm') navigate(routes.LEAD_FORM, { isWithEmail, articleId });
    else setIsModalVisible(true);
  }

  // Called by the modal once the details are sent, and not when it is merely closed. Only
  // 'nameAndPhone' goes on to the next question; for other types the user stays where they were.
  function onLeadSent() {
    setIsModalVisible(false);
    if (type === 'nameAndPhone') uiStore.uiStoreArticleQuestions.goToNextQuestion(flags, true);
  }

  return (
    <>
      <ButtonFlat testID="benefitStrip" onPress={onPress} style={styles.strip}>
        <View style={isTuslan ? styles.bareLogo : styles.framedLogo}>
          <ImageWithCache uri={logoUrl} style={styles.logo} />
        </View>
        <TextMed
          numberOfLines={2}
          fontSize={isTuslan ? 16 : 14}
          color={isTuslan ? TUSLAN_GRAIDENT_PURPLE_FROM : theme.text}
          style={styles.text}
        >
          {benefit.text}
        </TextMed>
        <Icon
          isMirrored
          name="chevron-forward"
          size={24}
          color={isTuslan ? TUSLAN_GRAIDENT_PURPLE_FROM : chevronColor}
        />
      </ButtonFlat>
      <Popups>
        <ModalLead
          isVisible={isModalVisible}
          benefit={benefit}
          articleId={articleId}
          onClose={() => setIsModalVisible(false)}
          onSent={onLeadSent}
        />
      </Popups>
    </>
  );
});

/**
 * The frame is 56 wide with a border of 1, so the logo fills the 54 inside it. Its radius of 12 is
 * the frame's 13 less that border, which keeps the two curves parallel; change them together.
 */
const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 20,
    paddingVertical: 8,
    backgroundColor: theme.surface,
    boxShadow: theme.shadow.raised,
  },
  bareLogo: { width: 44, height: 44 },
  framedLogo: {
    width: 56,
    height: 56,
    borderWidth: 1,
    borderRadius: 13,
    borderColor: theme.border,
    backgroundColor: theme.surface,
    boxShadow: theme.shadow.card,
  },
  logo: { flex: 1, borderRadius: 12 },
  text: { flex: 1 },
});
