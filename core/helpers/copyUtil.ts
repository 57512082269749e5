import { clipboard } from '../../platform/clipboard';
import { toast } from '../../platform/toast';

/** Copies a text that isn't secret and shows a toast. Use `copySecretly` for secrets. */
export function copyUtil({ str, copyMsg }: { str: string; copyMsg: string }): void {
  clipboard.copy(str).then(
    () => toast.show(copyMsg, 'long'),
    () => {},
  );
}
