import { randomId } from '../../platform/randomId';

/** Returns a cryptographically secure UUID. For example, biometric login stores a UUID on the phone as its secret. */
export async function getRandomUUID(): Promise<string> {
  return randomId.uuid();
}
