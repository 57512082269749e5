/*
 * Tests the family member page against a sandbox backend: card switches, monthly limit, approval,
 * timeline and reminder. A beforeEach signs in a sandbox customer, and the tests open the page and
 * check the screen, the toasts, the requests sent or the sandbox records. The first group uses
 * savita, whose family member has a card; the second uses asha, whose family members have no
 * active card yet. Failures are set up with mockNextResponse or confirmLate before the step that
 * sends the request.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { SETTING_UNKNOWN } from '../../../core/requests/sendOnce';
import { toast } from '../../../platform/toast';
import { payingCard } from '../../../sandbox/records/payingCard';
import {
  confirmLate,
  mockNextResponse,
  personNamed,
  phone,
  requests,
  signInAs,
} from '../../../sandbox/testing';
import { balances } from '../../../shared/cardBill/balances';
import { renderScreen } from '../../../ui/testing/renderScreen';
import { typeKeys } from '../../../ui/testing/typeKeys';
import FamilyMemberDetails from './FamilyMemberDetails';

const press = async (name: string) => {
  fireEvent.press(await screen.findByRole('button', { name }));
};
const flip = async (name: string) => {
  fireEvent.press(await screen.findByRole('switch', { name }));
};
const switchOf = (name: string) => screen.getByRole('switch', { name });
const open = (memberData?: object) =>
  renderScreen(FamilyMemberDetails, { memberData }, ['FamilyPrimaryDashboard', 'Analysis']);

let said: jest.SpyInstance;
// Replaces the toast, so that tests can read its texts. afterEach restores it, which gives the
// next test a spy without earlier calls.
beforeEach(() => {
  said = jest.spyOn(toast, 'show').mockImplementation(() => {});
});
afterEach(() => jest.restoreAllMocks());

describe('page of a family member with an add-on card', () => {
  // A function, so that each call looks the member up again; the monthly limit test relies on this
  // to read the saved value.
  const neel = () => personNamed('savita').family[0];
  beforeEach(async () => {
    await signInAs('savita');
    await balances.fetch();
  });

  test('on a family member’s page, the switch for a payment type moves only after the backend has confirmed the change', async () => {
    open(neel());
    mockNextResponse({ key: 'family_auth_control_modify', status: 400 });
    await flip('Online Transactions');
    await waitFor(() => expect(said).toHaveBeenCalledWith('Error occurred.', 'short'));
    expect(switchOf('Online Transactions')).toBeChecked();

    await flip('Online Transactions');
    await waitFor(() => expect(switchOf('Online Transactions')).not.toBeChecked());
    await flip('Online Transactions');
    await waitFor(() => expect(switchOf('Online Transactions')).toBeChecked());
    // The refused attempt counts too: the switch stayed on, so the first two flips both ask for
    // false, and the third asks for true.
    expect(requests('family_auth_control_modify').map(({ body }) => body)).toEqual(
      [false, false, true].map((allowEcom) => ({ controls: { domestic: { allowEcom } } })),
    );
  });

  test('if the customer changes two card controls of a family member at once, both changes are saved', async () => {
    open(neel());
    await screen.findByRole('switch', { name: 'Contactless Payments' });
    // Holds back the first answer and then loses it, so the second flip happens while the first
    // change is still unsettled. Neither change may restore the other's old lock.
    mockNextResponse({ key: 'family_auth_control_modify', isLost: true, delayMs: 60 });
    await flip('Online Transactions');
    await flip('Contactless Payments');
    await waitFor(() => expect(switchOf('Contactless Payments')).not.toBeChecked());
    await waitFor(() => expect(switchOf('Online Transactions')).not.toBeChecked());
  });

  test('if the backend is slow to change a family member’s card control, the switch shows the new setting when the page is reopened', async () => {
    open(neel());
    confirmLate('family_auth_control_modify');
    await flip('Online Transactions');
    await waitFor(() => expect(said).toHaveBeenCalledWith(SETTING_UNKNOWN, expect.anything()));
    // The query is kept per realId and outlives the page. Mounting the page again invalidates and
    // refetches it, so the new setting appears without another flip.
    screen.unmount();
    open(neel());
    await screen.findByRole('switch', { name: 'Online Transactions', checked: false });
    expect(requests('family_auth_control_modify')).toHaveLength(1);
  });

  test('while a family member’s card is deactivated, the member’s page only has the switch that activates the card again', async () => {
    open(neel());
    await flip('Quorvel Status');
    await screen.findByText('Are you sure you want to deactivate Neel’s Quorvel?');
    await press('Deactivate');
    await waitFor(() => expect(screen.queryByText('Transaction Control')).toBeNull());
    // Expects two here and one after activation, because the word also appears once on the page
    // while the card is active.
    expect(screen.getAllByText('Inactive')).toHaveLength(2);
    await flip('Quorvel Status');
    await press('Activate');
    await screen.findByText('Transaction Control');
    expect(screen.getAllByText('Inactive')).toHaveLength(1);
  });

  test.each(['LOST', 'Lost'])(
    'if a family member has lost a card, deactivating “Neel’s card” blocks payments with the new card (status: %s)',
    async (status) => {
      const member = personNamed('neel');
      const [card] = member.cards;
      // Puts the lost card first, where code that takes cards[0] would find it. getLocks must skip
      // it and use the token of the card that is in use.
      member.cards = [{ ...card, cardToken: 'ct-lost', cardStatus: status as 'LOST' }, card];
      open(neel());
      await flip('Quorvel Status');
      await press('Deactivate');
      await waitFor(() => expect(payingCard(member, { amount: 100 }).card).toBeUndefined());
    },
  );

  test('the customer can change a family member’s monthly limit', async () => {
    open(neel());
    await press('Show');
    await screen.findByLabelText('₹ 20,000.00');
    await press('Change Limit');
    const field = await screen.findByLabelText(/^Current limit: ₹ 20,000/);
    // One rupee above savita's maximum of ₹ 1,50,000. The fallback of 5000 would give a different
    // message, so this also shows that the session's credit limit is used.
    fireEvent.changeText(field, '1,50,001');
    await press('Save');
    expect(requests('family_velocity_modify')).toEqual([]);
    screen.getByText('Limit amount cannot be more than ₹ 1,50,000');
    typeKeys(/^Current limit: ₹ 20,000/, '15000.00');
    mockNextResponse({ key: 'family_velocity_modify', isLost: true });
    await press('Save');
    await press('Show');
    await screen.findByLabelText('₹ 15,000.00');
    expect(neel().monthlyLimit).toBe(15000);
    // The field is empty when the sheet opens, because typed digits would be added to the previous amount.
    await press('Change Limit');
    expect(await screen.findByLabelText(/^Current limit: ₹ 15,000/)).toHaveProp('value', '');
  });

  test('if the controls of a family member’s card can’t be loaded, the family member’s page doesn’t show these controls', async () => {
    // An empty body counts as a failure although the status is 200, because getLocks requires
    // parentAuthControlToken. Both mocks apply to the first load only, so Retry succeeds.
    mockNextResponse({ key: 'family_auth_control_list', status: 200, body: {} });
    mockNextResponse({ key: 'family_velocity_list', status: 0 });
    open(neel());
    await press('Retry');
    expect(screen.queryAllByRole('switch')).toEqual([]);
    await screen.findByText('Monthly Spends Limit');
  });
});

describe('page of a family member without an active card', () => {
  beforeEach(() => signInAs('asha'));
  const member = (firstName: string) =>
    personNamed('asha').family.find((each) => each.firstName === firstName);

  test.each([
    ['the response is lost', { isLost: true }],
    ['the phone has sent the request twice', { isRepeated: true }],
    ['the approval is processed late', { bookedAfterMs: 30 }],
  ])('the customer approves a family member’s card only once, even if %s', async (_, answer) => {
    open(member('Kabir'));
    mockNextResponse({ key: 'familyApprove', ...answer });
    await press('Approve');
    await screen.findByText('Transaction Control');
    // One request is enough, because sendOnce can also learn of the approval from find, which
    // looks for the member with status ACTIVATED in the refetched list.
    expect(requests('familyApprove')).toHaveLength(1);
  });

  test('before approving a family member’s card, the customer sees the member’s monthly limit', async () => {
    // memberControls turns this failure into isLimitUnread instead of failing as a whole, and the
    // page must then offer a new attempt.
    mockNextResponse({ key: 'family_velocity_list', status: 500 });
    open(member('Kabir'));
    await press('Retry');
    await screen.findByText('₹ 20,000');
  });

  test('if the request to approve a family member’s card fails, the customer sees an error and can try again', async () => {
    const say = jest.spyOn(toast, 'show').mockImplementation(() => {});
    open(member('Kabir'));
    mockNextResponse({ key: 'familyApprove', status: 409 });
    await press('Approve');
    // Compares the whole list of texts, so the refusal must have led to exactly one toast at this
    // point.
    await waitFor(() =>
      expect(say.mock.calls.map(([text]) => text)).toEqual([
        'We couldn’t save your approval for Kabir’s card. Please try again.',
      ]),
    );
    // The refusal must not block the card's id in sendOnce, or this press would send nothing.
    await press('Approve');
    await screen.findByText('Transaction Control');
    expect(say).toHaveBeenLastCalledWith('You have approved Kabir’s card', expect.anything());
  });

  test('after a family member’s card is approved, payments abroad are off until the main card holder switches them on', async () => {
    open(member('Kabir'));
    await press('Approve');
    await screen.findByRole('switch', { name: 'International Usage', checked: false });
    await flip('International Usage');
    await screen.findByRole('switch', { name: 'International Usage', checked: true });
  });

  test('after the customer has approved a family member’s card, the page still shows the family member’s name', async () => {
    open(member('Kabir'));
    // This answer has a status but no name. handleApproveFamilyMember accepts it, so the page must
    // keep the name that it had before.
    mockNextResponse({ key: 'familyApprove', status: 200, body: { status: 'ACTIVATED' } });
    await press('Approve');
    await screen.findByText('See Kabir’s Limit Details');
  });

  // Vivaan has a status for which isOnboarding is true, while Kabir's card waits for the
  // customer's own approval.
  test.each([
    ['Vivaan', true],
    ['Kabir', false],
    ['Rahul', false],
  ])(
    'the customer is asked to remind a family member only if the member must complete the onboarding (%s: %s)',
    (name, isAsked) => {
      open(member(name));
      screen.getByText(/^Invitation has been sent on \+91-98765005/);
      expect(screen.queryByText(/Ask \w+ to complete the onboarding process$/) !== null).toBe(isAsked);
    },
  );

  test('the reminder that the customer sends to a family member begins with the member’s first name', async () => {
    open(member('Vivaan'));
    await press('Share');
    await waitFor(() => expect(phone.shared).toHaveLength(1));
    expect(phone.shared[0].message).toMatch(/^Hi Vivaan, please complete the steps/);
  });

  // Covers missing data, a plain string and an object without fields, none of which identifies a
  // member.
  test.each([[undefined], ['Ravi'], [{}]])(
    'a push notification without a valid family member (%j) opens the list of all family members',
    async (memberData) => {
      renderScreen(FamilyMemberDetails, { memberData }, ['FamilyPrimaryDashboard']);
      await screen.findByText('FamilyPrimaryDashboard');
    },
  );
});
