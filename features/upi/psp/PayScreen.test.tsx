import { act, screen } from '@testing-library/react-native';
import type { RouteName } from '../../../core/navigation/Routes';
import { openPage } from '../../../ui/testing/openPage';
import PayScreen from './PayScreen';

test('another payee doesn’t get the amount that was meant for the one before', async () => {
  const { navigation } = openPage(PayScreen, { pa: 'rent@arbor', pn: 'Rent', am: '500' });
  await screen.findByText(/^Pay ₹ 500/);
  const next = { pa: 'cafe@harbour', pn: 'Cafe', am: undefined };
  act(() => navigation.navigate('StatusScreen' as RouteName, next as never));
  await screen.findByText('cafe@harbour');
  expect(screen.queryByText(/^Pay ₹/)).toBeNull();
});
