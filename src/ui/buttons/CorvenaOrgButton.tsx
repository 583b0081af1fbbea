/*
 * Lays a pill shape and the current main colour under the caller's styles and hands the rest to
 * PendrixButton. Being an observer, it redraws when observable state read in its render changes.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { t } from '@/core/i18n/t';
import { FONT_SEMI } from '@/editions/fonts';
import { useMainColor } from '../useMainColor';
import { PendrixButton, type ButtonProps } from './PendrixButton';

/** The wide pill in the organisation's main colour. */
export const CorvenaOrgButton = observer(function CorvenaOrgButton({
  text,
  style,
  textStyle,
  ...buttonProps
}: ButtonProps) {
  const backgroundColor = useMainColor();
  // An empty text, not just a missing one, falls back to the gift code label.
  return (
    <PendrixButton
      {...buttonProps}
      text={text || t('more:giftCodeScreen.corvenaOrg.Button')}
      style={[styles.button, { backgroundColor }, style]}
      textStyle={[styles.buttonText, textStyle]}
    />
  );
});

const styles = StyleSheet.create({
  button: { width: '90%', height: 45, borderRadius: 40, alignSelf: 'center' },
  buttonText: { fontFamily: FONT_SEMI, fontSize: 20 },
});
