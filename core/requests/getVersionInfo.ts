import { os } from '../../platform/os';
import { shell } from '../../platform/shell';
import { EventLogger } from '../logging/EventLogger';

/** Returns the headers that contain the app's version and the platform. */
export function getVersionInfo(): Record<string, string> {
  try {
    return { [`${os.name}-app-version`]: shell.appVersion(), platform: os.name };
  } catch (error) {
    EventLogger.errorLog({ showMessage: false, error, funcName: 'getVersionInfo', fileName: 'APIService' });
    return {};
  }
}
