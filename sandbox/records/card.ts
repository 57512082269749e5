export interface Card {
  network: 'VISA' | 'MASTER_CARD' | 'RUPAY';
  cardToken: string;
  /** Full card number. Card lists only contain its last four digits. */
  number: string;
  cvv: string;
  expirationMonth: string;
  expirationYear: string;
  cardStatus: 'INACTIVE' | 'ACTIVE' | 'SUSPENDED' | 'LOST' | 'STOLEN' | 'NOT_CREATED';
  cardState: 'CREATED' | 'PREPARED' | 'ISSUED' | 'EMBOSSED' | 'CLOSED' | 'PINSET';
  virtual: boolean;
  cardLevelType: 'PRIMARY' | 'FLOATER';
}

export const card = (details: Partial<Card> = {}): Card => ({
  network: 'VISA',
  cardToken: 'ct-v',
  number: '4111111111114321',
  cvv: '123',
  expirationMonth: '07',
  expirationYear: '29',
  cardStatus: 'ACTIVE',
  cardState: 'PINSET',
  virtual: false,
  cardLevelType: 'PRIMARY',
  ...details,
});

/**
 * Returns a card in the backend's format. Pass `masked: false` only if the app has requested the full number of this
 * card.
 */
export function listedCard({ number, cvv: _, ...rest }: Card, { masked }: { masked: boolean }) {
  return {
    ...rest,
    cardNumber: masked ? number.replace(/\d(?=\d{4})/g, '*') : number,
    isFloaterCard: rest.cardLevelType === 'FLOATER',
    pinSet: rest.virtual ? { allowed: false, reason: 'VIRTUAL_CARD' } : { allowed: true, reason: '' },
  };
}
