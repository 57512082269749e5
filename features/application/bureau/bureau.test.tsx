/*
 * Runs the credit bureau's OTP, alternate number and question pages against mocked responses. A
 * test signs in, prepares the question, renders a page and acts as the applicant, then checks the
 * sent bodies, the toasts and the page that opens. The question must be in place before rendering,
 * and a special response must be queued before the press that sends the request. Many cases depend
 * on whether an earlier response was lost, because that changes how the next response is treated.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { toast } from '../../../platform/toast';
import { mockNextResponse, phone, requests, signInAs } from '../../../sandbox/testing';
import { APPLICATION_FORM_DATA } from '../../../shared/application/APPLICATION_FORM_DATA';
import { countWhenAnswered, openQuestion, storeQuestion } from '../../../shared/application/bureauQuestion';
import { getRetryCount } from '../../../shared/decision/bureauCounts';
import { renderScreen } from '../../../ui/testing/renderScreen';
import CibilAltMobile from './CibilAltMobile';
import CibilKba from './CibilKba';
import CibilOtp from './CibilOtp';

/**
 * Routes that a page under test may open. The tests recognize an opened route by its name, which
 * appears as text on the screen.
 */
const pages = ['ApplicationStatus', 'CibilOtp', 'CibilMobExists', 'CibilKbaFailed'];
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
/**
 * Has exactly the fields listed in `questionIds`. The tests put them into the question and expect
 * them unchanged in the request body.
 */
const ids = { answerKey: 'a1', questionSetKey: 's1', reportType: 'CIBIL', customerNo: 'CU7' };

let show: jest.SpyInstance;
// Spying again on a method that is already spied on returns the same spy, so its old calls must be
// cleared. Otherwise a toast from an earlier test could satisfy or break an assertion here.
beforeEach(() => {
  show = jest.spyOn(toast, 'show').mockClear();
});

describe('credit bureau OTP', () => {
  async function open(otpData: object = {}) {
    await signInAs('varun');
    APPLICATION_FORM_DATA.otpData = { questionKey: 'q1', ...ids, ...otpData };
    renderScreen(CibilOtp, undefined, pages);
    // The test renderer doesn't calculate any layout, so the code cells get their width from this
    // hand-made event.
    fireEvent(screen.getByTestId('codeCells'), 'layout', { nativeEvent: { layout: { width: 300 } } });
  }
  const enter = (otp: string) => {
    fireEvent.changeText(screen.getByLabelText('Enter OTP'), otp);
    press('Continue');
  };

  test('an applicant who enters a wrong OTP for the credit bureau can correct it', async () => {
    await open();
    // Five digits are too few: the page shows a toast and sends nothing. The list of request
    // bodies at the end of the test proves this, because it contains only the two six-digit codes.
    enter('12345');
    expect(show).toHaveBeenCalledWith('Please enter the OTP', 'long');
    enter('111111');
    await waitFor(() => expect(show).toHaveBeenCalledWith('Wrong OTP!', 'long'));
    enter('123456');
    await screen.findByText('ApplicationStatus');
    expect(requests('cibilOtpSubmit').map(({ body }) => body)).toEqual(
      ['111111', '123456'].map((otp) => ({ otp, isResend: false, questionKey: 'q1', ...ids })),
    );
  });

  // Both second responses would normally keep the applicant on the page. Here the lost first
  // response sets `mayBeAccepted` in `useBureau`, so the next response that arrives counts as
  // settled and opens the application status. Both attempts must use the same rendered page,
  // because the flag lives in a ref.
  test.each([
    ['wrong', { status: 200, body: { correctReportGenerated: false } }],
    ['refused', { status: 409 }],
  ])(
    'if the response to the credit bureau’s correct OTP is lost, a second attempt still opens the application status (second response: %s)',
    async (_, second) => {
      await open();
      mockNextResponse({ key: 'cibilOtpSubmit', isLost: true });
      enter('123456');
      await waitFor(() => expect(show).toHaveBeenCalledWith('Something went wrong!', 'long'));
      mockNextResponse({ key: 'cibilOtpSubmit', ...second });
      enter('123456');
      await screen.findByText('ApplicationStatus');
      expect(show).not.toHaveBeenCalledWith('Wrong OTP!', 'long');
    },
  );

  // The columns are the name, whether the question stays open, the retry count and the response.
  // Only a wrong OTP counts as a retry. Status 409 is below 500, so `useBureau` drops the
  // question; 503 and a lost response leave it open.
  test.each([
    ['a wrong OTP', true, 1, { status: 200, body: { correctReportGenerated: false } }],
    ['a refused request', false, 0, { status: 409 }],
    ['a server error', true, 0, { status: 503 }],
    ['a lost response', true, 0, { isLost: true }],
  ])(
    'after %s, the applicant can still enter the credit bureau’s OTP (%s), and the app has counted %i retries',
    async (_, isOpen, retries, answer) => {
      await open();
      storeQuestion({ questionKey: 'q1' });
      countWhenAnswered();
      mockNextResponse({ key: 'cibilOtpSubmit', ...answer });
      enter('123456');
      // Each row ends in a toast, either "Wrong OTP!" or the failure message, so the toast signals
      // that the response has arrived.
      await waitFor(() => expect(show).toHaveBeenCalled());
      expect(openQuestion() !== undefined).toBe(isOpen);
      expect((await getRetryCount()).cibilRetryCount).toBe(retries);
    },
  );

  test('after the credit bureau has sent an OTP, the applicant can still change their mobile number', async () => {
    await signInAs('varun');
    // `mobile` isn't one of the identifying fields. `bodyOf` spreads the whole `otpData`, so extra
    // fields like this one would also be sent with an OTP.
    APPLICATION_FORM_DATA.otpData = { questionKey: 'q2', ...ids, mobile: '9123456789' };
    renderScreen(CibilOtp, { calledFrom: 'ALT_MOBILE' }, ['CibilAltMobile']);
    press('Change mobile number');
    await screen.findByText('CibilAltMobile');
  });

  // Each row lists the OTP data, the texts that must appear and the texts that must not. The third
  // row has the mobile number as a number instead of a string, and the page must still show it.
  test.each([
    [{ mobile: '9876543210', email: null }, ['OTP sent to mobile: 9876543210', /^Tip:/], [/^Email/]],
    [{ mobile: '9876543210', email: '' }, [/^Tip:/], [/^OTP sent/]],
    [{ mobile: 9876543210, email: 'a@b.co' }, ['Phone: 9876543210', 'Email: a@b.co'], [/^Tip:/]],
    [{}, [], [/^OTP sent/, /^Tip:/]],
  ])(
    'the page for the credit bureau’s OTP shows the mobile number and the email ID that the OTP was sent to: %j',
    async (otpData, shown, hidden) => {
      await open(otpData);
      for (const text of shown) screen.getByText(text);
      for (const text of hidden) expect(screen.queryByText(text)).toBeNull();
    },
  );
});

