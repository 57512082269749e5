/*
 * Tests how `ModalLayer` opens, closes, announces its label and reacts to pages, the keyboard and
 * swipes, partly through `BottomDrawer`. The tests run on fake timers: they render a layer,
 * trigger an event and call `settle` to let animations and delays finish before they check the
 * result. Platform events are simulated, such as `show` and `requestClose` of the `Modal`, and
 * some tests set `os.name` first, because iOS uses an overlay instead of a `Modal`.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Modal, TextInput as PlatformTextInput } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { os } from '../../platform/os';
import { shell } from '../../platform/shell';
import { phone } from '../../sandbox/phone/phone';
import { AnnouncedText } from '../AnnouncedText';
import { Text } from '../Text';
import { TextInput } from '../TextInput';
import { renderScreen } from '../testing/renderScreen';
import { said } from '../testing/said';
import { BottomDrawer } from './BottomDrawer';
import { ModalLayer } from './ModalLayer';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * One second is longer than the 250 ms that `LayerWindow` waits before a text field can get the
 * focus. `act` applies the state changes that the timers cause.
 */
const settle = () => act(() => jest.advanceTimersByTime(1000));
/**
 * Only works where the layer is in a `Modal`, so not on iOS: `UNSAFE_getByType` throws an error if
 * there is none.
 */
const pressBack = () => fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');

/**
 * Plays the part of the parent component: a layer never hides itself, so `onClose` must set
 * `isVisible` to false before the closing animation can start.
 */
function Sheet({ onHidden }: { onHidden?: () => void }) {
  const [isVisible, setIsVisible] = useState(true);
  return (
    <ModalLayer isVisible={isVisible} onClose={() => setIsVisible(false)} onHidden={onHidden}>
      <Text>content</Text>
    </ModalLayer>
  );
}

