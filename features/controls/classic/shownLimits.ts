import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import type { Channel } from '../../../shared/controls/channels';
import type { CardLimits, Domain } from '../../../shared/controls/limits';

/**
 * Returns the per transaction limit. If the customer hasn't set one, returns the credit limit, or null if the credit
 * limit is unknown.
 */
export const limitOfEach = ({ amountLimit }: CardLimits): number | null =>
  amountLimit || GLOBAL_DATA.cardLimit[0];

/** Returns the limit of a payment channel. The per transaction limit applies if the channel has no limit of its own. */
export const limitOf = (limits: CardLimits, domain: Domain, { stem }: Channel): number | null =>
  limits[`${domain}TransactionLimits`]?.[`${stem}Limit`] || limitOfEach(limits);
