import { getAssignedDataSync } from '../../core/helpers/getAssignedDataSync';
import { stringAt } from '../../core/helpers/lookups';
import { amplitudeEvents, amplitudeLogEvent } from '../../core/logging/amplitudeLogEvent';
import { EventLogger } from '../../core/logging/EventLogger';

type Fields = Record<string, unknown>;

const FEATURE = 'VynStore';

/** Of an order, what its status event tells. */
const statusFields = [
  'feature',
  'statusKey',
  'tags',
  'stage',
  'status',
  'netAmount',
  'itemNo',
  'paymentId',
  'orderNo',
  'screenName',
];

/** What the store tells analytics. */
export const VynStoreEvent = {
  logScreen({ pageName, ...fields }: Fields & { pageName: string }): void {
    const told = { ...fields, feature: FEATURE };
    EventLogger.pageEvent({ ...told, pageName });
    amplitudeLogEvent(amplitudeEvents.SCREEN_VIEWED, { ...told, screen_name: pageName });
  },

  logAction({ action, pageName, ...fields }: Fields & { action: string; pageName: string }): void {
    const told = { ...fields, feature: FEATURE };
    EventLogger.actionEvent({ ...told, action, pageName });
    amplitudeLogEvent(amplitudeEvents.ACTION_TAKEN, { ...told, action_name: action, page_name: pageName });
  },

  logStatus(record: Fields & { statusKey: string }): void {
    EventLogger.statusEvent(record);
    amplitudeLogEvent(amplitudeEvents.STATUS, record);
  },

  /** How far a purchase is, of the order's record. */
  purchaseStatusEvent(order: object): void {
    const data: Fields = { feature: FEATURE, statusKey: 'purchaseStatus', ...order };
    const { tags, netAmount } = data;
    VynStoreEvent.logStatus({
      ...getAssignedDataSync({ keys: statusFields, data }),
      ...(tags !== undefined && { statusValue: tags }),
      ...(netAmount !== undefined && { amount: netAmount }),
      ...VynStoreEvent.itemName(data.itemName),
      statusKey: String(data.statusKey),
    });
  },

  /** The field that names an item; nothing for what has no name. */
  itemName(name: unknown): { itemName?: string } {
    const text = stringAt('', name);
    return text ? { itemName: [...text].slice(0, 99).join('') } : {};
  },
};
