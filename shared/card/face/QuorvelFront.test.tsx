/*
 * Checks two behaviours of the card's picture: which network it shows, and when the names become
 * visible.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { AnimatingQuorvel } from '../../decision/offer/AnimatingQuorvel';
import { QuorvelFront } from './QuorvelFront';

test('`QuorvelFront` shows the network of the customer’s card if the `network` prop isn’t set', () => {
  // Must be set before rendering, because the first render passes no `network`.
  GLOBAL_DATA.network = 'RUPAY';
  const { rerender } = render(<QuorvelFront firstName="Asha" />);
  expect(screen.getByTestId('npci')).toBeTruthy();
  expect(screen.getByRole('img', { name: 'RuPay' })).toBeTruthy();
  rerender(<QuorvelFront firstName="Asha" network="VISA" />);
  // The session still says RUPAY here, so this proves that the prop wins.
  expect(screen.queryByTestId('npci')).toBeNull();
});

test('the name on the picture of the card stays hidden until its font size has been calculated', () => {
  render(<AnimatingQuorvel />);
  expect(screen.getByText('YOUR')).toHaveStyle({ opacity: 0 });
  // The test renderer computes no layout, so the event is fired by hand: 300 * 0.04 = 12.
  fireEvent(screen.getByTestId('face'), 'layout', { nativeEvent: { layout: { height: 300 } } });
  expect(screen.getByText('NAME')).toHaveStyle({ opacity: 1, fontSize: 12 });
});
