/*
 * Renders the home's carousels with a single list, presses its show-all button and checks the
 * route and the params it leads to. Navigation is mocked, so no screen opens.
 */
import { NavigationContainer } from '@react-navigation/native';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { navigate } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { setUpApp } from '@test/setUpApp';
import { Carousels } from './Carousels';

jest.mock('@/navigation/actions');

test('show-all opens the store on the carousel’s category, titled without the colon', async () => {
  setUpApp({ edition: 'TUSLAN' });
  // The name given under 9 must come back as `categoryName`, beside that same id.
  await render(
    <NavigationContainer>
      <Carousels lists={{ whatsNewCarousel: [{ couponTypeId: 1 }] }} carouselNamesById={{ 9: 'Fresh' }} />
    </NavigationContainer>,
  );
  await fireEvent.press(screen.getByTestId('carouselShowAll'));
  expect(navigate).toHaveBeenCalledWith(routes.FIND_COUPONS_NEW, {
    categoryId: 9,
    categoryName: 'Fresh',
    origin: 7,
    isFromShowAll: true,
  });
});
