import { screen } from '@testing-library/react-native';
import { openPage } from '../testing/openPage';
import { FullScreenLoader } from './FullScreenLoader';

test('the back key does not leave a full-screen loader', () => {
  const { pressBack } = openPage(() => <FullScreenLoader showText />);
  expect(pressBack()).toBe(true);
  expect(screen.getByText('Processing Your Application')).toBeTruthy();
});
