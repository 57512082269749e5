import { remoteConfigValues } from '../../core/config/remoteConfigValues';

/** The page that tells an applicant why the card needs a deposit. */
export function getReasonScreen(): 'SecuredOffer' | 'LiteDirectReason' {
  return remoteConfigValues.liteReasonScreenType === 'SecuredOffer' ? 'SecuredOffer' : 'LiteDirectReason';
}
