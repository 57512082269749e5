/** Goes on from "Your Quorvel is". */
export interface DeliveryStatus {
  title: string;
  subTitle: string;
}

const onItsWay: DeliveryStatus = {
  title: 'on its way',
  subTitle: 'It reaches you within 10 working days.',
};

const statuses: Readonly<Record<string, DeliveryStatus>> = {
  CARD_PRINTED: { title: 'printed', subTitle: 'The courier gets it next.' },
  DISPATCHED: { title: 'dispatched', subTitle: 'The courier has it.' },
  IN_TRANSIT: { title: 'on its way', subTitle: 'It is travelling to your city.' },
  OUT_FOR_DELIVERY: { title: 'out for delivery', subTitle: 'Somebody should be at home today.' },
  DELIVERED: { title: 'delivered', subTitle: 'Scan the code in its kit to activate it.' },
  DELIVERYRETURNED: {
    title: 'back with us',
    subTitle: 'The courier couldn’t hand it over. We can send it again.',
  },
};

/** What a code of the tracking means; one that this app doesn't know is written out. */
export function getDeliveryStatus(code?: string): DeliveryStatus {
  if (!code) return onItsWay;
  if (Object.hasOwn(statuses, code)) return statuses[code];
  return { ...onItsWay, title: code.toLowerCase().replaceAll('_', ' ') };
}
