/*
 * Runs both summary pages against the sandbox backend, from opening the page to the screen that
 * follows. The tests share module-level records such as `FD_OFFER_DATA`, so each one signs in and
 * fills in what it needs before it renders.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { mockNextResponse, requests, signInAs } from '../../../sandbox/testing';
import { creditOffer } from '../../../shared/decision/offer/CreditOffer';
import { FD_OFFER_DATA } from '../../../shared/decision/offer/FD_OFFER_DATA';
import { renderScreen } from '../../../ui/testing/renderScreen';
import FdSummary from './FdSummary';
import LiteFdSummary from './LiteFdSummary';

/**
 * Screens that the pages can move to. The tests recognise the one that opened by its name as text.
 */
const others = ['LiteDirectOffer', 'FDSelection', 'ErrorScreen', 'FDCreation'];

/**
 * Signs in and fills the record as if an amount had been chosen: 20,000 with a multiplier of 1.1
 * gives the limit of 22,000. `chosen` is assigned last, so a test can override any of these
 * values.
 */
async function chooseAmount(chosen: object = {}) {
  const { customerNo } = await signInAs('uma');
  const offer = { offerId: `o-${customerNo}`, fdAmount: 20_000, creditLimit: 22_000, multiplier: 1.1 };
  Object.assign(
    FD_OFFER_DATA,
    offer,
    { interestRate: 6.5, tenureYears: 1, product: 'QVL', tenantId: 7 },
    chosen,
  );
}

test('when the summary of a fixed deposit opens, the app sends the chosen amount to the backend', async () => {
  // Starts with a wrong limit of 1, so that 22,000 at the end proves that the record was updated
  // along the way.
  await chooseAmount({ creditLimit: 1 });
  renderScreen(LiteFdSummary, undefined, others);
  await screen.findByText('LiteDirectOffer');
  // Comparing the whole array also checks that the confirmation was sent exactly once.
  expect(requests('confirmFd')).toEqual([
    expect.objectContaining({
      headers: expect.objectContaining({ 'product-code': 'QVL', 'tenant-id': '7' }),
    }),
  ]);
  expect(FD_OFFER_DATA.creditLimit).toBe(22_000);
});

test.each([
  ['no response', { status: 0 }],
  ['an empty response', { status: 200, body: {} }],
])(
  'if the request to confirm a fixed deposit gets %s, the applicant sees the summary and can confirm again',
  async (_, answer) => {
    await chooseAmount();
    mockNextResponse({ key: 'confirmFd', ...answer });
    renderScreen(LiteFdSummary, undefined, others);
    // The summary becomes visible only once the confirmation has failed, so finding this text
    // proves the failure was noticed.
    await screen.findByText('Plastic');
    fireEvent.press(screen.getByText('Want METAL?'));
    fireEvent.press(await screen.findByRole('button', { name: 'Got it' }));
    // The prepared answer was used up by the first request, so this second confirmation succeeds.
    fireEvent.press(screen.getByRole('button', { name: 'Proceed' }));
    await screen.findByText('LiteDirectOffer');
  },
);

test('if the backend refuses a customer’s fixed deposit, the error page opens', async () => {
  await chooseAmount({ fdAmount: 100 });
  renderScreen(LiteFdSummary, undefined, others);
  await screen.findByText('ErrorScreen');
  // Removes the first page, so that its texts can't satisfy the queries for the second one.
  screen.unmount();

  await chooseAmount({ fdAmount: null });
  renderScreen(LiteFdSummary, undefined, others);
  await screen.findByText('FDSelection');
  // The one request belongs to the amount of 100. With null, the page is left for `FDSelection`
  // before anything is sent.
  expect(requests('confirmFd')).toHaveLength(1);
});

test('if the applicant’s payment for a fixed deposit has failed, the deposit’s summary page shows a message about it', async () => {
  await signInAs('uma');
  await creditOffer.fetch();
  creditOffer.updateData((offer) => ({ ...offer, fdInterestRate: null }));
  // Of the twelve digits, the page may show just the last four, as the masked text below checks.
  GLOBAL_DATA.fdBankDetails[0] = { accountNumber: 123456789012 };
  GLOBAL_DATA.shortCode = 'MC';
  const { pressBack } = renderScreen(FdSummary, { failed: true }, others);
  screen.getByText(/^Your last payment was not completed/);
  screen.getByText('********9012');
  screen.getByText('Metal');
  // The interest rate is unknown, so no amount at maturity is shown.
  expect(screen.queryByText(/maturity/)).toBeNull();
  expect(pressBack()).toBe(true);
  await waitFor(() => screen.getByText('FDCreation'));
});
