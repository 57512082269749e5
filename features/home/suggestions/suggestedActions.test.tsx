/*
 * Tests the suggestions on the home page, from the backend's response to the page that a button
 * opens. The banner tests queue a response with `answer` before they render, because the rendered
 * banner loads its suggestions without further help. They then change the customer's data or press
 * a button and check which titles are left. The button tests call `ctaHandler` directly and
 * compare the recorded calls of `navigate` or the links that the phone opened.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { setRoutePaths } from '../../../core/navigation/navigate';
import { toast } from '../../../platform/toast';
import { creditBill } from '../../../sandbox/records/bill';
import { billMandate } from '../../../sandbox/records/mandate';
import { mockNextResponse, personNamed, phone, signInAs } from '../../../sandbox/testing';
import { lastBill } from '../../../shared/cardBill/lastBill';
import { autoPayStatus } from '../../../shared/repayment/autoPay/autoPayStatus';
import { CAMPAIGN_DATA } from '../../../shared/rewards/offers/CAMPAIGN_DATA';
import { ctaHandler } from './ctaHandler';
import { SuggestedActionsBanner } from './SuggestedActionsBanner';
import { useSuggestedActions } from './useSuggestedActions';

const navigation = { navigate: jest.fn(), goBack: jest.fn(), currentRouteName: 'DashBoardHome' };
/**
 * Builds an item that passes `readSuggestions` and belongs to the home page. `details` is spread
 * last, so a test can overwrite one of the valid fields, such as `bannerType`.
 */
const suggestion = (title: string, details: object = {}) => ({
  bannerType: 'REMINDER',
  bannerScreenName: 'HomeScreen',
  title,
  ...details,
});
/**
 * Each argument becomes one item of the response's array. Without arguments the body is an empty
 * array, which clears the list of suggestions.
 */
const answer = (...body: unknown[]) => mockNextResponse({ key: 'getSuggestedActions', status: 200, body });

beforeEach(async () => {
  // Makes `ConfirmAmount` a known screen, so that the table of buttons below can compare it with
  // `NoSuchScreen`, which must open nothing.
  setRoutePaths({ ConfirmAmount: ['ConfirmAmount'] });
  jest.spyOn(toast, 'show').mockImplementation(() => {});
  // All tests share one `navigation`, so calls from an earlier test would otherwise count in the
  // next one.
  navigation.navigate.mockClear();
  await signInAs('asha');
});

test('the home tab hides suggestions that are meant for other pages', async () => {
  // Only the first item may appear. The store's item is parsed, but `suggestionsFor` filters it
  // out by its page. The item of type `CONFETTI` and the `null` are already dropped by
  // `readSuggestions`, and they must not stop the first item from being read.
  answer(
    suggestion('Pay the bill'),
    suggestion('For the store', { bannerScreenName: 'Store' }),
    suggestion('Unknown', { bannerType: 'CONFETTI' }),
    null,
  );
  render(<SuggestedActionsBanner screenName="HomeScreen" navigation={navigation} />);
  await screen.findByText('Pay the bill');
  expect(screen.queryByText('For the store')).toBeNull();
  expect(screen.queryByText('Unknown')).toBeNull();

  // Loading the same suggestion again must replace the list. If the new items were appended, the
  // title would be found twice.
  answer(suggestion('Pay the bill'));
  await act(() => useSuggestedActions.getState().getSuggestedActionsData());
  expect(screen.getAllByText('Pay the bill')).toHaveLength(1);
});

test('the suggestion to set up AutoPay disappears after the customer has set up AutoPay', async () => {
  answer(suggestion('Never miss a due date', { cta1: { ctaText: 'Set it up', redirectValue: 'AutoPay' } }));
  render(<SuggestedActionsBanner screenName="HomeScreen" navigation={navigation} />);
  await screen.findByText('Never miss a due date');
  // The mandate is added only after the suggestion is visible, so its disappearance must come from
  // the new AutoPay status. No second list of suggestions is queued.
  personNamed('asha').billMandate = billMandate();
  await act(() => autoPayStatus.fetch());
  expect(screen.queryByText('Never miss a due date')).toBeNull();
});

