/*
 * Tests the calculations behind repayment plans and settlements without rendering a page. The
 * first tests fetch schedules from the sandbox, and one of them also sends a consent; the later
 * ones turn settlement data into months and dues. Because missed and due months depend on today's
 * date, those tests fix the clock and restore it at the end.
 */
import { mockNextResponse, requests, signInAs } from '../../../sandbox/testing';
import { repaymentOffers } from '../../../shared/repayment/repaymentOffers';
import { settlementDues, settlementOf } from '../../../shared/repayment/settlement';
import { getSchedulecalculatorVm, postIntentForMultiShotVM } from './schedule';
import { getCircleColor, modifyScheduleDate } from './settlementSchedule';

test.each([
  ['kunal', 'MULTISHOT', 0],
  // Prakash's plan ends with a settlement, which is reported to the credit bureaus.
  ['prakash', 'SETTLEMENT_MULTISHOT', 1],
])(
  'when the test customer %s accepts a repayment plan, the app sends the selected tenure and the offer type %s',
  async (name, offerType, impact) => {
    await signInAs(name);
    await repaymentOffers.fetch();
    const schedules = await getSchedulecalculatorVm();
    // The schedules are keyed by tenure and keep the order of the tenures, so the call below sends
    // the middle one.
    expect([...schedules.keys()]).toEqual([3, 6, 9]);
    await postIntentForMultiShotVM(schedules.get(6));
    // Compares only the listed fields. The computed key requires the option to sit under the same
    // name that is sent as the offer type.
    expect(requests('repaymentIntent')[0].body).toMatchObject({
      offerType,
      offerDetails: { offers: { [offerType]: { option: { settlementType: 'MULTISHOT' } } } },
      repaymentIntent: 'consent',
      impact,
      selectedTenure: { term: 6 },
    });
  },
);

// The second case offers a tenure of 3 but has a schedule only for 6. All the responses have
// status 200, so the rejection has to come from checking the content.
test.each([{ tenureList: [], schedule: {} }, { tenureList: [3], schedule: { 6: {} } }, {}])(
  'a repayment plan is invalid if it contains no tenures or no schedule for a tenure: %p',
  async (data) => {
    await signInAs('kunal');
    mockNextResponse({ key: 'repaymentScheduleCalculator', status: 200, body: { data } });
    await expect(getSchedulecalculatorVm()).rejects.toThrow();
  },
);

test('the months of a repayment plan are grouped by year and labelled as paid or missed', () => {
  jest.useFakeTimers({ now: new Date(2025, 1, 10) });
  const month = (dueDate: string, percentageMonthlyPaid?: number) => ({ dueDate, percentageMonthlyPaid });
  // Out of order on purpose, and the last due date isn't a date: the result must be sorted by year
  // and leave that entry out. Month index 1 is February, so on 10 February the January payment of
  // 40 percent is missed, while March has no label yet.
  const schedule = [month('2025-01-05', 40), month('2024-12-05', 100), month('2025-03-05'), month('soon')];
  const years = modifyScheduleDate(settlementOf({ resultLong: { schedule } }).instalments);
  const shown = years.map(([year, months]) => [
    year,
    months.map((each) => `${each.month} ${getCircleColor(each).text ?? ''}`.trim()),
  ]);
  expect(shown).toEqual([
    ['2024', ['Dec Paid']],
    ['2025', ['Jan Missed', 'Mar']],
  ]);
  jest.useRealTimers();
});

// Each month costs 1000. In the first case February lacks 600, which is the next amount, and the
// rest is 600 + 1000 + 1000 = 2600. In the third case March lacks 750, and with April the rest is
// 1750.
test.each([
  [[100, 40, 0, 0], { next: 600, rest: 2600 }],
  [[100, 100, 0, 0], { next: 1000, rest: 2000 }],
  [[100, 100, 25, 0], { next: 750, rest: 1750 }],
  [[100, 100, 100, 100], { next: 0, rest: 0 }],
])(
  'for a settlement whose monthly payments are %p percent paid, the next and the total amount due are %p',
  (shares, dues) => {
    // The third payment is due today, so it isn't missed yet.
    jest.useFakeTimers({ now: new Date(2025, 2, 5) });
    // Index 0 becomes 2025-01-05, and a share of 25 percent becomes a paid amount of 250.
    const schedule = shares.map((percentageMonthlyPaid, index) => ({
      dueDate: `2025-0${index + 1}-05`,
      scheduleAmount: 1000,
      paidAmount: percentageMonthlyPaid * 10,
      percentageMonthlyPaid,
    }));
    // The dues mustn't depend on the order of the list. The copy is needed because reverse changes
    // an array in place; without it, both entries would be the same reversed array.
    for (const listed of [schedule, [...schedule].reverse()])
      expect(settlementDues(settlementOf({ resultLong: { schedule: listed } }))).toEqual(dues);
    jest.useRealTimers();
  },
);
