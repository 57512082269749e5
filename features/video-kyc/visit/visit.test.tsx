/*
 * Tests the pages on which an applicant chooses documents, address and time for an agent's visit
 * and then tracks it. A typical test signs in as a sandbox applicant, renders one page and uses it
 * as the applicant would. It then checks which route opens, what was sent, or what the sandbox
 * backend has stored. Mocked responses are set just before the step that triggers the request,
 * because they apply to the next request with that key.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { shell } from '../../../platform/shell';
import { toast } from '../../../platform/toast';
import { mockNextResponse, personNamed, phone, requests, signInAs } from '../../../sandbox/testing';
import { renderScreen } from '../../../ui/testing/renderScreen';
import { formateAddress } from './formateAddress';
import PkycAppointmentSummary from './PkycAppointmentSummary';
import PkycDocumentSelection from './papers/PkycDocumentSelection';
import PkycPermanetAddressDocument from './papers/PkycPermanetAddressDocument';
import { saveDocsSelected } from './papers/proofDocs';
import PkycAddLocation from './place/PkycAddLocation';
import PkycConfirmLocation from './place/PkycConfirmLocation';
import PkycLocationConfirm from './place/PkycLocationConfirm';
import PkycChooseSlot from './time/PkycChooseSlot';
import { momentAt } from './time/visitTimes';
import TrackPKYC from './tracker/TrackPKYC';
import { formatData } from './tracker/tracking';
import { VkycAppointmentState } from './VkycAppointmentState';

/**
 * One spy serves all tests, so a test that expects no toast first clears the earlier calls.
 */
const show = jest.spyOn(toast, 'show').mockImplementation(() => {});
/**
 * Routes that the rendered page can open. The tests recognize an open route by its name, which
 * appears as text.
 */
const pages = [
  ...['PkycConfirmLocation', 'PkycAddLocation', 'PkycChooseSlot', 'PkycLocationConfirm', 'ErrorScreen'],
  ...['PkycAppointmentSummary', 'PkycPermanetAddressDocument', 'PkycDocumentSelection', 'TrackPKYCDetails'],
];
/**
 * Waits for the button, because pages load data before they show their content. The name must
 * match completely.
 */
const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }));
const choose = async (name: RegExp | string) => fireEvent.press(await screen.findByText(name));
/**
 * Body of the latest request with this key, or undefined if there was none.
 */
const lastBody = (key: string) => requests(key).at(-1)?.body;
const told = (text: string) => waitFor(() => expect(show).toHaveBeenLastCalledWith(text, 'long'));
/**
 * Reads what the sandbox backend has stored, not the state of the app, so it shows that a request
 * took effect.
 */
const visitOf = (name: string) => personNamed(name).application.kyc?.visit;

// Runs even if a test fails. With a fake clock left in place, a later test that waits for a real
// timeout would hang.
afterEach(() => jest.useRealTimers());

