import type { StyleProp, ViewStyle } from 'react-native';
import logo from '@/resources/pictures/brands/halvren/client-logo.svg';
import { ServedPicture } from '../served/ServedPicture';

/** The logo of the client whose members Halvren is for, on the edition's dark grounds. */
export function HalvrenClientLogo({ style }: { style?: StyleProp<ViewStyle> }) {
  return <ServedPicture name="halvrenClientLogo" standIn={logo} accessibilityLabel="Braddel" style={style} />;
}
