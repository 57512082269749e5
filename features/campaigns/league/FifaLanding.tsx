import { LeaguePage } from './LeaguePage';

/** Redirects to the page that fits the customer's state in the league, after the customer has joined. */
export default function FifaLanding() {
  return <LeaguePage home="FifaLanding">{() => <></>}</LeaguePage>;
}
