/*
 * Renders a note with one link inside and looks at what shares the link's line.
 */
import { render, screen } from '@testing-library/react-native';
import { ErrorLink, ErrorNote } from './ErrorNote';

test('a refusal’s link is a part of its line for screen readers, which press it where its letters stand', async () => {
  await render(
    <ErrorNote text="That did not work">
      <ErrorLink text="Write to us" onPress={() => {}} />
    </ErrorNote>,
  );
  const link = screen.getByRole('link');
  // The one other piece is the `LINK_END` that `ErrorNote` puts after its children; without it the
  // link would be alone in its line.
  expect(link.parent!.children.filter((piece) => piece !== link)).toHaveLength(1);
});
