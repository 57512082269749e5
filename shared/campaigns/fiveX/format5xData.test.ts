/*
 * Checks how `format5xData` fills its three slots, adds up the bonus and rejects data without a
 * category list.
 */
import { format5xData } from './format5xData';

/**
 * Names the categories by position, so it supports at most four values. `points()` gives an empty
 * list, which still counts as data.
 */
const points = (...actualPoints: (number | undefined)[]) => ({
  categoryPointDetails: actualPoints.map((each, place) => ({
    category: ['Shopping', 'Travel', 'Fuel', 'Rent'][place],
    actualPoints: each,
  })),
});

// Only the first two categories earn points: 120 and 80 give 200 * 5 = 1000, whatever the third
// and fourth hold. Zero and negative points leave a slot missing.
test.each([
  [points(), ['Category 1', 'Category 2', 'Category 3'], 3, 0],
  [points(120), ['Shopping', 'Category 2', 'Category 3'], 2, 600],
  [points(120, 0), ['Shopping', 'Category 2', 'Category 3'], 2, 600],
  [points(120, 80, -5), ['Shopping', 'Travel', 'Category 3'], 1, 1000],
  [points(120, 80, 7, 3), ['Shopping', 'Travel', 'Unlocked'], 0, 1000],
])(
  '`format5xData` always returns three categories for 5X points, and fills gaps with placeholders (data %j, categories %j)',
  (summary, slots, missing, totalPoints) => {
    const fiveX = format5xData(summary);
    expect(fiveX?.topCategories.map(({ category }) => category)).toEqual(slots);
    expect(fiveX).toMatchObject({ moreCategoriesToTransact: missing, totalPoints });
  },
);

test('`format5xData` copies `actualPoints` to `rewardPoints` if the backend sends only `actualPoints`', () => {
  // The bonus is the additional part only: 120 * 4 = 480.
  const [{ rewardPoints, multipliedPoints }] = format5xData(points(120))?.fiveXpoints ?? [];
  expect([rewardPoints, multipliedPoints]).toEqual([120, 480]);
});

test.each([undefined, null, {}, { categoryPointDetails: 'none' }])(
  '`format5xData` returns undefined for %j, because this data contains no 5X points',
  (summary) => expect(format5xData(summary)).toBeUndefined(),
);
