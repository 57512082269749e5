import { useRef, useState } from 'react';
import { type PermissionAnswer, permissions } from '../../platform/permissions';
import { useFocusEffect } from '../navigation/useFocusEffect';
import { requestOrOpenSettings } from './requestOrOpenSettings';
import { useOnForeground } from './useOnForeground';

const ask = () => permissions.request('CAMERA').catch((): PermissionAnswer => 'unavailable');

/**
 * Asks for the camera each time the page shows. Null: not answered yet. `onRefused` learns why it can't be had, and
 * returns whether to ask again. `askForCamera(true)` opens the settings if the camera is blocked.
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
  // The settings may have changed it. Asking here would answer the system's own question with the next one.
  useOnForeground(async () => {
    if ((await permissions.check('CAMERA').catch(() => null)) === 'granted') setAccess('granted');
  });

  return { access, askForCamera };
}
