import { LeaguePage } from './LeaguePage';

/**
 * Redirects customers to the page that fits their status in the league, such as the dashboard. Customers who haven't
 * joined the league are redirected to the offers.
 */
export default function FifaLanding() {
  return <LeaguePage pageRoute="FifaLanding">{() => <></>}</LeaguePage>;
}
