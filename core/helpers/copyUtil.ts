import { clipboard } from '../../platform/clipboard';
import { toast } from '../../platform/toast';

/** Copies a text that may be seen by anybody, and says so. */
export function copyUtil({ str, copyMsg }: { str: string; copyMsg: string }): void {
  clipboard.copy(str).then(
    () => toast.show(copyMsg, 'long'),
    () => {},
  );
}
