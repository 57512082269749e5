/*
 * Simulates the phone's system services on top of the shared `phone` object. Calls read or change
 * its fields, while events sent to the phone update the same fields and reach the app's listeners.
 * In unit tests, fixed values replace the real platform; elsewhere, the shell, links and network
 * also use the real functions saved in `real`. Questions to the user go through `ask`, which takes
 * the usual answer as its second argument.
 */
import { DeviceEventEmitter } from 'react-native';
import { settings } from '../../core/settings';
import type { AppUpdate } from '../../platform/appUpdate';
import type { Battery } from '../../platform/battery';
import type { Calendar } from '../../platform/calendar';
import type { Clipboard } from '../../platform/clipboard';
import type { DatePicker } from '../../platform/datePicker';
import type { InstalledApps } from '../../platform/installedApps';
import { type Links, links } from '../../platform/links';
import { type Network, network } from '../../platform/network';
import { type Position, PositionError } from '../../platform/position';
import type { Rating } from '../../platform/rating';
import { type Shell, shell } from '../../platform/shell';
import type { Shortcuts } from '../../platform/shortcuts';
import type { SwipeSdk } from '../../platform/swipeSdk';
import type { SystemDialog } from '../../platform/systemDialog';
import { online, phone } from './phone';
import { onPhone } from './phoneEvents';
import { ask } from './questions';
import { keepPermissions } from './simulatedPermissions';

const inUnitTest = process.env.NODE_ENV === 'test';
/**
 * Copies the functions when this module loads. Calls through `real` still reach these functions if
 * the shared objects are later given simulated ones, which would otherwise call themselves.
 */
const real = { links: { ...links }, network: { ...network }, shell: { ...shell } };

onPhone('sdk', ({ event, payload }) => void DeviceEventEmitter.emit(event, payload));
onPhone('appState', (state) => {
  phone.appState = state;
});

export const simulatedShell: Partial<Shell> = {
  release: () => phone.release ?? (inUnitTest ? '13' : real.shell.release()),
  // A simulated release must also decide the API level, so that the two agree. For example,
  // release 12 gives 31, whatever the real device reports.
  apiLevel: () =>
    phone.release || inUnitTest ? apiLevelOf(simulatedShell.release?.() ?? '') : real.shell.apiLevel(),
  appState: () => phone.appState,
  onAppState(fn) {
    // Listens to both simulated and real changes, so the function that is returned has to stop
    // both subscriptions.
    const stops = [onPhone('appState', fn), real.shell.onAppState(fn)];
    return () => {
      for (const stop of stops) stop();
    };
  },
  appVersion: () => phone.appVersion ?? (inUnitTest ? '1.0.0' : real.shell.appVersion()),
};

/** Returns the API level of an Android version: 13 → 33, 12 → 31. */
const apiLevelOf = (release: string) =>
  Number.parseInt(release, 10) + (Number.parseInt(release, 10) >= 13 ? 20 : 19);

const PAYMENT = /^(upi|phonepe|tez|gpay|paytmmp):/;

export const simulatedLinks: Partial<Links> = {
  launchUrl: async () => phone.launchUrl ?? (inUnitTest ? null : real.links.launchUrl()),
  onUrl(fn) {
    const stops = [onPhone('link', fn), real.links.onUrl(fn)];
    return () => {
      for (const stop of stops) stop();
    };
  },
  canOpen: async (url) => {
    // The scheme is the part before the colon: a URL that starts with `phonepe:` can be opened
    // only if `paymentSchemes` contains `phonepe`. URLs with other schemes can be opened in unit
    // tests, and depend on the real platform elsewhere.
    const scheme = PAYMENT.exec(url)?.[1];
    return scheme ? phone.paymentSchemes.includes(scheme) : inUnitTest || real.links.canOpen(url);
  },
  async open(url) {
    // Recorded before the early return, so unit tests can check which links the app opened. The
    // list holds the app's own URL, not the sandbox page that may replace it.
    phone.openedLinks.push(url);
    if (inUnitTest) return;
    // Payment links of an order (`tr=…`) open a page of the sandbox, which simulates the UPI app.
    const payer = PAYMENT.test(url) ? /[?&]tr=([\w-]+)/.exec(url)?.[1] : undefined;
    await real.links.open(payer ? `${settings.baseUrl}/sandbox/upi/${payer}` : url);
  },
  async openAppSettings() {
    phone.openedLinks.push('settings:');
    const given = 'Allow all permissions';
    // Simulates leaving the app and coming back. The order matters: permissions are changed while
    // the app is in the background, so code that checks them on the `active` event sees the new
    // answers.
    await phone.send('appState', 'background');
    const choice = await ask(
      { title: 'Quorvel app settings', choices: [given, 'Don’t change anything'] },
      given,
    );
    if (choice === given)
      await keepPermissions(
        Object.fromEntries(Object.keys(phone.permissions).map((name) => [name, 'granted'])),
      );
    await phone.send('appState', 'active');
  },
};

const offline = { type: 'none', isConnected: false, isInternetReachable: false, isConnectionExpensive: null };
const networkListeners = new Set<Parameters<Network['subscribe']>[0]>();

