/*
 * Checks in a rendered navigator how pages leave themselves: `Redirect` must wait until its page
 * is focused, and `useReturnToScreen` must return to the earlier of two pages with the same route.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Pressable } from 'react-native';
import { useParams } from '../core/navigation/useParams';
import { useReturnToScreen } from '../core/navigation/useReturnToScreen';
import { Redirect } from './Redirect';
import { renderScreen } from './testing/renderScreen';
import { VynText } from './VynText';

test('a `Redirect` component opens another page only when the page that contains the component is visible', () => {
  let lose = () => {};
  function Form() {
    const [hasBill, setHasBill] = useState(true);
    // Lets the test clear the data from outside the component, even while another page covers the
    // form.
    lose = () => setHasBill(false);
    return hasBill ? <VynText>form</VynText> : <Redirect backTo="BBPSEntry" />;
  }
  const { navigation } = renderScreen(Form, undefined, ['BBPSEntry', 'RechargeStart']);
  act(() => navigation.navigate('RechargeStart'));
  // `Redirect` is now rendered, but its page is covered, so its focus effect must not run until
  // `goBack` below.
  act(() => lose());
  expect(screen.getByText('RechargeStart')).toBeTruthy();
  expect(screen.queryByText('BBPSEntry')).toBeNull();
  act(() => navigation.goBack());
  expect(screen.getByText('BBPSEntry')).toBeTruthy();
});

test('if a link opens a second gift card, the back button returns to the first gift card', () => {
  function GiftCard() {
    // The route name only sets the type of the parameters, because the test renders the page under another name.
    const { itemNo } = useParams('VynStoreProduct') ?? {};
    const goBack = useReturnToScreen('StatusScreen');
    return (
      <Pressable role="button" onPress={goBack}>
        <VynText>{`card ${itemNo}`}</VynText>
      </Pressable>
    );
  }
  const { navigation } = renderScreen(GiftCard, { itemNo: '1' });
  // `push` opens a second page although the route is the same, so the stack holds card 1 below
  // card 2.
  act(() => navigation.push('StatusScreen', { itemNo: '2' } as never));
  fireEvent.press(screen.getByRole('button', { name: 'card 2' }));
  expect(screen.getByRole('button', { name: 'card 1' })).toBeTruthy();
});
