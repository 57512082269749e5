/*
 * Tests that a focused page refetches the card locks and controls after more than a minute in the
 * background. `Page` shows the cached status of the VISA card, and `leaveFor` simulates each
 * absence and collects the requests sent on return. The steps share one cache and one mocked
 * clock, so their order matters.
 */
import { act, screen } from '@testing-library/react-native';
import { phone, requests, signInAs } from '../../sandbox/testing';
import { renderScreen } from '../../ui/testing/renderScreen';
import { VynText } from '../../ui/VynText';
import { listedCards } from '../card/details/CardDetailsList';
import { cardControls } from './cardQueries';
import { useCardControls } from './useCardControls';
import { useControlsCheck } from './useControlsCheck';

function Page() {
  useControlsCheck();
  return <VynText>{useCardControls((state) => state.locks.VISA?.status) ?? ''}</VynText>;
}

/**
 * Puts the app into the background for `seconds`. Returns the requests that the app sends when it returns to the
 * foreground.
 */
async function leaveFor(seconds: number): Promise<string[]> {
  const before = requests().length;
  await act(() => phone.send('appState', 'background'));
  const later = Date.now() + seconds * 1000;
  // The mocked clock stands still until the next call, so absences add up: 30 seconds and then 61
  // seconds end 91 seconds after the first departure.
  jest.spyOn(Date, 'now').mockReturnValue(later);
  await act(async () => {
    await phone.send('appState', 'active');
    // The hook doesn't wait for its refetch, so the requests need a moment to finish before they
    // are collected.
    await new Promise((resolve) => setTimeout(resolve, 50));
  });
  return requests()
    .slice(before)
    .map(({ key }) => key);
}

test('if the customer returns to the app after a minute, the app updates the status of their card', async () => {
  const asha = await signInAs('asha');
  await listedCards.fetch();
  await cardControls.VISA.fetch();
  const { navigation } = renderScreen(Page, undefined, ['Other']);
  // Changes the card only after it was fetched, so the cache still says ACTIVE.
  asha.cards[0].cardStatus = 'SUSPENDED';
  useCardControls.getState().ask({ about: 'OVER_LIMIT', isOn: true });

  expect(await leaveFor(30)).toEqual([]);
  screen.getByText('ACTIVE');
  expect(await leaveFor(61)).toEqual(['cardStatus', 'cardAuthControlsList']);
  screen.getByText('SUSPENDED');
  expect(useCardControls.getState().questionSheet).not.toBeNull();
  // The phone's clock is set back by an hour.
  expect(await leaveFor(-3600)).toEqual(['cardStatus', 'cardAuthControlsList']);

  act(() => navigation.navigate('Other' as 'HomeScreen'));
  // The data is stale again, but the page has lost the focus.
  expect(await leaveFor(61)).toEqual([]);
  jest.restoreAllMocks();
});
