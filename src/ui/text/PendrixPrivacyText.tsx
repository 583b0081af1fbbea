/*
 * Shows the caller's text as a pressable link in one fixed look; both the wording and what a press
 * does come from the caller.
 */
import { LIGHT_GRAY_9 } from '@/editions/colors';
import { FONT_SEMI } from '@/editions/fonts';
import { createText } from './createText';

const LinkText = createText({
  fontFamily: FONT_SEMI,
  fontSize: 14,
  isUnscaled: true,
  color: LIGHT_GRAY_9,
  marginStart: 15,
  marginTop: 18,
});

/** The grey link to the privacy policy. */
export function PendrixPrivacyText({ text, onPress }: { text: string; onPress: () => void }) {
  return (
    <LinkText role="link" onPress={onPress}>
      {text}
    </LinkText>
  );
}
