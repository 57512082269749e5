import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { keyValueStore } from '../../../platform/keyValueStore';
import { toast } from '../../../platform/toast';
import { answerNext, signInAs } from '../../../sandbox/testing';
import { limitOffer } from '../../../shared/card/limit/limitOffer';
import { openPage } from '../../../ui/testing/openPage';
import PreviousLimitRequests from './PreviousLimitRequests';

beforeEach(() => signInAs('asha'));
afterEach(() => jest.restoreAllMocks());

test.each([
  ['nothing', null],
  ['a record without a list', {}],
  ['an empty list', { limitUpdates: [] }],
])('a history of %s means that there were no requests', async (_, body) => {
  answerNext({ key: 'getCreditLimitUpdateHistory', status: 200, body });
  openPage(PreviousLimitRequests);
  expect(await screen.findByText('No requests yet!')).toBeTruthy();
});

test('a history that makes no sense is none to show', async () => {
  answerNext({ key: 'getCreditLimitUpdateHistory', status: 200, body: { limitUpdates: 'none' } });
  openPage(PreviousLimitRequests);
  expect(await screen.findByText("Oops! we'll be right back")).toBeTruthy();
});

test('earlier limits are listed; a failure says so and can be repeated', async () => {
  const show = jest.spyOn(toast, 'show').mockImplementation(() => {});
  answerNext({ key: 'getCreditLimitUpdateHistory', status: 503 });
  openPage(PreviousLimitRequests);
  expect(await screen.findByText("Oops! we'll be right back")).toBeTruthy();
  expect(show).toHaveBeenCalledWith('Please try after sometime', 'long');
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  expect(await screen.findByText('₹ 1,50,000')).toBeTruthy();
});

test('the wish to hear of offers is kept, and an offer that waits comes before it', async () => {
  openPage(PreviousLimitRequests);
  fireEvent.press(await screen.findByRole('button', { name: /Notify me/ }));
  await screen.findByText(/We've received your request/);
  expect(await keyValueStore.get('notify-for-cli')).toBe('true');
  screen.unmount();

  limitOffer.accept({ creditLimit: { approvedOffer: 200000 } });
  openPage(PreviousLimitRequests, undefined, ['IncreaseLimit']);
  fireEvent.press(await screen.findByRole('button', { name: /Proceed Now/ }));
  await waitFor(() => expect(screen.getByText('IncreaseLimit')).toBeTruthy());
});
