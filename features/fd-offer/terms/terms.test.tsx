import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { personNamed, phone, requests, signInAs } from '../../../sandbox/testing';
import { openPage } from '../../../ui/testing/openPage';
import AddNominee from './AddNominee';
import ConfirmFD from './ConfirmFD';

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test('the proposed deposit is confirmed only after the yes to its terms', async () => {
  const { customerNo } = await signInAs('uma');
  GLOBAL_DATA.offerId[0] = `o-${customerNo}`;
  GLOBAL_DATA.fdAmount[0] = 20_000;
  GLOBAL_DATA.cardLimit[0] = 1;
  openPage(ConfirmFD, undefined, ['LiteOfferScreen2', 'ModifyFD']);
  await screen.findByText('₹ 22,000');
  press('Continue');
  press('Change the amount');
  expect(requests('confirmFd')).toEqual([]);
  fireEvent.press(screen.getByRole('checkbox'));
  press('Continue');
  await screen.findByText('LiteOfferScreen2');
  expect(GLOBAL_DATA.cardLimit[0]).toBe(22_000);
});

test('a nominee needs a relation, a name and a birthday', async () => {
  await signInAs('uma');
  openPage(AddNominee);
  fireEvent.press(await screen.findByRole('button', { name: /^Relation/ }));
  fireEvent.press(await screen.findByRole('radio', { name: 'Spouse' }));
  fireEvent.changeText(screen.getByLabelText('Name'), 'Al');
  screen.getByText('Nominee name needs to be more than 2 characters.');
  fireEvent.changeText(screen.getByLabelText('Name'), 'Arun Narayanan');
  expect(screen.getByRole('button', { name: 'Save' })).toBeDisabled();
  phone.chosenDate = new Date(1992, 0, 1);
  fireEvent.press(screen.getByRole('button', { name: /^Date Of Birth/ }));
  await waitFor(() => expect(screen.getByRole('button', { name: 'Save' })).toBeEnabled());
  press('Save');
  await waitFor(() =>
    expect(personNamed('uma').application.deposit?.nominee).toEqual({
      relation: 'SPOUSE',
      name: 'Arun Narayanan',
      dateOfBirth: '1992-01-01',
    }),
  );
  await screen.findByText('home');
});
