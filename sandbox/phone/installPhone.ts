/*
 * Replaces the app's access to the device with simulated versions, by copying their members onto
 * the shared platform objects. Modules that have imported those objects keep their reference and
 * find the simulated functions in them, so the app's code needs no switch. Run it before the app
 * uses the platform, because calls made earlier reach the real one. Storage, clipboard, picture
 * files and random IDs are replaced only in unit tests.
 */
import { Platform } from 'react-native';
import { NavigationService } from '../../core/navigation/NavigationService';
import { analytics } from '../../platform/analytics';
import { appleSignIn } from '../../platform/appleSignIn';
import { appUpdate } from '../../platform/appUpdate';
import { attribution } from '../../platform/attribution';
import { battery } from '../../platform/battery';
import { biometrics } from '../../platform/biometrics';
import { calendar } from '../../platform/calendar';
import { callState } from '../../platform/callState';
import { clipboard } from '../../platform/clipboard';
import { crashReports } from '../../platform/crashReports';
import { deviceInfo } from '../../platform/deviceInfo';
import { extraAuth } from '../../platform/extraAuth';
import { googleSignIn } from '../../platform/googleSignIn';
import { httpMetrics } from '../../platform/httpMetrics';
import { identity } from '../../platform/identity';
import { installedApps } from '../../platform/installedApps';
import { keyValueStore } from '../../platform/keyValueStore';
import { links } from '../../platform/links';
import { network } from '../../platform/network';
import { notifications } from '../../platform/notifications';
import { os } from '../../platform/os';
import { permissions } from '../../platform/permissions';
import { pictureFiles } from '../../platform/pictureFiles';
import { productAnalytics } from '../../platform/productAnalytics';
import { push } from '../../platform/push';
import { randomId } from '../../platform/randomId';
import { rating } from '../../platform/rating';
import { remoteConfig } from '../../platform/remoteConfig';
import { screenCapture } from '../../platform/screenCapture';
import { olderSecureStore, secureStore } from '../../platform/secureStore';
import { shareSheet } from '../../platform/shareSheet';
import { shell } from '../../platform/shell';
import { shortcuts } from '../../platform/shortcuts';
import { sms } from '../../platform/sms';
import { smsRetriever } from '../../platform/smsRetriever';
import { swipeSdk } from '../../platform/swipeSdk';
import { upiSdk } from '../../platform/upiSdk';
import { memoryKeyValueStore, memorySecureStore } from './memoryStorage';
import { whenReset } from './phone';
import * as accounts from './simulatedAccounts';
import { simulatedNotifications } from './simulatedNotifications';
import { simulatedPermissions } from './simulatedPermissions';
import * as protection from './simulatedProtection';
import { simulatedPush } from './simulatedPush';
import * as services from './simulatedServices';
import { memoryPictureFiles, simulatedShareSheet } from './simulatedSharing';
import * as system from './simulatedSystem';
import * as telephony from './simulatedTelephony';
import { simulatedUpiSdk } from './simulatedUpiSdk';

/** Lays the simulated phone over the platform: for sandbox builds, on any device, and for unit tests. */
export function installPhone(): void {
  // An import can't be assigned anew, but the members of the imported object can. `Object.assign`
  // overwrites only the members that the simulated object has; the others stay as they were. It
  // copies the values of this moment, so a function that was taken out of the platform object
  // earlier remains the old one.
  Object.assign(push, simulatedPush);
  Object.assign(notifications, simulatedNotifications);
  Object.assign(permissions, simulatedPermissions);
  Object.assign(sms, telephony.simulatedSms);
  Object.assign(smsRetriever, telephony.simulatedSmsRetriever);
  Object.assign(callState, telephony.simulatedCallState);
  Object.assign(deviceInfo, telephony.simulatedDeviceInfo);
  Object.assign(biometrics, protection.simulatedBiometrics);
  Object.assign(screenCapture, protection.simulatedScreenCapture);
  Object.assign(googleSignIn, accounts.simulatedGoogleSignIn);
  Object.assign(appleSignIn, accounts.simulatedAppleSignIn);
  Object.assign(extraAuth, accounts.simulatedExtraAuth);
  Object.assign(identity, accounts.simulatedIdentity);
  Object.assign(analytics, services.simulatedAnalytics);
  Object.assign(crashReports, services.simulatedCrashReports);
  Object.assign(productAnalytics, services.simulatedProductAnalytics);
  Object.assign(attribution, services.simulatedAttribution);
  Object.assign(httpMetrics, services.simulatedHttpMetrics);
  Object.assign(remoteConfig, services.simulatedRemoteConfig);
  Object.assign(shell, system.simulatedShell);
  Object.assign(links, system.simulatedLinks);
  Object.assign(network, system.simulatedNetwork);
  Object.assign(appUpdate, system.simulatedAppUpdate);
  Object.assign(battery, system.simulatedBattery);
  Object.assign(calendar, system.simulatedCalendar);
  Object.assign(shortcuts, system.simulatedShortcuts);
  Object.assign(shareSheet, simulatedShareSheet);
  Object.assign(rating, system.simulatedRating);
  Object.assign(installedApps, system.simulatedInstalledApps);
  Object.assign(swipeSdk, system.simulatedSwipeSdk);
  Object.assign(upiSdk, simulatedUpiSdk);
  system.followRealNetwork();
  // This has to follow the replacement of `shell` above, so that the handler is registered with
  // the shell that the app will use.
  if (Platform.OS === 'web') {
    // Installed first, so asked last. On a phone the navigation library goes back by itself.
    shell.onBackKey(() => {
      const service = new NavigationService();
      // Without a current route there is no page to leave, so the key does nothing. The handler
      // returns true in both cases.
      if (service.currentRouteName) service.goBack();
      return true;
    });
  }
  // Sandbox builds keep their real storage, which lets the owner that `keepOwner` saves survive a
  // restart. Unit tests get stores in memory instead.
  if (process.env.NODE_ENV === 'test') installForUnitTests();
}

/** There nothing of a phone is left: no storage, no clipboard, and the tests say which system it has. */
function installForUnitTests() {
  // Each call creates a store with its own map. A value written to `secureStore` therefore can't
  // be read from `olderSecureStore`, and tests can fill the two separately.
  Object.assign(keyValueStore, memoryKeyValueStore());
  Object.assign(secureStore, memorySecureStore());
  Object.assign(olderSecureStore, memorySecureStore());
  Object.assign(clipboard, system.simulatedClipboard);
  Object.assign(pictureFiles, memoryPictureFiles);
  // The function is wrapped because `randomUUID` must be called as a method of `crypto`; detached
  // from it, it throws.
  Object.assign(randomId, { uuid: () => globalThis.crypto.randomUUID() });
  const android = () => {
    os.name = 'android';
  };
  // Sets the system at once and again after each reset. `phone.reset` restores only the phone's
  // own fields, and `os` is a separate object, so without the registration a test that changes
  // `os.name` would pass its system on to the next test.
  android();
  whenReset(android);
}
