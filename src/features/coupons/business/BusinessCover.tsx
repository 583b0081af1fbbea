import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { Icon } from '@/ui/Icon';
import { ImageWithCache } from '@/ui/images/ImageWithCache';
import type { Business } from '../catalogue/contract';

const DEFAULT_PICTURE_HEIGHT = 190;
const LOGO_SIZE = 80;

interface Props {
  business: Business;
  /** Makes the logo a button. */
  onPressBusinessInfo?: () => unknown;
}

/** A business's large picture, with its square logo over the lower edge. */
export function BusinessCover({ business, onPressBusinessInfo }: Props) {
  const logo = <ImageWithCache uri={business.image_url} style={styles.logo} />;
  return (
    <View style={styles.cover}>
      <View style={[styles.picture, { height: business.biz_pic_url_height || DEFAULT_PICTURE_HEIGHT }]}>
        <ImageWithCache uri={business.biz_pic_url} style={StyleSheet.absoluteFill} />
      </View>
      {onPressBusinessInfo ? (
        <PlatformTouchable
          accessibilityLabel={t('businessInfo:title')}
          testID="businessLogo"
          onPress={onPressBusinessInfo}
          style={styles.square}
        >
          {logo}
          <View style={styles.hint}>
            <Icon name="information-circle" size={24} color={theme.accentText} />
          </View>
        </PlatformTouchable>
      ) : (
        <View style={styles.square}>{logo}</View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  cover: { paddingBottom: 10, backgroundColor: theme.surface },
  picture: { backgroundColor: theme.tint },
  square: {
    alignSelf: 'center',
    width: LOGO_SIZE,
    height: LOGO_SIZE,
    marginTop: -LOGO_SIZE / 2,
    padding: 5,
    borderRadius: 16,
    backgroundColor: theme.surface,
    boxShadow: theme.shadow.raised,
  },
  logo: { flex: 1, borderRadius: 12 },
  hint: { position: 'absolute', bottom: -6, end: -8, borderRadius: 14, backgroundColor: theme.surface },
});
