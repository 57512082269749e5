import { deviceInfo } from '../../platform/deviceInfo';
import { fetchWithTimeout } from '../../platform/fetchWithTimeout';
import { os } from '../../platform/os';
import { EventLogger } from '../logging/EventLogger';
import { sendErrorToFirebase } from '../logging/sendErrorToFirebase';
import { settings } from '../settings';

async function getPublicIp(): Promise<string> {
  try {
    const response = await fetchWithTimeout(settings.ipEchoUrl);
    if (response.ok) return (await response.text()).trim();
  } catch {
    // Without a network, the event contains the IP address "0.0.0.0".
  }
  return '0.0.0.0';
}

async function readAppSetId(): Promise<string | null> {
  if (os.name === 'ios') return null;
  try {
    return await deviceInfo.getAppSetId(true);
  } catch (error) {
    sendErrorToFirebase(`Error inside fireAppSetIdEvent | error:::: ${error}`);
    return null;
  }
}

/** Sends the phone's IP address and app set id to analytics. Called when the page to set the app PIN opens. */
export async function fireAppSetIdEvent(): Promise<void> {
  const ipAddress = await getPublicIp();
  const appSetID = await readAppSetId();
  EventLogger.statusEvent({ statusKey: 'AppSetId', statusValue: 'token', ipAddress, appSetID });
}
