/*
 * Checks that the chosen tab of "My Trips" survives a moment in which the page has no trips at
 * all.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { signInAs } from '../../../sandbox/testing';
import { renderScreen } from '../../../ui/testing/renderScreen';
import { customerTrips, refreshTrips, topTrip } from '../trip/tripQueries';
import MyTrips from './MyTrips';

test('"My Trips" stays on the tab "Completed trips" when the trips are loaded again', async () => {
  await signInAs('asha');
  renderScreen(MyTrips);
  fireEvent.press(await screen.findByRole('tab', { name: 'Completed trips' }));
  await screen.findByText('Sri Lanka');
  // Forgetting both queries makes `hasTrips` false, which removes the tabs from the page. The next
  // check proves that they are gone; otherwise the test wouldn't cover their recreation.
  act(() => {
    customerTrips.forget();
    topTrip.forget();
  });
  expect(screen.queryByRole('tab')).toBeNull();
  act(refreshTrips);
  await screen.findByText('Sri Lanka');
  // The new tabs start from the `chosen` state of `MyTrips`.
  screen.getByRole('tab', { name: 'Completed trips', selected: true });
});
