import { ElementPage } from './ElementPage';
import { LeaguePage } from './LeaguePage';
import { screenOf } from './screenOf';

/** Tells customers that the backend has excluded them from a league. */
export default function Revoked() {
  return (
    <LeaguePage pageRoute="Revoked">
      {(league) => <ElementPage league={league} screen={screenOf(league, 'CUSTOMER_BLACKLISTED_SCREEN')} />}
    </LeaguePage>
  );
}
