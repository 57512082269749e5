import { randomId } from '../../platform/randomId';

/** From a source fit for secrets: biometric sign-in keeps one on the device as its secret. */
export async function getRandomUUID(): Promise<string> {
  return randomId.uuid();
}
