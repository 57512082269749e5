import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import type { Channel } from '../../../shared/controls/channels';
import type { CardLimits, Domain } from '../../../shared/controls/limits';

/** How much one payment may be. Without a limit of their own it is the credit limit; null while that isn't known either. */
export const limitOfEach = ({ amountLimit }: CardLimits): number | null =>
  amountLimit || GLOBAL_DATA.cardLimit[0];

/** A channel without a limit of its own has the one of every payment. */
export const limitOf = (limits: CardLimits, domain: Domain, { stem }: Channel): number | null =>
  limits[`${domain}TransactionLimits`]?.[`${stem}Limit`] || limitOfEach(limits);
