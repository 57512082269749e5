import { useEffect, useState } from 'react';
import { QuorvelShare } from './QuorvelShare';

/** Returns true if WhatsApp is installed. While WhatsApp isn't found, the hook checks again after each render. */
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
