/*
 * Turns the backend's answers about limits and channel switches into rows that a screen can list.
 * Validators run on the raw answer and throw when something essential is missing; formatters then
 * take the validated value and build the result. Both limits and switches are driven by tables
 * whose keys serve as row ids and as the names looked up in the answer. The token travels along
 * with the rows in each result.
 */
import { createQuorvelError } from '../../core/errors/errorFactory';
import { errorNames, services } from '../../core/errors/QuorvelError';
import { checkInNested } from '../../core/helpers/lookups';
import { APIService, type RequestOptions } from '../../core/requests/APIService';
import { getMoney } from '../../ui/money/getMoney';
import type { DomainControls } from './channels';
import type { CardLimits, Domain, VelocityProfile } from './limits';

/** A limit to look at and change. */
export interface LimitEntry {
  id: string;
  header: string;
  updatePath: string;
  amount?: number;
  amountText: string;
}

/** A channel to switch on or off. */
export interface ControlEntry {
  id: string;
  header: string;
  subHeader: string;
  enabled: boolean;
}

/**
 * Zero counts as unset: both 0 and undefined give the fallback text, and only other amounts go
 * through getMoney.
 */
export const amountTextOf = (amount?: number) => (amount ? getMoney(amount) : 'Not set yet?');

/**
 * For example, 'domestic' and 'posLimit' give
 * transactionLimits.domesticTransactionLimits.posLimit, the same nesting that limitsFormatter
 * reads from.
 */
const channelPath = (domain: Domain, limit: string) =>
  `transactionLimits.${domain}TransactionLimits.${limit}`;

/** In the order in which they are shown. */
const limitUiData: Record<string, { header: string; updatePath: (domain: Domain, limit: string) => string }> =
  {
    amountLimit: { header: 'Per Transaction Limit', updatePath: () => 'amountLimit' },
    ecomLimit: { header: 'Online Transactions', updatePath: channelPath },
    ecomCofLimit: { header: 'Online Transactions', updatePath: channelPath },
    posLimit: { header: 'POS Transactions', updatePath: channelPath },
    contactlessLimit: { header: 'Contactless Transactions', updatePath: channelPath },
  };

/**
 * The keys must match the flag names in the answer, since controlsFormatter looks each one up
 * there. Their order is the order of the rows.
 */
const uiData = {
  allowEcom: { header: 'Online', subHeader: 'Allows you to make online transactions' },
  allowPOS: { header: 'Point of sale (POS)', subHeader: 'Allows you to shop at offline stores' },
  allowContactless: {
    header: 'Contactless',
    subHeader: 'Allows you to transact without inserting/swiping your card',
  },
};

const invalid = (message: string) =>
  createQuorvelError(message, services.CardDetails, errorNames.ValidatorFailed);

/** The requests about controls and limits, and how their answers are read. */
export class ControlsApiService<Valid = unknown, Result = Valid> extends APIService<Valid, Result> {
  constructor(url: string, options: RequestOptions<Valid, Result> = {}) {
    // The options are spread last, so a caller that passes its own service replaces the default.
    super(url, { service: services.CardDetails, ...options });
  }

  static limitsValidator(this: void, answer: unknown): VelocityProfile {
    const profile = checkInNested<Partial<VelocityProfile>>('velocityProfile[0]', answer, true);
    if (!profile?.token) throw invalid('velocityProfile missing in the limits');
    return profile as VelocityProfile; // Only the token has to be there.
  }

  static velocityFormatter(
    this: void,
    { token, amountLimit, transactionLimits }: VelocityProfile,
  ): { token: string; amountLimitData: CardLimits } {
    // Keeps the nested groups for both domains, with amountLimit beside them, where
    // limitsFormatter flattens a single domain into rows.
    return { token, amountLimitData: { amountLimit, ...transactionLimits } };
  }

  /** The limit of every payment, then the domain's own by channel. */
  static limitsFormatter(
    this: void,
    profile: VelocityProfile,
    domain: Domain,
  ): { token: string; amountLimitData: LimitEntry[] } {
    // Only the token is guaranteed by the validator, so the limits may be absent. Every row is
    // still built then, with an undefined amount and the fallback text.
    const channels = profile.transactionLimits?.[`${domain}TransactionLimits`];
    const amountLimitData = Object.entries(limitUiData).map(([id, { header, updatePath }]) => {
      // amountLimit sits on the profile itself and is the same for both domains; the others come
      // from the domain's group. With domain 'domestic' and a posLimit of 5000 there, the posLimit
      // row gets amount 5000.
      const amount = id === 'amountLimit' ? profile.amountLimit : channels?.[id];
      return { id, header, updatePath: updatePath(domain, id), amount, amountText: amountTextOf(amount) };
    });
    return { token: profile.token, amountLimitData };
  }

  static controlsValidator(
    this: void,
    answer: unknown,
    { domain }: { domain: Domain },
  ): { token: string; flags: DomainControls } {
    const token = checkInNested<string>('authControl[0].token', answer, true);
    // Reads the flags of the requested domain only, so an answer that lacks the other domain still
    // passes.
    const flags = checkInNested<DomainControls>(`authControl[0].controls.${domain}`, answer, true);
    if (!token || !flags) throw invalid(`The ${domain} controls are missing`);
    return { token, flags };
  }

  static controlsFormatter(
    this: void,
    { token, flags }: { token: string; flags: DomainControls },
  ): { token: string; controls: { uiData: ControlEntry[] } } {
    const entries = Object.entries(uiData).map(([id, texts]) => ({
      id,
      ...texts,
      enabled: flags[id] === true,
    }));
    return { token, controls: { uiData: entries } };
  }
}
