import { randomUUID } from 'expo-crypto';

interface RandomId {
  /** Returns a random UUID that can't be guessed, so it can be used as a secret. */
  uuid(): string;
}

export const randomId: RandomId = { uuid: () => randomUUID() };
