/*
 * Tests the page that sets the daily and per transaction limits for one type of token payment. The
 * page is rendered with a limit as its parameter, the fields are filled by label, and the results
 * are read from the sandbox person's records, the toast spy and the recorded requests and reports.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { sleep } from '../../../core/helpers/sleep';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { toast } from '../../../platform/toast';
import { limitsOf } from '../../../sandbox/records/cardControl';
import type { Person } from '../../../sandbox/records/person';
import { mockNextResponse, phone, requests, signInAs } from '../../../sandbox/testing';
import { renderScreen } from '../../../ui/testing/renderScreen';
import { typeKeys } from '../../../ui/testing/typeKeys';
import TokenLimits from './TokenLimits';

const id = 'domesticTransactionLimits.tapAndPayLimit';
const modalUi = {
  id,
  updateKey: `transactionLimits.${id}`,
  title: 'Tap & Pay',
  subTitle: 'set tap & pay limit',
  note: 'A note',
};
/**
 * With 'day' this reads the daily limit, without a window the per transaction limit.
 */
const tapAndPay = (person: Person, window?: 'day') =>
  limitsOf(person, window).transactionLimits.domesticTransactionLimits.tapAndPayLimit;

let asha: Person;
let said: jest.SpyInstance;
beforeEach(async () => {
  said = jest.spyOn(toast, 'show').mockImplementation(() => {});
  // jest.spyOn returns the existing spy if the method is already spied on, so calls from an
  // earlier test have to be cleared.
  said.mockClear();
  asha = await signInAs('asha');
  // Sets the highest amount the page accepts. The first test types 1,50,001, one rupee more, to
  // get the error.
  GLOBAL_DATA.cardLimit[0] = 150_000;
});

const type = async (label: string, text: string) =>
  fireEvent.changeText(await screen.findByLabelText(label), text);
const save = () => fireEvent.press(screen.getByRole('button', { name: 'Save' }));

test('the customer can set a daily limit and a per transaction limit for payments with a card token', async () => {
  renderScreen(TokenLimits, { modalUi });
  await type('Set Daily Limit', '1,50,001');
  expect(screen.getByText('Limit cannot be more than ₹ 1,50,000.00')).toBeTruthy();
  save();
  await type('Set Daily Limit', '');
  expect(screen.getByText('Please enter a valid amount')).toBeTruthy();
  save();
  // Save was pressed twice with an invalid amount, once too high and once empty, and neither press
  // may have sent a request.
  expect(requests('velocityPutListV2')).toEqual([]);

  // The paise are dropped on saving: 8000.50 is stored as 8000 and reported as '8000'.
  typeKeys('Set Daily Limit', '8000.50');
  await type('Set Per Transaction Limit', '900');
  save();
  await screen.findByText('home');
  expect(said).toHaveBeenCalledWith('Limit updated successfully!', 'long');
  expect([tapAndPay(asha, 'day'), tapAndPay(asha)]).toEqual([8000, 900]);
  const saved = phone.reports.find(({ params }) => JSON.stringify(params)?.includes('Limit_Updated'));
  expect(saved?.params).toMatchObject({ dailyLimit: '8000', perTransactionLimit: '900' });
});

test('if the "Tap & Pay" limit is higher than the card’s own limit, a note says that the lower limit applies', async () => {
  limitsOf(asha).amountLimit = 40_000;
  renderScreen(TokenLimits, { modalUi });
  // Exactly the card's own limit of 40,000 still shows the ordinary note; the warning starts one
  // rupee higher, at 40001.
  await type('Set Per Transaction Limit', '40000');
  screen.getByText('A note');
  await type('Set Per Transaction Limit', '40001');
  screen.getByText('Payments above your per transaction limit of ₹ 40,000 will still be declined.');
});

test('the page for changing a card limit closes after saving, unless the customer has already opened another page', async () => {
  const { navigation } = renderScreen(TokenLimits, { modalUi }, ['MyControls']);
  await screen.findByLabelText('Set Daily Limit');
  // The delay keeps the save running while the customer moves to the other page.
  mockNextResponse({ key: 'velocityPutListV2', delayMs: 60 });
  save();
  act(() => navigation.navigate('MyControls'));
  await waitFor(() => expect(said).toHaveBeenCalled());
  // Waits a little longer after the toast, so that a page closed by mistake would show up in the
  // check below.
  await act(() => sleep(20));
  expect(screen.getByText('MyControls')).toBeOnTheScreen();
});

test('an error message is shown if a limit for payments with a card token couldn’t be saved', async () => {
  renderScreen(TokenLimits, { modalUi });
  await type('Set Daily Limit', '7,000');
  // One failed save is enough for the failure message, because handleSave looks for any outcome
  // that is false.
  mockNextResponse({ key: 'velocityPutListV2', status: 409 });
  save();
  await waitFor(() => expect(said).toHaveBeenCalledWith('Limit update failed!', 'long'));
});
