/*
 * Builds the test customers for closing a card, each from a numbered `cardHolder` whose fields are
 * partly replaced.
 */
import { bill } from './records/bill';
import { cardHolder } from './records/cardHolder';
import { fixedDeposit } from './records/fixedDeposit';
import { person } from './records/person';
import { under } from './under';

/**
 * The zero `outstanding`, the fully paid bill and the empty `emis` together describe a customer
 * without dues, so change them together. Only Lalita also has a fixed deposit and her own
 * `product`.
 */
export const supportPeople = under('Support', () => [
  person({
    ...cardHolder(90),
    name: 'mukul',
    about: 'card holder who has asked to close the card',
    firstName: 'Mukul',
    lastName: 'Pandey',
    email: 'mukul.pandey@example.com',
    pan: 'ABCPP9090M',
    outstanding: 0,
    bill: bill({ statementState: 'FULLY_PAID', repayments: 12500.5 }),
    emis: [],
  }),
  person({
    ...cardHolder(91),
    name: 'lalita',
    about: 'card holder without dues, who gets the FD money when the card is closed',
    firstName: 'Lalita',
    lastName: 'Ramachandran',
    email: 'lalita.ramachandran@example.com',
    pan: 'ABCPR9191L',
    product: { productCode: 'QVL', tenantId: 14, bankCode: 'FED', relationshipLevel: 0 },
    fixedDeposits: [fixedDeposit()],
    outstanding: 0,
    bill: bill({ statementState: 'FULLY_PAID', repayments: 12500.5 }),
    emis: [],
  }),
]);
