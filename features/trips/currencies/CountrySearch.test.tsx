import { fireEvent, screen } from '@testing-library/react-native';
import { answerNext, signInAs } from '../../../sandbox/testing';
import { openPage } from '../../../ui/testing/openPage';
import CountryList from './CountryList';

test('a country that is listed by two names leaves no row behind', async () => {
  await signInAs('asha');
  const complain = jest.spyOn(console, 'error').mockImplementation(() => {});
  const body = Object.fromEntries(
    ['Holland', 'Netherlands', 'Japan'].map((name) => [name, { name, code: name === 'Japan' ? 'JP' : 'NL' }]),
  );
  answerNext({ key: 'forexCountries', status: 200, body });
  openPage(CountryList);
  await screen.findByText('Holland');
  fireEvent.changeText(screen.getByLabelText('Find a country'), 'japan');
  await screen.findByText('Japan');
  expect(screen.queryByText(/Holland|Netherlands/)).toBeNull();
  expect(complain.mock.calls.flat().join()).not.toContain('same key');
});