describe('alternative mobile number for the credit bureau', () => {
  const data = { alternateMobile: true, questionKey: 'q1', ...ids };
  const field = () => screen.getByLabelText('Your alternate mobile number');

  test('when the credit bureau needs another mobile number, the applicant can’t enter the number that they use for login', async () => {
    await signInAs('varun');
    GLOBAL_DATA.mobileNumber = '9876500421';
    phone.contacts = [{ displayName: 'Office', number: '+91 91234 56780' }];
    renderScreen(CibilAltMobile, { data }, pages);
    fireEvent.changeText(field(), '9876500421');
    press('Send OTP');
    screen.getByText('Please enter a different mobile number');
    fireEvent.changeText(field(), '9123456780');
    press('Send OTP');
    await screen.findByText('CibilOtp');
    // `alternateMobile` is removed from the expected body because `useAlternateMobile` copies only
    // `questionKey` and the fields in `questionIds`. Index 0 also shows that the rejected login
    // number was never sent.
    const { alternateMobile, ...question } = data;
    expect(requests('cibilAltenateMobile')[0].body).toEqual({ altMobile: '9123456780', ...question });
  });

  test('if the applicant picks a contact with a landline number, "Send OTP" explains that the number is invalid', async () => {
    await signInAs('varun');
    GLOBAL_DATA.apiLevel = '14';
    phone.contacts = [{ displayName: 'Office', number: '+91 22 2345 6789' }];
    renderScreen(CibilAltMobile, { data }, pages);
    press('Pick from contacts');
    // The contact's number arrives asynchronously and keeps its prefix and spaces in the field.
    await waitFor(() => expect(field()).toHaveProp('value', '+91 22 2345 6789'));
    press('Send OTP');
    screen.getByText('Please enter valid mobile number');
    expect(requests('cibilAltenateMobile')).toEqual([]);
  });

  test('if a second mobile number can’t be sent to the credit bureau, the applicant can continue without this number', async () => {
    await signInAs('varun');
    renderScreen(CibilAltMobile, { data }, pages);
    // Status 500 is a refusal, not a lost response, so nothing counts as settled. The next answer
    // is therefore evaluated normally and opens `CibilMobExists` instead of the application
    // status.
    mockNextResponse({ key: 'cibilAltenateMobile', status: 500 });
    fireEvent.changeText(field(), '9123456780');
    press('Send OTP');
    await waitFor(() => expect(show).toHaveBeenCalledWith(expect.stringMatching(/some time/), 'long'));
    press('I don’t use another number');
    await screen.findByText('CibilMobExists');
    expect(requests('cibilAltenateMobile')[1].body).toMatchObject({ altMobile: '' });
  });
});

