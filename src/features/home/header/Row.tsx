import { observer } from 'mobx-react-lite';
import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { formatSteps } from '@/core/format/numbers';
import { t } from '@/core/i18n/t';
import { TEXT_WHITE } from '@/editions/colors';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { PlatformTouchable } from '@/ui/buttons/PlatformTouchable';
import { EditionPicture } from '@/ui/images/EditionPicture';
import { HamburgerIcon } from '@/ui/topBar/HamburgerIcon';
import { TOP_BAR_HEIGHT, TopBarRow } from '@/ui/topBar/TopBarRow';
import { useStoreHome } from '../store/useStoreHome';
import { FigureText, RegularText } from './texts';

/** A header's top row: the drawer button with `children` beside it, the logo, and today's steps. */
export function Row({ children }: PropsWithChildren) {
  return (
    <TopBarRow
      tintColor={TEXT_WHITE}
      start={
        <>
          <HamburgerIcon />
          {children}
        </>
      }
      center={<EditionPicture name="topBarLogo" style={styles.logo} />}
      end={<StepsToday />}
    />
  );
}

const StepsToday = observer(function StepsToday() {
  const { dailySteps = 0 } = useStoreHome();
  return (
    <PlatformTouchable
      testID="stepsToday"
      style={styles.steps}
      onPress={() => navigate(routes.STATISTICS, { isopenOnMe: true })}
    >
      <FigureText>{formatSteps(dailySteps)}</FigureText>
      <RegularText>{t('home:stepsToday')}</RegularText>
    </PlatformTouchable>
  );
});

const styles = StyleSheet.create({
  logo: { width: 112, height: 34, marginTop: 0 },
  steps: { height: TOP_BAR_HEIGHT, alignItems: 'center', justifyContent: 'center', paddingEnd: 20 },
});
