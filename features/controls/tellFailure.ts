import { catchSessionExpiredOrError } from '../../core/errors/catchSessionExpiredOrError';
import { checkInNested } from '../../core/helpers/lookups';
import { showSessionExpired } from '../../core/session/sessionExpiry';
import { toast } from '../../platform/toast';

/** Says that a change wasn't made: by the status of the answer, else in the last words. */
export function tellFailure(
  error: unknown,
  texts: Readonly<Record<number, string>>,
  otherwise: string,
  duration: 'short' | 'long' = 'short',
): void {
  const status = checkInNested<number>('data.status', error, true) ?? 0;
  catchSessionExpiredOrError(error, {
    sessionExpiredCallback: showSessionExpired,
    errorCallback: () => toast.show(texts[status] ?? otherwise, duration),
  });
}
