/*
 * Signs in two sandbox customers and waits for the text that the bank transfer page settles on:
 * the account for the first, and an explanation instead of an account for the second.
 */
import { screen } from '@testing-library/react-native';
import { signInAs } from '../../../sandbox/testing';
import { renderScreen } from '../../../ui/testing/renderScreen';
import QuorvelAccountDetails from './QuorvelAccountDetails';

test.each([
  ['the card holder', 'asha', /send money to this account/],
  ['an add-on card member without a bill', 'neel', /^Add-on cards have no separate bill/],
])(
  'the page for bill payments by bank transfer shows the account, or explains why there is no bill (customer: %s)',
  async (_, name, text) => {
    await signInAs(name);
    renderScreen(QuorvelAccountDetails);
    await screen.findByText(text);
  },
);
