/*
 * Checks that queries reject a response with status 200 whose body has a message but none of the
 * expected data. Otherwise, a page could show an empty list as if the customer had no entries.
 */
import { budget } from '../features/insights/budget/budget';
import { activityHistory } from '../features/nearby/history/activityHistory';
import { passDashboard } from '../features/subscriptions/pass/passQueries';
import { mockNextResponse, signInAs } from '../sandbox/testing';
import { balanceEmiIntent } from '../shared/emi/balanceEmiIntent';
import { familyList } from '../shared/family/familyList';
import { loanOffer } from '../shared/loans/loanOffer';
import { subscriptions } from '../shared/subscriptions/mandates/subscriptions';

test.each([
  ['familyList', familyList],
  ['getSubscriptions', subscriptions],
  ['getVorEdovDashboardDetails', passDashboard],
  ['plccEligibleData', loanOffer],
  ['aroundYouActivityHistory', activityHistory],
  ['getBudgetDetails', budget],
  ['getIntent', balanceEmiIntent],
])(
  'if a response contains only a message such as "Please try later", the query fails instead of returning an empty list: %s',
  async (key, query) => {
    await signInAs('asha');
    mockNextResponse({ key, status: 200, body: { message: 'Please try later' } });
    await expect(query.fetch()).rejects.toThrow();
    // The rejected response must not be stored as data either.
    expect(query.getData()).toBeUndefined();
    // The query has to recover: without the mocked response, the same fetch succeeds.
    await query.fetch();
  },
);
