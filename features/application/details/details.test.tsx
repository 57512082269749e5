/*
 * Checks the comparison of names, the body of the card application, and the three forms that
 * collect an applicant's missing details. The screen tests sign in as a sandbox person, render one
 * form with the details marked as missing, fill it in through its labels and then look at the page
 * that opened or at the requests that were sent. Signing in comes before rendering, because the
 * forms compare and save data of the signed-in person. Entries can outlive a form, so some tests
 * unmount a form and open it again.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { setRoutePaths } from '../../../core/navigation/navigate';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { toast } from '../../../platform/toast';
import { mockNextResponse, personNamed, requests, signInAs } from '../../../sandbox/testing';
import { preCardHolderOf } from '../../../shared/application/details/PersonalDetails';
import { renderScreen } from '../../../ui/testing/renderScreen';
import DobAndGender from './DobAndGender';
import NameAndNationality from './NameAndNationality';
import { checkNameEqual, isNameEqual } from './names';
import OccupationType from './OccupationType';

/**
 * Pages that a form may open. A test recognises an opened page by its route name, which appears as
 * text.
 */
const forms = ['OccupationType', 'DobAndGender'];
const goOn = () => fireEvent.press(screen.getByRole('button', { name: 'Continue' }));
const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);
const choose = (name: string) => fireEvent.press(screen.getByRole('radio', { name }));
/**
 * `missing('dob')` gives `{ cardHolderDelta: { dob: false } }`: false marks a detail that the bank
 * doesn't have.
 */
const missing = (...details: string[]) => ({
  cardHolderDelta: Object.fromEntries(details.map((each) => [each, false])),
});
/** Lets the form open another page when the step is done. `renderScreen` shows the form itself as `StatusScreen`. */
const showNextStepAs = (route: string) => setRoutePaths({ StatusScreen: [route] });
const sent = () => requests('create_precardholder').map(({ body }) => body);

// Both spellings in the first case become "ashadevi", since spaces and case don't count. Two blank
// names aren't equal, otherwise two relatives without names would be reported as a conflict.
test.each([
  ['ASHA  DEVI', 'asha devi', true],
  ['', ' ', false],
  ['Asha', 'Usha', false],
])('isNameEqual(%j, %j) returns %s', (one, other, same) => expect(isNameEqual(one, other)).toBe(same));

test('a relative of the applicant can’t have the same name as the applicant or another relative', () => {
  const names = { firstName: 'Damini', lastName: 'Barua', motherFName: 'damini', motherLName: 'barua' };
  const message = 'Mother name cannot be the same as your name';
  expect(checkNameEqual(names, 'mother')).toEqual({ type: 'mother', message });
  // The father has no name here, and an empty name equals nothing.
  expect(checkNameEqual(names, 'father')).toBeNull();
  // The saved name now replaces the typed "damini barua", so the mother's conflict with the
  // applicant disappears in the next check.
  GLOBAL_DATA.mothersName = 'KamalaBarua';
  expect(checkNameEqual(names, 'mother')).toBeNull();
  // Without its space, "Kamala Barua" equals the saved "KamalaBarua". The applicant's name is
  // empty in this call, so the mother is the first match.
  expect(checkNameEqual({ spouseFName: 'Kamala Barua' }, 'wife')?.message).toMatch(/as mother name$/);
});

test.each([
  [0, { pepConsent: false }],
  ['1', { pepConsent: false, firstName: 'Jatin', lastName: 'Rao' }],
])(
  'the card application contains the applicant’s name only for add-on cards (relationship level %j, request %j)',
  (level, body) => {
    // The cast lets the string "1" through, so the second case also covers a level that isn't a
    // number at runtime.
    GLOBAL_DATA.relationshipLevel = level as number;
    // The empty income and the null marital status must be absent from the body, while `political:
    // false` is a real answer and must arrive as `pepConsent: false`.
    const details = {
      firstName: 'Jatin',
      lastName: 'Rao',
      political: false,
      annualIncome: '',
      maritalStatus: null,
    };
    expect(preCardHolderOf(details)).toEqual(body);
  },
);

test('an applicant with missing details in all three forms sees the forms one after another', async () => {
  await signInAs('damini');
  // One detail for each form: nationality for the first, marital status for the second, date of
  // birth for the third.
  const details = missing('nationality', 'maritalStatus', 'dob');
  renderScreen(NameAndNationality, details, forms);
  choose('Indian');
  goOn();
  screen.getByText('OccupationType');
  renderScreen(OccupationType, details, forms);
  choose('Unmarried');
  goOn();
  screen.getByText('DobAndGender');
});

