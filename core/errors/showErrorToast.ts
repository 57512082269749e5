import { toast } from '../../platform/toast';
import { checkInNested } from '../helpers/lookups';
import { isSessionExpired } from './isSessionExpired';

/** The status of the answer with which a request failed; none where no answer came. */
export function httpStatusOf(error: unknown): number | undefined {
  const status = checkInNested('data.status', error, true);
  return typeof status === 'number' ? status : undefined;
}

/** Says that something failed: by the status of the answer, else in the last words. */
export function showErrorToast(
  error: unknown,
  texts: Readonly<Record<number, string>>,
  otherwise: string,
  duration: 'short' | 'long' = 'short',
): void {
  if (isSessionExpired(error)) return;
  toast.show(texts[httpStatusOf(error) ?? 0] ?? otherwise, duration);
}
