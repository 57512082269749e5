import { optionalNativeModule } from './optionalNativeModule';
import { PlatformError } from './PlatformError';

export interface SimCard {
  subscriptionId: number;
  displayName?: string;
  carrierName?: string;
  number?: string;
}

export class SmsError extends PlatformError<'PERMISSION_DENIED' | 'other'> {}

export interface Sms {
  /** Android. Fails with kind "PERMISSION_DENIED" when the phone's state may not be read. */
  checkIfSimPresent(): Promise<boolean>;
  /** Android. A record whose values are the SIM cards in use. */
  getSimCardDetails(): Promise<Record<string, SimCard>>;
  sendSmsThroughSim(messageId: string, handlerNo: string, message: string, subscriptionId: number): void;
  /** Sends without a choice of SIM; may throw at once. */
  sendDirectSms(requestId: string, handlerNo: string, message: string): void;
  /** Puts the message before the customer; "sent" when it went out or the phone can't tell, else another word. */
  compose(requestId: string, handlerNo: string, message: string, permission?: string): Promise<string>;
}

type Service = Omit<Sms, 'compose'>;
interface Composer {
  smsSend(requestId: string, handlerNo: string, message: string, permission?: string): Promise<string>;
}

const service = () => optionalNativeModule<Service>('SmsModule');

async function failWithKind<T>(answer: Promise<T>): Promise<T> {
  try {
    return await answer;
  } catch (error) {
    const denied = error instanceof Error && 'code' in error && error.code === 'PERMISSION_DENIED';
    throw new SmsError(
      denied ? 'PERMISSION_DENIED' : 'other',
      error instanceof Error ? error.message : undefined,
    );
  }
}

async function composeInSystem(handlerNo: string, message: string): Promise<string> {
  const { isAvailableAsync, sendSMSAsync } = await import('expo-sms');
  if (!(await isAvailableAsync())) return 'unavailable';
  const { result } = await sendSMSAsync([handlerNo], message);
  // Android doesn't report whether the customer has sent the message. The backend knows if it has arrived.
  return result === 'unknown' ? 'sent' : result;
}

/**
 * A build without `SmsModule` names no SIM, so the flows send without a choice, and that opens the system's
 * composer. It can't tell whether a SIM is there either, and must not lock its customer out for that.
 */
export const sms: Sms = {
  checkIfSimPresent: async () => {
    const found = service();
    return found ? failWithKind(found.checkIfSimPresent()) : true;
  },
  getSimCardDetails: async () => {
    const found = service();
    return found ? failWithKind(found.getSimCardDetails()) : {};
  },
  sendSmsThroughSim: (messageId, handlerNo, message, subscriptionId) =>
    service()?.sendSmsThroughSim(messageId, handlerNo, message, subscriptionId),
  sendDirectSms(requestId, handlerNo, message) {
    const found = service();
    if (found) found.sendDirectSms(requestId, handlerNo, message);
    // The customer can close the composer; the backend then ends the attempt.
    else composeInSystem(handlerNo, message).catch(() => {});
  },
  compose: (requestId, handlerNo, message, permission) =>
    optionalNativeModule<Composer>('SMSSend')?.smsSend(requestId, handlerNo, message, permission) ??
    composeInSystem(handlerNo, message),
};
