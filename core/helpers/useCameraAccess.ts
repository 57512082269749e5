import { useRef, useState } from 'react';
import { type PermissionAnswer, permissions } from '../../platform/permissions';
import { useFocusEffect } from '../navigation/useFocusEffect';
import { requestOrOpenSettings } from './requestOrOpenSettings';
import { useOnForeground } from './useOnForeground';

const ask = () => permissions.request('CAMERA').catch((): PermissionAnswer => 'unavailable');

/**
 * Requests the camera permission each time the page gets the focus. `access` is null until the customer has answered.
 * `onRefused` receives the reason if the camera can't be used, and returns true to request the permission again.
 * `askForCamera(true)` opens the settings if the camera is blocked.
 */
export function useCameraAccess(onRefused?: (answer: PermissionAnswer) => boolean | void) {
  const [access, setAccess] = useState<PermissionAnswer | null>(null);
  const isInFront = useRef(false);

  const askForCamera = async (opensSettings = false) => {
    let answer: PermissionAnswer;
    do {
      answer = await (opensSettings ? requestOrOpenSettings('CAMERA') : ask());
      if (!isInFront.current) return;
      setAccess(answer);
    } while (answer !== 'granted' && onRefused?.(answer));
  };

  useFocusEffect(() => {
    isInFront.current = true;
    askForCamera();
    return () => {
      isInFront.current = false;
    };
  });
  // Checks if the customer has allowed the camera in the settings. Don't request the permission here, because the
  // permission dialog itself also sends the app to the background.
  useOnForeground(async () => {
    if ((await permissions.check('CAMERA').catch(() => null)) === 'granted') setAccess('granted');
  });

  return { access, askForCamera };
}
