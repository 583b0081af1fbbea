import { observer } from 'mobx-react-lite';
import type { FunctionComponent, PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { useRootStore } from '@/core/rootStore';
import { byEdition } from '@/editions/byEdition';
import { BOTTOM_NAV_INACTIVE, MEROVA_LIGHT_BLUE, TEXT_WHITE, TUSLAN_DARK_BLUE } from '@/editions/colors';
import { readableOnWhite, readableOn, withOpacity } from '@/editions/contrast';
import { getCostumizeComponents } from '@/editions/sets/getCostumizeComponents';
import type { PictureName } from '@/editions/sets/types';
import { theme } from '@/editions/theme';
import { Icon, type IconName } from '@/ui/Icon';
import { EditionPicture } from '@/ui/images/EditionPicture';
import { createText } from '@/ui/text/createText';
import { useMainColor } from '@/ui/useMainColor';

interface Props {
  icon: IconName;
  /** The icon's name in the set of the user's client, which goes first. */
  setIcon?: PictureName;
  label: string;
  isActive: boolean;
}

const LabelText = createText({ fontSize: 11, lineHeight: 15, isUnscaled: true, textAlign: 'center' });

function Label({ label, isActive, color }: Omit<Props, 'icon'> & { color: string }) {
  return (
    <LabelText numberOfLines={1} color={color} style={{ fontFamily: isActive ? theme.fonts.bold : theme.fonts.semi }}>
      {label}
    </LabelText>
  );
}

function Glyph({
  icon,
  color,
  size = 23,
  children,
}: PropsWithChildren<{ icon: IconName; color: string; size?: number }>) {
  return (
    <View>
      <Icon name={icon} size={size} color={color} />
      {children}
    </View>
  );
}

const GenericFace = observer(function GenericFace({
  icon,
  setIcon,
  label,
  isActive,
  children,
}: PropsWithChildren<Props>) {
  const color = isActive ? theme.accentText : BOTTOM_NAV_INACTIVE;
  const set = getCostumizeComponents(useRootStore().userInfoStore.segmentId);
  return (
    <>
      <View style={[styles.seat, styles.pill, isActive && { backgroundColor: theme.tint }]}>
        {setIcon && set[setIcon] ? (
          <View>
            <EditionPicture name={setIcon} />
            {children}
          </View>
        ) : (
          <Glyph icon={icon} color={color}>
            {children}
          </Glyph>
        )}
      </View>
      <Label label={label} isActive={isActive} color={color} />
    </>
  );
});

function MerovaFace({ icon, isActive, children }: PropsWithChildren<Props>) {
  return (
    <View style={[styles.seat, styles.merovaPill, isActive && { backgroundColor: MEROVA_LIGHT_BLUE }]}>
      <Glyph icon={icon} size={24} color={isActive ? theme.onAccent : theme.textMuted}>
        {children}
      </Glyph>
    </View>
  );
}

function TuslanFace({ icon, label, isActive }: Props) {
  return (
    <>
      <View style={[styles.seat, styles.tuslanSeat]}>
        {isActive && <View style={styles.raisedArc} />}
        {isActive && <View style={styles.arcPatch} />}
        <View style={isActive && [styles.seat, styles.raisedDisc]}>
          <Glyph icon={icon} color={isActive ? TEXT_WHITE : TUSLAN_DARK_BLUE} />
        </View>
      </View>
      <Label label={label} isActive={isActive} color={TUSLAN_DARK_BLUE} />
    </>
  );
}

const CorvenaOrgFace = observer(function CorvenaOrgFace({ icon, label, isActive, children }: PropsWithChildren<Props>) {
  const mainColor = useMainColor();
  // An organisation may choose a colour that is too light for small text.
  const activeText = readableOnWhite(mainColor, theme.text);
  return (
    <>
      <View style={[styles.seat, styles.disc, isActive && { backgroundColor: mainColor }]}>
        <Glyph icon={icon} size={isActive ? 20 : 23} color={isActive ? readableOn(mainColor) : theme.textMuted}>
          {children}
        </Glyph>
      </View>
      <Label label={label} isActive={isActive} color={isActive ? activeText : theme.textMuted} />
    </>
  );
});

/** The icon and label of a tab button in the edition's look. Its children sit on the icon's corner. */
export const ButtonFace = byEdition<FunctionComponent<PropsWithChildren<Props>>>({
  default: GenericFace,
  MEROVA: MerovaFace,
  TUSLAN: TuslanFace,
  CORVENA_ORG: CorvenaOrgFace,
});

const styles = StyleSheet.create({
  seat: { alignItems: 'center', justifyContent: 'center' },
  pill: { width: 54, height: 30, borderRadius: 15, marginBottom: 2 },
  merovaPill: { width: 54, height: 38, borderRadius: 19 },
  disc: { width: 35, height: 35, borderRadius: 18, marginBottom: 2 },
  // The seat starts at the bar's top edge, and the disc rises 14 above it.
  tuslanSeat: { width: 68, height: 35, marginTop: -6, paddingTop: 4 },
  raisedArc: {
    position: 'absolute',
    top: -14,
    width: 48,
    height: 48,
    borderRadius: 24,
    backgroundColor: theme.surface,
    boxShadow: `0 -2px 8px ${withOpacity(theme.text, 0.18)}`,
  },
  // Hides the arc's shadow inside the bar.
  arcPatch: { position: 'absolute', top: 0, width: 68, height: 42, backgroundColor: theme.surface },
  raisedDisc: {
    position: 'absolute',
    top: -10,
    width: 40,
    height: 40,
    borderRadius: 20,
    backgroundColor: TUSLAN_DARK_BLUE,
  },
});
