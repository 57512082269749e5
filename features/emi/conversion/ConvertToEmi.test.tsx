import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { RouteName } from '../../../core/navigation/Routes';
import { billPayment, book } from '../../../sandbox/records/ledger';
import { phone, requests, signInAs } from '../../../sandbox/testing';
import { eligibleTransactions } from '../../../shared/emi/eligibleTransactions';
import { renderScreen } from '../../../ui/testing/renderScreen';
import ConvertToEmi from './ConvertToEmi';

test('a first payment that was made in another app is asked for no more', async () => {
  const ritu = await signInAs('ritu');
  const [purchase] = (await eligibleTransactions.fetch()).list;
  renderScreen(ConvertToEmi, { preConversionData: purchase });
  const press = async () => fireEvent.press(await screen.findByRole('button', { name: 'Convert to EMI' }));
  await press();
  await screen.findByText('Pay Down Payment Now');
  book(ritu, billPayment(ritu.bill.mad));
  await act(() => phone.send('appState', 'background'));
  await act(() => phone.send('appState', 'active'));
  await waitFor(() => expect(screen.queryByText('Pay Down Payment Now')).toBeNull());
  await press();
  await screen.findByText('Convert to EMI?');
});

test('another purchase that is chosen while the page is open is calculated anew', async () => {
  await signInAs('asha');
  const [first, second] = (await eligibleTransactions.fetch()).list;
  const { navigation } = renderScreen(ConvertToEmi, { preConversionData: first });
  await screen.findByText('Select Tenure');
  act(() => navigation.navigate('StatusScreen' as RouteName, { preConversionData: second } as never));
  await waitFor(() =>
    expect(requests('calculateInstallment').map(({ body }) => (body as { amount: number }).amount)).toEqual([
      first.txnAmount,
      second.txnAmount,
    ]),
  );
});
