import { fireEvent, screen } from '@testing-library/react-native';
import { answerNext, personNamed, signInAs } from '../../../sandbox/testing';
import { openPage } from '../../../ui/testing/openPage';
import { CardDebt } from './CardDebt';

const open = () => openPage(() => <CardDebt hadCard />, undefined, ['ConfirmAmount']);

test('who owes money on a closed card reads how much, and can pay it', async () => {
  personNamed('charu').outstanding = 4200;
  await signInAs('charu');
  open();
  fireEvent.press(await screen.findByText(/Pay .*4,200/));
  expect(await screen.findByText('ConfirmAmount')).toBeTruthy();
});

test('a debt that could not be read is not taken for none', async () => {
  await signInAs('charu');
  answerNext({ key: 'customerBillLastStatus', status: 500 });
  open();
  fireEvent.press(await screen.findByText('Your bill'));
  expect(await screen.findByText('ConfirmAmount')).toBeTruthy();
});
