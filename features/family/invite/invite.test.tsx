/*
 * Runs the invitation pages against the sandbox backend, from phone number errors and the sending
 * of an invitation to customers who aren't allowed to invite. Instead of walking through the whole
 * flow, a test opens a single page and, where the page needs earlier input, writes it straight
 * into the shared `FamilyInviteState`. A mocked response has to be set up before the request it
 * should change. What was really sent is read from the requests that the sandbox recorded.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { timeScale } from '../../../core/requests/timing';
import { toast } from '../../../platform/toast';
import { mockNextResponse, personNamed, phone, requests, signInAs } from '../../../sandbox/testing';
import { renderScreen } from '../../../ui/testing/renderScreen';
import { typeKeys } from '../../../ui/testing/typeKeys';
import { FamilyInviteState } from '../FamilyInviteState';
import AssignLimit from './AssignLimit';
import FamilyConfirmDetails from './FamilyConfirmDetails';
import FamilyInvite from './FamilyInvite';
import { phoneError } from './phoneNumbers';
import SelectCard from './SelectCard';

/**
 * Pages that a test may navigate to. They show up as their plain name, which is what
 * `findByText('FamilySuccess')` waits for.
 */
const pages = ['FamilySuccess', 'FamilyInvite', 'SelectRelationShip', 'FamilyConfirmDetails', 'SelectCard'];
/**
 * Waits until the button exists, so it also works while a page is still loading. The query fails
 * if several buttons match, so a test with two "Continue" buttons has to pick one from a list.
 */
const press = async (name: string | RegExp) => {
  fireEvent.press(await screen.findByRole('button', { name }));
};
/**
 * Bodies of the invitation requests so far, oldest first. An empty list means that nothing was
 * sent.
 */
const invited = () => requests('addFamilyDetails').map(({ body }) => body);

beforeEach(() => signInAs('asha'));

test.each([
  [null, null],
  ['', 'Phone Number field cannot be empty'],
  ['5876500222', 'Please enter the correct Phone Number'],
  ['9876500222', null],
])('for the phone number %j, the family invitation form shows the error %j', (typed, error) =>
  expect(phoneError(typed)).toBe(error),
);

describe('family invitation', () => {
  // `more` is spread last, so `fill({ relationship: null })` clears just that field.
  // `FamilyInviteState` is one object that outlives a test, so each test in this group fills it
  // before opening the page.
  const fill = (more: Partial<typeof FamilyInviteState> = {}) =>
    Object.assign(FamilyInviteState, {
      ...{ fName: 'Priya', lName: 'Rao', phoneNo: '9876500222' },
      ...{ relationship: 'Sister', limit: 20000, cardType: 'FM', ...more },
    });
  const open = () => renderScreen(FamilyConfirmDetails, undefined, pages);
  const confirm = async () => {
    // Needed first: without the tick, "Confirm Details" sends nothing.
    fireEvent.press(screen.getByRole('checkbox'));
    await press('Confirm Details');
  };
  // Request body expected for the details in `fill`. The label 'Sister' is sent as 'SISTER'.
  const said = {
    firstName: 'Priya',
    lastName: 'Rao',
    mobileNumber: '9876500222',
    relationShip: 'SISTER',
    limit: 20000,
    cardType: 'FM',
    bypassCreditOfferCheck: false,
  };

  test('a family invitation is sent only once, even if the customer presses "Confirm Details" twice', async () => {
    fill();
    open();
    await screen.findByText('₹ 1,500.00 joining fee');
    // Pressed before the checkbox is ticked, so no request may go out yet.
    await press('Confirm Details');
    expect(invited()).toEqual([]);
    fireEvent.press(screen.getByRole('checkbox'));
    const button = screen.getByRole('button', { name: 'Confirm Details' });
    fireEvent.press(button);
    // Follows the first press without waiting, so the first request can't have finished yet.
    fireEvent.press(button);
    await screen.findByText('FamilySuccess');
    expect(invited()).toEqual([said]);
    expect(personNamed('asha').family.at(-1)).toMatchObject({ firstName: 'Priya', monthlyLimit: 20000 });
    // Neither the name nor the phone number of the invited person may end up in the reports.
    expect(JSON.stringify(phone.reports)).not.toMatch(/Priya|9876500222/);
  });

  test('the back button does nothing while a family invitation is being sent', async () => {
    fill();
    const { pressBack } = open();
    // The delay keeps the request running long enough for the back presses below.
    mockNextResponse({ key: 'addFamilyDetails', delayMs: 50 });
    await confirm();
    // In React Native, a back handler that returns true keeps the default action from running.
    expect(pressBack()).toBe(true);
    await press('Back');
    await screen.findByText('FamilySuccess');
  });

  // The first three cases must end on the success page, although the answer is lost, malformed or
  // given to a repeated request. Statuses 204 and 412 are refusals with their own texts, and 400
  // stands for a failure without a known reason.
  test.each<[what: string, answer: Partial<Parameters<typeof mockNextResponse>[0]>, text: string | RegExp]>([
    ['sent but the response is lost', { isLost: true }, 'FamilySuccess'],
    ['sent but the response is invalid', { status: 200, body: 'ok' }, 'FamilySuccess'],
    ['sent twice by the phone', { isRepeated: true }, 'FamilySuccess'],
    ['refused because the person was invited before', { status: 204 }, /already sent an invite to add Priya/],
    ['refused because the person is already a member', { status: 412 }, /^Priya is already a Quorvel holder/],
    ['refused without a reason', { status: 400 }, /unable to proceed/],
  ])(
    'if a family invitation is %s, the customer learns whether the person is invited',
    async (_, answer, text) => {
      fill();
      open();
      // Tied to the key of the invitation request, so the page's request for the fees doesn't use
      // it up.
      mockNextResponse({ key: 'addFamilyDetails', ...answer });
      await confirm();
      await screen.findByText(text);
    },
  );

  test('if the response to a family invitation is lost and the customer presses "Retry", no second invitation is sent', async () => {
    // Replaces the toast with a mock, because the late result is announced there and the test has
    // to read its text.
    const show = jest.spyOn(toast, 'show').mockImplementation(() => {});
    // Slows the clock down. Otherwise, on a busy computer, the invitation would exist before the customer tries again.
    const { speed } = timeScale;
    timeScale.speed = speed / 4;
    fill();
    open();
    // The invitation is booked late, so the app can't find it at first and has to say that the
    // result is still unknown.
    mockNextResponse({ key: 'addFamilyDetails', bookedAfterMs: 1800 });
    await confirm();
    await screen.findByText(/don’t know yet if your invitation was sent/);
    await press('Retry');
    await waitFor(() => expect(show).toHaveBeenLastCalledWith('Invitation sent to Priya', 'long'));
    timeScale.speed = speed;
    // "Retry" has to end with the first invitation, so a second request would make this fail.
    expect(invited()).toHaveLength(1);
  });

  test('if inviting a family member would cancel that person’s own credit card offer, the app warns the customer first', async () => {
    // Takes the number from the sandbox, so that the invitation reaches a person who has an offer
    // of their own.
    const { mobile } = personNamed('rohan');
    fill({ fName: 'Rohan', phoneNo: mobile });
    open();
    await confirm();
    await screen.findByText(/^This will cancel the SIB Quorvel offer available for Rohan/);
    await press('Add to family');
    await screen.findByText('FamilySuccess');
    // The first request is refused. The second, with the bypass set, goes out only after the
    // customer has agreed.
    expect(invited()).toMatchObject([{ bypassCreditOfferCheck: false }, { bypassCreditOfferCheck: true }]);
  });

  test('a family invitation isn’t sent if the customer hasn’t selected the relationship to the family member', async () => {
    fill({ relationship: null });
    open();
    await confirm();
    // Without a relationship, `completeInvitation` returns null, and `confirm` then stops before
    // it sends anything.
    expect(invited()).toEqual([]);
    await press('Edit Relationship');
    await screen.findByText('SelectRelationShip');
  });
});

