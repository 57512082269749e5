/*
 * Returns the shared picture URL and, after mounting, loads it from storage if none is set.
 */
import { useEffect } from 'react';
import { useObserved } from '../../../core/records/observable';
import { keyValueStore } from '../../../platform/keyValueStore';
import { PROFILE_PIC_KEY, ProfileState } from './ProfileState';

export function useProfilePic(): string | null {
  useEffect(() => {
    // A picture that is already shared makes the read unnecessary.
    if (ProfileState.profilePic) return;
    keyValueStore.get(PROFILE_PIC_KEY).then(
      (kept) => {
        ProfileState.profilePic = kept;
      },
      () => {},
    );
  }, []);
  return useObserved(() => ProfileState.profilePic);
}