/**
 * Updates the state before it tells the listeners, so a listener that calls `now` gets the same
 * state that it was passed.
 */
function setNetwork(state: typeof phone.network) {
  phone.network = state;
  for (const listener of networkListeners) listener(state);
}

onPhone('network', (state) => setNetwork(state === 'online' ? online : offline));

/** Takes the simulated phone offline when the real phone or the browser is offline. */
export const followRealNetwork = () => inUnitTest || real.network.subscribe(setNetwork);

export const simulatedNetwork: Network = {
  now: async () => phone.network,
  subscribe(fn) {
    networkListeners.add(fn);
    // The first call comes after `subscribe` has returned and passes the state of that later
    // moment. Unsubscribing before then cancels it.
    const first = setTimeout(() => fn(phone.network));
    return () => {
      clearTimeout(first);
      networkListeners.delete(fn);
    };
  },
};

const installStatus = (status: number) => void DeviceEventEmitter.emit('installStatus', status);

export const simulatedAppUpdate: Omit<AppUpdate, 'onInstallStatus'> = {
  // A null `storeUpdate` means that there is no update, so the first argument is false and the
  // second is null.
  checkAppUpdate: (answer) => answer(phone.storeUpdate !== null, phone.storeUpdate),
  // Calls `answer` only when there is no update. Callers can't wait for it as a sign of success.
  startImmediateUpdate(answer) {
    if (phone.storeUpdate === null) answer('The store has no update');
  },
  // Both events are emitted before this returns, so the status listener must be installed first.
  startFlexibleUpdate() {
    installStatus(2);
    installStatus(phone.storeUpdate === null ? 5 : 11);
  },
  completeUpdate: () => installStatus(4),
};

export const simulatedBattery: Battery = {
  isOptimised: async () => phone.batteryOptimised,
  async openSettings() {
    phone.openedLinks.push('settings:battery');
  },
};

onPhone('location', (state) => {
  phone.isPlaceOn = state === 'on';
});

export const simulatedPosition: Position = {
  // The checks run in a fixed order, so a phone with location switched off reports `UNAVAILABLE`
  // even if the permission is missing too. A permission that is still `ask` counts as missing.
  async current() {
    if (!phone.isPlaceOn) throw new PositionError('UNAVAILABLE');
    if (!['granted', 'limited'].includes(phone.permissions.LOCATION)) throw new PositionError('UNAUTHORIZED');
    if (!phone.place) throw new PositionError('TIMEOUT');
    // The place is spread last, so its own altitude, accuracy or speed replaces these defaults.
    return { altitude: 560, accuracy: 12, speed: null, ...phone.place };
  },
  isOn: async () => phone.isPlaceOn,
  async askToSwitchOn() {
    const answer = await ask(
      { title: 'Turn on device location?', choices: ['No, thanks', 'Turn on'] },
      'Turn on',
    );
    // Sent as an event instead of setting the field, so that listeners added with `onSwitched`
    // hear about it too.
    if (answer === 'Turn on') await phone.send('location', 'on');
  },
  onSwitched: (fn) => onPhone('location', (state) => fn(state === 'on')),
};

export const simulatedSystemDialog: SystemDialog = {
  tell(text) {
    phone.told.push(text);
    // Isn't awaited: `tell` returns while the dialog is still open.
    ask({ title: text, choices: ['OK'] }, 'OK');
  },
};

/** Simulates the system's date picker for unit tests. Browsers use the real module. */
export const simulatedDatePicker: Omit<DatePicker, 'Wheel'> = {
  hasDialog: () => true,
  ask: async () => phone.chosenDate,
};

export const simulatedCalendar: Calendar = {
  async addEvent(event) {
    phone.calendarEvents.push(event);
  },
};

export const simulatedClipboard: Clipboard = {
  async copy(text) {
    phone.clipboard = text;
  },
  read: async () => phone.clipboard,
};

export const simulatedShortcuts: Omit<Shortcuts, 'onOpenShortcut'> = {
  setDynamicShortcuts: async () => {},
  removeAllShortcuts: async () => {},
  async removeExtraOnShortcutClick() {
    phone.launchShortcut = null;
  },
  toggleAllShortCuts: async () => {},
  // Reading the shortcut doesn't clear it. Later calls get the same one until
  // `removeExtraOnShortcutClick` sets it to null.
  handleShortcut: (answer) => answer(phone.launchShortcut),
  secureCopyToClipboard(text) {
    phone.clipboard = text;
  },
};

export const simulatedRating: Rating = { iOSAppRating() {}, rate: (answer) => answer(true) };

export const simulatedInstalledApps: InstalledApps = { getInstalledAppList: async () => phone.installedApps };

/**
 * Keeps no state: starting, refreshing or logging out changes nothing on the phone, and the
 * permission check succeeds even before `getPermission` is called.
 */
export const simulatedSwipeSdk: SwipeSdk = {
  init: async () => true,
  startService: async () => {},
  refreshSwipes: async () => {},
  updateFcmToken: async () => {},
  checkPermission: async () => true,
  getPermission: async () => {},
  openBatterySettingsToast: async () => 'others',
  startBatteryListener: async () => {},
  logout: async () => {},
};
