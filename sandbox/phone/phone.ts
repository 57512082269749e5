import type { CalendarEvent } from '../../platform/calendar';
import type { NetworkState } from '../../platform/network';
import type { AppNotification } from '../../platform/notifications';
import type { PermissionAnswer, PermissionName } from '../../platform/permissions';
import type { RemoteValue } from '../../platform/remoteConfig';
import type { MirroringApps } from '../../platform/screenCapture';
import type { ShareContent } from '../../platform/shareSheet';
import type { Shell } from '../../platform/shell';
import type { SimCard } from '../../platform/sms';
import { type BiometricAnswer, send } from './phoneEvents';

export interface PhoneAccount {
  email: string;
  uid: string;
  emailVerified?: boolean;
  /** Apple's "Hide My Email". */
  hidden?: boolean;
}

export const online: NetworkState = {
  type: 'wifi',
  isConnected: true,
  isInternetReachable: true,
  isConnectionExpensive: false,
};

/** What a phone answers on the main road: everything is there and nothing is in the way. */
const ordinaryPhone = () => ({
  release: undefined as string | undefined,
  appVersion: undefined as string | undefined,
  appState: 'active' as ReturnType<Shell['appState']>,
  model: 'Pixel 8',
  /** Null: the phone refuses. */
  pushToken: 'push-token-1' as string | null,
  installationId: 'installation-1' as string | null,
  appSetId: 'app-set-1' as string | null,

  /** "ask" puts the question to the person, who answers `permissionAnswer` where nobody can be asked. */
  permissions: {
    POST_NOTIFICATIONS: 'granted',
    SEND_SMS: 'ask',
    READ_PHONE_STATE: 'ask',
    CAMERA: 'ask',
    MICROPHONE: 'ask',
    LOCATION: 'ask',
    CONTACTS: 'ask',
  } as Record<Exclude<PermissionName, 'RECEIVE_SMS' | 'READ_SMS'>, PermissionAnswer | 'ask'>,
  permissionAnswer: 'granted' as PermissionAnswer,

  sims: [{ subscriptionId: 1, displayName: 'SIM 1', carrierName: 'Airwave' }] as SimCard[],
  /** What the person does with a message in the composer: "sent", "cancelled". */
  composerAnswer: 'sent',
  sentSms: [] as { to: string; message: string; subscriptionId?: number }[],
  callState: 'Call_Disconnected',

  biometricSensor: 'fingerprint' as 'fingerprint' | 'face' | 'notSupported' | 'notEnrolled',
  /** Null keeps the prompt open until `send('biometrics', …)`. */
  biometricAnswer: 'recognised' as BiometricAnswer | null,

  /** The payment SDK starts when it is asked to. */
  upiSdkStarts: true,

  network: online,
  launchUrl: null as string | null,
  openedLinks: [] as string[],
  /** What went out to other apps, to one by its name or through the sheet. */
  shared: [] as (ShareContent & { target?: string })[],
  clipboard: '',
  calendarEvents: [] as CalendarEvent[],

  /** Android saves battery on the app while it is behind. */
  batteryOptimised: false,
  screenCaptureForbidden: false,
  mirroringApps: [] as MirroringApps['installedApps'],
  /** The version that the store offers, or null. */
  storeUpdate: null as string | null,
  launchShortcut: null as string | null,
  installedApps: [] as unknown[],

  /** The first one is chosen where nobody can be asked; none cancels the chooser. */
  accounts: [{ email: 'asha.rao@example.com', uid: 'account-1' }] as PhoneAccount[],

  /** The notification channels of the app; its person can block each. */
  channels: [] as { id: string; blocked: boolean }[],
  shownNotifications: [] as AppNotification[],
  scheduledNotifications: [] as { notification: AppNotification; at: number }[],
  badge: 0,

  remoteConfig: {} as Record<string, RemoteValue>,
  /** What analytics, crash reports and attribution were told, the latest last. */
  reports: [] as { service: string; name: string; params?: unknown }[],
});

/** The simulated phone: set what it answers, read what the app did to it, raise its events. */
export const phone = {
  ...ordinaryPhone(),
  send,
  /** An ordinary phone again. Who listens to it goes on listening. */
  reset(): void {
    Object.assign(phone, ordinaryPhone());
    for (const forget of onReset) forget();
  },
};

const onReset: (() => void)[] = [];

/** For the simulators that remember something besides the phone's own state. */
export const whenReset = (forget: () => void) => void onReset.push(forget);
