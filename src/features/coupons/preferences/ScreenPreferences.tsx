import biceps from 'fluentui-emoji/icons/flat/flexed-biceps-default.svg';
import greenApple from 'fluentui-emoji/icons/flat/green-apple.svg';
import lipstick from 'fluentui-emoji/icons/flat/lipstick.svg';
import oldKey from 'fluentui-emoji/icons/flat/old-key.svg';
import runningShoe from 'fluentui-emoji/icons/flat/running-shoe.svg';
import shoppingBags from 'fluentui-emoji/icons/flat/shopping-bags.svg';
import spaghetti from 'fluentui-emoji/icons/flat/spaghetti.svg';
import sparkles from 'fluentui-emoji/icons/flat/sparkles.svg';
import shirt from 'fluentui-emoji/icons/flat/t-shirt.svg';
import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { theme } from '@/editions/theme';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { ScreenRoot } from '@/ui/layout/ScreenRoot';
import { TextRegular, TitleMed } from '@/ui/text/texts';
import { CrossPlatformStatusBar } from '@/ui/topBar/CrossPlatformStatusBar';
import { HeadLine } from '@/ui/topBar/HeadLine';
import { TopBar } from '@/ui/topBar/TopBar';
import { useMainColor } from '@/ui/useMainColor';
import { CategoryGrid, ErrorSection } from './CategoryGrid';
import { preferenceCategoryIds, PreferencesStoreProvider, usePreferencesStore } from './StorePreferences';

const TILES = [
  ['RESTAURANTS', spaghetti],
  ['SPORT', runningShoe],
  ['BEAUTY', lipstick],
  ['FASHION', shirt],
  ['SHOPPING', shoppingBags],
  ['GYM', biceps],
  ['HEALTH', greenApple],
  ['ESCAPE_ROOM', oldKey],
  ['ALL', sparkles],
] as const;

/** Lets the user mark up to three coupon categories. */
export function ScreenPreferences() {
  return (
    <PreferencesStoreProvider>
      <ScreenRoot testID="preferences">
        <CrossPlatformStatusBar />
        <TopBar isBack center={<HeadLine>{t('Preferences:topBar')}</HeadLine>} />
        <ScreenBody />
        <SaveButton />
      </ScreenRoot>
    </PreferencesStoreProvider>
  );
}

function ScreenBody() {
  const { selection } = usePreferencesStore();
  const categories = TILES.map(([key, picture]) => ({
    categoryId: preferenceCategoryIds[key],
    name: t(`Preferences:category.${key}`),
    picture,
  }));
  return (
    <ScrollView contentContainerStyle={styles.body}>
      <TitleMed role="heading" color={theme.text} fontSize={20}>
        {t('Preferences:title')}
      </TitleMed>
      <TextRegular isCentered color={theme.textMuted} style={styles.explanation}>
        {t('Preferences:description')}
      </TextRegular>
      <CategoryGrid categories={categories} selection={selection} />
    </ScrollView>
  );
}

const SaveButton = observer(function SaveButton() {
  const { selection, setUserPreferences } = usePreferencesStore();
  return (
    <View style={styles.footer}>
      <ErrorSection selection={selection} />
      <PendrixButton
        text={t('Preferences:button')}
        testID="savePreferences"
        backgroundColor={useMainColor()}
        isLoading={setUserPreferences.isRunning}
        onPress={setUserPreferences.run}
        style={styles.save}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  body: { paddingHorizontal: 20, paddingTop: 28, paddingBottom: 12 },
  explanation: { marginTop: 6, marginBottom: 28, marginHorizontal: 15 },
  footer: { gap: 10, paddingHorizontal: 20, paddingTop: 8, paddingBottom: 24 },
  save: { alignSelf: 'center', width: '80%' },
});
