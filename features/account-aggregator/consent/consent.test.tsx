/*
 * Runs the consent page and `giveConsents` against the sandbox, and checks which accounts end up
 * in the flow's `accepted` list. `open` signs in, starts a journey and logs in to the aggregator
 * before it renders, because the page needs a client. The flow state is shared by the tests, so it
 * is ended after each of them.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { errorNames } from '../../../core/errors/QuorvelError';
import { mockNextResponse, signInAs } from '../../../sandbox/testing';
import { renderScreen } from '../../../ui/testing/renderScreen';
import { useConsentFlow } from '../journey/useConsentFlow';
import AccountAggregatorConsent from './AccountAggregatorConsent';
import { giveConsents } from './giveConsents';

/**
 * Without a `fipId`, the account belongs to no bank and the page must leave it out.
 */
const account = (digits: string, fipId?: string) => ({
  fipId,
  fipName: 'Arbor Bank',
  accType: 'SAVINGS',
  maskedAccNumber: `XXXXXX${digits}`,
  accRefNumber: `acc-${digits}`,
});
const [first, second, followed] = ['1111', '2222', '3333'].map((digits) => account(digits, 'fip-arbor'));

/** Opens the consent page for a customer who has already shared the third account. */
async function open(userLinkedAccounts: object[]) {
  await signInAs('asha');
  await useConsentFlow.getState().start();
  const { client } = useConsentFlow.getState();
  await client?.ask('loginOtp');
  await client?.ask('loginOtpVerify', { otp: '123456' });
  // Queued before the page is rendered, because the page asks for the balances as soon as it
  // opens.
  mockNextResponse({
    key: 'fiAccountBalances',
    status: 200,
    body: { accounts: [{ linkRefNumber: followed.accRefNumber }] },
  });
  renderScreen(AccountAggregatorConsent, { userLinkedAccounts }, ['AccountAggregatorLinking']);
}
afterEach(() => useConsentFlow.getState().end());

const selected = (text: string) => screen.findByText(`Selected accounts: ${text}`);

test('the app requests data only from the bank accounts that the customer has selected on the consent page', async () => {
  await open([account('0000'), first, second, followed]);
  const ticks = await screen.findAllByRole('checkbox', { checked: true });
  // Two of four remain: `0000` has no bank, and `followed` is already shared.
  expect(ticks).toHaveLength(2);
  // A function, so that the button is looked up again after each render.
  const accept = () => screen.getByRole('button', { name: 'Accept' });
  for (const tick of ticks) fireEvent.press(tick);
  expect(accept()).toBeDisabled();
  // Both accounts are deselected by now, so this press selects the second one again.
  fireEvent.press(ticks[1]);
  screen.getByText('Selected accounts: 1 of 2');
  fireEvent.press(accept());
  await screen.findByText('AccountAggregatorLinking');
  expect(useConsentFlow.getState().accepted).toEqual([second]);
});

test.each([
  ['a reference number', first],
  ['no reference number', { ...first, accRefNumber: undefined }],
])(
  'on the consent page, a deselected account with %s stays deselected after the customer has added another bank',
  async (_, left) => {
    await open([left, second]);
    fireEvent.press((await screen.findAllByRole('checkbox'))[0]);
    await selected('1 of 2');
    screen.unmount();

    const added = account('4444', 'fip-harbour');
    // Copies, so that the deselected account has to be recognised by its key and not as the same
    // object.
    const userLinkedAccounts = [{ ...left }, { ...second }, added];
    renderScreen(AccountAggregatorConsent, { userLinkedAccounts }, ['AccountAggregatorLinking']);
    // `left` is still deselected, while `second` and the added account are selected.
    await selected('2 of 3');
    fireEvent.press(screen.getByRole('button', { name: 'Accept' }));
    expect(useConsentFlow.getState().accepted).toEqual([second, added]);

    // A new consent journey selects all accounts again.
    screen.unmount();
    await open([left, second]);
    await selected('2 of 2');
  },
);

test('if the session expires while the customer shares bank accounts, the consent doesn’t count as given', async () => {
  await open([first]);
  const { client } = useConsentFlow.getState();
  if (!client) throw new Error('There is no client');
  // With one account, no further consent handle is requested, so the expired session shows up when
  // the handle is sent to the backend.
  mockNextResponse({ key: 'fipDataFetch', status: 401 });
  await expect(giveConsents(client, [first])).rejects.toMatchObject({ name: errorNames.SessionExpired });
});

test('the consent page for sharing bank accounts doesn’t list accounts that the customer already shares', async () => {
  await open([followed]);
  await screen.findByText('There are no accounts to choose from. Please add a bank account.');
  expect(screen.getByRole('button', { name: 'Accept' })).toBeDisabled();
});
