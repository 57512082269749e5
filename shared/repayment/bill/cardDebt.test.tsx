/*
 * Checks what customers with a closed card see of their remaining debt, through the `CardDebt` row
 * and the `OwnBill` wrapper. Each test signs in Charu, whose outstanding amount in the sandbox
 * decides whether there is a bill to pay.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { mockNextResponse, personNamed, signInAs } from '../../../sandbox/testing';
import { renderScreen } from '../../../ui/testing/renderScreen';
import { VynText } from '../../../ui/VynText';
import { CardDebt } from './CardDebt';
import { OwnBill } from './OwnBill';

/**
 * `hadCard` is needed for the failure test, because without it `CardDebt` shows nothing when the
 * bill can't be loaded.
 */
const open = () => renderScreen(() => <CardDebt hadCard />, undefined, ['ConfirmAmount']);

test('a customer who owes money on a closed card sees the amount and a link to pay it', async () => {
  personNamed('charu').outstanding = 4200;
  await signInAs('charu');
  open();
  // The pattern skips whatever stands between "Pay" and the amount, such as the currency sign.
  fireEvent.press(await screen.findByText(/Pay .*4,200/));
  expect(await screen.findByText('ConfirmAmount')).toBeTruthy();
});

test('a bill that can’t be loaded isn’t shown as paid', async () => {
  await signInAs('charu');
  mockNextResponse({ key: 'customerBillLastStatus', status: 500 });
  open();
  fireEvent.press(await screen.findByText('Your bill'));
  // The error row leads to the payment page too, so a failed load doesn't cut the customer off
  // from paying.
  expect(await screen.findByText('ConfirmAmount')).toBeTruthy();
});

test.each([
  ['they owe money on the closed card', 4200, 'the bill'],
  ['they owe nothing', 0, 'You have no card bill.'],
])(
  'a customer without a card can open the bill only if they still owe money: %s',
  async (_, outstanding, text) => {
    personNamed('charu').outstanding = outstanding;
    await signInAs('charu');
    // Without a card, `useHasBill` has to decide by the outstanding amount: 4200 opens the wrapped
    // page, 0 brings the explanation.
    Object.assign(GLOBAL_DATA, { cardToken: null, skipToUpi: 'APPROVED' });
    renderScreen(() => (
      <OwnBill title="Pay your bill">
        <VynText>the bill</VynText>
      </OwnBill>
    ));
    // `findByText` waits, because `OwnBill` shows a loader until the bill has arrived.
    await screen.findByText(text);
  },
);
