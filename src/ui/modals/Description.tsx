/*
 * Draws a modal's body text in one of three ways: the CORVENA_ORG gift code layout with coins, a
 * caller's element as it stands, or other content inside a styled `TextMed`. The look is picked
 * once, as the module loads, while the CORVENA_ORG checks run on each render.
 */
import { isValidElement, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import { getIsCorvenaOrg } from '@/core/appTypes';
import { isRightToLeft } from '@/core/i18n/locale';
import { t } from '@/core/i18n/t';
import { byEdition } from '@/editions/byEdition';
import { MEROVA_TEXT_BLACK, TEXT_GRAY_DARKER, TEXT_LIGHT_BLACK, TUSLAN_DARK_BLUE } from '@/editions/colors';
import { scaleText } from '@/editions/scale';
import { StackedCoinsImage } from '../coins/StackedCoinsImage';
import { TextMed } from '../text/texts';

export interface DescriptionProps {
  /** A text gets the edition's look; an element is drawn as it is. */
  description?: ReactNode;
  /** CORVENA_ORG only. */
  decriptionStyle?: StyleProp<TextStyle>;
  /**
   * Changes the layout in CORVENA_ORG only; there `decriptionStyle` is then left unused.
   */
  isFromGiftCodePopup?: boolean;
  /**
   * Read only in the gift code layout, where 3 adds a second line.
   */
  giftCodeType?: number;
}

const REFERRAL_GIFT_CODE_TYPE = 3;

const look = byEdition({
  default: { testID: 'modalDescription', style: { color: TEXT_GRAY_DARKER, fontSize: 18 } },
  MEROVA: { testID: 'merovaModalDescription', style: { color: MEROVA_TEXT_BLACK, fontSize: 20 } },
  TUSLAN: { testID: 'modalDescription', style: { color: TUSLAN_DARK_BLUE, fontSize: scaleText(16) } },
  CORVENA_ORG: { testID: 'modalDescriptionCorvena', style: { color: TEXT_LIGHT_BLACK, fontSize: 16 } },
});

/** The body text of a modal, in the edition's look. */
export function Description({ description, decriptionStyle, isFromGiftCodePopup, giftCodeType }: DescriptionProps) {
  // Comes before the element check, so in this popup even an element is put inside the text beside
  // the coins.
  if (getIsCorvenaOrg() && isFromGiftCodePopup)
    return <CorvenaDescription description={description} giftCodeType={giftCodeType} />;
  // True for a single element only: strings, numbers and arrays go on to `TextMed`.
  if (isValidElement(description)) return description;
  return (
    <TextMed isCentered testID={look.testID} style={[look.style, getIsCorvenaOrg() && decriptionStyle]}>
      {description}
    </TextMed>
  );
}

/**
 * Takes the test ID from `look` but not its style, so the font size of 16 set there does not apply
 * here.
 */
function CorvenaDescription({ description, giftCodeType }: DescriptionProps) {
  // The text may shrink, so a long description wraps and leaves the coins their 22 points. The
  // bonus line needs both a left-to-right language and the referral type; without a `giftCodeType`
  // it stays out.
  return (
    <View style={styles.lines}>
      <View style={styles.line}>
        <TextMed isCentered color={TEXT_LIGHT_BLACK} testID={look.testID} style={styles.shrinking}>
          {description}
        </TextMed>
        <StackedCoinsImage style={styles.coins} />
      </View>
      {!isRightToLeft() && giftCodeType === REFERRAL_GIFT_CODE_TYPE && (
        <TextMed isCentered color={TEXT_LIGHT_BLACK}>
          {t('corvenaOrg:more:giftCodePopup.subText3_isBonusToInstaller.englishLine')}
        </TextMed>
      )}
    </View>
  );
}

/**
 * `lines` stretches because the modal's card centres its children, and `flex-end` keeps the coins
 * level with the bottom of a wrapped text.
 */
const styles = StyleSheet.create({
  lines: { alignSelf: 'stretch', gap: 10 },
  line: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'center', gap: 6 },
  shrinking: { flexShrink: 1 },
  coins: { width: 22, height: 22 },
});
