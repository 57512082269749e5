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
  /** True if the customer uses Apple's "Hide My Email" with this account. */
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
   * Version of the operating system. `appVersion` is the version of the app. If a version is undefined, the real one is
   * used.
   */
  release?: string;
  appVersion?: string;
  appState: ReturnType<Shell['appState']>;
  model: string;
  /** Push token that the app receives. Null if the phone returns no push token. */
  pushToken: string | null;
  installationId: string | null;
  appSetId: string | null;

  /**
   * Permissions that the customer has given to the app. "ask" means that a permission dialog appears. Unit tests have
   * no dialogs, so they use `permissionAnswer` instead.
   */
  permissions: Record<Exclude<PermissionName, 'RECEIVE_SMS' | 'READ_SMS'>, PermissionAnswer | 'ask'>;
  permissionAnswer: PermissionAnswer;

  /** Null if the phone can't find its location. */
  place: LatLng | null;
  isPlaceOn: boolean;
  /**
   * Scene that the simulated camera shows. If undefined, the scene fits the app's page: a PAN card, a face or a QR
   * code. Null if the camera doesn't work, "real" for the browser's own camera.
   */
  scene?: Scene | 'real' | null;
  /** Texts of the system dialogs that the phone has shown. */
  told: string[];
  /** Contacts of the phone. Some have no phone number. In unit tests, the contact picker returns the first contact. */
  contacts: ChosenContact[];
  /** Number of contacts that are added to `contacts`, to test a long list. */
  otherContacts: number;
  /** Date that the system's date picker returns in unit tests. Null if the date picker is cancelled. */
  chosenDate: Date | null;
  sims: SimCard[];
  /** Result of the system's SMS composer: "sent" or "cancelled". */
  composerAnswer: string;
  sentSms: { to: string; message: string; subscriptionId?: number }[];
  callState: string;

  biometricSensor: 'fingerprint' | 'face' | 'notSupported' | 'notEnrolled';
  /** Number that increases when a fingerprint or face is added to the phone or removed from it. */
  fingerChanges: number;
  /**
   * Result of the biometric prompt. If null, the prompt stays open until a test or developer calls `send('biometrics',
   * …)`.
   */
  biometricAnswer: BiometricAnswer | null;

  /** False to simulate that the payment SDK can't start. */
  upiSdkStarts: boolean;
  /**
   * Labels of the buttons that are pressed on the payment SDK's pages in unit tests, in order. After the last one, the
   * first button of each page is pressed.
   */
  sdkChoices: string[];

  network: NetworkState;
  launchUrl: string | null;
  openedLinks: string[];
  /**
   * URL schemes of the UPI apps on the phone. All UPI apps support "upi", but a scheme like "phonepe" belongs to one
   * app only.
   */
  paymentSchemes: string[];
  /**
   * Content that the app has shared. `target` is the app that the content was sent to, and undefined for the share
   * sheet.
   */
  shared: (ShareContent & { target?: string })[];
  clipboard: string;
  calendarEvents: CalendarEvent[];

  /** True if Android restricts the app in the background to save battery. */
  batteryOptimised: boolean;
  screenCaptureForbidden: boolean;
  hidesAmongOpenApps: boolean;
  mirroringApps: MirroringApps['installedApps'];
  /** App version that the app store offers as an update. Null if there is no update. */
  storeUpdate: string | null;
  launchShortcut: string | null;
  installedApps: unknown[];

  /**
   * Accounts on the phone, such as Google accounts. In unit tests, the account picker returns the first account, or is
   * cancelled if there are no accounts.
   */
  accounts: PhoneAccount[];

  /** The app's notification channels on Android. The customer can block each channel in the phone's settings. */
  channels: { id: string; blocked: boolean }[];
  shownNotifications: AppNotification[];
  scheduledNotifications: { notification: AppNotification; at: number }[];
  badge: number;

  /** Values that replace the real values of the remote config. */
  remoteConfig: Record<string, RemoteValue>;
  /** Calls to analytics, crash reporting and attribution, latest last. */
  reports: { service: string; name: string; params?: unknown }[];
}

/** Returns the default state of the simulated phone: everything works, and all permissions are given. */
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

/**
 * Simulated phone. Tests change its fields, read what the app has done on the phone, and send events such as a push
 * message.
 */
export const phone = {
  ...ordinaryPhone(),
  send,
  /** Restores the default state of the phone. Event listeners stay registered. */
  reset(): void {
    Object.assign(phone, ordinaryPhone());
    for (const forget of onReset) forget();
  },
};

const onReset: (() => void)[] = [];

/** Registers a function that runs when the phone is reset. Simulated modules use this to reset their own state. */
export const whenReset = (forget: () => void) => void onReset.push(forget);
