import { create } from 'zustand';
import { EventLogger } from '../../../core/logging/EventLogger';
import type { MirroringApps } from '../../../platform/screenCapture';
import { ScreenRecordGuard } from '../../../shared/launch/guards/ScreenRecordGuard';

export enum PreventModalState {
  CHECKING = 'CHECKING',
  INSTALLED = 'INSTALLED',
  /** None found, already shown once, or the phone can't tell. */
  NOT_INSTALLED = 'NOT_INSTALLED',
  /** The customer goes on all the same. */
  SKIP = 'SKIP',
}

export interface HarmfulApp {
  appName: string;
  /** A JPEG as base64. */
  appLogo: string;
  /** The package name. */
  appId: string;
}

interface PreventionState {
  preventionModalState: PreventModalState;
  installedApps: HarmfulApp[];
  shownAlready: boolean;
  checkForInstalledApps(): Promise<void>;
}

/** The phone's own module answers; a list of another shape still warns, without names. */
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

/** Apps on this phone that could watch the screen. Outlives the session: one warning in a process is enough. */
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
