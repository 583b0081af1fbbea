import type { ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { byEdition } from '@/editions/byEdition';
import { theme } from '@/editions/theme';
import { BackIcon, type BackIconProps } from './BackIcon';
import { HamburgerIcon } from './HamburgerIcon';
import { HelpIcon } from './HelpIcon';
import { NotificationsIcon } from './NotificationsIcon';
import { TopBarRow } from './TopBarRow';

interface Props extends BackIconProps {
  center?: ReactNode;
  right?: ReactNode;
  isBack?: boolean;
  isHamburger?: boolean;
  hamburgerStyle?: StyleProp<TextStyle>;
  isHelp?: boolean;
  /** The share action that takes the help button's place in the first week. */
  onSharePress?: () => unknown;
  isNotifications?: boolean;
  /** Reports presses on the bell. */
  isHalvren?: boolean;
  isWiderCenter?: boolean;
  /** Unless given: what reads on the edition's gradient, or dark with `isTransparent` or `isMerova` and in TUSLAN. */
  tintColor?: string;
  style?: StyleProp<ViewStyle>;
}

const EDITION_TINT = byEdition({ default: theme.onAccent, TUSLAN: theme.text });

/** A bar drawn straight on the screen's own background; also the top row of the homes. */
export function TransparentTopBar({
  center,
  right,
  isBack,
  isHamburger,
  hamburgerStyle,
  isHelp,
  onSharePress,
  isNotifications,
  isHalvren,
  isWiderCenter,
  tintColor,
  style,
  testID,
  ...back
}: Props) {
  return (
    <TopBarRow
      start={
        <>
          {isBack && <BackIcon {...back} />}
          {isHamburger && <HamburgerIcon hamburgerStyle={hamburgerStyle} />}
          {isHelp && <HelpIcon onSharePress={onSharePress} />}
          {isNotifications && <NotificationsIcon isHalvren={isHalvren} />}
        </>
      }
      center={center}
      end={right}
      layout={isWiderCenter ? 'wide' : 'centered'}
      tintColor={tintColor ?? (back.isTransparent || back.isMerova ? theme.text : EDITION_TINT)}
      style={style}
      testID={testID}
    />
  );
}
