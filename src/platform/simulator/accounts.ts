import { showSystemDialog } from './systemDialog';

const ACCOUNTS = [
  { id: 'member', button: 'Demo member', givenName: null },
  { id: 'newcomer', button: 'New account', givenName: 'Robin' },
];

/** Stands in for a vendor's sign-in sheet. Resolves to nothing when it is cancelled. */
export async function chooseAccount(vendor: 'Facebook' | 'Apple') {
  const answer = await showSystemDialog({
    title: `Sign in with ${vendor}`,
    message: 'Choose an account.',
    buttons: [...ACCOUNTS.map(({ button }) => button), 'Cancel'],
    isDismissible: true,
  });
  const account = answer === null ? undefined : ACCOUNTS[answer];
  return account && { token: `simulated-${vendor.toLowerCase()}-${account.id}`, givenName: account.givenName };
}
