/*
 * Checks the banners of the card tab, and the shared data behind them, through rendered screens
 * and canned backend answers. Each test starts signed in as the same customer, and some switch the
 * customer later. An answer is queued by its key before the action that sends the request, and
 * `requests` tells how many were sent. Checks that something is absent first let the pending work
 * finish, since a banner that is still loading would pass them too early.
 */
import { act, fireEvent, renderHook, screen, waitFor } from '@testing-library/react-native';
import { type ScreenNavigation, useNavigation } from '../../../core/navigation/useNavigation';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { keyValueStore } from '../../../platform/keyValueStore';
import { toast } from '../../../platform/toast';
import { mockNextResponse, requests, signInAs } from '../../../sandbox/testing';
import { familyList } from '../../../shared/family/familyList';
import { deposits } from '../../../shared/fd/deposits';
import { getBannerText, getFDBannerType, getFdDate } from '../../../shared/fd/fdBannerTexts';
import { reissuance } from '../../../shared/fd/metalCard/reissuanceRequests';
import { loanOffer } from '../../../shared/loans/loanOffer';
import { subscriptions } from '../../../shared/subscriptions/mandates/subscriptions';
import { renderScreen } from '../../../ui/testing/renderScreen';
import { THEME } from '../../../ui/theme/THEME';
import { useAddress } from '../../fd/deposits/useAddress';
import { LiteBanner } from './LiteBanner';
import { MetalUpgradeBanner } from './MetalUpgradeBanner';
import { MigrationBannerForFamily } from './MigrationBannerForFamily';
import { MyFamilyBanner } from './MyFamilyBanner';
import { PersonalLoanBanner } from './PersonalLoanBanner';
import { SubscriptionBanner } from './SubscriptionBanner';

type Banner = (props: { navigation: ScreenNavigation }) => React.ReactNode;
/**
 * The banner is wrapped in a component because `useNavigation` is a hook and can only run during a
 * render. `others` names the further screens that a test wants to reach.
 */
const show = (Shown: Banner, others: string[] = []) =>
  renderScreen(() => <Shown navigation={useNavigation()} />, undefined, others);

beforeEach(() => signInAs('asha'));
afterEach(() => jest.restoreAllMocks());

describe('fixed deposit banner', () => {
  const accounts = [
    { status: 'SUCCESS', maturityAmount: '500.50' },
    { status: 'PENDING', maturityAmount: '900' },
    { status: 'SUCCESS', maturityAmount: '' },
  ];

  test('the fixed deposit banner shows the total maturity amount of the deposits that the bank has opened', () => {
    // Only the first deposit adds to the total: the pending 900 is left out and the empty amount
    // counts as nothing, which gives 500.5.
    expect(getFDBannerType(accounts)).toEqual({ banner: 'FED_FD_BANNER', maturityAmount: 500.5 });
    // A deposit without a status selects the other banner, and its amount of 5 isn't added.
    expect(getFDBannerType([{ maturityAmount: '5' }])).toEqual({
      banner: 'SBM_FD_BANNER',
      maturityAmount: 0,
    });
    // Amounts may be strings or numbers. Adding them as numbers gives 1234567.1 + 0.2 = 1234567.3,
    // which is shown with Indian digit grouping and two decimals.
    deposits.setData([{ maturityAmount: '1234567.1' }, { maturityAmount: 0.2 }]);
    show(LiteBanner);
    expect(screen.getByLabelText('₹ 12,34,567.30')).toBeTruthy();
    act(() => deposits.setData([{ status: 'PENDING', maturityAmount: '900' }]));
    expect(screen.getByText('Processing')).toBeTruthy();
  });

  test('each call of `getBannerText` returns a new object with the text and the style of the banner', () => {
    // Spoils the first result on purpose. If the calls shared one style object, the colour would
    // still be red in the next expectation.
    getBannerText('FAILED').style.textColor = 'red';
    expect(getBannerText('FAILED')).toMatchObject({
      status: 'Failed',
      style: { textColor: THEME.pl_text_status_failed },
    });
    expect(getBannerText('SUCCESS')).toMatchObject({
      title: '',
      style: { textColor: THEME.pl_text_status_pending },
    });
  });

  // With a separator the month comes first, so 03/05/2024 is March 5. February 30 must give a dash
  // and not roll over to March 1.
  test.each([
    ['with a separator', { year: 2024, monthValue: 3, dayOfMonth: 5 }, '/', '03/05/2024'],
    ['without a separator', { year: 2024, monthValue: 3, dayOfMonth: 5 }, undefined, 'March 5, 2024'],
    ['if the day doesn’t exist', { year: 2024, monthValue: 2, dayOfMonth: 30 }, undefined, '-'],
    ['if the date is missing', undefined, undefined, '-'],
  ])('the date of a fixed deposit is formatted correctly %s', (_, day, format, text) => {
    expect(getFdDate(day, format)).toBe(text);
  });
});

