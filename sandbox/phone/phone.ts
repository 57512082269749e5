import type { CalendarEvent } from '../../platform/calendar';
import type { ChosenContact } from '../../platform/contactPicker';
import type { NetworkState } from '../../platform/network';
import type { AppNotification } from '../../platform/notifications';
import type { PermissionAnswer, PermissionName } from '../../platform/permissions';
import type { LatLng } from '../../platform/position';
import type { RemoteValue } from '../../platform/remoteConfig';
import type { MirroringApps } from '../../platform/screenCapture';
import type { ShareContent } from '../../platform/shareSheet';
import type { Shell } from '../../platform/shell';
import type { SimCard } from '../../platform/sms';
import { type BiometricAnswer, send } from './phoneEvents';
import type { Scene } from './scenes';

export interface PhoneAccount {
  email: string;
  uid: string;
  emailVerified?: boolean;
  /** True if the account uses Apple's "Hide My Email". */
  hidden?: boolean;
}

export const accountOf = (email: string): PhoneAccount => ({ email, uid: `uid-${email}` });

export const online: NetworkState = {
  type: 'wifi',
  isConnected: true,
  isInternetReachable: true,
  isConnectionExpensive: false,
};

interface PhoneState {
  /**
   * Version of the operating system. The real version is used if this is undefined. `appVersion` works in the same way.
   */
  release?: string;
  appVersion?: string;
  appState: ReturnType<Shell['appState']>;
  model: string;
  /** Null if the phone returns no push token. */
  pushToken: string | null;
  installationId: string | null;
  appSetId: string | null;

  /** "ask" shows the permission dialog. In unit tests, which have no dialogs, `permissionAnswer` is used. */
  permissions: Record<Exclude<PermissionName, 'RECEIVE_SMS' | 'READ_SMS'>, PermissionAnswer | 'ask'>;
  permissionAnswer: PermissionAnswer;

  /** Location of the phone. Null if the location is unknown. */
  place: LatLng | null;
  /** True if location services are switched on. */
  isPlaceOn: boolean;
  /**
   * Scene in front of the camera. If undefined, the scene fits the page: a PAN card, a face or a code. Null if the
   * camera doesn't work, "real" for the browser's own camera.
   */
  scene?: Scene | 'real' | null;
  /** Texts of the system dialogs that were shown. */
  told: string[];
  /** Contacts of the phone. In unit tests the first one is chosen. Some have no phone number. */
  contacts: ChosenContact[];
  /** Number of additional contacts. */
  otherContacts: number;
  /** Date that unit tests choose in the system's date picker. */
  chosenDate: Date | null;
  sims: SimCard[];
  /** Result of the SMS composer: "sent" or "cancelled". */
  composerAnswer: string;
  sentSms: { to: string; message: string; subscriptionId?: number }[];
  callState: string;

  biometricSensor: 'fingerprint' | 'face' | 'notSupported' | 'notEnrolled';
  /** Increases when a fingerprint or face is added or removed. */
  fingerChanges: number;
  /** Result of the biometric prompt. If null, the prompt stays open until `send('biometrics', …)`. */
  biometricAnswer: BiometricAnswer | null;

  /** False if the payment SDK doesn't start. */
  upiSdkStarts: boolean;
  /** Buttons that unit tests press on the SDK's pages, in order. After that, the first button is pressed. */
  sdkChoices: string[];

  network: NetworkState;
  launchUrl: string | null;
  openedLinks: string[];
  /** URL schemes of the installed UPI apps: "upi" for any app, "phonepe" for a certain one. */
  paymentSchemes: string[];
  /** Content that was shared through the share sheet, or with the app `target`. */
  shared: (ShareContent & { target?: string })[];
  clipboard: string;
  calendarEvents: CalendarEvent[];

  /** True if Android restricts the app in the background to save battery. */
  batteryOptimised: boolean;
  screenCaptureForbidden: boolean;
  hidesAmongOpenApps: boolean;
  mirroringApps: MirroringApps['installedApps'];
  /** App version that the store offers as an update. Null if there is no update. */
  storeUpdate: string | null;
  launchShortcut: string | null;
  installedApps: unknown[];

  /**
   * Accounts on the phone. In unit tests the first one is chosen, and the account picker is cancelled if there is none.
   */
  accounts: PhoneAccount[];

  /** Notification channels of the app. The customer can block each channel. */
  channels: { id: string; blocked: boolean }[];
  shownNotifications: AppNotification[];
  scheduledNotifications: { notification: AppNotification; at: number }[];
  badge: number;

  /** Values that override the backend's remote config. */
  remoteConfig: Record<string, RemoteValue>;
  /** Calls of analytics, crash reporting and attribution, latest last. */
  reports: { service: string; name: string; params?: unknown }[];
}

/** Returns the default state: everything is available and allowed. */
const ordinaryPhone = (): PhoneState => ({
  release: undefined,
  appVersion: undefined,
  appState: 'active',
  model: 'Pixel 8',
  pushToken: 'push-token-1',
  installationId: 'installation-1',
  appSetId: 'app-set-1',
  permissions: {
    POST_NOTIFICATIONS: 'granted',
    SEND_SMS: 'ask',
    READ_PHONE_STATE: 'ask',
    CAMERA: 'ask',
    MICROPHONE: 'ask',
    LOCATION: 'ask',
    CONTACTS: 'ask',
  },
  permissionAnswer: 'granted',
  place: { latitude: 18.5204, longitude: 73.8567 },
  isPlaceOn: true,
  scene: undefined,
  told: [],
  contacts: [
    { displayName: 'Asha Rao', number: '+91 98765 43210' },
    { displayName: 'Bank', number: '1800 123 4567' },
    { displayName: 'Anil Rao', number: '098765 00221' },
    { displayName: 'Priya Rao', number: '+91-98765-00222' },
    { displayName: 'Lakshmi Venkataraman Subramanian Iyer', number: '9876500223' },
    { displayName: 'Plumber', number: '24567890' },
    { displayName: 'Old colleague', number: '' },
  ],
  otherContacts: 0,
  chosenDate: null,
  sims: [{ subscriptionId: 1, displayName: 'SIM 1', carrierName: 'Airwave' }],
  composerAnswer: 'sent',
  sentSms: [],
  callState: 'Call_Disconnected',
  biometricSensor: 'fingerprint',
  fingerChanges: 0,
  biometricAnswer: 'recognised',
  upiSdkStarts: true,
  sdkChoices: [],
  network: online,
  launchUrl: null,
  openedLinks: [],
  paymentSchemes: ['upi'],
  shared: [],
  clipboard: '',
  calendarEvents: [],
  batteryOptimised: false,
  screenCaptureForbidden: false,
  hidesAmongOpenApps: false,
  mirroringApps: [],
  storeUpdate: null,
  launchShortcut: null,
  installedApps: [],
  accounts: [accountOf('somebody.new@example.com')],
  channels: [],
  shownNotifications: [],
  scheduledNotifications: [],
  badge: 0,
  remoteConfig: {},
  reports: [],
});

/** Simulated phone. Tests set its state, read what the app has done, and send events. */
export const phone = {
  ...ordinaryPhone(),
  send,
  /** Restores the default state. Event listeners stay. */
  reset(): void {
    Object.assign(phone, ordinaryPhone());
    for (const forget of onReset) forget();
  },
};

const onReset: (() => void)[] = [];

/** Registers a function that runs at each reset, for simulators with their own state. */
export const whenReset = (forget: () => void) => void onReset.push(forget);
