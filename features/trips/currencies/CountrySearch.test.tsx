import { fireEvent, screen } from '@testing-library/react-native';
import { mockNextResponse, signInAs } from '../../../sandbox/testing';
import { renderScreen } from '../../../ui/testing/renderScreen';
import CountryList from './CountryList';

test('the country search hides all countries that don’t match the typed text', async () => {
  await signInAs('asha');
  const complain = jest.spyOn(console, 'error').mockImplementation(() => {});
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
