import { ElementPage } from './ElementPage';
import { LeaguePage } from './LeaguePage';
import { screenOf } from './screenOf';

/** For whom the backend has taken out of a league. */
export default function Revoked() {
  return (
    <LeaguePage home="Revoked">
      {(league) => <ElementPage league={league} screen={screenOf(league, 'CUSTOMER_BLACKLISTED_SCREEN')} />}
    </LeaguePage>
  );
}
