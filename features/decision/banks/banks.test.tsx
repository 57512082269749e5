import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { toast } from '../../../platform/toast';
import { mockNextResponse, personNamed, requests, signInAs } from '../../../sandbox/testing';
import { renderScreen } from '../../../ui/testing/renderScreen';
import MultiOffer from './MultiOffer';
import QuorvelActivateScreen from './QuorvelActivateScreen';

const pages = ['ApplicationStatus', 'EmptyScreen'];
const button = (name: string) => screen.getByRole('button', { name });
const notice = 'This offer is no longer available.';

/** The choice of banks as that applicant has it. */
async function choose(person: string) {
  await signInAs(person);
  const { choice } = personNamed(person).application;
  return renderScreen(MultiOffer, { offers: choice }, pages);
}
afterEach(() => jest.restoreAllMocks());

test('the bank that is pressed is the one that is sent', async () => {
  await choose('bina');
  expect(screen.getAllByRole('radio')).toHaveLength(6);
  fireEvent.press(button('Continue'));
  expect(requests('offerConfirm')).toHaveLength(0);

  fireEvent.press(screen.getByRole('radio', { name: 'Federal Bank, ₹ 2,75,000' }));
  fireEvent.press(screen.getByRole('radio', { name: 'IDIB Bank, ₹ 12,50,000' }));
  fireEvent.press(button('Continue'));
  await screen.findByText('ApplicationStatus');
  expect(requests('offerConfirm').map(({ body }) => body)).toEqual([
    {
      decisions: [{ decisionId: 'd-IDIB', bankCode: 'IDIB', bankId: 18, preference: 3 }],
      customerNumber: [personNamed('bina').customerNo],
    },
  ]);
  expect(personNamed('bina').product.bankCode).toBe('IDIB');
});

test('a bank that refuses at once leads to the others', async () => {
  await choose('bina');
  fireEvent.press(screen.getByRole('radio', { name: /^CSB Bank/ }));
  fireEvent.press(button('Continue'));
  await screen.findByText('EmptyScreen');
});

test('an offer that the bank has taken back is told with the shorter list, and once', async () => {
  await signInAs('bina');
  const { choice } = personNamed('bina').application;
  Object.assign(GLOBAL_DATA, { hasLockedOffer: true, offerListLength: 6, preLockedBank: 'FED' });
  renderScreen(MultiOffer, { offers: choice.slice(1) }, pages);
  await screen.findByText(notice);
  expect(GLOBAL_DATA).toMatchObject({ hasLockedOffer: false, offerListLength: 5, preLockedBank: null });
  screen.unmount();

  renderScreen(MultiOffer, { offers: choice.slice(2) }, pages);
  expect(screen.queryByText(notice)).toBeNull();
});

test('a choice that the bank never got is not passed over when the same offers come back', async () => {
  const show = jest.spyOn(toast, 'show').mockReturnValue();
  await signInAs('bina');
  const { choice } = personNamed('bina').application;
  Object.assign(GLOBAL_DATA, { hasLockedOffer: true, offerListLength: choice.length });
  renderScreen(MultiOffer, { offers: choice }, pages);
  expect(show).toHaveBeenCalledWith(expect.stringContaining('choose again'), 'long');
  screen.unmount();

  GLOBAL_DATA.hasLockedOffer = true;
  renderScreen(QuorvelActivateScreen, { offers: choice[5] }, pages);
  expect(show).toHaveBeenCalledTimes(2);
  expect(GLOBAL_DATA.hasLockedOffer).toBe(false);
});

test('a choice without an answer is never told as failed: the decision shows what became of it', async () => {
  const show = jest.spyOn(toast, 'show').mockReturnValue();
  await choose('bina');
  mockNextResponse({ key: 'offerConfirm', isLost: true });
  fireEvent.press(screen.getByRole('radio', { name: /^South Indian/ }));
  fireEvent.press(button('Continue'));
  await screen.findByText('ApplicationStatus');
  expect(show).toHaveBeenCalledTimes(1);
  expect(show).not.toHaveBeenCalledWith('Something Went Wrong!', 'long');
});

test('offers of which little is known can be chosen too', async () => {
  await signInAs('bina');
  renderScreen(MultiOffer, { offers: [{ decisionId: 'd-1' }, { bankCode: 'NEW', limit: 'soon' }] }, pages);
  const [first, second] = screen.getAllByRole('radio', { name: 'Partner bank, limit to be decided' });
  fireEvent.press(second);
  expect(second).toBeChecked();
  expect(first).not.toBeChecked();
});

test('the single offer is taken once, however often the button is pressed, and after a refusal again', async () => {
  await signInAs('chetan');
  const show = jest.spyOn(toast, 'show').mockReturnValue();
  const [offers] = personNamed('chetan').application.choice;
  renderScreen(QuorvelActivateScreen, { offers }, pages);
  mockNextResponse({ key: 'offerConfirm', status: 400 });
  fireEvent.press(button('Get Quorvel'));
  await waitFor(() => expect(show).toHaveBeenCalledWith('Something Went Wrong!', 'long'));

  await waitFor(() => expect(button('Get Quorvel')).toBeEnabled());
  act(() => {
    fireEvent.press(button('Get Quorvel'));
    fireEvent.press(button('Get Quorvel'));
  });
  await screen.findByText('ApplicationStatus');
  expect(requests('offerConfirm')).toHaveLength(2);
});

test('an offer that was taken behind another page leads on from its own', async () => {
  await signInAs('chetan');
  const [offers] = personNamed('chetan').application.choice;
  const { navigation } = renderScreen(QuorvelActivateScreen, { offers }, pages);
  mockNextResponse({ key: 'offerConfirm', delayMs: 20 });
  fireEvent.press(button('Get Quorvel'));
  act(() => navigation.push('EmptyScreen'));
  await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
  screen.getByText('EmptyScreen');
  act(() => navigation.pop());
  screen.getByText('ApplicationStatus');
});

test('an offer that the phone has sent twice by itself is taken, although the second is refused', async () => {
  await signInAs('chetan');
  const { application } = personNamed('chetan');
  renderScreen(QuorvelActivateScreen, { offers: application.choice }, pages);
  application.choice = [];
  fireEvent.press(button('Get Quorvel'));
  await screen.findByText('ApplicationStatus');
});
