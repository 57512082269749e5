/*
 * Runs the offer pages against the sandbox: a test signs in as a sandbox person, renders a page
 * with offers as route parameters, presses buttons, and then checks the page reached, the recorded
 * requests or the toasts. Signing in comes before rendering in each test. Some tests also write to
 * the shared `GLOBAL_DATA` between these two steps, to start as if an offer had been accepted
 * earlier.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { toast } from '../../../platform/toast';
import { mockNextResponse, personNamed, requests, signInAs } from '../../../sandbox/testing';
import { renderScreen } from '../../../ui/testing/renderScreen';
import MultiOffer from './MultiOffer';
import QuorvelActivateScreen from './QuorvelActivateScreen';

/**
 * Possible destinations of the pages under test. A test proves that navigation took place by
 * finding the route name as text on the screen.
 */
const pages = ['ApplicationStatus', 'EmptyScreen'];
const button = (name: string) => screen.getByRole('button', { name });
const notice = 'This offer is no longer available.';

/** Opens the page with the bank offers for a person. */
async function choose(person: string) {
  await signInAs(person);
  const { choice } = personNamed(person).application;
  return renderScreen(MultiOffer, { offers: choice }, pages);
}
// Removes the spies on `toast.show`, so that the calls counted in one test don't carry over to the
// next.
afterEach(() => jest.restoreAllMocks());

test('if several banks offer the applicant a card, pressing "Continue" accepts the offer that the applicant has selected', async () => {
  await choose('bina');
  expect(screen.getAllByRole('radio')).toHaveLength(6);
  fireEvent.press(button('Continue'));
  expect(requests('offerConfirm')).toHaveLength(0);

  fireEvent.press(screen.getByRole('radio', { name: 'Federal Bank, ₹ 2,75,000' }));
  // The second press has to replace the first selection, so the request below may contain only
  // IDIB and not Federal Bank.
  fireEvent.press(screen.getByRole('radio', { name: 'IDIB Bank, ₹ 12,50,000' }));
  fireEvent.press(button('Continue'));
  await screen.findByText('ApplicationStatus');
  expect(requests('offerConfirm').map(({ body }) => body)).toEqual([
    {
      decisions: [{ decisionId: 'd-IDIB', bankCode: 'IDIB', bankId: 18, preference: 3 }],
      customerNumber: [personNamed('bina').customerNo],
    },
  ]);
  // The request alone doesn't show that the acceptance took effect, so this also checks the bank
  // stored for the sandbox person.
  expect(personNamed('bina').product.bankCode).toBe('IDIB');
});

test('if the selected bank withdraws its card offer, the applicant sees a page that explains this', async () => {
  await choose('bina');
  // Matches only the start of the label, because the label goes on with the credit limit, which
  // doesn't matter here.
  fireEvent.press(screen.getByRole('radio', { name: /^CSB Bank/ }));
  fireEvent.press(button('Continue'));
  await screen.findByText('EmptyScreen');
});

test('the list of card offers tells the applicant only once that a bank has withdrawn the selected offer', async () => {
  await signInAs('bina');
  const { choice } = personNamed('bina').application;
  // Recreates the state after the applicant accepted the offer of FED from a list of six.
  // `slice(1)` then passes only five offers, which the page has to recognise as a withdrawal.
  Object.assign(GLOBAL_DATA, { hasLockedOffer: true, offerListLength: 6, preLockedBank: 'FED' });
  renderScreen(MultiOffer, { offers: choice.slice(1) }, pages);
  await screen.findByText(notice);
  // Showing the notice also uses up the stored choice and saves the new length of 5. Without this
  // reset, the next visit would show the notice again.
  expect(GLOBAL_DATA).toMatchObject({ hasLockedOffer: false, offerListLength: 5, preLockedBank: null });
  screen.unmount();

  // Four offers are again fewer than the stored five, but no choice is pending any more. A shorter
  // list alone must not bring the notice back.
  renderScreen(MultiOffer, { offers: choice.slice(2) }, pages);
  expect(screen.queryByText(notice)).toBeNull();
});

