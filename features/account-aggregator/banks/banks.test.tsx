import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { toast } from '../../../platform/toast';
import { answerNext, signInAs } from '../../../sandbox/testing';
import { openPage } from '../../../ui/testing/openPage';
import { useJourney } from '../journey/useJourney';
import { BankOtpModal } from './BankOtpModal';
import DiscoveredAccounts from './DiscoveredAccounts';

afterEach(() => useJourney.getState().end());

test('one bank that fails leads back to the others, and the journey goes on', async () => {
  const say = jest.spyOn(toast, 'show').mockImplementation(() => {});
  await signInAs('pooja');
  await useJourney.getState().start();
  answerNext({ key: 'aggregator.discover', status: 200, body: { status: 'FAILURE' } });
  const selectedBank = { fipId: 'fip-arbor', fipName: 'Arbor Bank' };
  openPage(DiscoveredAccounts, { selectedBank }, ['AccountAggregatorBanks', 'ErrorScreen']);
  await screen.findByText('AccountAggregatorBanks');
  expect(say).toHaveBeenCalledWith(expect.stringContaining('Arbor Bank couldn’t be asked'), 'long');
  expect(useJourney.getState().client).toBeDefined();
});

test('the sheet for a code can be closed, but not while the code is checked', async () => {
  const close = jest.fn();
  const sheet = (isChecked: boolean) => (
    <BankOtpModal isVisible close={close} onConfirmPress={() => {}} isBtnLoading={isChecked} />
  );
  render(sheet(false));
  fireEvent.press(await screen.findByRole('button', { name: 'Close' }));
  await waitFor(() => expect(close).toHaveBeenCalledTimes(1));
  screen.rerender(sheet(true));
  expect(screen.queryByRole('button', { name: 'Close' })).toBeNull();
});
