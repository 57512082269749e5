/*
 * Checks that a back press counts as handled while the loader is displayed, and that `showText`
 * brings up its message.
 */
import { screen } from '@testing-library/react-native';
import { renderScreen } from '../testing/renderScreen';
import { FullScreenLoader } from './FullScreenLoader';

test('while `FullScreenLoader` is visible, the back key does nothing', () => {
  const { pressBack } = renderScreen(() => <FullScreenLoader showText />);
  expect(pressBack()).toBe(true);
  expect(screen.getByText('Processing Your Application')).toBeTruthy();
});
