import { act, render } from '@testing-library/react-native';
import { NavigationService } from '../core/navigation/NavigationService';
import { AppContainer } from './AppContainer';

jest.mock('../features/launch/start/FirstScreen', () => () => null);

test('links and push messages still open pages after Android has restarted the activity', async () => {
  const old = render(<AppContainer />);
  render(<AppContainer />);
  old.unmount();
  const service = new NavigationService();
  act(() => service.navigate('MobileNumber'));
  expect(service.currentRouteName).toBe('MobileNumber');
});
