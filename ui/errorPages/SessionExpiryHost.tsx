import { NavigationService } from '../../core/navigation/NavigationService';
import { useSessionExpiry } from '../../core/session/sessionExpiry';
import { SessionExpiredModal } from './SessionExpiredModal';

/** Stands once, over all pages and their sheets: a caller who finds the session expired calls `showSessionExpired`. */
export function SessionExpiryHost() {
  const isExpired = useSessionExpiry((state) => state.isExpired);
  return <SessionExpiredModal navigation={new NavigationService()} showModal={isExpired} />;
}
