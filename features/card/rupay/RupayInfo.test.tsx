/*
 * Runs the RuPay page against sandbox customers. Each test signs in, loads the card list and only
 * then renders the page, and it judges the result by what the customer can see.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { confirmLate, signInAs } from '../../../sandbox/testing';
import { CardDetailsList } from '../../../shared/card/details/CardDetailsList';
import { renderScreen } from '../../../ui/testing/renderScreen';
import RupayInfo from './RupayInfo';

test.each([
  ['ishita', 'Activate RuPay card'],
  // Divya has locked her RuPay card. Activating the card again would unlock it.
  ['divya', 'PrimaryControls'],
])(
  'if the test customer %s opens the link to activate the RuPay card, the app shows "%s"',
  async (name, text) => {
    await signInAs(name);
    // The page looks at the card list once, when it mounts, so the list must be loaded before the
    // render.
    await new CardDetailsList().refreshCardDetailList();
    renderScreen(RupayInfo, undefined, ['PrimaryControls']);
    await screen.findByText(text);
  },
);

test('a newly activated RuPay card is shown as active even if the backend’s response to the activation was lost', async () => {
  await signInAs('ishita');
  await new CardDetailsList().refreshCardDetailList();
  renderScreen(RupayInfo, undefined, ['PrimaryControls']);
  // Must come before the taps, because accepting the terms sends the activation.
  confirmLate('retrieveCard');
  fireEvent.press(await screen.findByRole('button', { name: 'Activate RuPay card' }));
  fireEvent.press(await screen.findByRole('button', { name: 'Agree' }));
  await screen.findByText('Your RuPay card is active');
  expect(screen.queryByText('Activate RuPay card')).toBeNull();
  // This button is in the sheet that opens by itself after the activation. A string as `name` must
  // match completely, so "Activate RuPay card" wouldn't be found here.
  fireEvent.press(await screen.findByRole('button', { name: 'Activate' }));
  await screen.findByRole('checkbox', { name: 'Domestic Online Transactions', checked: true });
});
