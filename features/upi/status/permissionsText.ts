/*
 * Keeps the permission texts apart from their layout and picks the list by platform at each call:
 * three entries on Android, only the location elsewhere.
 */
import { os } from '../../../platform/os';

interface PermissionText {
  header: string;
  subHeader: string;
}

/**
 * Shared by both lists, so the wording is the same on each platform.
 */
const location: PermissionText = { header: 'Location', subHeader: 'To know the app location' };
const android: PermissionText[] = [
  { header: 'Phone State', subHeader: 'To check SIM card availability in your device' },
  {
    header: 'SMS Read & Write',
    subHeader: 'To send SMS for phone number and SIM card verification',
  },
  location,
];

/** What UPI needs of the phone, and why. */
export const permissionsText = (): PermissionText[] => (os.name === 'android' ? android : [location]);
