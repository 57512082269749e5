import { screen } from '@testing-library/react-native';
import { signInAs } from '../../../sandbox/testing';
import { renderScreen } from '../../../ui/testing/renderScreen';
import QuorvelAccountDetails from './QuorvelAccountDetails';

test.each([
  ['the card’s holder', 'asha', /^Send money to this account/],
  ['a member, who has no bill,', 'neel', /^Add-on cards have no separate bill/],
])('%s reads where a bill is paid, or why not', async (_, name, text) => {
  await signInAs(name);
  renderScreen(QuorvelAccountDetails);
  await screen.findByText(text);
});
