import { createRecord } from '../../../core/records/createRecord';

/** What the profile shows beside what the session knows. */
export const ProfileState = createRecord(() => ({
  /** The address of the customer's picture; initials stand in its place. */
  profilePic: null as string | null,
}));
