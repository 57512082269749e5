import { act, screen, waitFor } from '@testing-library/react-native';
import type { RouteName } from '../../../core/navigation/Routes';
import { requests, signInAs } from '../../../sandbox/testing';
import { eligibleTransactions } from '../../../shared/emi/eligibleTransactions';
import { openPage } from '../../../ui/testing/openPage';
import ConvertToEmi from './ConvertToEmi';

test('another purchase that is chosen while the page is open is calculated anew', async () => {
  await signInAs('asha');
  const [first, second] = (await eligibleTransactions.read()).list;
  const { navigation } = openPage(ConvertToEmi, { preConversionData: first });
  await screen.findByText('Select Tenure');
  act(() => navigation.navigate('StatusScreen' as RouteName, { preConversionData: second } as never));
  await waitFor(() =>
    expect(requests('calculateInstallment').map(({ body }) => (body as { amount: number }).amount)).toEqual([
      first.txnAmount,
      second.txnAmount,
    ]),
  );
});
