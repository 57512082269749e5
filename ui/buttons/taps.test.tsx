/*
 * Checks which taps reach a handler and which are ignored as accidental. Most tests render a small
 * page, wait, and call `tap`, which sends its touches to the view with the test ID "app". That
 * view must also spread `heard`, so that the touches are noticed before the press. The results
 * depend on the pauses between taps, and one table passes fixed times to `isMeant` instead.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { View } from 'react-native';
import { sleep } from '../../core/helpers/sleep';
import { timeScale } from '../../core/requests/timing';
import { Button } from './Button';
import { Touchable } from './Touchable';
import { heard, isMeant, RowPlace } from './taps';

beforeEach(async () => {
  timeScale.speed = 1;
  // Waits, so that the first tap of a test doesn't count as a double tap with the last tap of the previous test.
  await sleep(1000);
});

/** Simulates a tap that takes 60 ms. The tap presses the control that is rendered when the finger is lifted. */
async function tap(role: 'button' | 'checkbox' | 'radio' | 'link' = 'button', pageX = 100) {
  // `getByRole` below throws if several controls match, so each page shows only one control of the
  // tapped role at a time.
  const app = screen.getByTestId('app');
  fireEvent(app, 'touchStart', { nativeEvent: { pageX, pageY: 700 } });
  await act(() => sleep(60));
  fireEvent.press(screen.getByRole(role));
  fireEvent(app, 'touchEnd');
}

/** Page on which "Buy" is replaced by a "Pay" button at the same place. */
function Shop({ onPay, isHarmless }: { onPay: () => void; isHarmless?: boolean }) {
  // The two buttons are separate children, so "Pay" mounts as a new button and isn't "Buy" with a
  // new text.
  const [isBuying, setIsBuying] = useState(false);
  return (
    <View testID="app" {...heard}>
      {!isBuying && <Button text="Buy" onPress={() => setIsBuying(true)} />}
      {isBuying && <Button text="Pay" isHarmless={isHarmless} onPress={onPay} />}
    </View>
  );
}

async function openShop(isHarmless?: boolean) {
  const onPay = jest.fn();
  render(<Shop onPay={onPay} isHarmless={isHarmless} />);
  // "Buy" isn't harmless either, so it must have been visible for a while before its tap counts.
  // The function returns right after that tap, so the pauses of the tests start when "Pay" has
  // just appeared.
  await act(() => sleep(1000));
  await tap();
  return onPay;
}

// The numbers are the pause before each tap in milliseconds, the number of taps and the expected
// payments. With pauses of 400 ms and taps of 60 ms, presses are about 460 ms apart. The sixth
// comes about 2300 ms after the first, which is past the limit of 2 s, but the fourth only about
// 1380 ms after it. The 40 quick taps last more than 6 s, so waiting alone isn't enough.
test.each([
  ['quick taps never pay', 100, 40, 0],
  ['a few taps with short pauses don’t pay', 400, 4, 0],
  ['two taps with longer pauses don’t pay', 700, 2, 0],
  ['a customer who keeps tapping with short pauses pays in the end', 400, 6, 1],
  ['a customer who has paused pays', 800, 1, 1],
])('if a "Pay" button has just appeared under the finger, %s', async (_, pause, taps, payments) => {
  const onPay = await openShop();
  for (let tapped = 0; tapped < taps; tapped++) {
    await act(() => sleep(pause));
    await tap();
  }
  expect(onPay).toHaveBeenCalledTimes(payments);
});

test.each([
  ['reacts if the first tap comes 350 ms after the button has appeared', { startedAt: 1350 }, true],
  ['ignores a tap that comes earlier', { startedAt: 1349 }, false],
  ['ignores the first of several quick taps that began earlier', { startedAt: 900 }, false],
  ['reacts again 2 s after the first ignored tap', { startedAt: 900, refusedAt: 3000 }, true],
  [
    'ignores further taps less than 2 s after the first ignored tap',
    { startedAt: 900, refusedAt: 3001 },
    false,
  ],
  [
    'ignores a tap, even if another button has ignored a tap more than 2 s ago',
    { startedAt: 900, refusedAt: 999 },
    false,
  ],
])('a "Pay" button %s', (_, taps, reacts) => {
  // The tap ends at 5000, so `refusedAt: 3000` is exactly 2 s ago and 3001 is 1 ms too recent. A
  // refusal at 999 came before the button appeared at 1000, so it belongs to another button.
  const run = { x: 100, y: 700, tappedAt: 4950, previousAt: 4500, pause: 400, refusedAt: 0, ...taps };
  const button = { binds: 'Pay', shownAt: 1000 };
  expect(isMeant(button, { ...run, firstX: run.x, firstY: run.y }, 5000)).toBe(reacts);
});

test('right after a "Pay" button has appeared, taps anywhere on the button are ignored', async () => {
  const onPay = await openShop();
  await act(() => sleep(100));
  await tap('button', 200);
  expect(onPay).not.toHaveBeenCalled();
  await act(() => sleep(400));
  // This tap starts about 560 ms after "Pay" has appeared and 100 points away from the previous
  // one. At an unchanged place, a pause of 400 ms would be too short.
  await tap('button', 300);
  expect(onPay).toHaveBeenCalledTimes(1);
});

