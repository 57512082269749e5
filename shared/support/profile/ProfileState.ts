import { createGlobalState } from '../../../core/records/createGlobalState';

/** Under it the phone keeps the picture of its customer. */
export const PROFILE_PIC_KEY = 'profilePic';

/** What the profile shows beside what the session knows. */
export const ProfileState = createGlobalState(() => ({
  /** The address of the customer's picture; initials stand in its place. */
  profilePic: null as string | null,
}));
