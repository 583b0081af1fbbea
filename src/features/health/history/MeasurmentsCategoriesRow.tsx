import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { theme } from '@/editions/theme';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { CommonImage } from '@/ui/images/CommonImage';
import { TitleMedMerova } from '@/ui/text/texts';
import { cardIcons } from '../cards/cardIcons';
import { categoryLooks } from './categoryLooks';
import { categories } from './contract';
import { useHistoryMerovaStore } from './StoreHistoryMerova';

const { NUTRATION, INTENSE_ACTIVITY, STEPS, WATER, BMI, ARTICLES, SLEEP } = categories;
const ORDER = [NUTRATION, INTENSE_ACTIVITY, STEPS, WATER, BMI, ARTICLES, SLEEP];

/** A button for each measurement, over the name of the chosen one. Minors have no BMI. */
export const MeasurmentsCategoriesRow = observer(function MeasurmentsCategoriesRow() {
  const { chosenMeasurementType, onFilterChanged } = useHistoryMerovaStore();
  const { isUnderage } = useRootStore().userInfoStore;

  return (
    <View style={styles.root}>
      <View role="tablist" style={styles.row}>
        {ORDER.filter((category) => category !== BMI || !isUnderage).map((category) => {
          const { card } = categoryLooks[category];
          const isChosen = category === chosenMeasurementType;
          return (
            <PlatformTouchable
              key={category}
              role="tab"
              aria-selected={isChosen}
              aria-label={t(`MerovaHistory:category.${card}`)}
              testID={`historyCategory-${category}`}
              onPress={() => onFilterChanged(category)}
              style={[styles.button, isChosen && styles.chosen]}
            >
              <View style={!isChosen && styles.grey}>
                <CommonImage source={cardIcons[card]} width={28} height={28} />
              </View>
            </PlatformTouchable>
          );
        })}
      </View>
      <TitleMedMerova fontSize={14}>
        {t(`MerovaHistory:category.${categoryLooks[chosenMeasurementType].card}`)}
      </TitleMedMerova>
    </View>
  );
});

const styles = StyleSheet.create({
  root: {
    zIndex: 1,
    gap: 6,
    paddingTop: 4,
    paddingBottom: 10,
    backgroundColor: theme.surface,
    borderBottomWidth: 1,
    borderColor: theme.border,
  },
  row: { flexDirection: 'row', justifyContent: 'space-evenly', paddingHorizontal: 6 },
  button: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    borderWidth: 2,
    borderColor: 'transparent',
    backgroundColor: theme.background,
  },
  chosen: { borderColor: theme.accentText, backgroundColor: theme.tint },
  // iOS has no grey filter; there the picture only fades.
  grey: { filter: 'grayscale(1)', opacity: 0.6 },
});
