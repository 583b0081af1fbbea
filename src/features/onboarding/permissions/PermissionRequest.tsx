/*
 * Lays out one request for a permission in two blocks: the message, with title, picture and lines,
 * and the buttons given as children. `look` supplies the colours and the order of title and
 * picture, and `isModal` the sizes. On a full screen the message grows and pushes the buttons
 * down, which needs a parent column with height to spare, as `PermissionScreen` gives; in a modal
 * it isn't told to grow.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { verticalScale } from '@/editions/scale';
import type { Scene } from '@/editions/sets/types';
import { theme } from '@/editions/theme';
import { type ButtonProps, PendrixButton } from '@/ui/buttons/PendrixButton';
import { Illustration } from '@/ui/images/Illustration';
import { ServedPicture } from '@/ui/served/ServedPicture';
import { TextMedCentered } from '@/ui/text/texts';
import type { PermissionLook } from './look';

interface Props extends PropsWithChildren {
  look: PermissionLook;
  isModal?: boolean;
  pictures: Scene;
  /** The operator may have a picture of the steps. */
  isServed?: boolean;
  title: string;
  /**
   * Each line is its own React key, so the texts must differ from one another.
   */
  lines: string[];
  /** A reassurance, set apart under the other lines. */
  lastLine?: string;
}

/** A picture, a title and the reasons for a permission, above the buttons that are its children. */
export function PermissionRequest({ look, isModal, pictures, isServed, title, lines, lastLine, children }: Props) {
  // Only the full-screen size scales; the modal's is fixed.
  const size = isModal ? 128 : verticalScale(145);
  // Built once and placed on one side of the picture only: above it when
  // `look.isTitleAbovePicture` is set, otherwise below.
  const heading = (
    <TextMedCentered role="heading" fontSize={isModal ? 21 : 24} color={look.textColor} style={styles.title}>
      {title}
    </TextMedCentered>
  );
  return (
    <>
      <View style={[styles.message, !isModal && styles.growing]}>
        {look.isTitleAbovePicture && heading}
        {isServed ? (
          <ServedPicture
            name="fitnessPermission"
            standIn={<Illustration pictures={pictures} size={size} />}
            style={[styles.picture, { minHeight: size }]}
          />
        ) : (
          <Illustration pictures={pictures} size={size} />
        )}
        {!look.isTitleAbovePicture && heading}
        <View style={styles.lines}>
          {lines.map((line) => (
            <TextMedCentered key={line} color={look.textColor}>
              {line}
            </TextMedCentered>
          ))}
        </View>
        {lastLine !== undefined && (
          <TextMedCentered fontSize={14} color={look.textColor} style={styles.lastLine}>
            {lastLine}
          </TextMedCentered>
        )}
      </View>
      <View style={styles.buttons}>{children}</View>
    </>
  );
}

/** The main button of a request. */
export function PermissionButton({ look, ...buttonProps }: ButtonProps & { look: PermissionLook }) {
  // The colours and the label style follow the spread, so the look wins over the same props from a
  // caller.
  return (
    <PendrixButton
      {...buttonProps}
      backgroundColor={look.buttonBackgroundColor}
      textColor={look.buttonTextColor}
      textStyle={styles.label}
    />
  );
}

const styles = StyleSheet.create({
  picture: { alignSelf: 'center' },
  message: { alignSelf: 'stretch', justifyContent: 'center', gap: 16 },
  growing: { flexGrow: 1 },
  title: { fontFamily: theme.fonts.bold },
  lines: { gap: 6 },
  lastLine: { fontFamily: theme.fonts.semi },
  buttons: { alignSelf: 'stretch', gap: 6, marginTop: 20 },
  label: { fontFamily: theme.fonts.bold, fontSize: 19 },
});
