/*
 * Tests the direct card application from the first page to the step after the loading page, with
 * mocked backend responses. A test fills `APPLICATION_FORM_DATA` by typing or directly, queues a
 * response where it needs a particular one, renders a page and then checks which route opened and
 * what was sent. The form data and `GLOBAL_DATA` are shared between tests, so the tests that
 * depend on particular values set them first. A mock response must be queued before the action
 * that triggers its request.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { timeScale } from '../../../core/requests/timing';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { useSessionExpiry } from '../../../core/session/sessionExpiry';
import { toast } from '../../../platform/toast';
import { mockNextResponse, requests, signInAs } from '../../../sandbox/testing';
import { APPLICATION_FORM_DATA } from '../../../shared/application/APPLICATION_FORM_DATA';
import { mayApplicationArrive } from '../../../shared/application/unansweredApplication';
import { renderScreen } from '../../../ui/testing/renderScreen';
import { assignStateToDirectData } from '../kit/formData';
import BasicDetails from './BasicDetails';
import DirectConfirmDetails from './DirectConfirmDetails';
import DirectLoader from './DirectLoader';
import PanDetails from './PanDetails';

/**
 * Follow-up pages for the credit bureau's question. Only the loading page's tests register them.
 */
const bureauPages = ['CibilAltMobile', 'CibilOtp', 'CibilMobExists'];
/**
 * Stand in for the real pages: a test recognises the route that opened by finding its name as text
 * on the screen.
 */
const pages = ['PanDetails', 'AddressDetails', 'DirectLoader', 'ApplicationStatus', 'ErrorScreen'];
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);

/**
 * The date has slashes and the gender is lower case on purpose. The request must contain
 * `14-08-1994` and `FEMALE`, so these values exercise both conversions in `applyForQuorvel`.
 */
const known = {
  fName: 'Urmila',
  lName: 'Hegde',
  gender: 'female',
  dob: '14/08/1994',
  pan: 'ABCPA0420Y',
  line1: 'Flat 5B',
  line2: 'MG Road',
  line3: 'Near Metro',
  pinCode: '411001',
};

// Each press of Continue reports the next problem only: first name, equal names, date of birth,
// then gender. The trailing spaces in the typed names must be gone from the stored data at the
// end.
test('on the first page of the card application, the applicant can’t continue until every field is valid', () => {
  renderScreen(BasicDetails, undefined, pages);
  press('Continue');
  screen.getByText('Please enter your first name.');
  type('First Name', 'Urmila ');
  type('Last Name', 'Urmila ');
  press('Continue');
  screen.getByText('Your first and last name cannot be the same.');
  // The error of the first name disappears, because the two names are no longer equal.
  type('Last Name', 'Hegde');
  expect(screen.queryByText('Your first and last name cannot be the same.')).toBeNull();
  press('Continue');
  screen.getByText('Please enter valid date of birth');
  // Only digits are typed. The field adds the separators, so `14081994` is stored as `14-08-1994`.
  type('Date Of Birth', '14081994');
  press('Continue');
  screen.getByText('Please select your gender.');
  fireEvent.press(screen.getByRole('radio', { name: 'Female' }));
  press('Continue');
  screen.getByText('PanDetails');
  const { fName, lName, dob, gender } = APPLICATION_FORM_DATA;
  expect([fName, lName, dob, gender]).toEqual(['Urmila', 'Hegde', '14-08-1994', 'female']);
});

test('if the applicant leaves the first page of the card application and returns, the typed details are still there', () => {
  const { navigation, pressBack } = renderScreen(BasicDetails, undefined, pages);
  type('First Name', 'Urmila');
  type('Date Of Birth', '14081994');
  pressBack();
  screen.getByText('home');
  // Opening this route shows the first page again with newly mounted fields, so their values must
  // come from the kept data.
  act(() => navigation.navigate('StatusScreen'));
  expect(screen.getByLabelText('First Name').props.value).toBe('Urmila');
  expect(screen.getByLabelText('Date Of Birth').props.value).toBe('14-08-1994');
});