describe('documents for an agent’s visit', () => {
  test('each time the applicant selects a proof of address, the app asks whether they live at the address in this document', async () => {
    await signInAs('jai');
    renderScreen(PkycDocumentSelection, undefined, pages);
    await choose('Passport');
    await press('Yes');
    await choose('Voter ID');
    // The answer for the passport doesn't count for the next document, so the page waits for a new
    // answer.
    expect(screen.getByRole('button', { name: 'Continue' })).toBeDisabled();
    await press('No');
    // This mock has status 200 but no body. The page treats that as a failure and stays open, so
    // that the second press can send the documents again.
    mockNextResponse({ key: 'pkycSaveProofDocs', status: 200 });
    await press('Continue');
    await told('Please try after some time');
    await press('Continue');
    await screen.findByText('PkycConfirmLocation');
    // The answer "No" becomes a rental agreement in the request, and the voter ID has replaced the
    // passport.
    expect(lastBody('pkycSaveProofDocs')).toEqual({
      documentRequest: {
        document: { proofOfAddress: 'VOTER_ID', rentalAgreement: true },
        attemptToReschedule: false,
        reappointmentAttempt: false,
      },
    });
  });

  test('before a KYC agent’s second visit to a rented home, the applicant must choose a rental document', async () => {
    await signInAs('rehana');
    // Sets the flag directly, as booking another visit from the tracker would do.
    GLOBAL_DATA.reappointmentPkyc[0] = true;
    renderScreen(PkycPermanetAddressDocument, { addressType: 1 }, pages);
    await choose('Passport');
    // A passport alone is not enough here. The button stays disabled until a rental document is
    // chosen too.
    expect(screen.getByRole('button', { name: 'Next' })).toBeDisabled();
    await choose('Rental agreement');
    await press('Next');
    await screen.findByText('PkycLocationConfirm');
    expect(lastBody('pkycSaveProofDocs')).toMatchObject({ documentRequest: { reappointmentAttempt: true } });
    // The flag is cleared once the request has carried it, so that it doesn't mark later requests.
    expect(GLOBAL_DATA.reappointmentPkyc[0]).toBe(false);
  });
});

