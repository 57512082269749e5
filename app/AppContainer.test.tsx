/*
 * Mounts a second container before the first one is unmounted, then checks that navigation still
 * reaches the container that is left.
 */
import { act, render } from '@testing-library/react-native';
import { NavigationService } from '../core/navigation/NavigationService';
import { AppContainer } from './AppContainer';

jest.mock('../features/launch/start/FirstScreen', () => () => null);

test('after Android has restarted the activity, deep links and push messages can still open pages', async () => {
  const old = render(<AppContainer />);
  render(<AppContainer />);
  // Runs the cleanup of the old container, which must not unregister the newer one.
  old.unmount();
  const service = new NavigationService();
  act(() => service.navigate('MobileNumber'));
  expect(service.currentRouteName).toBe('MobileNumber');
});
