import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { API_URLS } from '../../../core/requests/API_URLS';
import { appUpdate } from '../../../platform/appUpdate';
import { requestStep } from '../requestStep';

/** Returns true if the app store has an update that the customer must install to continue. */
export async function isUpdateForced(): Promise<boolean> {
  const version = await versionInStore();
  return version !== null && getUpdateType(version);
}

const versionInStore = () =>
  new Promise<string | number | null>((resolve) => {
    appUpdate.checkAppUpdate((available, version) => resolve(available ? version : null));
  });

async function getUpdateType(currentAppVersion: string | number): Promise<boolean> {
  try {
    const body = { deviceType: 'ANDROID', currentAppVersion };
    const { status, data } = await requestStep(API_URLS.getUpdateType, { method: 'POST', body });
    if (status === 200) return data === true;
    sendErrorToFirebase(`Error in getUpdateType api with statusCode ::, ${status}`);
  } catch (error) {
    sendErrorToFirebase(`Error in getUpdateType , ${error}`);
  }
  return false;
}

/** Downloads the update in the background. `appUpdate.onInstallStatus` reports the progress. */
export function startFlexibleUpdate(): void {
  appUpdate.startFlexibleUpdate();
}

export function completeUpdate(): void {
  appUpdate.completeUpdate();
}
