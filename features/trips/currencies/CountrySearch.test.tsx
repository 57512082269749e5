/*
 * Renders the country page with a mocked response and checks both the filter and the uniqueness of
 * the list's keys.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { mockNextResponse, signInAs } from '../../../sandbox/testing';
import { renderScreen } from '../../../ui/testing/renderScreen';
import CountryList from './CountryList';

test('the country search shows only matching countries, even if the backend lists a country under two names', async () => {
  await signInAs('asha');
  // React reports duplicate keys through `console.error` without throwing, so the calls are
  // recorded here and checked at the end.
  const complain = jest.spyOn(console, 'error').mockImplementation(() => {});
  // Holland and Netherlands share the code NL, so keys made from codes would collide.
  const body = Object.fromEntries(
    ['Holland', 'Netherlands', 'Japan'].map((name) => [name, { name, code: name === 'Japan' ? 'JP' : 'NL' }]),
  );
  mockNextResponse({ key: 'forexCountries', status: 200, body });
  renderScreen(CountryList);
  await screen.findByText('Holland');
  fireEvent.changeText(screen.getByLabelText('Find a country'), 'japan');
  await screen.findByText('Japan');
  expect(screen.queryByText(/Holland|Netherlands/)).toBeNull();
  expect(complain.mock.calls.flat().join()).not.toContain('same key');
});
