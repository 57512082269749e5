/*
 * Presses "Change Card PIN" as two customers, then checks which page is visible and which toasts
 * were shown.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { toast } from '../../../platform/toast';
import { signInAs } from '../../../sandbox/testing';
import { CardDetailsList } from '../../../shared/card/details/CardDetailsList';
import { renderScreen } from '../../../ui/testing/renderScreen';
import QuickActionsScreen from './QuickActionsScreen';

test.each([
  ['asha', 'SetCardPin', []],
  ['imran', 'Quick Actions', [['A virtual card has no PIN', 'long']]],
])(
  'the button "Change Card PIN" on the quick actions page works only for physical cards (customer: %s, page: "%s")',
  async (person, shown, told) => {
    // The last check compares all calls, so those of the previous customer must be gone.
    const show = jest.spyOn(toast, 'show').mockReset();
    await signInAs(person);
    // The screen reads the primary card without loading it, so the details must be there before
    // the press.
    await new CardDetailsList().refreshCardDetailList();
    renderScreen(QuickActionsScreen, undefined, ['SetCardPin']);
    fireEvent.press(screen.getByRole('button', { name: /Change Card PIN/ }));
    await screen.findByText(shown);
    expect(show.mock.calls).toEqual(told);
  },
);
