/*
 * Builds headers with the platform and app version; if reading them throws, the error is logged
 * and the headers are left out.
 */
import { os } from '../../platform/os';
import { shell } from '../../platform/shell';
import { EventLogger } from '../logging/EventLogger';

export function getVersionInfo(): Record<string, string> {
  try {
    return { [`${os.name}-app-version`]: shell.appVersion(), platform: os.name };
  } catch (error) {
    EventLogger.errorLog({ showMessage: false, error, funcName: 'getVersionInfo', fileName: 'APIService' });
    return {};
  }
}