// A 409 alone would leave the applicant on this page. After a lost response it may just mean that
// the bureau already has the number, so the application status opens.
test('if a connection error makes the applicant send a mobile number to the credit bureau twice, their card application still continues', async () => {
  await signInAs('varun');
  renderScreen(CibilAltMobile, { data: { alternateMobile: true, questionKey: 'q1', ...ids } }, pages);
  fireEvent.changeText(screen.getByLabelText('Your alternate mobile number'), '9123456780');
  mockNextResponse({ key: 'cibilAltenateMobile', isLost: true });
  press('Send OTP');
  await waitFor(() => expect(show).toHaveBeenCalledWith(expect.stringMatching(/some time/), 'long'));
  mockNextResponse({ key: 'cibilAltenateMobile', status: 409 });
  press('Send OTP');
  await screen.findByText('ApplicationStatus');
});

describe('credit bureau questions', () => {
  const question = (questionKey: string, ...options: unknown[]) => ({
    questionKey,
    questionText: `About ${questionKey}`,
    optionArray: options.map((optionText) => ({ optionText })),
  });
  // `kbaData` must be set before rendering, because `useKnowledgeQuestions` reads the questions
  // only once, as its initial state.
  async function open(kbaData: object) {
    await signInAs('yamini');
    APPLICATION_FORM_DATA.kbaData = { ...ids, ...kbaData };
    renderScreen(CibilKba, undefined, pages);
  }

  // Four right answers are required: 3 fails and 4 passes. Without a count the app can't decide,
  // so it opens the application status.
  test.each([
    [{ correctAnswers: 3 }, 'CibilKbaFailed'],
    [{ correctAnswers: 4 }, 'ApplicationStatus'],
    [{}, 'ApplicationStatus'],
  ])(
    'after the applicant has answered the credit bureau’s questions, the response %j opens %s',
    async (body, route) => {
      // Only `k1` becomes a page: `k2` has no options and the third entry has no text. The numeric
      // option 2021 is turned into the label "2021".
      await open({ kba: [question('k1', 'Pune', 2021), question('k2'), { questionText: null }] });
      press('Confirm');
      expect(show).toHaveBeenCalledWith('Please answer all questions', 'long');
      fireEvent.press(screen.getByRole('radio', { name: 'Pune' }));
      fireEvent.press(screen.getByRole('radio', { name: '2021' }));
      mockNextResponse({ key: 'cibilKbaSubmit', status: 200, body });
      press('Confirm');
      await screen.findByText(route);
      // Choosing "2021" replaces the earlier choice "Pune", so index 1 is sent. The skipped
      // questions don't appear in the answers.
      const answers = [{ questionKey: 'k1', option: 1 }];
      expect(requests('cibilKbaSubmit')[0].body).toEqual({ answers, ...ids });
    },
  );

  test('if the connection breaks while the applicant answers the credit bureau’s questions, they can send the answers again', async () => {
    await open({ kba: [question('k1', 'Pune')] });
    fireEvent.press(screen.getByRole('radio', { name: 'Pune' }));
    mockNextResponse({ key: 'cibilKbaSubmit', isLost: true });
    press('Confirm');
    await waitFor(() => expect(show).toHaveBeenCalledWith('Something went wrong!', 'long'));
    // Zero right answers would normally open `CibilKbaFailed`, but after a lost response
    // `isSettled` is checked before the count.
    mockNextResponse({ key: 'cibilKbaSubmit', status: 200, body: { correctAnswers: 0 } });
    fireEvent.press(await screen.findByRole('button', { name: 'Confirm' }));
    await screen.findByText('ApplicationStatus');
  });

  test.each([
    ['the questions can’t be read', {}],
    ['the applicant quits', question('k1', 'Pune')],
  ])(
    'if %s, the application status opens and the credit bureau’s questions aren’t shown again',
    async (_, asked) => {
      storeQuestion({ questions: [asked] });
      await open({ questions: [asked] });
      // `queryByRole` returns null instead of throwing, because the row with unreadable questions
      // must reach the application status even without a Quit button.
      const quit = screen.queryByRole('button', { name: 'Quit' });
      if (quit) fireEvent.press(quit);
      await screen.findByText('ApplicationStatus');
      expect(openQuestion()).toBeUndefined();
    },
  );
});