test.each([
  ['a button next to the checkbox can be pressed', 54, 1],
  ['a button that has moved to the same place ignores a tap', 5, 0],
])(
  'a second tap right after a tap on a checkbox is ignored only at the same place: %s',
  async (_, distance, presses) => {
    // Both controls are there from the start, so only the distance to the tap on the checkbox
    // matters: 54 or 5 points.
    const onAgree = jest.fn();
    render(
      <View testID="app" {...heard}>
        <Touchable role="checkbox" label="I agree" onPress={() => {}} />
        <Button text="Confirm" onPress={onAgree} />
      </View>,
    );
    await act(() => sleep(1000));
    await tap('checkbox');
    await act(() => sleep(400));
    await tap('button', 100 + distance);
    expect(onAgree).toHaveBeenCalledTimes(presses);
  },
);

test('the protection against accidental double taps doesn’t block quick presses with a screen reader', async () => {
  const onPay = jest.fn();
  render(<Shop onPay={onPay} />);
  // Fires presses without touches, as a screen reader does, so "Pay" works immediately after it
  // has appeared.
  for (const name of ['Buy', 'Pay']) fireEvent.press(screen.getByRole('button', { name }));
  expect(onPay).toHaveBeenCalledTimes(1);
});

test('after a row of a list has moved up, taps on its button are ignored for a moment', async () => {
  const onPay = jest.fn();
  const list = (index: number) => (
    <View testID="app" {...heard}>
      <RowPlace value={index}>
        <Button text="Pay" onPress={onPay} />
      </RowPlace>
    </View>
  );
  const { rerender } = render(list(1));
  await act(() => sleep(1000));
  for (const [pause, payments] of [
    [600, 0],
    [1000, 1],
  ] as const) {
    // The button stays mounted, so the changed `RowPlace` value is the only sign that it has
    // moved. The row moves back at the end of each round, because otherwise the second round
    // wouldn't move it.
    rerender(list(0));
    await act(() => sleep(pause));
    await tap();
    expect(onPay).toHaveBeenCalledTimes(payments);
    rerender(list(1));
    await act(() => sleep(1000));
  }
});

test('buttons still work after the phone’s clock was set back', async () => {
  const onPay = jest.fn();
  render(
    <View testID="app" {...heard}>
      <Button text="Pay" onPress={onPay} />
    </View>,
  );
  await act(() => sleep(1000));
  // Holds the clock at one hour ago during the whole tap. It is restored before the expectation,
  // so that a failure doesn't affect later tests.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() - 3_600_000);
  await tap();
  clock.mockRestore();
  expect(onPay).toHaveBeenCalledTimes(1);
});

test('if the price on a "Pay" button changes just before the tap, nothing is paid', async () => {
  const onPay = jest.fn();
  const page = (price: number) => (
    <View testID="app" {...heard}>
      <Button text={`Pay ₹ ${price}`} onPress={onPay} />
    </View>
  );
  render(page(500));
  await act(() => sleep(1000));
  screen.rerender(page(700));
  await tap();
  for (let tapped = 0; tapped < 4; tapped++) {
    await act(() => sleep(400));
    await tap();
  }
  // Taps while the button had the old price don't count for the new price.
  screen.rerender(page(900));
  // This press comes about 2300 ms after the first ignored one, so it would pay if the price were
  // still 700.
  await act(() => sleep(400));
  await tap();
  expect(onPay).not.toHaveBeenCalled();
  await act(() => sleep(800));
  await tap();
  expect(onPay).toHaveBeenCalledTimes(1);
});

test.each([
  [100, 0],
  [300, 1],
])(
  'a harmless button that has just appeared ignores the second tap of a double tap, but not a later tap (%i ms apart)',
  async (pause, presses) => {
    const onPay = await openShop(true);
    await act(() => sleep(pause));
    await tap();
    expect(onPay).toHaveBeenCalledTimes(presses);
  },
);

test('a double tap on the button of a sheet doesn’t press anything on the page below', async () => {
  const open = jest.fn();
  function Page() {
    const [hasSheet, setHasSheet] = useState(true);
    return (
      <View testID="app" {...heard}>
        <Touchable role="link" label="Details" onPress={open} />
        {hasSheet && <Touchable label="Skip" onPress={() => setHasSheet(false)} />}
      </View>
    );
  }
  render(<Page />);
  await act(() => sleep(1000));
  await tap();
  await act(() => sleep(200));
  await tap('link');
  expect(open).not.toHaveBeenCalled();
  // The next tap starts about 460 ms after the tap on "Skip", so it no longer counts as part of
  // the double tap.
  await act(() => sleep(200));
  await tap('link');
  expect(open).toHaveBeenCalledTimes(1);
});

test('a double tap on a radio button counts as one tap', async () => {
  function Choice() {
    const [isChosen, setIsChosen] = useState(false);
    return (
      <View testID="app" {...heard}>
        <Touchable role="radio" state={{ checked: isChosen }} onPress={() => setIsChosen(!isChosen)} />
      </View>
    );
  }
  render(<Choice />);
  await act(() => sleep(1000));
  // The rounds share one radio button: the first tap selects it, the second comes too quickly to
  // clear it, and the third clears it after 800 ms.
  for (const [pause, isChosen] of [
    [0, true],
    [100, true],
    [800, false],
  ] as const) {
    await act(() => sleep(pause));
    await tap('radio');
    expect(screen.getByRole('radio', { checked: isChosen })).toBeTruthy();
  }
});
