import { type Permission, type PermissionStatus, PermissionsAndroid } from 'react-native';
import { notifications } from './notifications';
import { onForeground } from './onForeground';
import { os } from './os';
import { shell } from './shell';

export type PermissionName =
  | 'SEND_SMS'
  | 'RECEIVE_SMS'
  | 'READ_SMS'
  | 'READ_PHONE_STATE'
  | 'POST_NOTIFICATIONS'
  | 'CAMERA'
  | 'MICROPHONE'
  | 'LOCATION'
  | 'CONTACTS';
/**
 * "blocked": the system won't show its dialog again, so only the phone's settings can change the permission. "limited":
 * the customer allowed a part, such as some contacts or the approximate location. "unavailable": this device doesn't
 * have the feature.
 */
export type PermissionAnswer = 'granted' | 'limited' | 'denied' | 'blocked' | 'unavailable';

export type PermissionAnswers = Partial<Record<PermissionName, PermissionAnswer>>;

export interface Permissions {
  check(name: PermissionName): Promise<PermissionAnswer>;
  request(name: PermissionName): Promise<PermissionAnswer>;
  requestMany(names: PermissionName[]): Promise<PermissionAnswers>;
}

const androidName: Record<PermissionName, Permission> = {
  SEND_SMS: 'android.permission.SEND_SMS',
  RECEIVE_SMS: 'android.permission.RECEIVE_SMS',
  READ_SMS: 'android.permission.READ_SMS',
  READ_PHONE_STATE: 'android.permission.READ_PHONE_STATE',
  POST_NOTIFICATIONS: 'android.permission.POST_NOTIFICATIONS',
  CAMERA: 'android.permission.CAMERA',
  MICROPHONE: 'android.permission.RECORD_AUDIO',
  LOCATION: 'android.permission.ACCESS_FINE_LOCATION',
  CONTACTS: 'android.permission.READ_CONTACTS',
};
const ROUGH_LOCATION = 'android.permission.ACCESS_COARSE_LOCATION';

/**
 * Returns true if the permission is always granted. Before Android 13, notifications need no permission, and a request
 * would return "never_ask_again".
 */
const always = (name: PermissionName) => name === 'POST_NOTIFICATIONS' && shell.apiLevel() < 33;

interface LibraryAnswer {
  granted: boolean;
  canAskAgain: boolean;
  accessPrivileges?: 'all' | 'limited' | 'none';
}

/**
 * Requests the location permission on an iPhone. If the phone is locked meanwhile, iOS closes the permission dialog and
 * expo-location never responds. The permission is then read when the customer returns to the app.
 */
async function requestLocationOnIos(): Promise<LibraryAnswer> {
  const { getForegroundPermissionsAsync, requestForegroundPermissionsAsync } = await import('expo-location');
  let stop = () => {};
  const isBack = new Promise<void>((resolve) => {
    stop = onForeground(() => resolve());
  });
  return Promise.race([
    requestForegroundPermissionsAsync(),
    isBack.then(getForegroundPermissionsAsync),
  ]).finally(stop);
}

/** Functions that read and request each permission on iOS, where each library has its own functions for this. */
const iosQuestions: Partial<
  Record<
    PermissionName,
    () => Promise<[look: () => Promise<LibraryAnswer>, ask: () => Promise<LibraryAnswer>]>
  >
> = {
  async CAMERA() {
    const { Camera } = await import('expo-camera');
    return [Camera.getCameraPermissionsAsync, Camera.requestCameraPermissionsAsync];
  },
  async MICROPHONE() {
    const { Camera } = await import('expo-camera');
    return [Camera.getMicrophonePermissionsAsync, Camera.requestMicrophonePermissionsAsync];
  },
  async LOCATION() {
    const { getForegroundPermissionsAsync } = await import('expo-location');
    return [getForegroundPermissionsAsync, requestLocationOnIos];
  },
  async CONTACTS() {
    const contacts = await import('expo-contacts/legacy');
    return [contacts.getPermissionsAsync, contacts.requestPermissionsAsync];
  },
};

async function onIos(name: PermissionName, isAsking: boolean): Promise<PermissionAnswer> {
  if (name === 'POST_NOTIFICATIONS') {
    const { authorized } = await (isAsking ? notifications.requestPermission() : notifications.getSettings());
    return authorized ? 'granted' : 'denied';
  }
  const question = await iosQuestions[name]?.();
  // On iOS, apps can't read SMS or the SIM card, and no setting changes that.
  if (!question) return 'blocked';
  const [look, ask] = question;
  const answer = await (isAsking ? ask() : look());
  if (answer.accessPrivileges === 'limited') return 'limited';
  if (answer.granted) return 'granted';
  return answer.canAskAgain ? 'denied' : 'blocked';
}

const answerOf = (status: PermissionStatus): PermissionAnswer =>
  status === 'never_ask_again' ? 'blocked' : status;

async function onAndroid(names: PermissionName[]): Promise<PermissionAnswers> {
  const asked = names.filter((name) => !always(name));
  const wanted = asked.map((name) => androidName[name]);
  // From Android 12 on, the exact location is only granted if the approximate location is requested at the same time.
  if (asked.includes('LOCATION')) wanted.push(ROUGH_LOCATION);
  // Requests all permissions together, because Android then shows one dialog for related permissions. With two dialogs,
  // a customer who refuses both would block the permission permanently.
  const statuses = await PermissionsAndroid.requestMultiple(wanted);
  const answers: PermissionAnswers = {};
  for (const name of names)
    answers[name] = asked.includes(name) ? answerOf(statuses[androidName[name]]) : 'granted';
  if (answers.LOCATION !== 'granted' && statuses[ROUGH_LOCATION] === 'granted') answers.LOCATION = 'limited';
  return answers;
}

async function checkOnAndroid(name: PermissionName): Promise<PermissionAnswer> {
  if (always(name) || (await PermissionsAndroid.check(androidName[name]))) return 'granted';
  return name === 'LOCATION' && (await PermissionsAndroid.check(ROUGH_LOCATION)) ? 'limited' : 'denied';
}

export const permissions: Permissions = {
  check: (name) => (os.name === 'ios' ? onIos(name, false) : checkOnAndroid(name)),
  async request(name) {
    const answers = await permissions.requestMany([name]);
    return answers[name] ?? 'denied';
  },
  async requestMany(names) {
    if (os.name === 'android') return onAndroid(names);
    const answers: PermissionAnswers = {};
    for (const name of names) answers[name] = await onIos(name, true);
    return answers;
  },
};
