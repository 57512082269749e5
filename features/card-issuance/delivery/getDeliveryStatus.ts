/** Texts of a delivery status. The title completes the sentence "Your Quorvel is …". */
export interface DeliveryStatus {
  title: string;
  subTitle: string;
}

const onItsWay: DeliveryStatus = {
  title: 'on its way',
  subTitle: 'You’ll get your card within 10 working days.',
};

const statuses: Readonly<Record<string, DeliveryStatus>> = {
  CARD_PRINTED: { title: 'printed', subTitle: 'Next, we’ll give your card to the courier.' },
  DISPATCHED: { title: 'dispatched', subTitle: 'The courier has picked up your card.' },
  IN_TRANSIT: { title: 'on its way', subTitle: 'Your card should reach your city soon.' },
  OUT_FOR_DELIVERY: {
    title: 'out for delivery',
    subTitle: 'The courier will come today. Please make sure someone is at home.',
  },
  DELIVERED: { title: 'delivered', subTitle: 'Activate your card to use it in stores and at ATMs.' },
  DELIVERYRETURNED: {
    title: 'returned to us',
    subTitle: 'The courier couldn’t deliver your card.',
  },
};

/**
 * Returns the texts for a status code. If the code is unknown, the text is the code in lower case: "AT_HUB" → "at hub".
 */
export function getDeliveryStatus(code?: string): DeliveryStatus {
  if (!code) return onItsWay;
  if (Object.hasOwn(statuses, code)) return statuses[code];
  return { ...onItsWay, title: code.toLowerCase().replaceAll('_', ' ') };
}