describe('ModalLayer', () => {
  test.each([
    ['the back key', pressBack],
    ['a press beside the layer', () => fireEvent(screen.getByTestId('backdrop'), 'responderRelease')],
  ])('%s closes a `ModalLayer` and calls `onHidden` once', (_, close) => {
    const onHidden = jest.fn();
    render(<Sheet onHidden={onHidden} />);
    settle();
    // The opening animation has ended here, and its end must not count as hiding.
    expect(onHidden).not.toHaveBeenCalled();
    close();
    settle();
    expect(screen.queryByText('content')).toBeNull();
    expect(onHidden).toHaveBeenCalledTimes(1);
  });

  test('a `ModalLayer` calls `onHidden` even if it unmounts during its closing animation', () => {
    const onHidden = jest.fn();
    const { rerender, unmount } = render(<ModalLayer isVisible onHidden={onHidden} />);
    settle();
    // No time passes between this line and `unmount`, so the closing animation can't reach its end
    // and `onHidden` has to come from the unmounting.
    rerender(<ModalLayer isVisible={false} onHidden={onHidden} />);
    unmount();
    // Gives a leftover timer the chance to call `onHidden` a second time, which the exact count
    // below would reveal.
    settle();
    expect(onHidden).toHaveBeenCalledTimes(1);
  });

  test('a `ModalLayer` stays open if it becomes visible again during its closing animation', () => {
    const layer = (isVisible: boolean) => (
      <ModalLayer isVisible={isVisible}>
        <Text>content</Text>
      </ModalLayer>
    );
    const { rerender } = render(layer(true));
    settle();
    // The layer is hidden and shown again without any time in between. If the end of the
    // interrupted closing animation still took effect, the content would be gone after `settle`.
    rerender(layer(false));
    rerender(layer(true));
    settle();
    expect(screen.getByText('content')).toBeTruthy();
  });

  test('on iOS, several `ModalLayer`s can be open at the same time', () => {
    os.name = 'ios';
    render(
      <>
        <ModalLayer isVisible>
          <Text>below</Text>
        </ModalLayer>
        <ModalLayer isVisible>
          <Text>above</Text>
        </ModalLayer>
      </>,
    );
    expect(screen.getByText('above')).toBeTruthy();
    // Without a `Modal` in the tree, both layers must be in overlays.
    expect(screen.UNSAFE_queryByType(Modal)).toBeNull();
  });

  test('on iOS, the content of a `ModalLayer` is hidden in the app switcher', async () => {
    os.name = 'ios';
    render(
      <ModalLayer isVisible>
        <TextInput accessibilityLabel="Code" />
      </ModalLayer>,
    );
    settle();
    expect(screen.queryByTestId('cover')).toBeNull();
    // The typed text shows later that the cover was only added to the content: if the field had
    // been mounted again, its text would be lost.
    fireEvent.changeText(screen.getByLabelText('Code'), '4711');
    await act(() => phone.send('appState', 'background'));
    expect(screen.getByTestId('cover')).toHaveStyle({ position: 'absolute', top: 0, bottom: 0 });
    await act(() => phone.send('appState', 'active'));
    expect(screen.queryByTestId('cover')).toBeNull();
    expect(screen.getByLabelText('Code')).toHaveDisplayValue('4711');
  });

  test.each(['android', 'ios'] as const)(
    'on %s, screen readers announce each label of a `ModalLayer` once',
    (name) => {
      os.name = name;
      // The content repeats the label, so the test also fails if `AnnouncedText` announces the
      // same text a second time.
      const layer = (label: string, isVisible = true) => (
        <ModalLayer isVisible={isVisible} label={label}>
          <AnnouncedText>{label}</AnnouncedText>
        </ModalLayer>
      );
      // Reading the announcements also empties the list, so each later check only sees what was
      // said since the previous one.
      said();
      const { rerender } = render(layer('Your earlier payment may be pending'));
      // On Android, the label is only announced after the `show` event, which the test must send
      // itself. On iOS, the layer counts as seen from the start.
      if (name === 'android') fireEvent(screen.UNSAFE_getByType(Modal), 'show');
      settle();
      expect(said()).toEqual(['Your earlier payment may be pending']);
      rerender(layer('You have already made this payment'));
      settle();
      expect(said()).toEqual(['You have already made this payment']);
      // The page may have cleared the data for the label before the closing animation has ended.
      rerender(layer('Payment', false));
      settle();
      expect(said()).toEqual([]);
    },
  );

  test.each([
    ['page', false],
    ['everyPage', true],
  ] as const)(
    'a `ModalLayer` with `covers="%s"` stays visible when another page opens: %s',
    (covers, stays) => {
      // `isVisible` stays true during the whole test, so only the navigation can hide the layer or
      // bring it back.
      const { navigation } = renderScreen(() => (
        <ModalLayer isVisible covers={covers}>
          <Text>question</Text>
        </ModalLayer>
      ));
      settle();
      expect(screen.getByText('question')).toBeTruthy();
      // The new page covers the page with the layer. A layer with `covers="page"` must disappear,
      // and one with `covers="everyPage"` must stay.
      act(() => navigation.push('HomeScreen'));
      settle();
      // `includeHiddenElements` is needed, because the layer is on a covered page, which screen readers skip.
      expect(screen.queryByText('question', { includeHiddenElements: true }) !== null).toBe(stays);
      act(() => navigation.goBack());
      settle();
      expect(screen.getByText('question')).toBeTruthy();
    },
  );

  test.each([
    ['android', 260],
    // On iOS, the keyboard height includes the space of the home indicator, for which the sheet already has padding.
    ['ios', 260 + 34],
  ] as const)('on %s, a `ModalLayer` is directly above the keyboard', (name, height) => {
    os.name = name;
    // Must come before `render`, so that the spy records the listener that the layer registers.
    const tell = jest.spyOn(shell, 'onKeyboard');
    render(
      <SafeAreaInsetsContext.Provider value={{ top: 0, right: 0, bottom: 34, left: 0 }}>
        <ModalLayer isVisible>
          <Text>content</Text>
        </ModalLayer>
      </SafeAreaInsetsContext.Provider>,
    );
    // Calls the listener that was registered last, as if the keyboard had opened with this height.
    act(() => tell.mock.lastCall?.[0](height));
    // On iOS, the inset of 34 is subtracted from 294, which leaves 260. On Android, the height of
    // 260 is used unchanged, although the inset is the same.
    expect(screen.getByTestId('aboveKeyboard')).toHaveStyle({ paddingBottom: 260 });
  });

  test('on Android, a `ModalLayer` first opens and then focuses its text field', () => {
    os.name = 'android';
    render(
      <ModalLayer isVisible>
        <TextInput autoFocus />
      </ModalLayer>,
    );
    const field = screen.UNSAFE_getByType(PlatformTextInput);
    // `mockClear` forgets earlier calls, so that only those after the `show` event count.
    const focus = jest.spyOn(field.instance, 'focus').mockClear();
    // The field must not pass `autoFocus` on to the platform, because it would then get the focus
    // before the window is ready for the keyboard.
    expect(field.props.autoFocus).toBe(false);
    fireEvent(screen.UNSAFE_getByType(Modal), 'show');
    // The `show` event alone isn't enough: the focus must wait until the delay of 250 ms has
    // passed, which `settle` skips.
    expect(focus).not.toHaveBeenCalled();
    settle();
    expect(focus).toHaveBeenCalledTimes(1);
  });

  test('the back key doesn’t close a `ModalLayer` without `onClose`', () => {
    render(
      <ModalLayer isVisible>
        <Text>content</Text>
      </ModalLayer>,
    );
    pressBack();
    settle();
    expect(screen.getByText('content')).toBeTruthy();
  });
});

