import { screen } from '@testing-library/react-native';
import { signInAs } from '../../../sandbox/testing';
import { renderScreen } from '../../../ui/testing/renderScreen';
import RepaymentAvail from './RepaymentAvail';

test.each([
  ['nikhil', 'You can pay your overdue bill this way.'],
  ['kunal', 'Choose the option that suits you. You can change it until you confirm.'],
])(
  'the page with the repayment offers asks to choose only if there are several offers (%s)',
  async (name, intro) => {
    await signInAs(name);
    renderScreen(RepaymentAvail);
    await screen.findByText(intro);
  },
);
