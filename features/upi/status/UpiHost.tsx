import { type ComponentType, useEffect, useState } from 'react';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';

/** Stands once, over all pages. Its code comes after the first page: nobody enters UPI before the sign-in. */
export function UpiHost() {
  const [Sheets, setSheets] = useState<ComponentType>();
  useEffect(() => {
    let isOpen = true;
    import('./UpiSheets').then(
      (loaded) => isOpen && setSheets(() => loaded.UpiSheets),
      (error) => sendErrorToFirebase(`Error in UpiHost, ${error}`),
    );
    return () => {
      isOpen = false;
    };
  }, []);
  return Sheets ? <Sheets /> : null;
}
