import { useRef, useState } from 'react';
import { useOnForeground } from '../../../core/helpers/useOnForeground';
import { links } from '../../../platform/links';
import { toast } from '../../../platform/toast';
import { consumeKycError } from '../consumeKycError';
import { askForCall, type Refusal } from './askForCall';

interface CallPermissions {
  pageName: string;
  onGranted: () => void;
  /** Called if the device isn't suitable for a video call, or if the applicant denies a permission twice. */
  onUnavailable: () => void;
}

/**
 * Requests the permissions for a video call and then calls `onGranted`. If the applicant can only allow a permission in
 * the phone's settings, the permissions are checked again when the applicant returns from there.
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
      // If the applicant denies a permission twice, calls `onUnavailable` instead of showing the same dialog again.
      const isFinal = refusal !== null && refusal === devicePermissionModal;
      setRefusal(isFinal ? null : refusal);
      if (isFinal) onUnavailable();
      else if (!refusal) onGranted();
    } catch (error) {
      consumeKycError({ error });
      // If the permissions can't be requested, the video call starts anyway, because its web page requests missing
      // permissions itself.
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
