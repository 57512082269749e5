/*
 * Checks how the presets and props of `VynButton` decide whether a press gets through and what is
 * displayed, and that a `Swiper` can be confirmed without a swipe. The events are fired directly
 * on the controls, without any touches before them.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { LoadingIndicatorPositions } from './Button';
import { Swiper } from './Swiper';
import { VynButton, type VynButtonProps, VynButtonTypes } from './VynButton';

// Each row has a name, the props and the expected number of calls. The fourth row gets 1 because
// props override the preset of `type`. In the loading rows, the button is still found as "Pay",
// because without `loadingText` its label remains `text`.
test.each<[string, VynButtonProps, number]>([
  ['active', { type: VynButtonTypes.ACTIVE }, 1],
  ['secondary', { type: VynButtonTypes.SECONDARY_ACTIVE }, 1],
  ['inactive', { type: VynButtonTypes.INACTIVE }, 0],
  ['inactive, but enabled by its caller', { type: VynButtonTypes.INACTIVE, disabled: false }, 1],
  ['loading', { type: VynButtonTypes.LOADING }, 0],
  ['only showing the spinner', { loading: true }, 1],
])('a press on a button calls `onPress` only if the button is enabled: %s', (_, props, presses) => {
  const onPress = jest.fn();
  render(<VynButton text="Pay" {...props} onPress={onPress} />);
  fireEvent.press(screen.getByRole('button', { name: 'Pay' }));
  expect(onPress).toHaveBeenCalledTimes(presses);
});

test('a button calls `onPress` without arguments, not with the press event', () => {
  const onPress = jest.fn();
  render(<VynButton text="Pay" onPress={onPress} />);
  fireEvent.press(screen.getByRole('button', { name: 'Pay' }), { nativeEvent: {} });
  // Expects one call with an empty list of arguments. Counting the calls alone wouldn't reveal a
  // passed event.
  expect(onPress.mock.calls).toEqual([[]]);
});

test('a loading button shows its loading text instead of the label', () => {
  render(
    <VynButton
      text="Pay"
      type={VynButtonTypes.LOADING}
      loadingText="Paying"
      loadingIndicatorPosition={LoadingIndicatorPositions.RIGHT}
    />,
  );
  expect(screen.queryByText('Pay')).toBeNull();
  expect(screen.getByText('Paying')).toBeTruthy();
  expect(screen.getByRole('button', { busy: true })).toBeDisabled();
});

test.each(['accessibilityAction', 'accessibilityTap'])(
  'screen reader users confirm a `Swiper` with a double tap instead of a swipe: %s',
  (tap) => {
    const approve = jest.fn();
    render(<Swiper text="Swipe to approve" width={300} size={52} onSwipeComplete={approve} />);
    fireEvent(screen.getByRole('button', { name: 'Swipe to approve' }), tap);
    expect(approve).toHaveBeenCalledTimes(1);
  },
);
