import { links } from '../../platform/links';
import { type PermissionAnswer, type PermissionName, permissions } from '../../platform/permissions';

/**
 * Requests a blocked permission again. Opens the app's settings only if the permission is still blocked, because
 * Android also reports "blocked" if the customer has only dismissed the permission dialog.
 */
export async function requestOrOpenSettings(name: PermissionName): Promise<PermissionAnswer> {
  const answer = await permissions.request(name).catch((): PermissionAnswer => 'blocked');
  if (answer === 'blocked') await links.openAppSettings().catch(() => {});
  return answer;
}
