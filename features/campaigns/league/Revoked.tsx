import { ElementPage } from './ElementPage';
import { LeaguePage } from './LeaguePage';
import { screenOf } from './screenOf';

/** Shown to customers whom the backend has removed from a league. */
export default function Revoked() {
  return (
    <LeaguePage home="Revoked">
      {(league) => <ElementPage league={league} screen={screenOf(league, 'CUSTOMER_BLACKLISTED_SCREEN')} />}
    </LeaguePage>
  );
}
