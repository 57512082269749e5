import { useState } from 'react';
import { useTask } from '../../../core/navigation/useTask';
import type { Picture } from '../../../platform/camera';

/** What follows from a picture, once. The page is busy from the shutter on, also until the phone hands it over. */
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
