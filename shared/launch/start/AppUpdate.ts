import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { API_URLS } from '../../../core/requests/API_URLS';
import { appUpdate } from '../../../platform/appUpdate';
import { requestStep } from '../requestStep';

/** Asks the backend, once the store has an update, whether the app may be used without it. */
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

/** Loads the store's new version while the app is used; `appUpdate.onInstallStatus` tells how far it is. */
export function startFlexibleUpdate(): void {
  appUpdate.startFlexibleUpdate();
}

/** Installs what was loaded. The app starts anew. */
export function completeUpdate(): void {
  appUpdate.completeUpdate();
}
