/*
 * Checks that a failed refresh also removes the spinner, using a promise that the test rejects
 * itself.
 */
import { act, render, screen } from '@testing-library/react-native';
import { RefreshControl } from 'react-native';
import { PullToRefresh } from './PullToRefresh';

test('the pull-to-refresh spinner stays until the request has succeeded or failed', async () => {
  let fail = () => {};
  const loading = new Promise((_, reject) => {
    fail = () => reject(new Error('No network'));
  });
  render(<PullToRefresh onRefresh={() => loading} />);
  // Reads the props anew on each call, because every render passes new ones.
  const control = () => screen.UNSAFE_getByType(RefreshControl).props;
  act(() => control().onRefresh());
  expect(control().refreshing).toBe(true);
  await act(async () => fail());
  expect(control().refreshing).toBe(false);
});