describe('address of an agent’s visit', () => {
  test('the applicant can choose another address for an agent’s visit if no agent can visit the first address', async () => {
    await signInAs('jai');
    const page = renderScreen(PkycConfirmLocation, undefined, pages);
    await choose(/12 Law College Road/);
    // The order of the list may have changed when the applicant comes back.
    act(() => page.navigation.navigate('PkycAddLocation'));
    await screen.findByText('PkycAddLocation');
    act(() => page.navigation.goBack());
    await screen.findByText(/12 Law College Road/);
    // Coming back clears the selection, so the applicant must choose the address again before
    // continuing.
    expect(screen.getByRole('button', { name: 'Next' })).toBeDisabled();
    await choose(/12 Law College Road/);
    // Status 403 means that no agent can visit this address. The page explains this in a dialog
    // and then clears the selection, unlike after the server error below, where the selection
    // stays.
    mockNextResponse({ key: 'pkycSetVisitAddress', status: 403 });
    await press('Next');
    await press('Okay');
    expect(screen.getByRole('button', { name: 'Next' })).toBeDisabled();
    expect(screen.queryByRole('radio', { checked: true })).toBeNull();
    await choose(/Koregaon Park/);
    // After a server error, the address can be sent again at once.
    mockNextResponse({ key: 'pkycSetVisitAddress', status: 500 });
    await press('Next');
    await told('Service Unavailable');
    await press('Next');
    await screen.findByText('PkycChooseSlot');
    // The backend has the second address, because it refused the first one.
    expect(visitOf('jai')?.place).toMatchObject({ line1: 'House 7, Riverside' });
  });

  test('if the applicant leaves the address page while the address is being saved, the next page opens when they return', async () => {
    await signInAs('jai');
    const { navigation } = renderScreen(PkycConfirmLocation, undefined, pages);
    await choose(/12 Law College Road/);
    // The response takes 20 ms, so it arrives during the wait of 100 ms below, while another page
    // is in front.
    mockNextResponse({ key: 'pkycSetVisitAddress', delayMs: 20 });
    fireEvent.press(screen.getByRole('button', { name: 'Next' }));
    act(() => navigation.push('ErrorScreen'));
    await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
    // The late response must not open the next page over the page that the applicant is looking
    // at.
    screen.getByText('ErrorScreen');
    act(() => navigation.pop());
    screen.getByText('PkycChooseSlot');
  });

  // A successful response without addresses lets the applicant enter one. The last case fails
  // three times in a row, so that repeated attempts can't succeed either.
  test.each([
    [{ status: 200, body: {} }, 'PkycAddLocation'],
    [{ status: 500, body: { message: 'E-7' } }, 'ErrorScreen'],
    [{ status: 0, times: 3 }, 'ErrorScreen'],
  ])(
    'on the page for an agent’s visit, the response %j to the request for the applicant’s addresses opens the page %s',
    async (answer, route) => {
      await signInAs('jai');
      mockNextResponse({ key: 'retrieve_card_holder_addresses', ...answer });
      renderScreen(PkycConfirmLocation, undefined, pages);
      await screen.findByText(route);
    },
  );

  // Finds each field by the beginning of its label and changes only the given fields. The other
  // fields keep their text, which the test of retries below relies on.
  const type = (values: Record<string, string>) => {
    for (const [label, text] of Object.entries(values))
      fireEvent.changeText(screen.getByLabelText(new RegExp(`^${label}`)), text);
  };

  // The first house has 14 characters, one too few, and causes a toast. The second has 15, so it
  // is long enough, but its pincode begins with 0. The third address has no house. The last two
  // cases are stopped without a toast.
  test.each([
    [{ House: '12345678901234' }, 'Please ensure address is longer than 14 characters'],
    [{ House: '123456789012345', Pincode: '041101' }, undefined],
    [{ Area: 'A long enough second line', Pincode: '411001' }, undefined],
  ])('an invalid or incomplete address for an agent’s visit isn’t sent: %j', async (values, text) => {
    await signInAs('jai');
    show.mockClear();
    renderScreen(PkycAddLocation, undefined, pages);
    type(values);
    await press('Save and continue');
    // Compares the whole list of calls, so an additional toast would also fail the test.
    expect(show.mock.calls).toEqual(text ? [[text, 'long']] : []);
    expect(requests('pkycSaveAddress')).toHaveLength(0);
  });

  test('if the address for an agent’s visit has no house number, the page asks the applicant to enter the number', async () => {
    await signInAs('jai');
    renderScreen(PkycAddLocation, undefined, pages);
    // The same input causes no toast in the table above. The page shows the message itself
    // instead.
    type({ Area: 'A long enough second line', Pincode: '411001' });
    await press('Save and continue');
    await screen.findByText('Please enter your house number or building name');
  });

  test('the applicant can enter the address at which the KYC agent should visit them', async () => {
    await signInAs('jai');
    renderScreen(PkycAddLocation, undefined, pages);
    type({ House: 'Flat 5B, Sunrise', Landmark: 'Metro', Pincode: '411002' });
    await press('Save and continue');
    await screen.findByText('PkycChooseSlot');
    // The landmark is sent as line3. The area was left empty, so the request has no line2.
    expect(lastBody('pkycSaveAddress')).toEqual({
      addressRequest: { address: { line1: 'Flat 5B, Sunrise', line3: 'Metro', pinCode: '411002' } },
    });
    // The applicant never typed a city, so the stored city doesn't come from the request.
    expect(visitOf('jai')?.place).toMatchObject({ line1: 'Flat 5B, Sunrise', city: 'Pune' });
  });

  test('if the backend saves an address but its response is lost, the app doesn’t send the address a second time', async () => {
    await signInAs('jai');
    renderScreen(PkycAddLocation, undefined, pages);
    type({ House: 'Flat 7B, Sunrise', Pincode: '411002' });
    // The backend processes the request, but the app gets no answer. The app must still move on
    // without sending the address again.
    mockNextResponse({ key: 'pkycSaveAddress', isLost: true });
    await press('Save and continue');
    await screen.findByText('PkycChooseSlot');
    expect(requests('pkycSaveAddress')).toHaveLength(1);
    expect(visitOf('jai')?.place).toMatchObject({ line1: 'Flat 7B, Sunrise', city: 'Pune' });
  });

  test('if the applicant retries to book an agent’s visit, an unchanged address isn’t saved again', async () => {
    await signInAs('jai');
    renderScreen(PkycAddLocation, undefined, pages);
    type({ House: 'Flat 5B, Sunrise', Pincode: '411002' });
    // The first round saves 5B and the second saves 6B, but setting the visit address fails each
    // time. The last press finds 6B unchanged and only repeats the step that failed. Three presses
    // therefore cause two saves.
    for (const house of ['Flat 5B, Sunrise', 'Flat 6B, Sunrise']) {
      type({ House: house });
      mockNextResponse({ key: 'pkycSetVisitAddress', status: 500 });
      await press('Save and continue');
      await told('Service Unavailable');
      // Without this, the check in the second round could pass with the toast of the first round.
      show.mockClear();
    }
    await press('Save and continue');
    await screen.findByText('PkycChooseSlot');
    expect(requests('pkycSaveAddress')).toHaveLength(2);
    expect(visitOf('jai')?.place).toMatchObject({ line1: 'Flat 6B, Sunrise' });
  });
});

