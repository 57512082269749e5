import { useRef, useState } from 'react';
import { useOnForeground } from '../../../core/helpers/useOnForeground';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { type PermissionAnswer, permissions } from '../../../platform/permissions';

const ask = () => permissions.request('CAMERA').catch((): PermissionAnswer => 'unavailable');

/**
 * Asks for the camera each time the page shows. Null: not answered yet. `onRefused` learns why it can't be had, and
 * returns whether to ask again.
 */
export function useCameraAccess(onRefused: (answer: PermissionAnswer) => boolean | void) {
  const [access, setAccess] = useState<PermissionAnswer | null>(null);
  const isInFront = useRef(false);

  const askForCamera = async () => {
    let answer: PermissionAnswer;
    do {
      answer = await ask();
      if (!isInFront.current) return;
      setAccess(answer);
    } while (answer !== 'granted' && onRefused(answer));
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