// A missing response and a server error are told apart: with status 0 the apply button is expected
// to stay, with 500 it has to go. The arrow to the loans must work in all four cases.
test.each([
  ['an offer', true, {}],
  ['an offer without a plan', false, { status: 200, body: { eligible: true, eligiblePlans: [] } }],
  ['a server error', false, { status: 500 }],
  ['no response', true, { status: 0 }],
])(
  'if the request for a loan offer returns %s, the button to apply for a loan is visible: %p',
  async (_, isOffered, answer) => {
    jest.spyOn(toast, 'show').mockImplementation(() => {});
    mockNextResponse({ key: 'plccEligibleData', ...answer });
    show(PersonalLoanBanner, ['MyLoanDashboard']);
    const arrow = await screen.findByRole('button', { name: 'Open my loans' });
    // Lets the answer be processed before the button is looked up. Otherwise the cases that expect
    // no button, or still expect one, could be judged on the state before the answer.
    await act(async () => {});
    expect(screen.queryByRole('button', { name: 'Apply Now' }) !== null).toBe(isOffered);
    fireEvent.press(arrow);
    await screen.findByText('MyLoanDashboard');
  },
);

test('the loan banner stays visible while the loan offer is loaded again after a failed request', async () => {
  mockNextResponse({ key: 'plccEligibleData', status: 500 });
  show(PersonalLoanBanner);
  await screen.findByRole('button', { name: 'Open my loans' });
  // The delay keeps the second request under way while the banner is checked.
  mockNextResponse({ key: 'plccEligibleData', delayMs: 300 });
  // `void` drops the promise, so `act` doesn't wait for the answer. Awaiting it would end the
  // loading phase that this test is about.
  await act(async () => void loanOffer.fetch());
  screen.getByRole('button', { name: 'Open my loans' });
});

describe('subscriptions banner', () => {
  const active = (id: number) => ({ MANDATE: { mandate_id: `m-${id}`, status: 'activated' } });
  // Surrounds the active mandates with a cancelled one, which must not be counted, and an entry
  // that carries only the amount. For a count of 2 the list has four entries.
  const answer = (count: number) => ({
    MANDATE_STATUS: [
      { MANDATE: { mandate_id: 'old', status: 'cancelled' } },
      ...Array.from({ length: count }, (_, id) => active(id)),
      { ACTIVE_AMOUNT: 499 },
    ],
  });
  const load = (body: unknown, status = 200) => {
    mockNextResponse({ key: 'getSubscriptions', status, body });
    show(SubscriptionBanner, ['SubscriptionDashboard']);
  };

  // A single digit is padded, so 1 becomes "01", but zero stays "0". The label is singular for 0
  // and 1.
  test.each([
    [0, 'Active Subscription', '0'],
    [1, 'Active Subscription', '01'],
    [12, 'Active Subscriptions', '12'],
  ])(
    'the subscriptions banner shows the right number and label for %i active subscriptions',
    async (count, label, shown) => {
      await keyValueStore.set('firstTimeSub', 'true');
      load(answer(count));
      await screen.findByText(label);
      expect(screen.getByText(shown)).toBeTruthy();
      if (count) expect(screen.getByLabelText('₹ 499.00')).toBeTruthy();
      expect(subscriptions.getData()).toMatchObject({
        numberOfActiveSubs: count,
        isSubFirstTime: false,
      });
    },
  );

  test('if the subscriptions can’t be loaded, the subscriptions banner shows an error and a retry button', async () => {
    load({}, 401);
    await screen.findByText('Please retry');
    // The good answer has to be queued before the press on "Retry", because that press sends the
    // request.
    mockNextResponse({ key: 'getSubscriptions', status: 200, body: answer(1) });
    fireEvent.press(screen.getByRole('button', { name: 'Retry' }));
    fireEvent.press(await screen.findByRole('button', { name: 'Learn More' }));
    expect(await screen.findByText('SubscriptionDashboard')).toBeTruthy();
  });

  test('after a change on the subscriptions page, the subscriptions banner on the card tab loads the new data', async () => {
    mockNextResponse({ key: 'getSubscriptions', status: 200, body: answer(1) });
    const { navigation } = show(SubscriptionBanner, ['SubscriptionDashboard']);
    const visitDashboard = async () => {
      fireEvent.press(await screen.findByRole('button', { name: 'Open my subscriptions' }));
      await screen.findByText('SubscriptionDashboard');
    };
    const comeBack = () => act(async () => navigation.navigate('StatusScreen'));
    await visitDashboard();
    await comeBack();
    // Coming back without a change must not load again, so the count is still the one from the
    // first load.
    expect(requests('getSubscriptions')).toHaveLength(1);
    await visitDashboard();
    // Marks the data as outdated while the banner's screen is in the background; the second
    // request is expected only after the return.
    subscriptions.invalidate();
    await comeBack();
    expect(requests('getSubscriptions')).toHaveLength(2);
  });
});

