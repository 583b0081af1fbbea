import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { TEXT_WHITE, TUSLAN_DARK_BLUE } from '@/editions/colors';
import { withOpacity } from '@/editions/contrast';
import { theme } from '@/editions/theme';
import { Icon } from '@/ui/Icon';
import { TitleReg } from '@/ui/text/texts';

/** A tick in the corner of a completed item's picture. */
export function ReadMark({ isBig }: { isBig: boolean }) {
  const size = isBig ? 26 : 20;
  return (
    <View testID="readMark" style={[styles.mark, { width: size, height: size }]}>
      <Icon name="checkmark" size={size - 8} color={TEXT_WHITE} />
    </View>
  );
}

/** A strip across the bottom of a completed item's picture. */
export function TuslanReadIcon() {
  return (
    <View testID="readMark" style={styles.strip}>
      <Icon name="checkmark-circle-outline" size={20} color={TEXT_WHITE} />
      <TitleReg fontSize={14} color={TEXT_WHITE}>
        {t('articles:readIconTuslan.text')}
      </TitleReg>
    </View>
  );
}

const styles = StyleSheet.create({
  mark: {
    position: 'absolute',
    bottom: '4%',
    end: '5%',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 13,
    backgroundColor: theme.success,
    boxShadow: `0 0 0 2px ${TEXT_WHITE}`,
  },
  strip: {
    height: 32,
    marginTop: 'auto',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    backgroundColor: withOpacity(TUSLAN_DARK_BLUE, 0.75),
  },
});
