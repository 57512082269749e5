/*
 * Renders stacks built by `screenOf` in a navigation container and checks where going back leads
 * when a page is covered or has crashed. The tests navigate through the shared `container` ref and
 * read the open route from it. `setIsPaying` reaches into the mounted `Plans` page, so a test has
 * to open that page before it can cover it.
 */
import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type ReactNode, useState } from 'react';
import { Dimensions } from 'react-native';
import { type PanGestureHandler, State } from 'react-native-gesture-handler';
import { fireGestureHandler } from 'react-native-gesture-handler/jest-utils';
import { sleep } from '../core/helpers/sleep';
import { PageCover } from '../ui/PageCover';
import { screenOf } from './screenOf';

/**
 * Does nothing until `Plans` renders and puts its state setter here.
 */
let setIsPaying = (_: boolean) => {};
function Plans() {
  const [isPaying, change] = useState(false);
  setIsPaying = change;
  return isPaying && <PageCover>{null}</PageCover>;
}
/**
 * Gives a component the shape of a dynamically imported module, which is how a route entry
 * supplies its page.
 */
const page = (Page: () => ReactNode) => async () => ({ default: Page });
const Recharge = screenOf({
  swipesBack: true,
  screens: { RechargeStart: page(() => null), SelectPlans: page(Plans), SelectOperator: page(() => null) },
});
const container = createNavigationContainerRef<ParamListBase>();

/**
 * The wait is inside `act`, so state updates from lazy loading and transitions are applied before
 * the next assertion.
 */
const run = (change: () => void) =>
  act(async () => {
    change();
    await sleep(100);
  });

/** Swipes from the left edge to the right. Returns the route name of the page that is open afterwards. */
async function swipeBack() {
  // Cards are rendered in the order of the stack, so the last handler belongs to the page on top.
  const cards = screen.root.findAll(({ props }) => props.handlerType === 'PanGestureHandler');
  await run(() =>
    fireGestureHandler<PanGestureHandler>(cards[cards.length - 1], [
      { state: State.ACTIVE, translationX: 0 },
      { state: State.END, translationX: Dimensions.get('window').width },
    ]),
  );
  return container.getCurrentRoute()?.name;
}

test('iPhone customers can’t swipe back from a page while a payment covers it', async () => {
  render(
    <NavigationContainer ref={container}>
      <Recharge />
    </NavigationContainer>,
  );
  await run(() => container.navigate('SelectPlans'));
  await run(() => setIsPaying(true));
  expect(await swipeBack()).toBe('SelectPlans');
  // The page above the covered page isn't covered.
  await run(() => container.navigate('SelectOperator'));
  expect(await swipeBack()).toBe('SelectPlans');
  // The previous swipe closed `SelectOperator`. This one starts on the covered page and must
  // change nothing.
  expect(await swipeBack()).toBe('SelectPlans');
  await run(() => setIsPaying(false));
  expect(await swipeBack()).toBe('RechargeStart');
});

test('if a page crashes, the customer can go back, except from the home tab', async () => {
  const crash = () => {
    throw new Error('This page is broken');
  };
  const Stack = screenOf({
    screens: { StatusScreen: page(() => null), HomeScreen: page(crash), SelectPlans: page(crash) },
  });
  render(
    <NavigationContainer ref={container}>
      <Stack />
    </NavigationContainer>,
  );
  await run(() => container.navigate('HomeScreen'));
  screen.getByText('We couldn’t open this page.');
  // `StatusScreen` is beneath `HomeScreen` in the stack, so the button isn't missing for lack of a
  // page to return to.
  expect(screen.queryByRole('button', { name: 'Back' })).toBeNull();
  await run(() => container.navigate('SelectPlans'));
  await run(() => fireEvent.press(screen.getByRole('button', { name: 'Back' })));
  expect(container.getCurrentRoute()?.name).toBe('HomeScreen');
});
