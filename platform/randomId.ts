import { randomUUID } from 'expo-crypto';

interface RandomId {
  /** Returns a random UUID that is secure enough for secrets. */
  uuid(): string;
}

export const randomId: RandomId = { uuid: () => randomUUID() };
