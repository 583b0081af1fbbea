/*
 * Shows the user's present company in a field that leads to the choice of another. That screen is
 * opened without a list, so it loads the companies itself. A choice made there restarts the app,
 * which is why no result is taken back here.
 */
import officeBuilding from 'fluentui-emoji/icons/flat/office-building.svg';
import runningShoe from 'fluentui-emoji/icons/flat/running-shoe.svg';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/t';
import { useRootStore } from '@/core/rootStore';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { Illustration } from '@/ui/images/Illustration';
import { ScreenRoot } from '@/ui/layout/ScreenRoot';
import { HeadLine } from '@/ui/topBar/HeadLine';
import { TopBar } from '@/ui/topBar/TopBar';
import { CompanyFieldView } from './CompanyFieldView';

/** Shows the company that the user trains with, and leads to the choice of another. */
export const TrainerDetailsScreen = observer(function TrainerDetailsScreen() {
  // The name is used only together with an id: with a null `segmentId` the field gets undefined,
  // even if `segmentName` still holds text.
  const { segmentId, segmentName } = useRootStore().userInfoStore;
  return (
    <ScreenRoot>
      <TopBar isBack center={<HeadLine>{t('Drawer:trainerDetails.title')}</HeadLine>} />
      <View style={styles.picture}>
        <Illustration pictures={[officeBuilding, runningShoe]} size={140} />
      </View>
      <CompanyFieldView
        companyName={segmentId ? segmentName : undefined}
        onPressCompanyText={() => navigate(routes.CHOOSE_COMPANY)}
      />
    </ScreenRoot>
  );
});

const styles = StyleSheet.create({
  picture: { alignItems: 'center', paddingTop: 32 },
});
