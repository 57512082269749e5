import { createGlobalState } from '../../../core/records/createGlobalState';

export const PROFILE_PIC_KEY = 'profilePic';

export const ProfileState = createGlobalState(() => ({
  /** URL of the profile picture. If null, the customer's initials are shown. */
  profilePic: null as string | null,
}));