describe('day and time of an agent’s visit', () => {
  test('if the app stays in the background overnight, the applicant must choose a new day for the agent’s visit', async () => {
    // Months count from 0, so this is 30 December 2026 at 22:00. The excluded functions stay real,
    // so that pending promises and callbacks can still complete.
    jest.useFakeTimers({
      now: new Date(2026, 11, 30, 22),
      doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'],
    });
    // Collects the listeners of the app, so that the test can report the change to the background
    // and back itself.
    const states: ((state: 'active' | 'background') => void)[] = [];
    jest.spyOn(shell, 'onAppState').mockImplementation((listener) => {
      states.push(listener);
      return () => {};
    });
    await signInAs('jai');
    renderScreen(PkycChooseSlot, undefined, pages);
    await choose('Thu, 31-Dec');
    await choose('12PM - 4PM');
    jest.setSystemTime(new Date(2026, 11, 31, 8));
    act(() => {
      for (const state of ['background', 'active'] as const) for (const tell of states) tell(state);
    });
    // 31 December is now today and is no longer offered, so the day chosen the evening before is
    // dropped.
    expect(screen.queryByText('Thu, 31-Dec')).toBeNull();
    expect(screen.getByRole('button', { name: 'Confirm' })).toBeDisabled();
    await choose('Fri, 01-Jan');
    await press('Confirm');
    await screen.findByText('PkycAppointmentSummary');
    // Only the day had to be chosen again. Slot 2 is still the time from 12PM to 4PM that was
    // chosen before the night.
    expect(visitOf('jai')).toMatchObject({ date: '2027-01-01', slot: 2 });
  });

  const chooseEvening = async () => {
    // Takes the first day on offer, such as "Thu, 31-Dec", because the days depend on the date of
    // the test run.
    fireEvent.press((await screen.findAllByText(/^\w{3}, \d\d-\w{3}$/))[0]);
    await choose('4PM - 8PM');
  };

  test('if the response to booking a KYC agent’s visit is lost, the visit is still booked only once', async () => {
    await signInAs('devika');
    show.mockClear();
    renderScreen(PkycChooseSlot, undefined, pages);
    await chooseEvening();
    mockNextResponse({ key: 'pkycSaveVisitSlot', isLost: true });
    await press('Confirm');
    await screen.findByText('PkycAppointmentSummary');
    expect(requests('pkycSaveVisitSlot')).toHaveLength(1);
    // The applicant shouldn't notice the lost response, so there must be no error message either.
    expect(show).not.toHaveBeenCalled();
  });

  test('if the request to reschedule an agent’s visit reaches the backend twice, the visit is rescheduled only once', async () => {
    const devika = await signInAs('devika');
    // This flag turns the booking below into a reschedule, which the backend counts.
    GLOBAL_DATA.reschedulePkycAttempt[0] = true;
    renderScreen(PkycChooseSlot, undefined, pages);
    await chooseEvening();
    // The backend receives the same request twice. The count must be 1 afterwards, not 2.
    mockNextResponse({ key: 'pkycSaveVisitSlot', isRepeated: true });
    await press('Confirm');
    await screen.findByText('PkycAppointmentSummary');
    expect(devika.application.kyc?.visit?.rescheduleCount).toBe(1);

    await saveDocsSelected({ proofOfAddress: 'VOTER_ID', rentalAgreement: true });
    await VkycAppointmentState.fetch();
    // The summary shows the newly saved documents after a fetch. The PAN card is listed although
    // it wasn't part of the selection.
    expect(VkycAppointmentState.getData()?.doclist).toEqual(['PAN card', 'Voter ID', 'Rental agreement']);
  });

  test('pressing the back button while an agent’s visit is being booked doesn’t stop the booking', async () => {
    await signInAs('devika');
    // Loads the summary before the booking, so that the app holds the old time, which the last
    // part of the test needs.
    await VkycAppointmentState.fetch();
    const { pressBack } = renderScreen(PkycChooseSlot, { pkycBack: true }, pages);
    await chooseEvening();
    await press('Confirm');
    // Pressed right after confirming, while the booking is still in progress.
    pressBack();
    await screen.findByText('PkycAppointmentSummary');

    renderScreen(PkycAppointmentSummary, { pkycBack: false }, pages);
    // Checked without waiting, because the old time must not appear even briefly while the new
    // summary loads.
    expect(screen.queryByText(/12PM - 4PM/)).toBeNull();
    await screen.findByText(/4PM - 8PM/);
  });

  test('if the data of an agent’s visit can’t be refetched, the page still shows the day and time', async () => {
    await signInAs('devika');
    await VkycAppointmentState.fetch();
    mockNextResponse({ key: 'pkycApptSummary_v1', status: 0, times: 3 });
    renderScreen(PkycAppointmentSummary, { pkycBack: false }, pages);
    // The failure must have been reported before the next check. Otherwise, the page might show
    // the time only because the refetch was still running.
    await waitFor(() => expect(JSON.stringify(phone.reports)).toContain('getApptSummary'));
    screen.getByText(/12PM - 4PM/);
  });

  // On 30 December 2026, 2 January is 3 days away in 2027 but 362 days back in 2026, so 2027 is
  // chosen. The second case crosses the new year in the other direction. 31 February gives null
  // instead of moving into March, and so does a missing date. The response counts months from 1,
  // but Date counts them from 0.
  test.each([
    [new Date(2026, 11, 30), { dayOfMonth: 2, monthValue: 1 }, new Date(2027, 0, 2)],
    [new Date(2027, 0, 2), { dayOfMonth: 30, monthValue: 12 }, new Date(2026, 11, 30)],
    [new Date(2027, 0, 2), { dayOfMonth: 31, monthValue: 2 }, null],
    [new Date(2027, 0, 2), {}, null],
  ])(
    'the date of an agent’s visit has no year, so the app chooses the year closest to today (today %s, date %j, result %s)',
    (now, dateSelected, day) => {
      jest.useFakeTimers({ now });
      expect(momentAt('dateSelected', { dateSelected })).toEqual(day);
    },
  );
});

