import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { t } from '@/core/i18n/t';
import { BLACK_TEXT } from '@/editions/colors';
import { navigateToMore } from '@/navigation/shortcuts';
import { isIos } from '@/platform/device';
import { Logo } from '../images/Logo';
import { BackIcon } from './BackIcon';
import { headerLook } from './headerLook';
import { HeadLine } from './HeadLine';
import { QuestionsIcon } from './HelpIcon';
import { TopBarIcon } from './TopBarIcon';
import { TopBarRow } from './TopBarRow';

/** The `headerMode` in which `title` is a business's name, shown as the heading of its offers. */
export const HEADER_MODE_COUPON_TYPES = 'HEADER_MODE_COUPON_TYPES';

interface Props {
  title?: string;
  headerMode?: typeof HEADER_MODE_COUPON_TYPES;
  isShowBackButton?: boolean;
  isShowSettingsButton?: boolean;
  isShowHelp?: boolean;
  /** The edition's logo in place of the title. */
  isShowPendrixLogo?: boolean;
  hideShadow?: boolean;
  /** At the bar's end. */
  leftElement?: ReactNode;
}

/** A plain header in the platform's manner: the title beside the back button on Android, centred on iOS. */
export function ScreenHeader({
  title,
  headerMode,
  isShowBackButton,
  isShowSettingsButton,
  isShowHelp,
  isShowPendrixLogo,
  hideShadow,
  leftElement,
}: Props) {
  const platform = isIos() ? iosStyles : androidStyles;
  const heading = headerMode === HEADER_MODE_COUPON_TYPES ? t('navigation:header.title', { name: title }) : title;
  return (
    <TopBarRow
      start={isShowBackButton && <BackIcon />}
      center={
        isShowPendrixLogo ? (
          <Logo height={30} />
        ) : (
          <HeadLine style={[headerLook.title, platform.title]}>{heading}</HeadLine>
        )
      }
      end={
        <>
          {leftElement}
          {isShowHelp && <QuestionsIcon />}
          {isShowSettingsButton && (
            <TopBarIcon iconName="settings-sharp" accessibilityLabel={t('topBar:settings')} onPress={navigateToMore} />
          )}
        </>
      }
      layout={isIos() || isShowPendrixLogo ? 'centered' : 'fill'}
      tintColor={BLACK_TEXT}
      style={[headerLook.bar, !hideShadow && headerLook.shadow, platform.bar]}
    />
  );
}

const androidStyles = StyleSheet.create({ bar: { height: 56 }, title: { alignSelf: 'flex-start' } });
const iosStyles = StyleSheet.create({ bar: { height: 44 }, title: { fontSize: 17 } });