describe('BottomDrawer', () => {
  // Builds the touch event that React Native's `PanResponder` reads: one finger that went down at
  // the top left corner at time 1 and is at height `y` at the given time. A positive `y` is a
  // movement downwards.
  const touch = (y: number, time: number) => ({
    nativeEvent: { touches: [], changedTouches: [] },
    touchHistory: {
      numberActiveTouches: 1,
      indexOfSingleActiveTouch: 0,
      mostRecentTimeStamp: time,
      touchBank: [
        {
          touchActive: true,
          startPageX: 0,
          startPageY: 0,
          startTimeStamp: 1,
          currentPageX: 0,
          currentPageY: y,
          currentTimeStamp: time,
          previousPageX: 0,
          previousPageY: 0,
          previousTimeStamp: 1,
        },
      ],
    },
  });
  // Calls the responder functions of the layer directly, in the order of a real gesture. This
  // skips the question whether the layer claims the touch, which has its own test below.
  const swipe = (dy: number) => {
    const handle = screen.getByTestId('layer').props;
    act(() => {
      handle.onResponderGrant(touch(0, 1));
      handle.onResponderMove(touch(dy, 500));
      handle.onResponderRelease(touch(dy, 500));
    });
  };

  // A swipe of 30 points is too short to close the sheet. Upwards, 200 points close a dialog but
  // not a drawer.
  test.each([
    ['drawer', 200, true],
    ['drawer', -200, false],
    ['drawer', 30, false],
    ['modal', 200, true],
    ['modal', -200, true],
  ] as const)(
    'swiping a `BottomDrawer` of the type "%s" by %i points closes the sheet: %s',
    (modalType, distance, closes) => {
      const closeModal = jest.fn();
      render(
        <BottomDrawer isVisible isSwipeable modalType={modalType} closeModal={closeModal}>
          <Text>content</Text>
        </BottomDrawer>,
      );
      swipe(distance);
      expect(closeModal).toHaveBeenCalledTimes(closes ? 1 : 0);
    },
  );

  test.each([
    [0, 30, true],
    [40, 30, false],
  ])(
    'swiping down moves a `BottomDrawer` only if its list is at the top (list scrolled by %i, swipe of %i points, moves: %s)',
    (scrollTop, dy, moves) => {
      render(
        <BottomDrawer isVisible isSwipeable closeModal={() => {}}>
          <Text>content</Text>
        </BottomDrawer>,
      );
      const sheet = screen.getByTestId('layer').props;
      const currentTarget = { scrollTop: 0 };
      // The touched row is inside the list, and the list is inside the sheet. The scroll position
      // of the list must therefore be found by going up from the touched element to
      // `currentTarget`.
      const row = { scrollTop: 0, parentElement: { scrollTop, parentElement: currentTarget } };
      const event = { ...touch(dy, 500), target: row, currentTarget };
      // The layer may claim the gesture in the capture phase or afterwards. Both functions are
      // asked, so the test doesn't depend on which one answers.
      expect(sheet.onMoveShouldSetResponderCapture(event) || sheet.onMoveShouldSetResponder(event)).toBe(
        moves,
      );
    },
  );

  test('a swipe on a `ModalLayer` calls `onSwipe` instead of `onClose`', () => {
    const [onClose, onSwipe] = [jest.fn(), jest.fn()];
    render(
      <ModalLayer isVisible swipe="down" onClose={onClose} onSwipe={onSwipe}>
        <Text>content</Text>
      </ModalLayer>,
    );
    swipe(200);
    expect([onClose.mock.calls.length, onSwipe.mock.calls.length]).toEqual([0, 1]);
    // The mocks don't change `isVisible`, so the layer is still open after the swipe and reacts to
    // the back key. This time `onClose` is called, because `onSwipe` only replaces it for swipes.
    pressBack();
    expect([onClose.mock.calls.length, onSwipe.mock.calls.length]).toEqual([1, 1]);
  });
});