test('the reminder to pay the bill disappears after the bill is paid', async () => {
  await lastBill.fetch();
  answer(suggestion('Pay the bill'));
  render(<SuggestedActionsBanner screenName="HomeScreen" navigation={navigation} />);
  await screen.findByText('Pay the bill');
  // Must be queued before the bill is fetched again. An empty list replaces `fetched`, which takes
  // the reminder away.
  answer();
  creditBill(personNamed('asha').bill, 12500.5);
  await act(() => lastBill.fetch());
  await waitFor(() => expect(screen.queryByText('Pay the bill')).toBeNull());
});

// Covers two ways to miss a payment request: the permission is denied for the whole app, or it is
// granted but the `transactional` channel is blocked.
test.each([
  ['notifications', 'denied', []],
  ['purchase notifications', 'granted', [{ id: 'transactional', blocked: true }]],
] as const)(
  'the home tab asks the customer to allow %s until the customer presses "Ignore"',
  async (_, permission, channels) => {
    phone.permissions.POST_NOTIFICATIONS = permission;
    phone.channels = [{ id: 'default', blocked: false }, ...channels];
    answer(suggestion('Pay the bill'));
    render(<SuggestedActionsBanner screenName="HomeScreen" navigation={navigation} />);
    await screen.findByText('Pay the bill');
    // The pattern matches both titles, so the first match shows that the app's own suggestion
    // stands before the one from the backend.
    expect(screen.getAllByText(/Swipe to Pay|Pay the bill/)[0]).toHaveTextContent(/Swipe to Pay/);
    fireEvent.press(screen.getByRole('button', { name: 'Allow' }));
    // "Allow" opens the phone's settings but leaves the suggestion in place, so "Ignore" can still
    // be pressed afterwards.
    expect(phone.openedLinks).toEqual(['settings:']);
    fireEvent.press(screen.getByRole('button', { name: 'Ignore' }));
    await waitFor(() => expect(screen.queryByText(/Swipe to Pay/)).toBeNull());
    // `getByText` throws if nothing matches, so this line checks that "Ignore" removes only the
    // app's own suggestion.
    screen.getByText('Pay the bill');
  },
);

// The last column lists the expected calls of `navigate`, each as its list of arguments. The offer
// types open a page even for an empty or missing value, because `ctaHandler` calls `redirectTo`
// before it checks the value. The type `toString` is a name that every plain object inherits, and
// it must not count as a known type.
test.each([
  ['SCREEN', 'ConfirmAmount', [['ConfirmAmount']]],
  ['SCREEN', 'NoSuchScreen', []],
  ['SCREEN', undefined, []],
  ['WEB', 'https://a.example/_realId_', [['ExternalLink']]],
  ['OFFER', '', [['Offers']]],
  ['OFFER', 4711, [['MerchantOffers']]],
  ['EMI_OFFER', undefined, [['EmiOffersDashboard']]],
  ['EXCLUSIVE', '', [['Offers']]],
  ['CALL', '', []],
  ['POPUP', 'x', []],
  ['toString', 'x', []],
  [undefined, 'x', []],
])(
  'the type and value of a suggestion’s button determine which page opens, if any (type %s, value %p)',
  (redirectType, redirectValue, opened) => {
    ctaHandler(navigation, { redirectType, redirectValue }, 'c1');
    // The comparison is exact, so `[['ExternalLink']]` also proves that the page gets no
    // parameters.
    expect(navigation.navigate.mock.calls).toEqual(opened);
    if (redirectValue === 4711) expect(CAMPAIGN_DATA.selectedMerchantId).toBe('4711');
  },
);

test('the call button of a suggestion on the home page dials the phone number', async () => {
  // The dialled link keeps only the last ten digits: the prefix +91, the space and the hyphen are
  // removed.
  ctaHandler(navigation, { redirectType: 'CALL', redirectValue: '+91 98765-43210' });
  ctaHandler(navigation, { redirectType: 'EXCLUSIVE', redirectValue: 'gone' });
  await waitFor(() => expect(toast.show).toHaveBeenCalledWith('Please try after some time', 'long'));
  // Exactly one link may be opened, so this also shows that the `EXCLUSIVE` button dials nothing.
  expect(phone.openedLinks).toEqual(['tel:9876543210']);
});