describe('form for names and nationality', () => {
  test('if a card application only lacks the mother’s name, the app asks for this name and then sends the details', async () => {
    await signInAs('damini');
    renderScreen(NameAndNationality, missing('motherName'), forms);
    goOn();
    // The digit must be dropped on entry. The comparison itself keeps digits, so "Damini2" would
    // otherwise differ from the applicant's name and the expected error wouldn't appear.
    type('Mother’s first name', 'Damini2');
    type('Mother’s last name', 'Barua');
    choose('Indian');
    screen.getByText('Mother name cannot be the same as your name');
    goOn();
    type('Mother’s first name', 'Asha');
    choose('Foreign National');
    goOn();
    // Covers three blocked attempts: empty fields, a mother with the applicant's name, and a
    // foreign national.
    expect(sent()).toEqual([]);
    choose('Indian');
    goOn();
    await waitFor(() =>
      expect(sent()).toEqual([
        { preCardHolder: { motherFName: 'Asha', motherLName: 'Barua', nationality: 'Indian' } },
      ]),
    );
  });

  test('an applicant whose nationality and spouse’s name are missing sees only the form for the nationality', async () => {
    await signInAs('damini');
    renderScreen(NameAndNationality, missing('nationality', 'spouseName'), forms);
    choose('Indian');
    goOn();
    // The missing spouse's name alone doesn't open the form for occupation and family here; the
    // request leaves directly from the first form.
    await waitFor(() => expect(sent()).toEqual([{ preCardHolder: { nationality: 'Indian' } }]));
  });

  test('the applicant must enter their first name if the card application doesn’t contain it', async () => {
    await signInAs('jatin');
    renderScreen(NameAndNationality, missing('firstName', 'dob'), forms);
    choose('Indian');
    goOn();
    // The date of birth is missing too, so its form would be next, but the empty first name holds
    // the applicant back.
    expect(screen.queryByText('DobAndGender')).toBeNull();
    type('Your first name', 'Jatin');
    goOn();
    screen.getByText('DobAndGender');
  });

  test('the error "Mother name cannot be the same as your name" disappears after the applicant has corrected their own name', async () => {
    await signInAs('jatin');
    renderScreen(NameAndNationality, missing('firstName', 'motherName'));
    for (const whose of ['Your', 'Mother’s']) {
      type(`${whose} first name`, 'Kamala');
      type(`${whose} last name`, 'Rao');
    }
    const message = 'Mother name cannot be the same as your name';
    screen.getByText(message);
    // The error belongs to the mother's name, yet the change is in the applicant's. Each change
    // must therefore lead to a new comparison of the other names.
    type('Your first name', 'Jatin');
    expect(screen.queryByText(message)).toBeNull();
  });
});

describe('form for occupation and family', () => {
  test('the form for occupation and family asks married applicants for the spouse’s name', async () => {
    await signInAs('damini');
    renderScreen(OccupationType, missing('occupationType', 'maritalStatus'), forms);
    fireEvent.press(await screen.findByText('Salaried'));
    choose('Private sector');
    // Changing the occupation must discard "Private sector", which belongs to "Salaried". The
    // first "Continue" is blocked because no profession has been chosen for "Self-employed".
    choose('Self-employed');
    choose('No');
    expect(screen.getByRole('radio', { name: 'No', checked: true })).toBeEnabled();
    choose('Married');
    type('Spouse’s first name', 'Arun');
    goOn();
    expect(sent()).toEqual([]);
    choose('Business');
    // With "Business" chosen, the empty spouse's name is the only reason left for blocking the
    // second attempt.
    type('Spouse’s first name', '');
    goOn();
    expect(sent()).toEqual([]);
    type('Spouse’s first name', 'Arun');
    goOn();
    await waitFor(() => expect(sent()).toHaveLength(1));
    expect(personNamed('damini').application.details).toEqual({
      occupationType: 'SELF_EMPLOYED',
      subOccupationType: 'BUSINESS',
      pepConsent: false,
      maritalStatus: 'MARRIED',
      spouseFName: 'Arun',
    });
  });

  test('unmarried applicants can submit the form for occupation and family without a spouse’s name', async () => {
    await signInAs('harini');
    renderScreen(OccupationType, missing('spouseName'), forms);
    goOn();
    // The marital status has to be answered first, although only the spouse's name is reported as
    // missing.
    expect(sent()).toEqual([]);
    choose('Married');
    screen.getByLabelText('Spouse’s first name');
    choose('Unmarried');
    expect(screen.queryByLabelText('Spouse’s first name')).toBeNull();
    goOn();
    await waitFor(() => expect(sent()).toEqual([{ preCardHolder: { maritalStatus: 'UNMARRIED' } }]));
    // Being unmarried settles the missing spouse's name, so the application is complete without
    // one.
    expect(personNamed('harini').application.missingDetails).toEqual([]);
  });

  test('married applicants can’t enter their own name as the spouse’s name', async () => {
    await signInAs('harini');
    renderScreen(OccupationType, missing('spouseName'), forms);
    choose('Married');
    type('Spouse’s first name', 'Harini');
    type('Spouse’s last name', 'Selvam');
    screen.getByText('Spouse name cannot be the same as your name');
    goOn();
    expect(sent()).toEqual([]);
  });

  test('the form for occupation and family offers a retry if the occupations can’t be loaded', async () => {
    await signInAs('damini');
    // Replaces only the next response for the list and must precede rendering, which starts the
    // request. The retry then gets the normal list.
    mockNextResponse({ key: 'fetchProfessionList', status: 500 });
    renderScreen(OccupationType, missing('occupationType'), forms);
    fireEvent.press(await screen.findByText(/Try again$/));
    await screen.findByText('Salaried');
  });
});

