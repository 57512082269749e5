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
  /** Apple's "Hide My Email". */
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
  /** The system's release and the app's version; absent, they are the real ones. */
  release?: string;
  appVersion?: string;
  appState: ReturnType<Shell['appState']>;
  model: string;
  /** Null: the phone refuses. */
  pushToken: string | null;
  installationId: string | null;
  appSetId: string | null;

  /** "ask" puts the question to the person, who answers `permissionAnswer` where nobody can be asked. */
  permissions: Record<Exclude<PermissionName, 'RECEIVE_SMS' | 'READ_SMS'>, PermissionAnswer | 'ask'>;
  permissionAnswer: PermissionAnswer;

  /** Where the phone is; null where it can't tell. */
  place: LatLng | null;
  /** The phone's location is switched on. */
  isPlaceOn: boolean;
  /** What is before the camera; absent, a PAN card, a face or a code. Null: it doesn't work. "real": the browser's own. */
  scene?: Scene | 'real' | null;
  /** What the system's own dialogs said. */
  told: string[];
  /** The first one is chosen where nobody can be asked. Some people have no number. */
  contacts: ChosenContact[];
  /** How many strangers are in the contacts beside them. */
  otherContacts: number;
  /** What is chosen in the system's date dialog, in unit tests. */
  chosenDate: Date | null;
  sims: SimCard[];
  /** What the person does with a message in the composer: "sent", "cancelled". */
  composerAnswer: string;
  sentSms: { to: string; message: string; subscriptionId?: number }[];
  callState: string;

  biometricSensor: 'fingerprint' | 'face' | 'notSupported' | 'notEnrolled';
  /** Goes up with each finger or face that is added or removed. */
  fingerChanges: number;
  /** Null keeps the prompt open until `send('biometrics', …)`. */
  biometricAnswer: BiometricAnswer | null;

  /** The payment SDK starts when it is asked to. */
  upiSdkStarts: boolean;
  /** What is pressed on the SDK's pages, one after the other, where nobody can be asked; then the first choice. */
  sdkChoices: string[];

  network: NetworkState;
  launchUrl: string | null;
  openedLinks: string[];
  /** By what the addresses of payments begin that another app takes: "upi", or one app's own "phonepe". */
  paymentSchemes: string[];
  /** What went out to other apps, to one by its name or through the sheet. */
  shared: (ShareContent & { target?: string })[];
  clipboard: string;
  calendarEvents: CalendarEvent[];

  /** Android saves battery on the app while it is behind. */
  batteryOptimised: boolean;
  screenCaptureForbidden: boolean;
  hidesAmongOpenApps: boolean;
  mirroringApps: MirroringApps['installedApps'];
  /** The version that the store offers, or null. */
  storeUpdate: string | null;
  launchShortcut: string | null;
  installedApps: unknown[];

  /** The first one is chosen where nobody can be asked; none cancels the chooser. */
  accounts: PhoneAccount[];

  /** The notification channels of the app; its person can block each. */
  channels: { id: string; blocked: boolean }[];
  shownNotifications: AppNotification[];
  scheduledNotifications: { notification: AppNotification; at: number }[];
  badge: number;

  /** Wins over what the backend configures. */
  remoteConfig: Record<string, RemoteValue>;
  /** What analytics, crash reports and attribution were told, the latest last. */
  reports: { service: string; name: string; params?: unknown }[];
}

/** What a phone answers on the main road: everything is there and nothing is in the way. */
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

/** The simulated phone: set what it answers, read what the app did to it, raise its events. */
export const phone = {
  ...ordinaryPhone(),
  send,
  /** An ordinary phone again. Whoever listens to it goes on listening. */
  reset(): void {
    Object.assign(phone, ordinaryPhone());
    for (const forget of onReset) forget();
  },
};

const onReset: (() => void)[] = [];

/** For the simulators that remember something besides the phone's own state. */
export const whenReset = (forget: () => void) => void onReset.push(forget);
