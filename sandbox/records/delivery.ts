import { daysFromNow } from './dates';

/** How the plastic card gets to its owner. */
export interface Delivery {
  /** None until the courier has it. */
  awbNumber: string | number | null;
  /** The last one holds. */
  statusList: { status: string; date?: string }[];
  /** The courier's own words, for the cards that the app still follows in the older way. */
  shippingActivityList?: { description: string; location?: string; eventDate?: string }[];
  latestStatus?: string;
  expectedDeliveryDate?: string;
  receivedBy?: string;
}

const road = ['CARD_PRINTED', 'DISPATCHED', 'IN_TRANSIT', 'OUT_FOR_DELIVERY', 'DELIVERED'] as const;

/** A card that has got as far as that, a day for each step. */
export function delivery(last: (typeof road)[number] | 'DELIVERYRETURNED', details: Partial<Delivery> = {}) {
  const isReturned = last === 'DELIVERYRETURNED';
  const passed = isReturned ? road.slice(0, 4) : road.slice(0, road.indexOf(last) + 1);
  const statuses = isReturned ? [...passed, last] : passed;
  const made: Delivery = {
    awbNumber: statuses.length > 1 ? 59812345678 : null,
    statusList: statuses.map((status, index) => ({
      status,
      date: daysFromNow(index + 1 - statuses.length),
    })),
    ...details,
  };
  return made;
}

/** The next step, a day later. What has gone wrong on the way stays so. */
export function bringNearer({ statusList, shippingActivityList }: Delivery): void {
  const statuses: readonly unknown[] = road;
  const passed = statuses.indexOf(statusList.at(-1)?.status);
  const status = road[passed + 1];
  if (passed >= 0 && status && !shippingActivityList) statusList.push({ status, date: daysFromNow(0) });
}
