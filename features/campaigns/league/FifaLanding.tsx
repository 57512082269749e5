import { LeaguePage } from './LeaguePage';

/** Gives way to the page of the league that was just joined. */
export default function FifaLanding() {
  return <LeaguePage home="FifaLanding">{() => <></>}</LeaguePage>;
}
