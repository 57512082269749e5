import { type ComponentType, useEffect, useState } from 'react';
import { sendErrorToFirebase } from '../core/logging/sendErrorToFirebase';

interface LateSheetsProps {
  /** A module's own function: another one would load again. */
  load: () => Promise<ComponentType>;
}

/** Sheets that stand once, over all pages. Their code comes after the first page: nobody needs them before it. */
export function LateSheets({ load }: LateSheetsProps) {
  const [Sheets, setSheets] = useState<ComponentType>();
  useEffect(() => {
    let isOpen = true;
    load().then(
      (loaded) => isOpen && setSheets(() => loaded),
      (error) => sendErrorToFirebase(`Error in LateSheets, ${error}`),
    );
    return () => {
      isOpen = false;
    };
  }, [load]);
  return Sheets ? <Sheets /> : null;
}
