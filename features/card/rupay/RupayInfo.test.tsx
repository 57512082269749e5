import { screen } from '@testing-library/react-native';
import { signInAs } from '../../../sandbox/testing';
import { CardDetailsList } from '../../../shared/card/details/CardDetailsList';
import { openPage } from '../../../ui/testing/openPage';
import RupayInfo from './RupayInfo';

test.each([
  ['ishita', 'Activate RuPay card'],
  // She has locked hers: to activate it would unlock it.
  ['divya', 'PrimaryControls'],
])('a link to the activation shows %s "%s"', async (name, text) => {
  await signInAs(name);
  await new CardDetailsList().refreshCardDetailList();
  openPage(RupayInfo, undefined, ['PrimaryControls']);
  await screen.findByText(text);
});