test('if the applicant’s choice of a bank offer wasn’t saved, a message asks the applicant to choose again', async () => {
  const show = jest.spyOn(toast, 'show').mockReturnValue();
  await signInAs('bina');
  const { choice } = personNamed('bina').application;
  // The list is as long as before although a choice is pending, so no offer was withdrawn and the
  // choice can't have been saved.
  Object.assign(GLOBAL_DATA, { hasLockedOffer: true, offerListLength: choice.length });
  renderScreen(MultiOffer, { offers: choice }, pages);
  expect(show).toHaveBeenCalledWith(expect.stringContaining('choose an offer again'), 'long');
  screen.unmount();

  // The page for a single offer has to make the same check. The spy keeps counting across both
  // pages, so the expected 2 is one message from each.
  GLOBAL_DATA.hasLockedOffer = true;
  renderScreen(QuorvelActivateScreen, { offers: choice[5] }, pages);
  expect(show).toHaveBeenCalledTimes(2);
  expect(GLOBAL_DATA.hasLockedOffer).toBe(false);
});

test('if the response to choosing a bank’s card offer is lost, the application status page opens anyway', async () => {
  const show = jest.spyOn(toast, 'show').mockReturnValue();
  await choose('bina');
  mockNextResponse({ key: 'offerConfirm', isLost: true });
  fireEvent.press(screen.getByRole('radio', { name: /^South Indian/ }));
  fireEvent.press(button('Continue'));
  await screen.findByText('ApplicationStatus');
  // The applicant gets exactly one message, but it must not be the one that `lock` shows for a
  // failed acceptance, because the bank may have received the choice.
  expect(show).toHaveBeenCalledTimes(1);
  expect(show).not.toHaveBeenCalledWith('Something Went Wrong!', 'long');
});

test('a bank offer can be selected even if the bank’s name or the credit limit is unknown', async () => {
  await signInAs('bina');
  // The first offer has no bank code; the second has an unlisted code and a limit that isn't a
  // number. Both get the same label, so the test tells the radio buttons apart by their position.
  renderScreen(MultiOffer, { offers: [{ decisionId: 'd-1' }, { bankCode: 'NEW', limit: 'soon' }] }, pages);
  const [first, second] = screen.getAllByRole('radio', { name: 'Partner bank, limit to be decided' });
  fireEvent.press(second);
  expect(second).toBeChecked();
  expect(first).not.toBeChecked();
});

test('if accepting a card offer fails, the applicant can accept the offer again', async () => {
  await signInAs('chetan');
  const show = jest.spyOn(toast, 'show').mockReturnValue();
  const [offers] = personNamed('chetan').application.choice;
  renderScreen(QuorvelActivateScreen, { offers }, pages);
  mockNextResponse({ key: 'offerConfirm', status: 400 });
  fireEvent.press(button('Get Quorvel'));
  await waitFor(() => expect(show).toHaveBeenCalledWith('Something Went Wrong!', 'long'));

  // `lock` shows the toast before `lockOffer` resets `isLocking`, so the button can still be
  // loading when the toast appears. A press at that moment would be ignored.
  await waitFor(() => expect(button('Get Quorvel')).toBeEnabled());
  // Both presses share one `act`, so React doesn't render the loading button between them. The
  // check of `isLocking` in `lockOffer` has to stop the second press.
  act(() => {
    fireEvent.press(button('Get Quorvel'));
    fireEvent.press(button('Get Quorvel'));
  });
  await screen.findByText('ApplicationStatus');
  // One request is the failed attempt and the other comes from the double press.
  expect(requests('offerConfirm')).toHaveLength(2);
});

test('if the applicant opens another page right after accepting a card offer, going back opens the application status, not the offer', async () => {
  await signInAs('chetan');
  const [offers] = personNamed('chetan').application.choice;
  const { navigation } = renderScreen(QuorvelActivateScreen, { offers }, pages);
  // The delay keeps the acceptance pending while the applicant opens the other page.
  mockNextResponse({ key: 'offerConfirm', delayMs: 20 });
  fireEvent.press(button('Get Quorvel'));
  act(() => navigation.push('EmptyScreen'));
  // Waiting 100 ms leaves ample time for the answer that was delayed by 20 ms. `EmptyScreen` must
  // still be on top afterwards, because `whenFocused` holds the navigation back until the offer
  // page has the focus again.
  await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
  screen.getByText('EmptyScreen');
  act(() => navigation.pop());
  screen.getByText('ApplicationStatus');
});

test('if the applicant accepts the same card offer twice, they can continue without an error', async () => {
  await signInAs('chetan');
  const { application } = personNamed('chetan');
  renderScreen(QuorvelActivateScreen, { offers: application.choice }, pages);
  // Acts as if an earlier acceptance had already used up the choice. This has to follow
  // `renderScreen`, so that the page still holds the offer.
  application.choice = [];
  fireEvent.press(button('Get Quorvel'));
  await screen.findByText('ApplicationStatus');
});
