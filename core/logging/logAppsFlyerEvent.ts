import { attribution } from '../../platform/attribution';
import { keyValueStore } from '../../platform/keyValueStore';
import { EventLogger } from './EventLogger';

interface AppsFlyerEvent {
  /** True if the event is sent only once for each installation. */
  setOnce?: true;
}

const appsFlyerEventNames: Readonly<Record<string, AppsFlyerEvent>> = {
  REFERAL_SHARE_BUTTON: {},
  REFERAL_SCREEN_EVENT: {},
  CONVERSION_REGISTRATION_QUORVELDIRECT: { setOnce: true },
  QVD_APPROVED_UNSECURED: { setOnce: true },
  CONVERSION_UNSECUREDOFFER_QVD: { setOnce: true },
  Conv_HHServiceable: { setOnce: true },
  VC_ACTIVATED_UNSECURED: { setOnce: true },
  VC_ACTIVATED_SECURED: { setOnce: true },
  FD_PAY_ABOVE_50K: {},
  FD_PAY_BELOW_50K: {},
  FAMILY_CONFIRM_DETAILS: {},
  VYNCASH_AMOUNT_ENTERED: {},
  VYNCASH_TENURE_SELECTED: {},
  VYNCASH_BANK_SELECTED: {},
  VYNCASH_APPLICATION_FAILED: {},
  Conversion_DetailsSubmitted: {},
};

const KEY = 'APPSFLYER_FIRED_EVENT';

const fail = (error: unknown, type?: string) =>
  EventLogger.errorLog({
    showMessage: false,
    type,
    error,
    funcName: 'logAppsFlyerEvent',
    fileName: 'logAppsFlyerEvent',
  });

/** Promise of the last call of `sendOnce`. The next call waits for this promise, so that an event isn't sent twice. */
let lastCheck: Promise<void> = Promise.resolve();

/** Sends an event to the attribution service. Never throws. */
export function logAppsFlyerEvent(key: string): void {
  if (!Object.hasOwn(appsFlyerEventNames, key))
    fail('Event Doest Not Exists in Obj', EventLogger.errorTypes.LOGIC);
  else if (appsFlyerEventNames[key].setOnce)
    lastCheck = lastCheck.then(() => sendOnce(key)).catch((error) => fail(error));
  else attribution.event(key);
}

async function sendOnce(key: string): Promise<void> {
  const sent: unknown = JSON.parse((await keyValueStore.get(KEY)) ?? '[]');
  if (!Array.isArray(sent) || sent.includes(key)) return;
  attribution.event(key);
  await keyValueStore.set(KEY, JSON.stringify([...sent, key]));
}
