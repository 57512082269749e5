import { act, screen } from '@testing-library/react-native';
import { endSession } from '../../../core/session/endSession';
import { requests, signInAs } from '../../../sandbox/testing';
import { CardDetailsList } from '../../../shared/card/details/CardDetailsList';
import { renderScreen } from '../../../ui/testing/renderScreen';
import PrimaryControls from './PrimaryControls';

test('under the pages of a new sign-in the tab asks for nothing', async () => {
  await signInAs('harish');
  await new CardDetailsList().refreshCardDetailList();
  renderScreen(PrimaryControls);
  await screen.findByText('Total Fixed Deposit');
  const asked = requests().length;
  await act(async () => endSession());
  expect(requests().slice(asked)).toEqual([]);
});
