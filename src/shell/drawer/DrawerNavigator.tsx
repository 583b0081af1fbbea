import { useDrawerStatus } from '@react-navigation/drawer';
import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { type ComponentType, Fragment, startTransition, useCallback, useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { sumOf } from '@/core/math';
import { byEdition } from '@/editions/byEdition';
import { ModalOrganizationContactInfo } from '@/features/help/contact/ModalOrganizationContactInfo';
import { ModalVerifyEmailUI } from '@/features/profile/verifyEmail/ModalVerifyEmailUI';
import { closeDrawer } from '@/navigation/actions';
import { useLatest } from '@/navigation/focus';
import { expectSecondTap, forgetTouch, guardTouchedPlace } from '@/navigation/secondTap';
import { appState } from '@/platform/appState';
import { backKey } from '@/platform/backKey';
import { Popups } from '@/ui/overlay/Popups';
import { whenHomeRests } from '../navigators/whenHomeRests';
import { Divider, GradientLine, LineWithColor } from './dividers';
import { DrawerItem } from './DrawerItem';
import { CorvenaLogo, GenericFooter, TuslanFooter } from './footers';
import { CorvenaOrgHeader } from './headers/CorvenaOrgHeader';
import { GenericHeader } from './headers/GenericHeader';
import { MerovaHeader } from './headers/MerovaHeader';
import { TuslanHeader } from './headers/TuslanHeader';
import { ModalLogOut } from './ModalLogOut';
import { getDrawerSections } from './rows/sections';
import { StoreDrawerNavigatorProvider, useStoreDrawerNavigator } from './StoreDrawerNavigator';

interface EditionDrawer {
  Header: ComponentType;
  Line: ComponentType;
  /** Follows the rows, and scrolls with them. */
  Footer?: ComponentType;
  /** Stays in view under the rows. */
  FixedFooter?: ComponentType;
}

const { Header, Line, Footer, FixedFooter } = byEdition<EditionDrawer>({
  default: { Header: GenericHeader, Line: Divider, Footer: GenericFooter },
  MEROVA: { Header: MerovaHeader, Line: Divider },
  TUSLAN: { Header: TuslanHeader, Line: GradientLine, Footer: TuslanFooter },
  CORVENA_ORG: { Header: CorvenaOrgHeader, Line: LineWithColor, FixedFooter: CorvenaLogo },
});

const Menu = observer(function Menu() {
  const drawer = useStoreDrawerNavigator();
  const shownSections = getDrawerSections()
    .map((rows, key) => ({ key, rows: rows.filter((row) => !row.isShown || row.isShown(drawer)) }))
    .filter(({ rows }) => rows.length > 0);

  // An answer may bring a row while a tap is on its way to another.
  const isOpen = useLatest(useDrawerStatus() === 'open');
  const rowCount = sumOf(shownSections, ({ rows }) => rows.length);
  useEffect(
    () => () => {
      if (isOpen.current) expectSecondTap();
    },
    [isOpen, rowCount],
  );

  return (
    <>
      <Header />
      <ScrollView contentContainerStyle={styles.rows}>
        {shownSections.map(({ key, rows }, index) => (
          <Fragment key={key}>
            {index > 0 && <Line />}
            {rows.map((row) => (
              <DrawerItem key={row.id} row={row} />
            ))}
          </Fragment>
        ))}
        {Footer && <Footer />}
      </ScrollView>
      {FixedFooter && <FixedFooter />}
    </>
  );
});

/** The open drawer is asked before the screen behind it. */
function useBackToClose(isOpen: boolean) {
  const listen = useCallback(() => {
    if (!isOpen) return undefined;
    return backKey.subscribe(() => {
      forgetTouch();
      closeDrawer();
      return true;
    });
  }, [isOpen]);
  useFocusEffect(listen);
}

const Drawer = observer(function Drawer() {
  const { verification, onOpened } = useStoreDrawerNavigator();
  const { isModalVerifyOpen, closeModal } = verification;
  const isOpen = useDrawerStatus() === 'open';
  const [isDrawn, setIsDrawn] = useState(false);
  if (isOpen && !isDrawn) setIsDrawn(true);
  useEffect(() => {
    if (!isOpen) return undefined;
    void onOpened();
    return appState.subscribe((state) => void (state === 'active' && onOpened()));
  }, [isOpen, onOpened]);
  useBackToClose(isOpen);
  // An impatient tap on the menu's button must not close the drawer again, nor one beside the drawer press what lay there.
  useEffect(() => {
    if (!isOpen) return undefined;
    guardTouchedPlace();
    return guardTouchedPlace;
  }, [isOpen]);
  useEffect(() => whenHomeRests(() => startTransition(() => setIsDrawn(true))), []);

  return (
    <View testID="drawer" style={styles.root}>
      {isDrawn && <Menu />}
      <Popups>
        <ModalLogOut />
        <ModalOrganizationContactInfo />
        <ModalVerifyEmailUI isVisible={isModalVerifyOpen} onClose={closeModal} />
      </Popups>
    </View>
  );
});

/** What the side drawer shows. It is mounted with the tabs and stays mounted while the drawer is closed. */
export function DrawerNavigator() {
  return (
    <StoreDrawerNavigatorProvider>
      <Drawer />
    </StoreDrawerNavigatorProvider>
  );
}

const styles = StyleSheet.create({
  root: { flex: 1 },
  rows: { flexGrow: 1, paddingVertical: 10 },
});
