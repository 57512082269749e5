/*
 * Checks that the map's "List" button works without a location, whichever way the map was opened.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { phone, signInAs } from '../../../sandbox/testing';
import { renderScreen } from '../../../ui/testing/renderScreen';
import MapviewStore from './MapviewStore';

// Each row holds the description, the route parameters and the text expected after leaving.
test.each([
  ['from the list of stores', { isAboveList: true }, 'home'],
  ['with a link', undefined, 'AroundYou'],
])(
  'a customer who has opened the map %s can leave the map if the phone doesn’t find its location',
  async (_, params, next) => {
    await signInAs('asha');
    // The permission is granted below, so only the missing position causes the problem.
    Object.assign(phone, { place: null });
    phone.permissions.LOCATION = 'granted';
    renderScreen(MapviewStore, params, ['AroundYou']);
    await screen.findByText('Need Location Access');
    fireEvent.press(screen.getByRole('button', { name: 'List' }));
    await screen.findByText(next);
    // Proves that the map is gone, not just covered.
    expect(screen.queryByText('Need Location Access')).toBeNull();
  },
);
