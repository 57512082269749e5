/*
 * Simulates the system's permission dialogs. `request` asks the customer if the answer is still
 * open, and `keepPermissions` writes the result to `phone.permissions` and to storage, from which
 * `readPermissions` restores it. Refusals are also counted in memory, because a second one blocks
 * the permission.
 */
import { keyValueStore } from '../../platform/keyValueStore';
import type {
  PermissionAnswer,
  PermissionAnswers,
  PermissionName,
  Permissions,
} from '../../platform/permissions';
import { phone, whenReset } from './phone';
import { ask } from './questions';

type Permission = keyof typeof phone.permissions;

const wish: Record<Permission, string> = {
  SEND_SMS: 'send and view SMS messages',
  READ_PHONE_STATE: 'make and manage phone calls',
  POST_NOTIFICATIONS: 'send you notifications',
  CAMERA: 'take pictures and record video',
  MICROPHONE: 'record audio',
  LOCATION: 'access this device’s location',
  CONTACTS: 'access your contacts',
};

/** All SMS permissions have one common dialog, as on real phones. */
const groupOf = (name: PermissionName): Permission =>
  name === 'RECEIVE_SMS' || name === 'READ_SMS' ? 'SEND_SMS' : name;

const choices = ['Allow', 'Don’t allow'] as const;

/**
 * In unit tests the answer comes from `phone.permissionAnswer`. In the dialog, "Don’t allow" means
 * "denied", unless that setting is "blocked".
 */
async function askPerson(name: Permission): Promise<PermissionAnswer> {
  const fallback = phone.permissionAnswer === 'granted' ? 'Allow' : 'Don’t allow';
  const answer = await ask({ title: `Allow Quorvel to ${wish[name]}?`, choices }, fallback);
  if (answer === 'Allow') return 'granted';
  return phone.permissionAnswer === 'blocked' ? 'blocked' : 'denied';
}

/** Storage key of the permissions that the customer has given or refused. They stay the same when the app restarts. */
const KEY = 'sandbox.permissions';

export async function readPermissions(): Promise<void> {
  // Stored answers are laid over the present ones, so permissions missing from storage keep their
  // value, and an empty storage changes nothing.
  Object.assign(phone.permissions, JSON.parse((await keyValueStore.get(KEY)) ?? '{}'));
}

export async function keepPermissions(answers: Partial<typeof phone.permissions>): Promise<void> {
  Object.assign(phone.permissions, answers);
  // Stores all permissions, not just the changed ones, because the key holds one JSON object.
  await keyValueStore.set(KEY, JSON.stringify(phone.permissions));
}

/**
 * Not stored, so after a reset a permission can again be refused once before it is blocked.
 */
const refused = new Set<Permission>();
whenReset(() => refused.clear());

export const simulatedPermissions: Permissions = {
  async check(name) {
    const answer = phone.permissions[groupOf(name)];
    // The app can't tell a permission that was never requested from a refused one: both are
    // "denied".
    return answer === 'ask' ? 'denied' : answer;
  },
  async request(permission) {
    const name = groupOf(permission);
    const known = phone.permissions[name];
    // "denied" doesn't end here, because the customer may be asked a second time.
    if (known !== 'ask' && known !== 'denied') return known;
    const said = await askPerson(name);
    // If the customer refuses a permission twice, the system blocks it and doesn't show the dialog again.
    const answer = said === 'denied' && refused.has(name) ? 'blocked' : said;
    // Must follow the check above. Otherwise the first refusal would already count as the second.
    if (said === 'denied') refused.add(name);
    await keepPermissions({ [name]: answer });
    return answer;
  },
  async requestMany(names) {
    const answers: PermissionAnswers = {};
    // Remembers the answer per dialog. For READ_SMS and RECEIVE_SMS the customer is asked once,
    // and both get the same answer. Without this map, a refusal of the first would open the dialog
    // again for the second, and refusing that would block the whole group.
    const groups = new Map<Permission, PermissionAnswer>();
    for (const name of names) {
      const group = groupOf(name);
      const answer = groups.get(group) ?? (await simulatedPermissions.request(name));
      groups.set(group, answer);
      answers[name] = answer;
    }
    return answers;
  },
};
