/*
 * Drags three components and checks that the list around them stops scrolling during the drag and
 * scrolls again afterwards. The list is a plain object that the event reaches through
 * `currentTarget.parentElement`, and its `setNativeProps` records each change.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Swiper } from './buttons/Swiper';
import { EmiTenureSlider } from './forms/EmiTenureSlider';
import { HorizontalSlider } from './forms/HorizontalSlider';

/**
 * React Native's `PanResponder` reads the touch history from the event, so an event made by hand
 * must bring one, even without touches.
 */
const touchHistory = {
  touchBank: [],
  numberActiveTouches: 0,
  indexOfSingleActiveTouch: -1,
  mostRecentTimeStamp: 0,
};

test.each([
  ['a slider', <HorizontalSlider key="" label="Amount" max={10} onChangeValue={() => {}} />, 'adjustable'],
  ['a slider for months', <EmiTenureSlider key="" options={[3, 6]} selectedValue={3} />, 'radiogroup'],
  ['a swipe button', <Swiper key="" text="Pay" width={300} size={52} onSwipeComplete={() => {}} />, 'button'],
])('on iOS, the page doesn’t scroll while the customer drags %s', (_, slider, role) => {
  const setNativeProps = jest.fn();
  const list = { parentElement: null, scrollTo: () => {}, setNativeProps };
  const event = { touchHistory, nativeEvent: {}, currentTarget: { parentElement: list } };
  render(slider);
  const dragged = screen.UNSAFE_getByProps({ accessibilityRole: role });
  // The same rendered component is dragged three times. `unmount` must come last, and it sends no
  // release event: the cleanup of the component has to let the list scroll.
  for (const end of ['responderRelease', 'responderTerminate', 'unmount']) {
    fireEvent(dragged, 'responderGrant', event);
    expect(setNativeProps).toHaveBeenLastCalledWith({ scrollEnabled: false });
    if (end === 'unmount') screen.unmount();
    else fireEvent(dragged, end, event);
    expect(setNativeProps).toHaveBeenLastCalledWith({ scrollEnabled: true });
  }
});