describe('family banner', () => {
  test('the family banner shows the number of family members', async () => {
    show(MyFamilyBanner, ['FamilyPrimaryDashboard']);
    // Before the family list has been loaded, the banner must stay hidden rather than show a count
    // of zero.
    expect(screen.queryByText('My Family')).toBeNull();
    await act(() => familyList.fetchIfNeeded());
    screen.getByText('01');
    fireEvent.press(screen.getByRole('button', { name: 'Invite Family' }));
    await screen.findByText('FamilyPrimaryDashboard');

    // The same banner depends on who is signed in: the second customer gets another text, and for
    // the third it disappears.
    await signInAs('tara');
    await act(() => familyList.fetchIfNeeded());
    show(MyFamilyBanner);
    screen.getByText('Check Family Members');
    await signInAs('pooja');
    await act(() => familyList.fetchIfNeeded());
    expect(screen.queryByText('My Family')).toBeNull();
  });

  const offer = { cohortCodes: ['C:KYCDN'], product: 'QVL', bank: 'FED', tenantId: 14, network: 'VISA' };

  test('only customers of the bank "ZARA" see the banner with the button "Add family members"', async () => {
    mockNextResponse({ key: 'fetch_credit_offer', status: 200, body: { offer }, times: 2 });
    show(MigrationBannerForFamily);
    // With the initial bank code, not even a request for the offer may be sent. The change to
    // "ZARA" below is what triggers it.
    expect(requests('fetch_credit_offer')).toEqual([]);
    act(() => {
      GLOBAL_DATA.bankCode = 'ZARA';
    });
    fireEvent.press(await screen.findByRole('button', { name: 'Add family members' }));
    // Accepting the offer moves the customer to its product: `bank` from the offer replaces "ZARA"
    // as the bank code.
    await waitFor(() => expect(GLOBAL_DATA).toMatchObject({ product: 'QVL', bankCode: 'FED', tenantId: 14 }));
  });
});

describe('metal card banner', () => {
  const upgrade = { type: 'FD_METAL_UPGRADE', isMetalUpgrade: true, deficitAmount: 0, refNum: 'R1' };

  test.each([
    ['is high enough', true, 0],
    ['is ₹ 5,000 too low', false, 5000],
  ])(
    'if the deposit %s, the banner for the metal card upgrade is visible: %p',
    async (_, isShown, deficitAmount) => {
      mockNextResponse({
        key: 'getReissuance',
        status: 200,
        body: { result: [{ ...upgrade, deficitAmount }] },
      });
      show(MetalUpgradeBanner);
      await waitFor(() => expect(requests('getReissuance')).toHaveLength(1));
      // The request has been sent at this point, but its answer may not be processed yet. Without
      // this step, the case with 5000 missing could pass just because nothing has been rendered.
      await act(async () => {});
      expect(screen.queryByText('Metal Card is Unlocked') !== null).toBe(isShown);
      // Clearing the shared data must hide the banner at once, without another request.
      act(() => reissuance.setData(null));
      expect(screen.queryByText('Metal Card is Unlocked')).toBeNull();
    },
  );

  // An answer with status 200 but no address counts as a failure just like a server error, since
  // there would be nowhere to send the card.
  test.each([{ status: 500 }, { status: 200, body: {} }])(
    'if the request for the delivery address returns %j, the metal card can’t be ordered until the address is loaded again',
    async (answer) => {
      jest.spyOn(toast, 'show').mockImplementation(() => {});
      const { result } = renderHook(useAddress);
      mockNextResponse({ key: 'get_card_delivery_address', ...answer });
      await act(() => result.current.getDeliveryAddress(upgrade));
      expect(result.current).toMatchObject({
        canConfirm: false,
        state: { isLoading: false, hasFailed: true },
      });
      // Confirming without an address must be ignored silently: no request is sent.
      await act(() => result.current.postReissuance(() => true));
      expect(requests('postReissuance')).toEqual([]);

      await act(() => result.current.getDeliveryAddress(upgrade));
      expect(result.current.state.deliveryAddress).toBe('1 MG Road, Pune, MH, 411001');
      mockNextResponse({ key: 'postReissuance', status: 200, body: {} });
      await act(() => result.current.postReissuance(() => true));
      // Only the reference number goes to the backend, not the whole upgrade record that was
      // passed in before.
      expect(requests('postReissuance')[0].body).toEqual({ refNum: 'R1' });
      expect(result.current.isOrdered).toBe(true);
    },
  );
});
