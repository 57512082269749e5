import { LeaguePage } from './LeaguePage';

/**
 * Redirects customers to the right page of the league, for example to the dashboard if they have joined. Customers who
 * haven't joined are redirected to the offers.
 */
export default function FifaLanding() {
  return <LeaguePage pageRoute="FifaLanding">{() => <></>}</LeaguePage>;
}
