/*
 * Tests the list and the details page of disputes against mocked and sandbox responses. Each test
 * signs in first, then queues a response where the default data isn't enough, and renders the
 * screen after that, because the screen's request uses the queued response.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import DisputeDetails from '../../features/transactions/disputes/DisputeDetails';
import DisputeList from '../../features/transactions/disputes/DisputeList';
import { mockNextResponse, signInAs } from '../../sandbox/testing';
import { renderScreen } from '../../ui/testing/renderScreen';

/**
 * Waits until the button appears, so a test can call this while the list is still loading. `act`
 * applies the state updates that the press causes before the test goes on.
 */
const press = async (name: string | RegExp) => {
  const button = await screen.findByRole('button', { name });
  await act(async () => fireEvent.press(button));
};

test('the dispute list shows active and closed disputes separately, and a tap opens the details page', async () => {
  // The disputes below share these fields and override some of them. The amount is a string here,
  // and the numbers of the disputes are both numbers and strings.
  const record = { disputeCreateDate: '2024-03-05', disputeAmount: '499', status: 'Resolved' };
  await signInAs('sudha');
  mockNextResponse({
    key: 'disputes',
    status: 200,
    body: {
      disputes: [
        { ...record, disputeNumber: 7, merchantName: 'Fifteen letters' },
        { ...record, disputeNumber: '8', merchantName: 'Sixteen letters.', status: 'resolved' },
        { ...record, disputeNumber: '9', status: 'active' },
      ],
    },
  });
  renderScreen(DisputeList, undefined, ['DisputeDetails']);
  await screen.findByText('Merchant: Fifteen letters');
  // A name of 15 characters is shown in full. This one has 16, so it is cut after 15 and gets
  // three dots.
  screen.getByText('Merchant: Sixteen letters...');
  expect(screen.getAllByText('05 Mar 2024')).toHaveLength(3);
  expect(screen.getAllByText(/^(Resolved|Rejected)$/).map(({ children }) => children[0])).toEqual([
    'Rejected',
    'Resolved',
  ]);
  await press(/Dispute #9/);
  // This is the route name passed to `renderScreen`, so the test checks the navigation and not the
  // content of the page.
  await screen.findByText('DisputeDetails');
});

test('if a dispute isn’t in the cached list, its details page fetches the dispute from the backend', async () => {
  await signInAs('sudha');
  renderScreen(DisputeDetails, { disputeNumber: 64 });
  await screen.findByText('Resolved: the amount has been refunded to your card');
  // No dispute has this number even after the fetch, so the page shows a message.
  renderScreen(DisputeDetails, { disputeNumber: '1' });
  await screen.findByText('We couldn’t find this dispute.');

  // This dispute was raised after the list was cached.
  const disputes = [{ disputeNumber: 72, merchantName: 'Shop', disputeAmount: 10 }];
  mockNextResponse({ key: 'disputes', status: 200, body: { disputes } });
  renderScreen(DisputeDetails, { disputeNumber: 72 });
  await screen.findByText('Dispute #72');

  // The dispute has changed since the list was cached, for example if a push notification about the change opens the
  // page.
  const stages = [{ title: 'It is settled', date: '2024-03-05' }];
  mockNextResponse({ key: 'disputes', status: 200, body: { disputes: [{ ...disputes[0], stages }] } });
  // The cached dispute 72 has no stages, so the text below can only come from a new request.
  renderScreen(DisputeDetails, { disputeNumber: 72 });
  await screen.findByText('It is settled');
});