test.each([
  [200, 'AddressDetails'],
  [422, 'Please enter a valid PAN number.'],
])('if the application’s PAN check returns status %i, the page shows "%s"', async (status, text) => {
  await signInAs('urmila');
  renderScreen(PanDetails, undefined, pages);
  // Typed in lower case to show that the request body contains the PAN in capitals.
  type('Enter your PAN', 'abcpa0420y');
  mockNextResponse({ key: 'applicationPan', status, body: {} });
  press('Continue');
  await screen.findByText(text);
  expect(requests('applicationPan')[0].body).toEqual({ pan: 'ABCPA0420Y' });
  // For 422 this proves that the address page didn't open in addition to the error message.
  expect(screen.queryByText('AddressDetails') !== null).toBe(status === 200);
});

test('the application isn’t sent without the applicant’s two consents', () => {
  Object.assign(APPLICATION_FORM_DATA, known);
  renderScreen(DirectConfirmDetails, undefined, pages);
  const [ckyc, terms] = screen.getAllByRole('checkbox');
  // The first checkbox starts ticked and the second doesn't. This press is stopped by the missing
  // second consent. The next two presses untick the first box and tick the second, so the
  // following submit is stopped by the first. Ticking the first box again completes both consents.
  press('Submit application');
  fireEvent.press(ckyc);
  fireEvent.press(terms);
  press('Submit application');
  screen.getByText('Urmila Hegde');
  fireEvent.press(ckyc);
  press('Submit application');
  screen.getByText('DirectLoader');
});