test('the monthly limit of a new family member can’t exceed the customer’s own limit', async () => {
  // Starts with 'FM' so that the last check shows a change: by then the card type is 'FP'.
  Object.assign(FamilyInviteState, { fName: 'Priya', cardType: 'FM' });
  renderScreen(AssignLimit, undefined, pages);
  await press('Change the monthly limit of ₹ 1,50,000');
  await screen.findByLabelText('Enter Monthly Limit');
  // The range goes from 2000 to 150000, so 1999 and 150001 miss it by one rupee each. '12345.00'
  // is accepted with its decimals and is stored as the number 12345.
  for (const [typed, isFine] of [
    ['1999', false],
    ['150001', false],
    ['12345.00', true],
  ] as const) {
    typeKeys(/^Enter Monthly Limit$/, typed);
    expect(
      screen.queryByText(/^Family monthly limit has to be between ₹ 2,000 and ₹ 1,50,000/) === null,
    ).toBe(isFine);
  }
  // The first "Continue" belongs to the sheet, the second to the page.
  fireEvent.press(screen.getAllByRole('button', { name: 'Continue' })[0]);
  await screen.findByRole('button', { name: 'Change the monthly limit of ₹ 12,345' });
  await press('Continue');
  await screen.findByText('FamilyConfirmDetails');
  expect(FamilyInviteState).toMatchObject({ limit: 12345, cardType: 'FP' });
});

test('in a family invitation, the customer can only select card types whose fee is known', async () => {
  // The only entry has a code that `feesIn` skips, so the answer counts as failed and the page
  // offers "Retry".
  mockNextResponse({ key: 'familyCardType', status: 200, body: { feeDetails: [{ logoShortCode: 'XX' }] } });
  renderScreen(SelectCard, undefined, pages);
  await screen.findByText(/unable to proceed/);
  // A fee of 0 is known and keeps the plastic card selectable. The metal card has no entry, so its
  // radio button is disabled.
  const onlyPlastic = { feeDetails: [{ logoShortCode: 'FP', joiningFee: 0 }] };
  mockNextResponse({ key: 'familyCardType', status: 200, body: onlyPlastic });
  await press('Retry');
  expect(await screen.findByRole('radio', { name: /Metal/ })).toBeDisabled();
  fireEvent.press(screen.getByRole('radio', { name: /Plastic/ }));
  await press('Continue');
  expect(FamilyInviteState.cardType).toBe('FP');
});

test.each([
  ['tara', 'VeVidozi is currently limited to 3 add-on cards only.'],
  ['pooja', 'Sorry, you are not eligible!'],
])('the test customer %s can’t invite family members and sees the reason', async (name, text) => {
  // Replaces the session of 'asha', which `beforeEach` has started.
  await signInAs(name);
  renderScreen(FamilyInvite, undefined, pages);
  await screen.findByText(text);
  await press('Request Access');
  await waitFor(() => expect(screen.queryByText(text)).toBeNull());
  screen.getByText('home');
});
