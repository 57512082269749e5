import { useRef, useState } from 'react';
import { useReturnToApp } from '../../../core/helpers/useReturnToApp';
import { links } from '../../../platform/links';
import { consumeKycError } from '../consumeKycError';
import { askForCall, type Refusal } from './askForCall';

/**
 * Gets what the call needs and then starts it. Whom the phone doesn't ask any more is sent to its settings, and asked
 * again on the way back.
 */
export function useKycPermissions({ onGranted }: { onGranted: () => void }) {
  const [devicePermissionModal, setRefusal] = useState<Refusal | null>(null);
  const isInSettings = useRef(false);

  const askPermissions = async () => {
    try {
      const refusal = await askForCall();
      setRefusal(refusal);
      if (!refusal) onGranted();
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

  useReturnToApp(() => {
    if (!isInSettings.current) return;
    isInSettings.current = false;
    askPermissions();
  });

  return { askPermissions, devicePermissionModal, handlePermissonModalAction };
}
