import { cardHolder } from './records/cardHolder';
import { daysFromNow } from './records/dates';
import { LONG_PAYEE } from './records/payee';
import { person } from './records/person';
import { CARD_BANK, cardAccount, collect, linkedUpi } from './records/upi';
import { upiHistory } from './records/upiHistory';
import { under } from './under';

/** People who pay and are asked for money by UPI more than others, or less. */
export const payPeople = under('UPI', () => [
  person({
    ...cardHolder(490),
    name: 'rajat',
    about: 'has made 2,000 UPI payments; somebody with a long name asks for ₹ 1,00,000, and another too late',
    firstName: 'Rajat',
    lastName: 'Chaudhary',
    email: 'rajat.chaudhary@example.com',
    pan: 'ABCPC4900M',
    upi: linkedUpi('rajat@qv', {
      history: upiHistory('rajat@qv', 'Rajat Chaudhary', 2000),
      collects: [
        collect('rajat@qv', {
          payeeName: LONG_PAYEE,
          payeeVpa: 'produce.marketing.cooperative.sahyadri@harbour',
          amount: '100000.00',
          remarks: 'Deposit for the stall at the winter market, 2nd part',
        }),
        collect('rajat@qv', {
          gatewayTransactionId: 'QVCrajat@qv2',
          expiry: `${daysFromNow(-1)}T18:05:00+05:30`,
          isVerifiedPayee: false,
        }),
      ],
    }),
  }),
  person({
    ...cardHolder(491),
    name: 'mitali',
    about: 'has UPI and has never paid by it',
    firstName: 'Mitali',
    lastName: 'Ghosh',
    email: 'mitali.ghosh@example.com',
    pan: 'ABCPG4910N',
    upi: linkedUpi('mitali@qv'),
  }),
  person({
    ...cardHolder(492),
    name: 'gulab',
    about: 'has a token of the older UPI, and no UPI ID yet',
    firstName: 'Gulab',
    lastName: 'Thakur',
    email: 'gulab.thakur@example.com',
    pan: 'ABCPT4920P',
    olderUpi: true,
  }),
  person({
    ...cardHolder(520),
    name: 'ketaki',
    about: 'has only her RuPay card on UPI, which pays merchants but no friends',
    firstName: 'Ketaki',
    lastName: 'Kulkarni',
    email: 'ketaki.kulkarni@example.com',
    pan: 'ABCPK5200Q',
    upi: linkedUpi('ketaki@qv', { accounts: [cardAccount('ketaki@qv')], linkedCards: [CARD_BANK] }),
  }),
]);
