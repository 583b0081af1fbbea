/*
 * Counts the pressable elements for a user who isn't logged in: login and registration in Hebrew,
 * login alone in English.
 */
import { render, screen } from '@testing-library/react-native';
import { setUpApp } from '@test/setUpApp';
import { ClientLinks } from './clientPieces';

test.each([
  ['he', 2],
  ['en', 1],
] as const)(
  'a client’s screen offers a sign-up without the organisation only in Israel (%s)',
  async (language, links) => {
    setUpApp({ user: 'none', language });
    await render(<ClientLinks orgLoginInfo={{ organizationCode: '2009' }} />);
    expect(screen.getAllByRole(/button|link/)).toHaveLength(links);
  },
);
