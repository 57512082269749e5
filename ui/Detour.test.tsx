/*
 * Checks where the customer ends up when a page gives way, either because it has lost its subject
 * or because its own back button is pressed. Both tests open a small page, change the navigation
 * stack and then look at what is on screen.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Pressable } from 'react-native';
import { useParams } from '../core/navigation/useParams';
import { useWayBack } from '../core/navigation/useWayBack';
import { Detour } from './Detour';
import { openPage } from './testing/openPage';
import { VynText } from './VynText';

test('a page that loses its subject below another one leaves that alone', () => {
  let lose = () => {};
  function Form() {
    const [hasBill, setHasBill] = useState(true);
    // Hands the state setter to the test, which needs it while another page lies on top.
    lose = () => setHasBill(false);
    return hasBill ? <VynText>form</VynText> : <Detour backTo="BBPSEntry" />;
  }
  const { navigation } = openPage(Form, undefined, ['BBPSEntry', 'RechargeStart']);
  act(() => navigation.navigate('RechargeStart'));
  act(() => lose());
  expect(screen.getByText('RechargeStart')).toBeTruthy();
  expect(screen.queryByText('BBPSEntry')).toBeNull();
  // Leaving the top page must not bring back the form or its loader, but show the `backTo` page.
  act(() => navigation.goBack());
  expect(screen.getByText('BBPSEntry')).toBeTruthy();
});

test('from a page that a link has opened over another of its kind, Back leads to that one', () => {
  function GiftCard() {
    // The test's page stands for any route.
    const { itemNo } = useParams('VynStoreProduct') ?? {};
    const goBack = useWayBack('StatusScreen');
    return (
      <Pressable role="button" onPress={goBack}>
        <VynText>{`card ${itemNo}`}</VynText>
      </Pressable>
    );
  }
  const { navigation } = openPage(GiftCard, { itemNo: '1' });
  // `push` adds a second page of the same route, and the item numbers tell the two apart.
  act(() => navigation.push('StatusScreen', { itemNo: '2' } as never));
  fireEvent.press(screen.getByRole('button', { name: 'card 2' }));
  expect(screen.getByRole('button', { name: 'card 1' })).toBeTruthy();
});