test.each([
  ['devika', 'The agent will visit you at', true],
  ['rehana', 'Address of the agent’s visit', false],
])(
  'the summary of an agent’s visit mentions the OTP only before the visit (applicant %s, text "%s", OTP mentioned: %s)',
  async (name, place, isToCome) => {
    await signInAs(name);
    renderScreen(PkycAppointmentSummary, { pkycBack: false }, pages);
    // Waits for the loaded summary first. On a page that is still loading, the checks for absent
    // texts would pass without proving anything.
    await screen.findByText(place);
    expect(screen.queryByText(/^Please confirm OTP/) !== null).toBe(isToCome);
    expect(screen.queryByText('Keep these original documents ready') !== null).toBe(isToCome);
  },
);

describe('tracker of an agent’s visit', () => {
  test('if the backend sends no title for a step of an agent’s visit, the tracker shows a default title', () => {
    // The first two records get the defaults for their positions. The third keeps its own code and
    // title, and the number 7 is left out because it isn't an object.
    const steps = formatData({
      trackingStatus: [{ status: 'don' }, {}, { titleCode: 'NEW', title: 'New' }, 7],
    });
    expect(steps.map(({ titleCode, title }) => [titleCode, title])).toEqual([
      ['PICK_SCH', 'Pickup Scheduled'],
      ['AGN_ASSI', 'Agent Assigned'],
      ['NEW', 'New'],
    ]);
    // A value that isn't a list is an error. It must not look like a visit without steps.
    expect(() => formatData({ trackingStatus: 'soon' })).toThrow();
  });

  test.each([0, 500])(
    'the tracker of an agent’s visit closes if the first response has status %i',
    async (status) => {
      await signInAs('devika');
      // No steps are known yet, so the page has nothing to fall back on and closes even if there
      // is no response.
      mockNextResponse({ key: 'trackPkycV2', status });
      renderScreen(TrackPKYC, undefined, pages);
      await screen.findByText('home');
      expect(show).toHaveBeenLastCalledWith('Something went wrong. Please try again later!', 'long');
    },
  );

  test('if the applicant reschedules an agent’s visit, the app warns that the booked visit will be cancelled', async () => {
    await signInAs('devika');
    renderScreen(TrackPKYC, undefined, pages);
    await press('Reschedule');
    await screen.findByText('Reschedule the agent’s visit?');
    // Two buttons have this name now. The first opened the drawer, and the second confirms inside
    // it.
    fireEvent.press(screen.getAllByRole('button', { name: 'Reschedule' })[1]);
    await screen.findByText('PkycLocationConfirm');
    expect(GLOBAL_DATA.reschedulePkycAttempt[0]).toBe(true);
    // The backend cancels the booked time when another address is set.
    renderScreen(PkycLocationConfirm, { pkycBack: false }, pages);
    await screen.findByText(/^If you continue, the agent’s visit .* will be cancelled/);
    fireEvent.press((await screen.findAllByRole('radio'))[0]);
    await press('Next');
    await screen.findByText('PkycChooseSlot');
    // Setting the address has already cancelled the booked time, so the next page must not warn
    // about it again. Hidden elements are included, so that a closed dialog would also be found.
    expect(
      screen.queryByText(/^If you continue, your booked time/, { includeHiddenElements: true }),
    ).toBeNull();
  });

  test('an applicant whose documents were rejected after an agent’s visit can book another visit', async () => {
    await signInAs('rehana');
    renderScreen(TrackPKYC, undefined, pages);
    // This button appears because a rejected step gives the mark "warning", which puts the offer
    // of a new visit in the footer.
    await press('Book another visit');
    await press('Yes, I own it');
    await screen.findByText('PkycPermanetAddressDocument');
    expect(GLOBAL_DATA.reappointmentPkyc[0]).toBe(true);
  });
});

// The pincode can be a number or a text, and the state can be in either of two fields. A comma at
// the end of line1 isn't doubled. Empty parts disappear together with their separators, so the
// second address has no dash before the pincode.
test.each([
  [{ line1: 'A', line2: null, city: 'B', state: 'C', pinCode: 411001 }, 'A\nB, C - 411001'],
  [{ line1: 'A,', line2: 'Camp', stateName: '', pinCode: '411001' }, 'A, Camp\n411001'],
  [{ city: 'B', stateName: 'C' }, 'B, C'],
])('in the list of addresses for an agent’s visit, the address %j is shown as %j', (address, description) => {
  // The label is built from these two names, not from the address. Object.assign leaves the other
  // session data in place.
  Object.assign(GLOBAL_DATA, { firstName: 'Jai', lastName: 'Malhotra' });
  expect(formateAddress(address)).toEqual({ lable: 'Jai Malhotra', description });
});
