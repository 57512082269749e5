/*
 * Renders the operator page with a mocked backend answer and follows one press to the next page
 * and into the store.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { mockNextResponse, signInAs } from '../../../sandbox/testing';
import { renderScreen } from '../../../ui/testing/renderScreen';
import SelectOperator from './SelectOperator';
import { useRechargePlansStore } from './useRechargePlansStore';

test('for a mobile recharge, the customer can select any operator that the backend returns', async () => {
  await signInAs('asha');
  // There is no circle in this data, so the press must lead to `SelectCircle` and not to the
  // plans.
  useRechargePlansStore.setState({ operatorData: { mobileNumber: '9111111111' } });
  const billers = ['JIO (prepaid)', 'Vi Prepaid', 'Airtel Prepaid'].map((billerName) => ({
    billerName,
    billerId: `bl-${billerName}`,
    operatorCode: billerName.slice(0, 3),
  }));
  mockNextResponse({ key: 'getAllBillerByCategory', status: 200, body: { billers } });
  renderScreen(SelectOperator, undefined, ['SelectCircle']);
  const [first] = await screen.findAllByText(/prepaid/i);
  // The backend sends JIO first, but "JIO (prepaid)" isn't among the page's known names and gets
  // place 6. Airtel has place 1 and Vi place 3, so both come before it.
  expect(first).toHaveTextContent('Airtel Prepaid');
  fireEvent.press(screen.getByText('JIO (prepaid)'));
  await screen.findByText('SelectCircle');
  expect(useRechargePlansStore.getState().operatorData).toMatchObject({ operatorCode: 'JIO' });
});
