import { os } from '../../../platform/os';
import { type PermissionName, permissions } from '../../../platform/permissions';

const forAndroid: PermissionName[] = ['READ_PHONE_STATE', 'SEND_SMS', 'RECEIVE_SMS', 'READ_SMS', 'LOCATION'];

interface PermissionResult {
  isAllGranted: boolean;
  /**
   * Dialog to show if a permission is missing. "DENIED": the app can request the permission again. "BLOCKED": the
   * customer must allow it in the phone's settings.
   */
  statusModalState: 'PERMISSION_REQUIRED_DENIED' | 'PERMISSION_REQUIRED_BLOCKED';
}

/**
 * Requests the permissions that UPI needs: location, because the UPI provider requires it, and on Android also the
 * permissions to verify the SIM card by SMS.
 */
export async function getPermissions(): Promise<PermissionResult> {
  const blocked = 'PERMISSION_REQUIRED_BLOCKED' as const;
  try {
    const asked = await permissions.requestMany(os.name === 'ios' ? ['LOCATION'] : forAndroid);
    const answers = Object.values(asked);
    const isAllGranted = answers.every((answer) => answer === 'granted');
    return {
      isAllGranted,
      statusModalState: answers.includes('denied') ? 'PERMISSION_REQUIRED_DENIED' : blocked,
    };
  } catch {
    return { isAllGranted: false, statusModalState: blocked };
  }
}
