/*
 * Checks that the introduction invites the customer to choose only when there is a choice, using
 * one sandbox customer for each wording.
 */
import { screen } from '@testing-library/react-native';
import { signInAs } from '../../../sandbox/testing';
import { renderScreen } from '../../../ui/testing/renderScreen';
import RepaymentAvail from './RepaymentAvail';

test.each([
  ['nikhil', 'You can pay your overdue bill this way.'],
  ['kunal', 'Choose the option that suits you. You can change it until you confirm.'],
])(
  'the page with repayment offers asks the customer to choose an offer only if there are several (customer: %s)',
  async (name, intro) => {
    await signInAs(name);
    renderScreen(RepaymentAvail);
    await screen.findByText(intro);
  },
);
