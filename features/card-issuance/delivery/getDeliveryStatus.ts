/** Texts of a delivery status. The title completes the sentence "Your Quorvel is …". */
export interface DeliveryStatus {
  title: string;
  subTitle: string;
}

const onItsWay: DeliveryStatus = {
  title: 'on its way',
  subTitle: 'You’ll get it within 10 working days.',
};

const statuses: Readonly<Record<string, DeliveryStatus>> = {
  CARD_PRINTED: { title: 'printed', subTitle: 'We’re giving it to the courier.' },
  DISPATCHED: { title: 'dispatched', subTitle: 'The courier has picked it up.' },
  IN_TRANSIT: { title: 'on its way', subTitle: 'It is on its way to your city.' },
  OUT_FOR_DELIVERY: { title: 'out for delivery', subTitle: 'Please make sure someone is at home today.' },
  DELIVERED: { title: 'delivered', subTitle: 'Scan the QR code in your card kit to activate it.' },
  DELIVERYRETURNED: {
    title: 'returned to us',
    subTitle: 'The courier couldn’t deliver it. We can send it again.',
  },
};

/** Returns the texts for a tracking code. An unknown code is shown in lower case: "AT_HUB" → "at hub". */
export function getDeliveryStatus(code?: string): DeliveryStatus {
  if (!code) return onItsWay;
  if (Object.hasOwn(statuses, code)) return statuses[code];
  return { ...onItsWay, title: code.toLowerCase().replaceAll('_', ' ') };
}
