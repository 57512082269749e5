/*
 * Sends the store's events both to `EventLogger` and to Amplitude. Screen and action events get
 * the feature's name after the caller's fields, so a caller can't replace it, and Amplitude
 * receives the screen and action names under its own keys. Status events go out as they are; a
 * purchase is first reduced to the listed fields and then takes the same path.
 */
import { getAssignedDataSync } from '../../core/helpers/getAssignedDataSync';
import { stringAt } from '../../core/helpers/lookups';
import { amplitudeEvents, amplitudeLogEvent } from '../../core/logging/amplitudeLogEvent';
import { EventLogger } from '../../core/logging/EventLogger';

type Fields = Record<string, unknown>;

const FEATURE = 'VynStore';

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

  /** Logs the status of a purchase. Only the fields in `statusFields` are logged. */
  purchaseStatusEvent(order: object): void {
    // The order is spread last, so its own `feature` or `statusKey` replaces the default.
    const data: Fields = { feature: FEATURE, statusKey: 'purchaseStatus', ...order };
    const { tags, netAmount } = data;
    // `tags` is also logged as `statusValue` and `netAmount` as `amount`. If they are undefined,
    // the keys are left out; null is kept.
    VynStoreEvent.logStatus({
      ...getAssignedDataSync({ keys: statusFields, data }),
      ...(tags !== undefined && { statusValue: tags }),
      ...(netAmount !== undefined && { amount: netAmount }),
      ...VynStoreEvent.itemName(data.itemName),
      statusKey: String(data.statusKey),
    });
  },

  /** Returns the item's name as an event field, cut to 99 characters. Returns {} if the item has no name. */
  itemName(name: unknown): { itemName?: string } {
    const text = stringAt('', name);
    // Spreading the text splits it into code points, so the cut can't break an emoji's surrogate
    // pair in two, as `text.slice` could.
    return text ? { itemName: [...text].slice(0, 99).join('') } : {};
  },
};
