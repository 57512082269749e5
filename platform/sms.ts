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
  /**
   * Returns true if the phone has a SIM card, on Android only. Rejects with kind "PERMISSION_DENIED" if the app has no
   * phone permission.
   */
  checkIfSimPresent(): Promise<boolean>;
  /** Returns the active SIM cards as the values of an object. On iPhones, the object is always empty. */
  getSimCardDetails(): Promise<Record<string, SimCard>>;
  sendSmsThroughSim(messageId: string, handlerNo: string, message: string, subscriptionId: number): void;
  /** Sends an SMS with the default SIM card. Can throw an error immediately, because this method returns no promise. */
  sendDirectSms(requestId: string, handlerNo: string, message: string): void;
  /**
   * Opens the system's SMS composer with the message. Returns "sent" if the SMS was sent or if the phone doesn't report
   * the result, otherwise another value, such as "cancelled".
   */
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
  // An unknown result counts as "sent", because Android doesn't report whether the customer has sent the SMS. The
  // backend knows if the SMS has arrived.
  return result === 'unknown' ? 'sent' : result;
}

/**
 * Without the native module `SmsModule`, `getSimCardDetails` returns no SIM cards, and `sendDirectSms` opens the
 * system's composer. `checkIfSimPresent` returns true, because customers must not be blocked if the app can't check the
 * SIM card.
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
    // Ignores the result and all errors. If the customer closes the SMS app without sending the message, the
    // verification of the phone fails, because the backend receives no SMS.
    else composeInSystem(handlerNo, message).catch(() => {});
  },
  compose: (requestId, handlerNo, message, permission) =>
    optionalNativeModule<Composer>('SMSSend')?.smsSend(requestId, handlerNo, message, permission) ??
    composeInSystem(handlerNo, message),
};
