import { fireEvent, screen } from '@testing-library/react-native';
import { I18nManager, Text } from 'react-native';

jest.useFakeTimers();
// Read as the app's modules load.
I18nManager.isRTL = true;
const { createRootStore } = require('@/shell/RootStore') as typeof import('@/shell/RootStore');
const { renderPopup } = require('@test/renderPopup') as typeof import('@test/renderPopup');
const { CouponsCarousel } = require('./CouponsCarousel') as typeof import('./CouponsCarousel');

const PHONE = 390;
const ROW = 1200;

test('right to left, the cards out of sight are drawn once the user moves the row, and not when the phone does', async () => {
  createRootStore();
  const items = Array.from({ length: 12 }, (_, couponTypeId) => ({ couponTypeId, businessId: 1 }));
  await renderPopup(<CouponsCarousel items={items} renderCard={() => <Text>Coupon</Text>} />);
  const [row] = screen.container.queryAll(({ type }) => type === 'RCTScrollView');
  const scrollTo = (x: number) =>
    fireEvent.scroll(row!, {
      nativeEvent: {
        contentOffset: { x, y: 0 },
        contentSize: { width: ROW, height: 200 },
        layoutMeasurement: { width: PHONE, height: 200 },
      },
    });

  await scrollTo(ROW - PHONE);
  expect(screen.getAllByText('Coupon')).toHaveLength(5);
  await scrollTo(ROW - PHONE - 40);
  expect(screen.getAllByText('Coupon')).toHaveLength(12);
});
