import { type ComponentType, useEffect, useState } from 'react';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';

/** Stands once, over all pages. Its code comes after the first page: nobody enters UPI before the sign-in. */
export function UpiHost() {
  const [Modal, setModal] = useState<ComponentType>();
  useEffect(() => {
    let isOpen = true;
    import('./RupayStatusModal').then(
      (loaded) => isOpen && setModal(() => loaded.RupayStatusModal),
      (error) => sendErrorToFirebase(`Error in UpiHost, ${error}`),
    );
    return () => {
      isOpen = false;
    };
  }, []);
  return Modal ? <Modal /> : null;
}
