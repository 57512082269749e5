import { useRef, useState } from 'react';
import { type PermissionAnswer, permissions } from '../../platform/permissions';
import { useFocusEffect } from '../navigation/useFocusEffect';
import { requestOrOpenSettings } from './requestOrOpenSettings';
import { useOnForeground } from './useOnForeground';

const isGranted = async () => (await permissions.check('CAMERA').catch(() => null)) === 'granted';
const ask = () => permissions.request('CAMERA').catch((): PermissionAnswer => 'unavailable');

/**
 * Requests the camera permission each time the page gets the focus. `access` is null until the customer has answered.
 *
 * `onRefused` is called with the reason if the app can't use the camera. If `onRefused` returns true, the permission is
 * requested again. `askForCamera(true)` opens the phone's settings if the camera is blocked.
 */
export function useCameraAccess(onRefused?: (answer: PermissionAnswer) => boolean | void) {
  const [access, setAccess] = useState<PermissionAnswer | null>(null);
  const isInFront = useRef(false);

  const askForCamera = async (opensSettings = false) => {
    let answer: PermissionAnswer;
    do {
      answer = await (opensSettings ? requestOrOpenSettings('CAMERA') : ask());
      // In a browser, the customer has already closed the settings here, so `answer` can be outdated. Only "granted"
      // replaces it, because Android's check returns "denied" even if the camera is blocked.
      if (opensSettings && (await isGranted())) answer = 'granted';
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
  // The customer may have allowed the camera in the phone's settings. Don't request the permission here, because this
  // code also runs when the permission dialog closes.
  useOnForeground(async () => {
    if (await isGranted()) setAccess('granted');
  });

  return { access, askForCamera };
}
