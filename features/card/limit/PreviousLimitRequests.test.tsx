import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { keyValueStore } from '../../../platform/keyValueStore';
import { toast } from '../../../platform/toast';
import { mockNextResponse, signInAs } from '../../../sandbox/testing';
import { limitOffer } from '../../../shared/card/limit/limitOffer';
import { renderScreen } from '../../../ui/testing/renderScreen';
import PreviousLimitRequests from './PreviousLimitRequests';

beforeEach(() => signInAs('asha'));
afterEach(() => jest.restoreAllMocks());

test.each([
  ['nothing', null],
  ['a record without a list', {}],
  ['an empty list', { limitUpdates: [] }],
])('a history response with %s means that there were no requests', async (_, body) => {
  mockNextResponse({ key: 'getCreditLimitUpdateHistory', status: 200, body });
  renderScreen(PreviousLimitRequests);
  expect(await screen.findByText('No requests yet!')).toBeTruthy();
});

test('an invalid history shows an error', async () => {
  mockNextResponse({ key: 'getCreditLimitUpdateHistory', status: 200, body: { limitUpdates: 'none' } });
  renderScreen(PreviousLimitRequests);
  expect(await screen.findByText("Oops! we'll be right back")).toBeTruthy();
});

test('earlier limits are listed, and a failed request can be repeated', async () => {
  const show = jest.spyOn(toast, 'show').mockImplementation(() => {});
  mockNextResponse({ key: 'getCreditLimitUpdateHistory', status: 503 });
  renderScreen(PreviousLimitRequests);
  expect(await screen.findByText("Oops! we'll be right back")).toBeTruthy();
  expect(show).toHaveBeenCalledWith('Please try after sometime', 'long');
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  expect(await screen.findByText('₹ 1,50,000')).toBeTruthy();
});

test('the request for notifications is saved, and an open offer is shown instead', async () => {
  renderScreen(PreviousLimitRequests);
  fireEvent.press(await screen.findByRole('button', { name: /Notify me/ }));
  await screen.findByText(/We've received your request/);
  expect(await keyValueStore.get('notify-for-cli')).toBe('true');
  screen.unmount();

  limitOffer.setData({ creditLimit: { approvedOffer: 200000 } });
  renderScreen(PreviousLimitRequests, undefined, ['IncreaseLimit']);
  fireEvent.press(await screen.findByRole('button', { name: /Proceed Now/ }));
  await waitFor(() => expect(screen.getByText('IncreaseLimit')).toBeTruthy());
});
