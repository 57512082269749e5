/*
 * Checks the order of the rules in `toNavigate`: a journey opens its page even for a blacklisted
 * customer, while in a league blacklisting comes before the status. A missing `optIn` counts as
 * joined.
 */
import { toNavigate } from './toNavigate';

test.each([
  [{ type: 'JOURNEY', status: 'SETTLED', blacklisted: true }, 'InsuranceEngage'],
  [{ type: 'LEAGUE', status: 'ACTIVE', blacklisted: true }, 'Revoked'],
  [{ type: 'LEAGUE', status: 'ACTIVE', optIn: false }, 'CampaignInformation'],
  [{ type: 'LEAGUE', status: 'ACTIVE' }, 'CampaignDashboard'],
  [{ type: 'LEAGUE', status: 'FROZEN' }, 'CampaignBenefits'],
  [{ type: 'LEAGUE', status: 'PUBLISHED' }, ''],
  [{ status: 'ACTIVE' }, ''],
])('`toNavigate` returns the page that the campaign %j opens: "%s"', (standing, page) =>
  expect(toNavigate(standing)).toBe(page),
);
