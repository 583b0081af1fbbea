/*
 * Draws the top of the Tuslan drawer: the close arrow, a greeting with the user's name beside it,
 * and the gradient line below. The name decides which greeting is used.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { TUSLAN_DARK_BLUE_1 } from '@/editions/colors';
import { theme } from '@/editions/theme';
import { TextMedTuslan } from '@/ui/text/texts';
import { GradientLine } from '../dividers';
import { look } from '../look';
import { CloseArrow } from './CloseArrow';

/** A greeting over a line in the edition's gradient. */
export const TuslanHeader = observer(function TuslanHeader() {
  const { name } = useRootStore().userInfoStore;
  // Without a name another text is chosen, one that can stand alone, since the second text is then
  // empty.
  return (
    <>
      <View style={styles.header}>
        <CloseArrow name="chevron-forward" color={TUSLAN_DARK_BLUE_1} />
        <View style={styles.greeting}>
          <TextMedTuslan color={TUSLAN_DARK_BLUE_1}>
            {t(name ? 'DrawerNavigatorTuslan:header.title' : 'HomeTuslan:greeting.noName')}
          </TextMedTuslan>
          <TextMedTuslan color={TUSLAN_DARK_BLUE_1} fontSize={20} numberOfLines={1} style={styles.name}>
            {name}
          </TextMedTuslan>
        </View>
      </View>
      <GradientLine />
    </>
  );
});

/**
 * The two texts differ in size, so they are aligned on their baseline. The name may shrink, so a
 * long one is cut to its single line.
 */
const styles = StyleSheet.create({
  header: { gap: 12, paddingHorizontal: look.inset, paddingVertical: 12 },
  greeting: { flexDirection: 'row', alignItems: 'baseline', gap: 5 },
  name: { flexShrink: 1, fontFamily: theme.fonts.bold },
});
