import { remoteConfigValues } from '../../core/config/remoteConfigValues';

/** Returns the page that explains why the card needs a fixed deposit. */
export function getReasonScreen(): 'SecuredOffer' | 'LiteDirectReason' {
  return remoteConfigValues.liteReasonScreenType === 'SecuredOffer' ? 'SecuredOffer' : 'LiteDirectReason';
}
