import { screen } from '@testing-library/react-native';
import { renderScreen } from '../testing/renderScreen';
import { FullScreenLoader } from './FullScreenLoader';

test('the back key doesn’t close a full-screen loader', () => {
  const { pressBack } = renderScreen(() => <FullScreenLoader showText />);
  expect(pressBack()).toBe(true);
  expect(screen.getByText('Processing Your Application')).toBeTruthy();
});
