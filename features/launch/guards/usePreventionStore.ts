import { create } from 'zustand';
import { EventLogger } from '../../../core/logging/EventLogger';
import type { MirroringApps } from '../../../platform/screenCapture';
import { ScreenRecordGuard } from '../../../shared/launch/guards/ScreenRecordGuard';

export enum PreventModalState {
  CHECKING = 'CHECKING',
  INSTALLED = 'INSTALLED',
  /** No harmful app was found, the warning was shown before, or the phone can't check. */
  NOT_INSTALLED = 'NOT_INSTALLED',
  /** The customer skipped the warning. */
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
 * Converts the native module's list of apps. Returns [] for a malformed list, because the warning must appear even
 * without the names of the apps.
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
 * Store of the installed apps that could record the screen. The store survives a logout, because the warning appears
 * only once per app start.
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
