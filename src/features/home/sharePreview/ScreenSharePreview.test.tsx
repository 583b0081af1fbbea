/*
 * Checks which component draws each picture in the area that is captured for sharing. Every case
 * renders the screen, gathers the elements that have a source and splits them by whether
 * expo-image draws them.
 */
import { screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { renderPopup } from '@test/renderPopup';
import { setUpApp } from '@test/setUpApp';
import { ScreenSharePreview } from './ScreenSharePreview';

const shareImage = { mime: 'image/jpeg', data: 'AAAA' };
const PHOTO = 'data:image/jpeg;base64,AAAA';

// Each row holds the case's name, the edition, the route's parameters and the one address expected
// outside expo-image.
test.each([
  ['the photo of a weekly goal', 'MEROVA', { storeToUse: { shareImage } }, PHOTO],
  ['the photo of a race', 'HALVREN', { storeToUse: { shareImage }, isRace: true }, PHOTO],
  [
    'the operator’s picture',
    'MEROVA',
    { storeToUse: { isShareDefaultImage: true } },
    'https://content.example/Merova/weekly_goal_share_arb.png',
  ],
] as const)('Android can capture %s', async (_name, edition, params, address) => {
  setUpApp({ edition, settings: { CONTENT_URL: 'https://content.example/' } });
  await renderPopup(<ScreenSharePreview {...({ params } as ComponentProps<typeof ScreenSharePreview>)} />);
  const pictures = screen.getByTestId('imageToShare').queryAll(({ props }) => props['source'] !== undefined);
  // A source may be one object or a list of them, so both are flattened to plain addresses.
  const drawnBy = (isExpo: boolean) =>
    pictures
      .filter(({ type }) => type.includes('ExpoImage') === isExpo)
      .flatMap(({ props }) => [props['source']].flat().map(({ uri }: { uri: string }) => uri));
  // An exact match: the picture must be there, once, and with no other beside it.
  expect(drawnBy(false)).toEqual([address]);
  // Only drawings: expo-image puts pictures made of pixels where Android cannot copy them from.
  expect(drawnBy(true).filter((uri) => !uri.endsWith('.svg'))).toEqual([]);
});
