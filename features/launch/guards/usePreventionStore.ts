import { create } from 'zustand';
import { EventLogger } from '../../../core/logging/EventLogger';
import type { MirroringApps } from '../../../platform/screenCapture';
import { ScreenRecordGuard } from '../../../shared/launch/guards/ScreenRecordGuard';

export enum PreventModalState {
  CHECKING = 'CHECKING',
  INSTALLED = 'INSTALLED',
  /**
   * No warning is needed: no app can record the screen, the customer has already seen the warning, or the phone can't
   * check its apps.
   */
  NOT_INSTALLED = 'NOT_INSTALLED',
  /** The customer has skipped the warning. */
  SKIP = 'SKIP',
}

export interface HarmfulApp {
  appName: string;
  /** JPEG image in Base64. */
  appLogo: string;
  /** Android package name. */
  appId: string;
}

interface PreventionState {
  preventionModalState: PreventModalState;
  installedApps: HarmfulApp[];
  shownAlready: boolean;
  checkForInstalledApps(): Promise<void>;
}

/**
 * Converts the native module's list of apps. Returns [] if the list is invalid, because the warning must also appear
 * without the apps' names.
 */
function formatInstalledScreenRecordingApps(apps: MirroringApps['installedApps']): HarmfulApp[] {
  try {
    return apps.map(({ appName, appIcon, packageName }) => ({
      appName,
      appLogo: appIcon,
      appId: packageName,
    }));
  } catch {
    return [];
  }
}

/**
 * State of the warning about installed apps that can record the screen. The state isn't reset on logout, so that the
 * warning appears only once per app start.
 */
export const usePreventionStore = create<PreventionState>()((set, get) => ({
  preventionModalState: PreventModalState.CHECKING,
  installedApps: [],
  shownAlready: false,

  async checkForInstalledApps() {
    try {
      const { hasApps, installedApps } = await ScreenRecordGuard.areScreenMirroringAppsInstalled();
      if (hasApps && !get().shownAlready) {
        return set({
          preventionModalState: PreventModalState.INSTALLED,
          installedApps: formatInstalledScreenRecordingApps(installedApps),
          shownAlready: true,
        });
      }
    } catch (error) {
      EventLogger.errorEvent({ pageName: 'HarmfullApps', methodName: 'checkForInstalledApps', error });
    }
    set({ preventionModalState: PreventModalState.NOT_INSTALLED, installedApps: [] });
  },
}));
