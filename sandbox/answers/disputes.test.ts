/*
 * Runs the support chat's dispute endpoint through whole conversations: the question, the raised
 * dispute, and the reply to a second attempt. Each row of the table names a customer, an optional
 * function that picks the payment from which the chat was opened, and the wording that identifies
 * the payment. The function is needed because ids are only known once the customer's records
 * exist.
 */
import { company } from '../company';
import { book, fee } from '../records/ledger';
import type { Person } from '../records/person';
import { personNamed } from '../state';

async function chat(method: 'GET' | 'POST', { customerNo }: Person, purchase?: string) {
  const query = purchase ? `?purchase=${purchase}` : '';
  const response = await company.request(`/sandbox/disputes/chat-${customerNo}${query}`, { method });
  return response.json();
}
const question = (subject: string) => `Is something wrong with ${subject}? I can raise a dispute for you.`;

test.each([
  [
    'the latest purchase, even if a fee is newer',
    'vikram',
    undefined,
    'your purchase of ₹ 1,200 at Sahyadri Books',
  ],
  [
    'the purchase from which the customer has opened the chat',
    'vikram',
    ({ transactions }: Person) => transactions[2].transactionId,
    'your purchase of ₹ 250.50 at Blue Lantern Cafe',
  ],
  [
    'the UPI payment from which the customer has opened the chat',
    'asha',
    ({ upi }: Person) => upi.history[1].gatewayTransactionId,
    'your payment of ₹ 137.25 to Fresh Fruit Mart',
  ],
])(
  'the simulated support chat asks about %s, and raises only one dispute',
  async (_, name, open, subject) => {
    const who = personNamed(name);
    book(who, { merchant: 'Sahyadri Books', amount: 1200 });
    // Booked after the purchase, so that the fee is the newest transaction and the chat has to
    // pass over it.
    book(who, fee('Late payment fee', 500));
    // Runs after both bookings, which therefore count in the index: the fee is at 0, Sahyadri
    // Books at 1, and the cafe at 2.
    const opener = open?.(who);
    const { text, disputable } = await chat('GET', who, opener);
    expect(text).toBe(question(subject));

    // The dispute must be about this purchase, even if the customer has bought something else meanwhile.
    if (!opener) book(who, { merchant: 'Kaveri Electronics', amount: 999 });
    const raised = await chat('POST', who, disputable);
    expect(raised.text).toMatch(`We’re checking ${subject}. Your dispute number is `);
    // Matches only digits directly before the final full stop, so the digits of the amount in the
    // same sentence aren't taken for the dispute number.
    const [number] = raised.text.match(/\d+(?=\.$)/);
    const again = { text: `You have already raised a dispute about ${subject}. Its number is ${number}.` };
    expect(await chat('POST', who, disputable)).toEqual(again);
    // GET must give the same reply as POST, without `disputable`, so that the chat can't offer the
    // dispute again.
    expect(await chat('GET', who, disputable)).toEqual(again);
  },
);

test('the simulated support chat offers no dispute to applicants, because they have no purchases', async () => {
  // The applicant is known to the chat, so the reply is an empty object and not status 404.
  expect(await chat('GET', personNamed('anil'))).toEqual({});
});
