import { stringAt } from '../../../../core/helpers/lookups';
import type { CardNetwork } from '../../../../core/records/PRODUCT_CONSTANTS';
import { customersRecord } from '../../../../core/storage/customersRecord';

const recordFor = (network: CardNetwork) =>
  customersRecord(`unlocked${network}`, (kept) => {
    const cardToken = stringAt('cardToken', kept);
    return cardToken ? { cardToken } : undefined;
  });

/**
 * Cards that the approval sheet has unlocked for a purchase, stored on the phone. After the next login, the app knows
 * from these records that a card may still be unlocked, because the app was closed before the customer decided.
 */
export const unlockedCards: Readonly<Record<CardNetwork, ReturnType<typeof recordFor>>> = {
  VISA: recordFor('VISA'),
  MASTER_CARD: recordFor('MASTER_CARD'),
  RUPAY: recordFor('RUPAY'),
};

/** Returns the tokens of all stored cards. Skips records that can't be read. */
export async function readUnlockedCards(): Promise<string[]> {
  const records = Object.values(unlockedCards).map((record) => record.read().catch(() => null));
  return (await Promise.all(records)).flatMap((kept) => (kept ? [kept.cardToken] : []));
}
