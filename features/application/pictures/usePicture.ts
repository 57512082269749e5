import { useState } from 'react';
import { useTask } from '../../../core/navigation/useTask';
import type { Picture } from '../../../platform/camera';

/** Calls `follow` with each new photo. `isBusy` is true from the press on the shutter until `follow` has finished. */
export function usePicture(follow: (picture: Picture) => Promise<(() => void) | undefined>) {
  const { isBusy, run } = useTask();
  const [isDue, setIsDue] = useState(false);
  return {
    isBusy: isBusy || isDue,
    shutter: {
      onTaken: () => setIsDue(true),
      onPicture(picture: Picture) {
        setIsDue(false);
        run(() => follow(picture));
      },
      onFailure: () => setIsDue(false),
    },
  };
}
