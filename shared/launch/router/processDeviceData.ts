import { remoteConfigValues } from '../../../core/config/remoteConfigValues';
import { getDeviceInfo } from '../../../core/device/getDeviceInfo';
import { EventLogger } from '../../../core/logging/EventLogger';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { API_URLS } from '../../../core/requests/API_URLS';
import { apiFetchInstance } from '../../../core/requests/apiFetchInstance';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { keyValueStore } from '../../../platform/keyValueStore';

/** Storage key. The value is "true" if the backend has accepted the device data, and "false" after a failed attempt. */
const KEY = 'device-data-sent';
const statusKey = 'ProcessDeviceData';

function report(methodName: string, error: unknown): void {
  EventLogger.errorEvent({ pageName: 'DeviceId', methodName, error });
  sendErrorToFirebase(`Error in ${methodName} in DeviceId ${error}`);
}

/**
 * Sends the device data to the backend once per installation. `customerNumber` is only needed for customers without a
 * card holder token.
 */
export async function processDeviceData(customerNumber = ''): Promise<void> {
  try {
    const remoteConfigValue = remoteConfigValues.quorvelDeviceIdConfig.isEnabled;
    if (remoteConfigValue === false) return;
    EventLogger.statusEvent({
      statusKey,
      statusValue: 'DeviceDataProcessingStarted',
      remoteConfigValue,
      // The event must not contain the card holder token, because this token gives access to the card number.
      customerNumber: customerNumber || GLOBAL_DATA.customerNo[0],
    });

    const sent = await keyValueStore.get(KEY);
    if (!sent) await keyValueStore.set(KEY, 'false');
    if (sent === 'true') {
      EventLogger.statusEvent({ statusKey, statusValue: 'DeviceDataAlreadySent', isDeviceDataSent: true });
      return;
    }

    const device = await getDeviceInfo();
    const isDeviceInfoEmpty = !device || Object.keys(device).length === 0;
    EventLogger.statusEvent({
      statusKey,
      statusValue: 'DeviceData',
      isDeviceDataSent: Boolean(sent),
      isDeviceInfoEmpty,
      remoteConfigValue,
    });
    if (!isDeviceInfoEmpty)
      postDeviceData({ customerNumber: customerNumber || GLOBAL_DATA.cardHolderToken, ...device });
  } catch (error) {
    report('processDeviceData', error);
  }
}

async function postDeviceData(data: object): Promise<void> {
  const methodName = 'postDeviceData';
  const response = await apiFetchInstance(API_URLS.deviceId, 'POST', data, { hasOwn401: true }).catch(
    (error) => {
      EventLogger.errorEvent({ pageName: 'StatusScreen', methodName, error });
      sendErrorToFirebase(`Error in postDeviceData in DeviceID, ${error}`);
    },
  );
  if (!response) return;
  const { status } = response;
  const type = EventLogger.apiEventType.RESPONSE;
  EventLogger.logApi({ type, url: 'v1/profile/device/detail', method: 'POST', status });
  if (status === 200) await keyValueStore.set(KEY, 'true').catch((error) => report(methodName, error));
}
