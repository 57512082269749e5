import { randomUUID } from 'expo-crypto';

interface RandomId {
  /** From a source fit for secrets. */
  uuid(): string;
}

export const randomId: RandomId = { uuid: () => randomUUID() };
