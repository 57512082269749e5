import { appUpdate } from '../../../platform/appUpdate';

/** Loads the store's new version while the app is used; `appUpdate.onInstallStatus` tells how far it is. */
export function startFlexibleUpdate(): void {
  appUpdate.startFlexibleUpdate();
}

/** Installs what was loaded. The app starts anew. */
export function completeUpdate(): void {
  appUpdate.completeUpdate();
}