describe('form for date of birth and gender', () => {
  test('the form for date of birth and gender keeps the chosen gender when the applicant goes back to an earlier form', async () => {
    await signInAs('damini');
    const open = () => renderScreen(DobAndGender, missing('dob', 'gender'));
    open();
    choose('Female');
    type('Date Of Birth', '14-08-1994');
    // Unmounting discards the component's own state, so the values can only come back from the
    // `useAnswers` store. Its initial gender is "male", which would be sent if the choice were
    // lost.
    screen.unmount();
    open();
    goOn();
    await waitFor(() => expect(sent()).toEqual([{ preCardHolder: { dob: '14-08-1994', gender: 'FEMALE' } }]));
  });

  test('an invalid date of birth is cleared when the applicant leaves the form', async () => {
    await signInAs('damini');
    const show = jest.spyOn(toast, 'show');
    const open = () => renderScreen(DobAndGender, missing('dob', 'gender'));
    open();
    // This date stays below the age limit until August 2038, as 2020 + 18 = 2038.
    type('Date Of Birth', '14-08-2020');
    screen.getByText(/greater than 18/);
    screen.unmount();
    open();
    goOn();
    // The gender has an initial value, so the complaint about empty fields proves that the date
    // was cleared.
    expect(show).toHaveBeenCalledWith('Please fill all fields', 'short');
  });

  test('adding a missing date of birth to a card application doesn’t delete the saved gender', async () => {
    await signInAs('gita');
    // The nationality stands for an answer from an earlier form, which travels with the page's
    // parameters and is saved in the same request.
    renderScreen(DobAndGender, { ...missing('dob'), nationality: 'Indian' });
    goOn();
    type('Date Of Birth', '14-08-2020');
    goOn();
    type('Date Of Birth', '14-08-1994');
    goOn();
    // A single request shows that neither the empty date nor the one in 2020 was sent. The saved
    // gender must also survive the store's initial "male".
    await waitFor(() => expect(sent()).toHaveLength(1));
    expect(personNamed('gita').application.details).toEqual({
      gender: 'FEMALE',
      dob: '14-08-1994',
      nationality: 'Indian',
    });
  });

  test('if no detail is missing, "Continue" opens the next step of the card application without sending anything', async () => {
    await signInAs('damini');
    renderScreen(DobAndGender, undefined, forms);
    showNextStepAs('OccupationType');
    goOn();
    screen.getByText('OccupationType');
    expect(sent()).toEqual([]);
  });

  test('a second tap on "Continue" while the next page opens doesn’t send the details again', async () => {
    await signInAs('gita');
    renderScreen(DobAndGender, missing('gender'), forms);
    showNextStepAs('OccupationType');
    goOn();
    await screen.findByText('OccupationType');
    // The form now lies beneath the opened page, so the query has to include hidden elements.
    expect(screen.getByLabelText('Continue', { includeHiddenElements: true })).toBeDisabled();
  });

  // Status 200 is among the failures because the status alone doesn't prove that the details were
  // saved.
  test.each([
    [500, 'Service Unavailable'],
    [200, 'Please try after some time'],
    [0, 'Please try after some time'],
  ])(
    'if saving the date of birth and gender fails with status %i, the applicant can send the form again',
    async (status, message) => {
      await signInAs('gita');
      const show = jest.spyOn(toast, 'show');
      renderScreen(DobAndGender, missing('gender'));
      mockNextResponse({ key: 'create_precardholder', status });
      choose('Female');
      goOn();
      // The toast marks the end of the failed attempt. Only after it does the second "Continue"
      // count as a new one, which makes two requests in total.
      await waitFor(() => expect(show).toHaveBeenCalledWith(message, 'long'));
      goOn();
      await waitFor(() => expect(sent()).toHaveLength(2));
    },
  );
});
