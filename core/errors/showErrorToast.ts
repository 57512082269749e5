import { toast } from '../../platform/toast';
import { checkInNested } from '../helpers/lookups';
import { isSessionExpired } from './isSessionExpired';

/** Returns the HTTP status of a failed request, or undefined if no response arrived. */
export function httpStatusOf(error: unknown): number | undefined {
  const status = checkInNested('data.status', error, true);
  return typeof status === 'number' ? status : undefined;
}

/**
 * Shows a toast for a failed request: the text for its HTTP status, or `otherwise` if there is no such text. `texts[0]`
 * is for requests without a response.
 */
export function showErrorToast(
  error: unknown,
  texts: Readonly<Record<number, string>>,
  otherwise: string,
  duration: 'short' | 'long' = 'short',
): void {
  if (isSessionExpired(error)) return;
  toast.show(texts[httpStatusOf(error) ?? 0] ?? otherwise, duration);
}
