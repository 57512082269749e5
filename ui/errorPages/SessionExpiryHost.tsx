import { NavigationService } from '../../core/navigation/NavigationService';
import { useSessionExpiry } from '../../core/session/sessionExpiry';
import { SessionExpiredModal } from './SessionExpiredModal';

/**
 * Shows the session expired dialog above all pages and sheets when `showSessionExpired` is called. Render this
 * component only once.
 */
export function SessionExpiryHost() {
  const isExpired = useSessionExpiry((state) => state.isExpired);
  return <SessionExpiredModal navigation={new NavigationService()} showModal={isExpired} />;
}
