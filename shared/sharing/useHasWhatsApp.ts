import { useEffect, useState } from 'react';
import { QuorvelShare } from './QuorvelShare';

/** Whether WhatsApp is on the phone. After a "no" it asks again with the next drawing. */
export function useHasWhatsApp(): boolean {
  const [isFound, setIsFound] = useState(false);
  useEffect(() => {
    if (isFound) return;
    let isShown = true;
    QuorvelShare.isWhatsAppInstalled().then(({ isInstalled }) => isShown && isInstalled && setIsFound(true));
    return () => {
      isShown = false;
    };
  });
  return isFound;
}