describe('sending the card application to the backend', () => {
  // Returns a function instead of rendering at once, so that a test can queue its response after
  // the sign-in and before the loading page sends the application. Passing `{}` opens the page
  // without the consent.
  async function open(params: object = { ckycSearchDownloadConsent: true }) {
    await signInAs('urmila');
    Object.assign(APPLICATION_FORM_DATA, known);
    // Cleared so that a name found here later must have been stored by `applyForQuorvel`.
    Object.assign(GLOBAL_DATA, { firstName: '', lastName: '' });
    return () => renderScreen(DirectLoader, params, [...pages, ...bureauPages]);
  }

  test('the card application is sent only once, even if the applicant leaves the loading page and returns', async () => {
    const openLoader = await open();
    // The delay keeps the request unanswered while another page is pushed and popped.
    mockNextResponse({ key: 'apply_quorvel', delayMs: 50 });
    const { navigation } = openLoader();
    act(() => navigation.push('ErrorScreen'));
    act(() => navigation.pop());
    await screen.findByText('ApplicationStatus');
    expect(requests('apply_quorvel').map(({ body }) => body)).toEqual([
      {
        customerDetails: {
          firstName: 'Urmila',
          lastName: 'Hegde',
          dob: '14-08-1994',
          pan: 'ABCPA0420Y',
          gender: 'FEMALE',
        },
        addressDetails: { line1: 'Flat 5B', line2: 'MG Road', line3: 'Near Metro', pinCode: '411001' },
        ckycSearchDownloadConsent: true,
      },
    ]);
    // The offer shows this name on a picture of the card.
    expect(GLOBAL_DATA).toMatchObject({ firstName: 'Urmila', lastName: 'Hegde' });
    // Popping the status page must not start a second request: the status page appears again and
    // the count stays at one.
    act(() => navigation.pop());
    await screen.findByText('ApplicationStatus');
    expect(requests('apply_quorvel')).toHaveLength(1);
  });

  // The key in a 200 body selects the page: `alternateMobile`, `questionKey` or `kba`. With 500,
  // `applyForQuorvel` returns null, which is a definite refusal, so `ErrorScreen` opens and
  // nothing can arrive any more. An array instead of an object makes it throw, which leaves the
  // outcome open.
  test.each([
    [200, { alternateMobile: true }, 'CibilAltMobile', false],
    [200, { questionKey: 'q1' }, 'CibilOtp', false],
    [200, { kba: [{}] }, 'CibilMobExists', false],
    [500, {}, 'ErrorScreen', false],
    // The backend may have received the application, so the status page opens.
    [200, [], 'ApplicationStatus', true],
    [0, undefined, 'ApplicationStatus', true],
  ])(
    'if the response to the application is %i %j, %s opens, and the backend may still receive the application: %s',
    async (status, body, route, isExpected) => {
      const openLoader = await open();
      timeScale.speed = 1;
      mockNextResponse({ key: 'apply_quorvel', status, body, delayMs: 20 });
      openLoader();
      // The 20 ms delay means that no response has come yet, and an application in flight counts
      // as one that may arrive.
      expect(mayApplicationArrive()).toBe(true);
      await screen.findByText(route);
      expect(mayApplicationArrive()).toBe(isExpected);
    },
  );

  test('if sending the card application fails, the form is still filled in after a restart of the app', async () => {
    const openLoader = await open();
    // Uses hyphens, the format in which the form itself stores a date.
    const entered = { ...known, dob: '14-08-1994' };
    // Puts the values where they outlast the data in memory. `open` fills only
    // `APPLICATION_FORM_DATA`, which is emptied below.
    assignStateToDirectData(Object.keys(entered), entered);
    mockNextResponse({ key: 'apply_quorvel', status: 500 });
    openLoader();
    await screen.findByText('ErrorScreen');
    screen.unmount();
    // Simulates a restart of the app, which clears the data in memory.
    for (const key of Object.keys(known)) Object.assign(APPLICATION_FORM_DATA, { [key]: '' });
    // The first page moves straight on to `DirectConfirmDetails` when the kept data is complete,
    // so that route has to be registered here.
    const { navigation } = renderScreen(BasicDetails, undefined, [...pages, 'DirectConfirmDetails']);
    screen.getByText('DirectConfirmDetails');
    expect(APPLICATION_FORM_DATA).toMatchObject(entered);
    // The applicant goes back to change something.
    act(() => navigation.pop());
    expect(screen.getByLabelText('First Name').props.value).toBe('Urmila');
  });

  test('if the applicant leaves the loading page of the card application, the next step opens when they return to this page', async () => {
    const openLoader = await open();
    mockNextResponse({ key: 'apply_quorvel', status: 200, body: { questionKey: 'q1' }, delayMs: 20 });
    const { navigation } = openLoader();
    act(() => navigation.push('ErrorScreen'));
    // Waits well beyond the 20 ms delay, so the response has arrived while another page is on top.
    // The next step must not open over that page.
    await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
    expect(screen.queryByText('CibilOtp')).toBeNull();
    act(() => navigation.pop());
    // `getByText` doesn't wait, so the stored step has to open as soon as the loading page is
    // visible again.
    screen.getByText('CibilOtp');
  });

  test('the app waits up to two minutes for the response to a card application', async () => {
    const openLoader = await open();
    const show = jest.spyOn(toast, 'show').mockClear();
    // The listed functions stay real so that promises can still settle while the fake clock
    // advances.
    jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
    mockNextResponse({ key: 'apply_quorvel', delayMs: 120_000 });
    openLoader();
    // The response is due at 120 seconds. At 119 the loading page must still be there, and 2
    // seconds later, at 121, the next page must be open. Both moments are below the request
    // timeout of 150 seconds.
    await act(() => jest.advanceTimersByTimeAsync(119_000));
    screen.getByText('Almost there!');
    await act(() => jest.advanceTimersByTimeAsync(2000));
    screen.getByText('ApplicationStatus');
    expect(show).not.toHaveBeenCalled();
    jest.useRealTimers();
  });

  test('if the session expires while the card application is being sent, the login dialog opens without an error message', async () => {
    const openLoader = await open();
    const show = jest.spyOn(toast, 'show');
    mockNextResponse({ key: 'apply_quorvel', status: 401 });
    openLoader();
    // Waits for the session state instead of a page, because the loading page stays where it is
    // when the session expires.
    await waitFor(() => expect(useSessionExpiry.getState().isExpired).toBe(true));
    screen.getByText('Almost there!');
    expect(show).not.toHaveBeenCalled();
  });

  test('the application isn’t sent without the applicant’s consent', async () => {
    // Without the consent in its parameters, the loading page goes to the status page and sends
    // nothing.
    const openLoader = await open({});
    openLoader();
    await screen.findByText('ApplicationStatus');
    expect(requests('apply_quorvel')).toHaveLength(0);
  });
});
