import { daysFromNow } from './dates';

/** Delivery of the plastic card. */
export interface Delivery {
  /** Courier's tracking number. Null until the courier has received the card. */
  awbNumber: string | number | null;
  /** All statuses of the delivery so far. The last element is the current status. */
  statusList: { status: string; date?: string }[];
  /** Messages from the courier, which only the app's older tracking page shows. Dates are like "2025-03-05". */
  shippingActivityList?: { description: string; location?: string; eventDate?: string }[];
  latestStatus?: string;
  expectedDeliveryDate?: string;
  receivedBy?: string;
}

const road = ['CARD_PRINTED', 'DISPATCHED', 'IN_TRANSIT', 'OUT_FOR_DELIVERY', 'DELIVERED'] as const;

/** Returns a delivery whose current status is `last`. Each earlier status is one day older. */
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

/** Moves a delivery to its next status. Failed deliveries don't change. */
export function advanceDelivery({ statusList, shippingActivityList }: Delivery): void {
  const statuses: readonly unknown[] = road;
  const passed = statuses.indexOf(statusList.at(-1)?.status);
  const status = road[passed + 1];
  if (passed >= 0 && status && !shippingActivityList) statusList.push({ status, date: daysFromNow(0) });
}
