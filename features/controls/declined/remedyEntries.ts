import type { DomainControls } from '../../../shared/card/details/cardChanges';
import { type ChannelId, channelOf } from '../../../shared/controls/channels';
import { type ControlState, getState, isOutOfReach } from '../../../shared/controls/controlState';
import type { CardLimits, Domain } from '../../../shared/controls/limits';
import { getMoney } from '../../../ui/money/getMoney';

export interface LimitEntry {
  id: string;
  header: string;
  updatePath: string;
  amount?: number;
  amountText: string;
}

/** Payment channel that the customer can switch on or off. */
export interface ControlEntry {
  id: string;
  header: string;
  subHeader: string;
  /** True if the switch on the page is on. The customer may not have saved this change yet. */
  enabled: boolean;
  /** True if the payment channel is switched on in the backend. */
  isInForce: boolean;
  channel: ChannelId;
  /** Reason why the customer can't switch this payment channel on or off. Undefined if they can. */
  lock?: ControlState;
}

export const amountTextOf = (amount?: number) => (amount ? getMoney(amount) : 'Not set yet?');

const channelPath = (domain: Domain, limit: string) =>
  `transactionLimits.${domain}TransactionLimits.${limit}`;

/** Title of each limit and its path in the change request, in display order. */
const limitUiData: Record<string, { header: string; updatePath: (domain: Domain, limit: string) => string }> =
  {
    amountLimit: { header: 'Per Transaction Limit', updatePath: () => 'amountLimit' },
    ecomLimit: { header: 'Online Transactions', updatePath: channelPath },
    ecomCofLimit: { header: 'Online Transactions', updatePath: channelPath },
    posLimit: { header: 'POS Transactions', updatePath: channelPath },
    contactlessLimit: { header: 'Contactless Transactions', updatePath: channelPath },
  };

const uiData = {
  Ecom: { header: 'Online', subHeader: 'Allows you to make online transactions' },
  POS: { header: 'Point of sale (POS)', subHeader: 'Allows you to shop at offline stores' },
  Contactless: {
    header: 'Contactless',
    subHeader: 'Allows you to transact without inserting/swiping your card',
  },
};

/** Returns the per transaction limit, followed by the limits of the domestic or international payment channels. */
export function limitEntriesOf(limits: CardLimits, domain: Domain): LimitEntry[] {
  const channels = limits[`${domain}TransactionLimits`];
  return Object.entries(limitUiData).map(([id, { header, updatePath }]) => {
    const amount = id === 'amountLimit' ? limits.amountLimit : channels?.[id];
    return { id, header, updatePath: updatePath(domain, id), amount, amountText: amountTextOf(amount) };
  });
}

/**
 * Returns the domestic or international payment channels. A lock of the whole card is ignored, because the customer can
 * still change the channels of a locked card.
 */
export const controlEntriesOf = (flags: DomainControls): ControlEntry[] =>
  (['Ecom', 'POS', 'Contactless'] as const).map((id) => {
    const channel = channelOf(id);
    const { allows } = channel;
    const state = getState(flags, channel, {});
    const lock = isOutOfReach(state) ? state : undefined;
    const isInForce = flags[allows] === true;
    return { id: allows, channel: id, ...uiData[id], enabled: isInForce, isInForce, lock };
  });
