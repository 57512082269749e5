import { type Permission, type PermissionStatus, PermissionsAndroid, type Rationale } from 'react-native';
import { notifications } from './notifications';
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
/** "blocked": the system won't ask again, only its settings can change it. */
export type PermissionAnswer = 'granted' | 'denied' | 'blocked';

export interface Permissions {
  check(name: PermissionName): Promise<PermissionAnswer>;
  /** The rationale is shown first where the system thinks that the customer needs one. */
  request(name: PermissionName, rationale?: Rationale): Promise<PermissionAnswer>;
  requestMany(names: PermissionName[]): Promise<Partial<Record<PermissionName, PermissionAnswer>>>;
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

/** Before Android 13 showing notifications needs no permission, and asking for it answers "never". */
const always = (name: PermissionName) => name === 'POST_NOTIFICATIONS' && shell.apiLevel() < 33;

async function onIos(name: PermissionName, ask: boolean): Promise<PermissionAnswer> {
  if (name.endsWith('_SMS') || name === 'READ_PHONE_STATE') return 'blocked';
  if (name === 'POST_NOTIFICATIONS') {
    const { authorized } = await (ask ? notifications.requestPermission() : notifications.getSettings());
    return authorized ? 'granted' : 'denied';
  }
  // iOS asks by itself when the camera, the microphone, the place or the contacts are first used.
  return 'granted';
}

const answerOf = (status: PermissionStatus): PermissionAnswer =>
  status === 'never_ask_again' ? 'blocked' : status;

export const permissions: Permissions = {
  async check(name) {
    if (os.name === 'ios') return onIos(name, false);
    return always(name) || (await PermissionsAndroid.check(androidName[name])) ? 'granted' : 'denied';
  },
  async request(name, rationale) {
    if (os.name === 'ios') return onIos(name, true);
    if (always(name)) return 'granted';
    return answerOf(await PermissionsAndroid.request(androidName[name], rationale));
  },
  async requestMany(names) {
    const answers: Partial<Record<PermissionName, PermissionAnswer>> = {};
    if (os.name === 'ios') {
      for (const name of names) answers[name] = await permissions.request(name);
      return answers;
    }
    // In one request: of several that belong together the system asks once, and a second no would be for good.
    const asked = names.filter((name) => !always(name));
    const statuses = await PermissionsAndroid.requestMultiple(asked.map((name) => androidName[name]));
    for (const name of names)
      answers[name] = asked.includes(name) ? answerOf(statuses[androidName[name]]) : 'granted';
    return answers;
  },
};
