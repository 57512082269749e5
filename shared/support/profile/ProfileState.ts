import { createGlobalState } from '../../../core/records/createGlobalState';

/** Storage key for the customer's profile picture. */
export const PROFILE_PIC_KEY = 'profilePic';

/** State of the profile that isn't part of the session. */
export const ProfileState = createGlobalState(() => ({
  /** URL of the profile picture. If null, the customer's initials are shown. */
  profilePic: null as string | null,
}));
