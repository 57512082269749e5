/*
 * Runs the loan screens against the sandbox backend. A test signs a customer in, queues a mocked
 * response where it needs one, renders a screen and checks the texts, toasts, requests or loan
 * status that follow. A response has to be queued before the action that sends its request, so the
 * order of the steps matters.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { OUTCOME_UNKNOWN } from '../../../core/requests/sendOnce';
import { toast } from '../../../platform/toast';
import { daysFromNow } from '../../../sandbox/records/dates';
import { postInstalment } from '../../../sandbox/records/emi';
import { mockNextResponse, requests, signInAs } from '../../../sandbox/testing';
import { renderScreen } from '../../../ui/testing/renderScreen';
import LoanForecloseDetails from '../details/LoanForecloseDetails';
import NonEligiblePlScreen from '../story/NonEligiblePlScreen';
import { timeOf } from './ActivityLogContainer';
import { LoanStatusStyle } from './loanStatus';
import { loans } from './loans';
import MyLoanDashboard from './MyLoanDashboard';

/**
 * Routes that a screen under test may open. The tests recognise an opened route by finding its
 * name as text.
 */
const others = [
  'PlccStory',
  'StartLoanApplication',
  'ForeclosureSuccess',
  'MyLoanDashboard',
  'PrimaryControls',
];
/**
 * Waits for the button to appear, so a press can directly follow a step that is still loading.
 */
const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }));

test('if the loan applications can’t be loaded, the customer sees an error instead of the introduction to loans', async () => {
  await signInAs('asha');
  mockNextResponse({ key: 'getPlccIntents', status: 500 });
  renderScreen(MyLoanDashboard, undefined, others);
  await screen.findByText('We couldn’t load your applications.');
  await screen.findByText('You have no loans right now.');
  // The mocked failure is used up by now, so the retry gets the sandbox's own answer. With neither
  // loans nor applications, the customer is sent to the introduction.
  await press('Retry');
  await screen.findByText('PlccStory');
});

test('if the loans can’t be loaded, the section for loan applications is still shown', async () => {
  await signInAs('asha');
  mockNextResponse({ key: 'getAllInstallemnts', status: 500 });
  renderScreen(MyLoanDashboard, undefined, others);
  await screen.findByText('We couldn’t load your loans.');
  await screen.findByText('You haven’t applied for a loan yet.');
});

test('the list of loans, the loan applications and the loan offer are loaded in parallel', async () => {
  await signInAs('gopal');
  renderScreen(MyLoanDashboard, undefined, others);
  await screen.findAllByText('ACTIVE');
  const asked = requests().map(({ key }) => key);
  // Parallel requests can start in any order, so the keys are sorted before they are compared.
  expect(asked.slice(0, 3).sort()).toEqual(['getAllInstallemnts', 'getPlccIntents', 'plccEligibleData']);
  expect(asked).toHaveLength(3);
});

// The columns are the case, the mocked answer, the route that opens and the toasts. An undefined
// route means that the customer stays on the page with the "Confirm" button.
test.each([
  ['the response arrives', {}, 'ForeclosureSuccess', []],
  [
    'the response is lost',
    { isLost: true },
    'MyLoanDashboard',
    [expect.stringMatching(/have been foreclosed/)],
  ],
  ['the backend fails', { status: 500 }, undefined, [OUTCOME_UNKNOWN, 'Error in Service. Try later!']],
  ['the backend refuses', { status: 409 }, undefined, ['Error in Service. Try later!']],
])('the app shows the result of foreclosing a loan if %s', async (_, answer, route, toasts) => {
  const show = jest.spyOn(toast, 'show').mockImplementation(() => {});
  // If the spy of an earlier row is still in place, spyOn returns that spy with its recorded
  // calls, which would be counted in this row too.
  show.mockClear();
  await signInAs('gopal');
  const [emiData] = await loans.ensureData();
  renderScreen(LoanForecloseDetails, { emiData }, others);
  await press('Foreclose');
  await screen.findByText('₹ 8,015.89');
  // The first request fetches the foreclosure amount again.
  mockNextResponse({ key: 'plccForeclosure' });
  // Meant for the second request, which forecloses the loan. Without the plain response before it,
  // the failure would hit the request for the amount.
  mockNextResponse({ key: 'plccForeclosure', ...answer });
  await press('Confirm');
  if (route) await screen.findByText(route);
  else await screen.findByRole('button', { name: 'Confirm' });
  // The rows with a route are those in which the backend has foreclosed the loan. This includes
  // the lost response, where only the answer is missing.
  expect((await loans.ensureData())[0].status).toBe(route ? 'FORECLOSED' : 'ACTIVE');
  expect(show.mock.calls.map(([text]) => text)).toEqual(toasts);
});

test('if an EMI of a loan was billed since the foreclosure amount was shown, the customer must confirm the new amount', async () => {
  const { emis } = await signInAs('gopal');
  const [emiData] = await loans.ensureData();
  renderScreen(LoanForecloseDetails, { emiData }, others);
  await press('Foreclose');
  await screen.findByText('₹ 8,015.89');
  // Makes the amount on the screen outdated: it falls from ₹ 8,015.89 to ₹ 7,202.04. The next
  // "Confirm" must therefore show the new amount and leave the loan active.
  postInstalment(emis[0], daysFromNow(0));
  await press('Confirm');
  await screen.findByText('₹ 7,202.04');
  expect((await loans.refetch())[0].status).toBe('ACTIVE');
  await press('Confirm');
  await screen.findByText('ForeclosureSuccess');
});

test('if the loan offer can’t be loaded, the loan page shows an error and a "Try again" button', async () => {
  await signInAs('asha');
  mockNextResponse({ key: 'plccEligibleData', status: 500 });
  renderScreen(NonEligiblePlScreen, undefined, others);
  await screen.findByText('We couldn’t load your loan offer');
  await press('Try again');
  // This button only appears once the second attempt has loaded an offer, so finding it also
  // proves that the retry worked.
  await press('Apply Now');
  await screen.findByText('StartLoanApplication');
});

test('a loan application with an unknown status has the colour of a pending loan', () => {
  expect(timeOf('2024-03-05T15:07:00')).toBe('Mar 5th 2024, 3:07 pm');
  const looks = ['EMI Created', 'Transfer Failed', 'EMI Creation pending', 'new'].map(LoanStatusStyle);
  // The last two of the four looks are equal, so three colours mean that the created and the
  // failed loan each have a colour of their own.
  expect(new Set(looks.map(({ color }) => color)).size).toBe(3);
  expect(looks[2]).toEqual(looks[3]);
});
