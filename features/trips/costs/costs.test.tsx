/*
 * Checks the cost estimates from two sides: the chart function is called directly with small
 * budgets, and the destination page is rendered against mocked backend answers. The page tests
 * first put a destination into the shared store, then render the screen, and steer single requests
 * with `mockNextResponse`. Such a mock has to be set before the step that sends the request, so
 * the order of the lines matters.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { countryNamed } from '../../../sandbox/records/countries';
import { mockNextResponse, requests, signInAs } from '../../../sandbox/testing';
import { renderScreen } from '../../../ui/testing/renderScreen';
import TopDestinationBudgetScreen from '../destinations/TopDestinationBudgetScreen';
import { useTopDestinationStore } from '../destinations/useTopDestinationStore';
import { createPieChartData } from './createPieChartData';

const part = (amount: number) => ({ categoryName: 'Food', amount });

// For 1000 of 3000, 1000 * 1000 / 3000 is 333.3, which rounds to 333 and becomes "33.3"; 2000
// gives 667 and "66.7". A quarter keeps its zero as "25.0". A total of 0 must give undefined,
// because 0 / 0 would be NaN.
test.each([
  ['one and two thirds', 3000, [part(1000), part(2000)], ['33.3', '66.7']],
  ['a quarter of the total', 2000, [part(500)], ['25.0']],
  ['a total of 0', 0, [part(0)], [undefined]],
])(
  'the chart of a trip’s cost shows the right percentages for %s',
  (_, masterLimitAmount, limits, percentages) => {
    const slices = createPieChartData({ masterLimitAmount, limits });
    expect(slices.map(({ percentage }) => percentage)).toEqual(percentages);
  },
);

// The first six slices take the fixed colours, and slices 6 and 7 take `others[0]` and
// `others[1]`. Nine categories would still differ; the tenth would repeat `others[0]`, because 9 %
// 3 is 0.
test('the chart of a trip’s cost has a different colour for each of eight categories', () => {
  const slices = createPieChartData({
    masterLimitAmount: 8,
    limits: Array.from({ length: 8 }, () => part(1)),
  });
  expect(new Set(slices.map(({ fill }) => fill)).size).toBe(8);
});

describe('page of a travel destination', () => {
  const openPlace = (code: string) => {
    const { id, name } = countryNamed(code);
    useTopDestinationStore
      .getState()
      .setCurrentSelectedDestination({ destination: { id, name, code }, passengerCount: 2, dayCount: 7 });
    renderScreen(TopDestinationBudgetScreen, undefined, ['SelectTripDatesScreen']);
  };
  const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));
  beforeEach(() => signInAs('pooja'));

  test('the costs of a trip are fetched again if the customer changes the number of travellers', async () => {
    openPlace('TH');
    // ₹ 1,07,100 for two people and seven days is ₹ 7,650 per person and day.
    await screen.findByText('₹ 7,650', { exact: false });
    screen.getByText('/Person, flights included');
    // The delay keeps the new costs away long enough for `waitFor` to see the heading disappear.
    mockNextResponse({ key: 'getBudgetSuggestions', delayMs: 300 });
    press(/^Travellers/);
    press('Increase by 1');
    press('Increase by 1');
    press('Confirm');
    await waitFor(() => expect(screen.queryByText('Predicted Trip Expenses')).toBeNull());
    await screen.findByText('Predicted Trip Expenses');
    // Two presses raise the count from 2 to 4. No request for 3 may appear, so the costs are
    // fetched after the confirmation and not at each step.
    expect(requests('getBudgetSuggestions').map(({ query }) => query.passengerCount)).toEqual(['2', '4']);
  });

  test('if no costs are known for a travel destination, the page says so instead of showing an error', async () => {
    openPlace('GL');
    await screen.findByText('We can’t estimate the cost of this trip yet.');
    // Applies to the request for the next destination, because the costs for the first one are
    // already settled here. Unlike status 400, which counts as an empty answer, 503 is a failure.
    mockNextResponse({ key: 'getBudgetSuggestions', status: 503 });
    const { id, name } = countryNamed('JP');
    act(() => useTopDestinationStore.getState().setCurrentSelectedDestination({ destination: { id, name } }));
    await screen.findByText('Something went wrong!');
    press('Retry');
    await screen.findByText('Rail pass');
  });
});
