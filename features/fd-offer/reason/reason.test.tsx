/*
 * Tests the three pages that are wrapped in `forReason`, from the route parameters to the page
 * that opens next. Most tests go through `open`, which signs in, sets the offer and renders the
 * page. They recognise the next page by its route name, which is shown as text, and check with
 * `requests` whether a price was requested.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { mockNextResponse, requests, signInAs } from '../../../sandbox/testing';
import { FD_OFFER_DATA } from '../../../shared/decision/offer/FD_OFFER_DATA';
import { renderScreen } from '../../../ui/testing/renderScreen';
import SecuredOffer from '../longForm/SecuredOffer';
import LiteDirectReason from './LiteDirectReason';
import LiteNeedMoreInfo from './LiteNeedMoreInfo';

/**
 * Route names that the tested pages can lead to. A new target has to be added here before a test
 * can wait for its name.
 */
const others = ['ErrorScreen', 'FDSelection', 'AddressSelect', 'LiteDirectReason'];
const reason = 'metalDeclined';

/**
 * Without `params`, the page opens as if no reason had been given.
 */
async function open(name: string, Page: Parameters<typeof renderScreen>[0], params?: object) {
  const { customerNo } = await signInAs(name);
  // Has to follow the sign-in, because the ID is built from the customer number.
  FD_OFFER_DATA.offerId = `o-${customerNo}`;
  return renderScreen(Page, params, others);
}

// Both 0 and a missing rate must lead to the default of 6.5, so the page never advertises 0%
// interest.
test.each([
  [7.25, 'Earn 7.25% interest on FD'],
  [0, 'Earn 6.5% interest on FD'],
  [undefined, 'Earn 6.5% interest on FD'],
])('if the interest rate of the fixed deposit is %p, the page shows "%s"', async (interestRate, fact) => {
  // `open` isn't used here, because it renders straight after the sign-in and leaves no moment to
  // prepare the response.
  await signInAs('uma');
  FD_OFFER_DATA.offerId = 'o-1';
  // Must come before `renderScreen`, since the page sends this request as soon as it opens.
  mockNextResponse({ key: 'calculateFd', status: 200, body: { interestRate } });
  renderScreen(LiteDirectReason, { reason: 'metalNonServiceable' }, others);
  await screen.findByText(fact);
  screen.getByText(/^Based on your location/);
});

test.each([
  ['LiteDirectReason', LiteDirectReason],
  ['SecuredOffer', SecuredOffer],
  ['LiteNeedMoreInfo', LiteNeedMoreInfo],
])(
  'the page %s opens the error page if the reason why the applicant needs a fixed deposit is missing',
  async (_, Page) => {
    await open('uma', Page);
    await screen.findByText('ErrorScreen');
    // Shows that the check of the reason comes before the page is rendered; a rendered
    // `LiteDirectReason` would have requested a price.
    expect(requests('calculateFd')).toEqual([]);
  },
);

// The empty string passes `forReason`, which stops only undefined. The button then replaces it
// with "metalDeclined".
test('if the parameter `reason` of the page `LiteNeedMoreInfo` is an empty string, the button "Create FD" still opens the next page', async () => {
  const { navigation } = await open('uma', LiteNeedMoreInfo, { reason: '' });
  fireEvent.press(screen.getByRole('button', { name: /Create FD/ }));
  await screen.findByText('LiteDirectReason');
  expect(navigation.isFocused()).toBe(false);
});

describe('the long page that explains why the applicant needs a fixed deposit', () => {
  // The heading and the note change independently: only "B" has another heading, and only the
  // missing cohort has another note.
  test.each([
    [undefined, 'Your first credit card?', /Join the family$/],
    ['X', 'Your first credit card?', /build their credit score\.$/],
    ['B', 'Improve your credit score', /build their credit score\.$/],
  ])(
    'the long page that explains why the card needs a fixed deposit has the right texts for the applicant group (cohort) %p',
    async (cohortType, text, note) => {
      await open('vik', SecuredOffer, { reason, cohortType });
      await screen.findByText(text);
      screen.getByText(note);
    },
  );

  test.each([
    [true, 'AddressSelect'],
    [false, 'FDSelection'],
  ])(
    'if `addressChangeAllowed` is %p, the page after the long explanation of the fixed deposit is %s',
    async (addressChangeAllowed, next) => {
      await open('vik', SecuredOffer, { reason, addressChangeAllowed });
      fireEvent.press(await screen.findByRole('button', { name: 'Continue' }));
      await screen.findByText(next);
      // `toMatchObject` compares just these three fields. The credit limit is 110% of the deposit:
      // 5000 * 1.1 = 5500.
      expect(FD_OFFER_DATA).toMatchObject({ pricedAmount: 5000, creditLimit: 5500, tenureYears: 1 });
    },
  );

  test('for applicants of the bank SBM, the page that explains the fixed deposit doesn’t load a credit limit', async () => {
    await open('wasim', SecuredOffer, { reason });
    // `getByRole` doesn't wait, so the button has to be there without a loader before it. The test
    // above needs `findByRole`.
    fireEvent.press(screen.getByRole('button', { name: 'Continue' }));
    await waitFor(() => expect(GLOBAL_DATA).toMatchObject({ eligible: true, isInFlow: false }));
    // Checked after the wait, so that a request sent by pressing the button would be noticed as
    // well.
    expect(requests('calculateFd')).toEqual([]);
  });
});
