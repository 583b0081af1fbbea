/*
 * Draws the row of tab buttons for the current edition and user. On each render getTabButtons
 * gives the list in its order; the entry for the features menu becomes a MenuButton, and every
 * other entry a Button whose tap goes through pressTabButton. As an observer it redraws when an
 * observable it reads from the user's store, directly or through getTabButtons, changes. With
 * selectedTab undefined no Button is active.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { useRootStore } from '@/core/rootStore';
import { byEdition } from '@/editions/byEdition';
import { withOpacity } from '@/editions/contrast';
import { theme } from '@/editions/theme';
import { TAB_BAR_HEIGHT } from '@/ui/layout/tabBarHeight';
import { MenuButton } from '../featuresMenu/MenuButton';
import { Button } from './Button';
import { pressTabButton } from './pressTabButton';
import { getTabButtons } from './tabButtons';

/** The bottom tab bar of every edition. */
export const TabBarTop = observer(function TabBarTop({ selectedTab }: { selectedTab: string | undefined }) {
  const rootStore = useRootStore();
  const { userInfoStore } = rootStore;

  return (
    <View style={styles.bar}>
      <View
        role="navigation"
        testID="tabBar"
        style={[styles.row, userInfoStore.segmentFeatures?.isGlobalSegment && styles.globalRow]}
      >
        {getTabButtons(userInfoStore).map((button) =>
          button.opens === 'featuresMenu' ? (
            <MenuButton key={button.opens} button={button} />
          ) : (
            <Button
              key={button.opens}
              button={button}
              isActive={button.opens === selectedTab}
              onPress={() => pressTabButton(button, rootStore)}
            />
          ),
        )}
      </View>
    </View>
  );
});

/**
 * globalRow comes after row in the style list, so in the default edition a global segment gets 20
 * at the start and 15 at the end instead of 0. The empty entries leave the named editions with the
 * padding of row.
 */
const styles = StyleSheet.create({
  bar: {
    backgroundColor: theme.surface,
    ...byEdition<ViewStyle>({
      default: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: theme.border },
      TUSLAN: { boxShadow: `0 -2px 8px ${withOpacity(theme.text, 0.14)}` },
      CORVENA_ORG: { boxShadow: `0 -2px 8px ${withOpacity(theme.text, 0.08)}` },
    }),
  },
  row: {
    flexDirection: 'row',
    height: TAB_BAR_HEIGHT,
    paddingHorizontal: byEdition({ default: 0, CORVENA_ORG: 5 }),
  },
  globalRow: byEdition<ViewStyle>({
    default: { paddingStart: 20, paddingEnd: 15 },
    MEROVA: {},
    TUSLAN: {},
    CORVENA_ORG: {},
  }),
});
