/*
 * Tests the rent dashboard against the sandbox backend, together with the mapping from a
 * landlord's status to the next page. Each test signs in a sandbox person whose data fits the
 * case, renders the dashboard and then checks the visible texts or the collected toasts. Some
 * tests change that person's data or the next response first, which has to happen before
 * rendering, because the dashboard requests the landlords as soon as it opens.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { toast } from '../../../platform/toast';
import { landlordsOf } from '../../../sandbox/answers/landlords';
import { mockNextResponse, personNamed, requests, signInAs } from '../../../sandbox/testing';
import { rentTerms } from '../../../shared/rent/rentTerms';
import { renderScreen } from '../../../ui/testing/renderScreen';
import { landlords } from './landlords';
import { nextStepOf } from './nextStep';
import RentDashboard from './RentDashboard';

/**
 * Waits until the button appears. `findByRole` throws if several buttons have the same name, so
 * this helper only suits names that occur once.
 */
const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }));
/**
 * Pages that the dashboard can open in these tests. Each is recognised by its name, which appears
 * as text.
 */
const others = ['RentFeatureExplain', 'RentAmountConfirmation', 'LandlordDetails', 'RentAddLandlord'];

/**
 * Texts of the toasts in the order in which they were shown, emptied before each test.
 */
let told: string[];
beforeEach(() => {
  told = [];
  jest.spyOn(toast, 'show').mockImplementation((text) => void told.push(text));
});

test.each([
  ['AMOUNT', 'SelectLandlordAddress'],
  ['ADDRESS', 'LandlordDetails'],
  ['PAN_VERIFYING', 'RentPanVerifying'],
  ['PAN_VERIFIED', 'RentPanSuccessful'],
  ['PAN_FAILED', 'RentPanFailed'],
  ['PAN_BELONGS_TO_CUSTOMER', 'LandlordDetails'],
  ['MOBILE_BELONGS_TO_CUSTOMER', 'LandlordDetails'],
  ['BANK', 'RentAmountConfirmation'],
])('the setup of a landlord with the status "%s" continues on the page "%s"', (state, step) =>
  expect(nextStepOf(state)).toBe(step),
);

test('`nextStepOf` returns no page for a landlord with an unknown status', () => {
  // Every object inherits `toString`, so a plain lookup in the table would find a function instead
  // of undefined.
  expect(nextStepOf('toString')).toBeUndefined();
});

test('if the customer hasn’t added a landlord yet, the app explains how to pay rent', async () => {
  await signInAs('vikram');
  renderScreen(RentDashboard, undefined, others);
  await screen.findByText('RentFeatureExplain');
});

test('the customer sees the landlord’s account before paying the rent', async () => {
  await signInAs('asha');
  renderScreen(RentDashboard, undefined, others);
  // "garage" has no icon of its own, so its row also shows the type as text.
  await screen.findByText('# garage');
  await press('Pay Now');
  await screen.findByText('xxxx4321');
  screen.getByText('SBIN0001234');
  await press('Continue');
  await screen.findByText('RentAmountConfirmation');
});

test('if the customer has reached the limit of rent payments or landlords, a toast explains the limit', async () => {
  await signInAs('tara');
  renderScreen(RentDashboard, undefined, others);
  // There are several landlords who can be paid here, so the test takes the first button.
  fireEvent.press((await screen.findAllByRole('button', { name: 'Pay Now' }))[0]);
  await press('+ Add New Landlord');
  expect(told).toEqual([
    'You have already reached the maximum limit of 2 rent payments this month',
    'You have already reached the limit of adding 3 landlords',
  ]);
});

test.each([
  ['This feature is disabled for now', 'pooja'],
  ['Increase FD to Min. ₹ 50K to Unlock Rent Payment', 'harish'],
])(
  'if rent payments are locked, the buttons "Pay Now" and "Add New Landlord" only show "%s"',
  async (lock, name) => {
    const person = await signInAs(name);
    // Borrows landlords from another person, because "Pay Now" is only there if a landlord can be
    // paid.
    landlordsOf(person).push(...landlordsOf(personNamed('asha')));
    for (const deposit of person.fixedDeposits) Object.assign(deposit, { current: 20_000 });
    // Loads the terms before rendering, so that the lock is already known at the first press.
    await rentTerms.fetch();
    renderScreen(RentDashboard, undefined, others);
    await press('Pay Now');
    await press('+ Add New Landlord');
    expect(told).toEqual([lock, lock]);
  },
);

test('if the landlords can’t be refetched, the old list stays visible with a note that it may be outdated', async () => {
  await signInAs('asha');
  // Fills the cache first, so that the mocked failure hits the refetch and not the first load.
  await landlords.ensureData();
  mockNextResponse({ key: 'rentGetRecepients', status: 500 });
  renderScreen(RentDashboard, undefined, others);
  await screen.findByText('We couldn’t update your landlords. You may be seeing old details.');
  await press('Pay Now');
  await screen.findByText('xxxx4321');
  expect(told).toEqual([]);
});

test('if the landlords can’t be loaded, the page shows an error instead of an empty list', async () => {
  await signInAs('vikram');
  // The status is 200, but the body has no landlords. This must count as a failure, not as an
  // empty list, which would open the explanation page.
  mockNextResponse({ key: 'rentGetRecepients', status: 200, body: { message: 'Try later' } });
  renderScreen(RentDashboard, undefined, others);
  await press('Retry');
  await screen.findByText('RentFeatureExplain');
});

test('landlords are listed even if their name, amount or account is missing', async () => {
  const person = await signInAs('asha');
  // Without an account number, the sheet falls back to the UPI ID, which the test checks below.
  Object.assign(landlordsOf(person)[0], {
    recipientName: null,
    rentAmount: null,
    paidFor: null,
    accountNo: null,
    ifsc: null,
  });
  renderScreen(RentDashboard, undefined, others);
  await screen.findByText('New landlord');
  await press('Pay Now');
  await waitFor(() => expect(screen.getByText('UPI ID')).toBeTruthy());
  // Opening the sheet uses the landlord that is already loaded, so there is no second request.
  expect(requests('rentGetRecepients')).toHaveLength(1);
});
