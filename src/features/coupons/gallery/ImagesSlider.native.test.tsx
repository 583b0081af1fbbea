/*
 * Checks what ImagesSlider tells a screen reader on a native platform: the picture's position is
 * announced, and the pager's own label is not found.
 */
import { render, screen } from '@testing-library/react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { t } from '@/core/i18n/t';
import { isIos } from '@/platform/device';
import { ImagesSlider } from './ImagesSlider';

test('a screen reader on a phone hears which picture it is on', async () => {
  await render(
    <GestureHandlerRootView>
      <ImagesSlider
        couponImages={['https://files.example.com/1.jpg', 'https://files.example.com/2.jpg']}
        activeSlide={1}
        onSlideChange={() => {}}
        accessibilityLabel="Pictures"
      />
    </GestureHandlerRootView>,
  );
  // Slides count from 0 and positions from 1, so activeSlide 1 is picture 2 of 2.
  const name = t('couponImageScreen:topBar', { numberOfImages: 2, imagePosition: 2 });
  // Android's reader stops at whatever has a name of its own.
  expect(screen.getByLabelText(name).props.accessible).toBe(isIos());
  expect(screen.queryByLabelText('Pictures')).toBeNull();
});
