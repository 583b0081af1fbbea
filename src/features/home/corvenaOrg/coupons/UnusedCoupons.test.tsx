import { NavigationContainer } from '@react-navigation/native';
import { fireEvent, screen } from '@testing-library/react-native';
import { quietHome } from '@test/quietHome';
import { renderPopup } from '@test/renderPopup';
import { setUpApp } from '@test/setUpApp';
import { couponPopups } from '../../activeCoupons/couponPopups';
import { HomePopups } from '../../popups/HomePopups';
import { UnusedCoupons } from './UnusedCoupons';

test('a coupon shows the end and the ready-made warning that this home is sent', async () => {
  const { rootStore, server } = setUpApp({ edition: 'CORVENA_ORG' });
  const own = { endAtISOstring: undefined, endAt: '2026-07-02T12:00:00Z', couponWarning: 'Weekdays only' };
  server.amend('screens/homeCorvenaOrg/getData', ({ home }) =>
    home.activeCouponsArray?.forEach((coupon) => Object.assign(coupon, own)),
  );
  await rootStore.homeCorvenaOrgStore.getScreenData();
  await renderPopup(
    <NavigationContainer>
      <UnusedCoupons />
      <HomePopups {...quietHome} popups={couponPopups} />
    </NavigationContainer>,
  );
  expect(screen.getByTestId('CarouselItem-unused-1')).toHaveTextContent(/02\.07\.26/);

  await fireEvent.press(screen.getByTestId('CarouselItem-unused-1'));
  expect(screen.getByText('Weekdays only')).toBeTruthy();
});
