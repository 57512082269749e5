import { useRef, useState } from 'react';
import { useOnForeground } from '../../../core/helpers/useOnForeground';
import { links } from '../../../platform/links';
import { toast } from '../../../platform/toast';
import { consumeKycError } from '../consumeKycError';
import { askForCall, type Refusal } from './askForCall';

interface CallPermissions {
  pageName: string;
  onGranted: () => void;
  /** There will be no call: the device lacks what it needs, or the applicant keeps it back. */
  onUnavailable: () => void;
}

/**
 * Gets what the call needs and then starts it. Whom the phone doesn't ask any more is sent to its settings, and asked
 * again on the way back.
 */
export function useKycPermissions({ pageName, onGranted, onUnavailable }: CallPermissions) {
  const [devicePermissionModal, setRefusal] = useState<Refusal | null>(null);
  const isInSettings = useRef(false);

  const askPermissions = async () => {
    try {
      const refusal = await askForCall(pageName);
      if (refusal === 'unavailable') {
        toast.show('You can’t make a video call on this device. Please use a phone with a camera.', 'long');
        return onUnavailable();
      }
      // Nobody is held by a question that they have answered twice.
      const isFinal = refusal !== null && refusal === devicePermissionModal;
      setRefusal(isFinal ? null : refusal);
      if (isFinal) onUnavailable();
      else if (!refusal) onGranted();
    } catch (error) {
      consumeKycError({ error });
      // The call's page asks by itself for what it lacks.
      onGranted();
    }
  };

  const handlePermissonModalAction = async () => {
    if (devicePermissionModal !== 'blocked') return askPermissions();
    isInSettings.current = true;
    await links.openAppSettings().catch((error) => consumeKycError({ error, showMessage: true }));
  };

  useOnForeground(() => {
    if (!isInSettings.current) return;
    isInSettings.current = false;
    askPermissions();
  });

  return { askPermissions, devicePermissionModal, handlePermissonModalAction };
}
