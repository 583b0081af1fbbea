import { NavigationRouteContext } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { use, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import { appTypes, getAppType, getIsCorvenaOrg } from '@/core/appTypes';
import { t } from '@/core/i18n/t';
import { BORDER_GRAY_2, MEROVA_TEXT_DARK_BLUE_2 } from '@/editions/colors';
import { readableOn } from '@/editions/contrast';
import { theme } from '@/editions/theme';
import { goBack } from '@/navigation/actions';
import { isStaying } from '@/navigation/stayHere';
import { Icon } from '../Icon';
import { BackArrow } from './BackArrow';
import { TopBarButton } from './TopBarIcon';
import { useTopBarTint } from './TopBarRow';

export interface BackIconProps {
  /** Called in place of going back. */
  onBackPressed?: () => unknown;
  /** What was typed on its screen is lost with it: an impatient tap that leads back there must not leave it, too. */
  isFinal?: boolean;
  /** An outlined circle. */
  isMerova?: boolean;
  /** For a bar without a background: a filled circle, or a bare chevron in PENDRIX and TUSLAN. */
  isTransparent?: boolean;
  /** The circle's fill. */
  buttonColor?: string;
  /** The glyph's style. */
  transparentBarButtonStyle?: StyleProp<TextStyle>;
  /** Drawn in place of the edition's icon. */
  backButtonIcon?: ReactNode;
  testID?: string;
}

/** A top bar's back button, in the edition's look. It does nothing while its screen cannot be left. */
export const BackIcon = observer(function BackIcon({
  onBackPressed = goBack,
  isFinal,
  backButtonIcon,
  testID = 'topBarBackIcon',
  ...look
}: BackIconProps) {
  const screen = use(NavigationRouteContext)?.key;
  return (
    <TopBarButton
      accessibilityLabel={t('TopBar:BackIconAccessibility')}
      testID={testID}
      disabled={isStaying(screen)}
      isFinal={isFinal}
      onPress={onBackPressed}
    >
      {backButtonIcon ?? <BackButtonIcon {...look} />}
    </TopBarButton>
  );
});

function BackButtonIcon({ isMerova, isTransparent, buttonColor, transparentBarButtonStyle: style }: BackIconProps) {
  const tint = useTopBarTint();
  const appType = getAppType();

  if (isMerova) {
    return (
      <View style={[styles.circle, styles.outlined, { backgroundColor: buttonColor }]}>
        <Icon isMirrored name="chevron-back" size={20} color={MEROVA_TEXT_DARK_BLUE_2} />
      </View>
    );
  }
  const isBareChevron =
    appType === appTypes.TUSLAN || (isTransparent ? appType === appTypes.PENDRIX : getIsCorvenaOrg());
  if (isBareChevron || !isTransparent) {
    if (isBareChevron) return <BackArrow size={26} color={tint} style={style} />;
    return <Icon isMirrored name="arrow-back" size={26} color={tint} style={style} />;
  }
  const fill = buttonColor ?? theme.accent;
  return (
    <View style={[styles.circle, { backgroundColor: fill }]}>
      <Icon isMirrored name="arrow-back" size={22} color={readableOn(fill)} style={style} />
    </View>
  );
}

const styles = StyleSheet.create({
  circle: { width: 40, height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
  outlined: { borderWidth: 1, borderColor: BORDER_GRAY_2 },
});
