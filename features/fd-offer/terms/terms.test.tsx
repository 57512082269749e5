/*
 * Tests the two pages from the applicant's side, with the sandbox as the backend. The tests for
 * `ConfirmFD` load `creditOffer` before rendering, because the page takes its amount from there,
 * while `AddNominee` needs just a signed-in person.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { mockNextResponse, personNamed, phone, requests, signInAs } from '../../../sandbox/testing';
import { creditOffer } from '../../../shared/decision/offer/CreditOffer';
import { renderScreen } from '../../../ui/testing/renderScreen';
import AddNominee from './AddNominee';
import ConfirmFD from './ConfirmFD';

/**
 * `getByRole` throws if there isn't exactly one such button, so each press also checks that the
 * button is there.
 */
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test('the fixed deposit that the bank proposes is confirmed only after the applicant has accepted the terms', async () => {
  await signInAs('uma');
  await creditOffer.fetch();
  renderScreen(ConfirmFD, undefined, ['LiteOfferScreen2', 'ModifyFD']);
  await screen.findByText('₹ 22,000');
  // Neither button may do anything yet, as the checkbox isn't ticked. The empty list of requests
  // confirms it for Continue.
  press('Continue');
  press('Change the amount');
  expect(requests('confirmFd')).toEqual([]);
  fireEvent.press(screen.getByRole('checkbox'));
  press('Continue');
  await screen.findByText('LiteOfferScreen2');
  expect(creditOffer.getData()?.approvedOffer).toBe(22_000);
});

test('if the FD amount has changed since the page opened, the applicant sees the new credit limit before confirming the FD', async () => {
  const { application } = await signInAs('uma');
  await creditOffer.fetch();
  renderScreen(ConfirmFD, undefined, ['LiteOfferScreen2']);
  await screen.findByText('₹ 22,000');
  // Changes the deposit in the sandbox behind the page's back, so the page still shows the old
  // figures.
  if (application.deposit) application.deposit.amount = 10_000;
  mockNextResponse({ key: 'confirmFd', status: 0 });
  fireEvent.press(screen.getByRole('checkbox'));
  press('Continue');
  // The new limit is 1.1 times the changed amount of 10,000. It has to appear on this page,
  // without moving on.
  await screen.findByText('₹ 11,000');
  expect(screen.queryByText('LiteOfferScreen2')).toBeNull();
});

test('if the list of relations for a nominee is empty, the page offers to load the list again', async () => {
  await signInAs('uma');
  // The relation has no `value`, so the validator drops it. That leaves an empty list, which is
  // treated as a failure and brings up the Retry button.
  mockNextResponse({ key: 'fdNomineeRelations', status: 200, body: { relations: [{ label: 'Spouse' }] } });
  renderScreen(AddNominee);
  fireEvent.press(await screen.findByRole('button', { name: 'Retry' }));
  await screen.findByRole('button', { name: /^Relation/ });
});

test('a nominee for the fixed deposit needs a relation, a name and a date of birth', async () => {
  await signInAs('uma');
  renderScreen(AddNominee);
  fireEvent.press(await screen.findByRole('button', { name: /^Relation/ }));
  fireEvent.press(await screen.findByRole('radio', { name: 'Spouse' }));
  fireEvent.changeText(screen.getByLabelText('Name'), 'Al');
  screen.getByText('Nominee name needs to be more than 2 characters.');
  fireEvent.changeText(screen.getByLabelText('Name'), 'Arun Narayanan');
  // The relation and the name are fine by now, so the missing date alone keeps the button
  // disabled.
  expect(screen.getByRole('button', { name: 'Save' })).toBeDisabled();
  // Months count from 0 in JavaScript, so this is 1 January, expected below as "1992-01-01".
  phone.chosenDate = new Date(1992, 0, 1);
  fireEvent.press(screen.getByRole('button', { name: /^Date Of Birth/ }));
  await waitFor(() => expect(screen.getByRole('button', { name: 'Save' })).toBeEnabled());
  press('Save');
  // The backend receives the code "SPOUSE", not the label "Spouse" that was pressed.
  await waitFor(() =>
    expect(personNamed('uma').application.deposit?.nominee).toEqual({
      relation: 'SPOUSE',
      name: 'Arun Narayanan',
      dateOfBirth: '1992-01-01',
    }),
  );
  await screen.findByText('home');
});
