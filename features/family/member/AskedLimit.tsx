/*
 * Loads one member's monthly limit and shows it as text, with a placeholder or a retry option
 * until that succeeds. The effect and the retry share `read`, which changes only with `realId`, so
 * another member triggers a new request.
 */
import { useCallback, useEffect, useState } from 'react';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { Detail } from '../../../ui/boxes/Detail';
import { getMoney } from '../../../ui/money/getMoney';
import { QueryContent } from '../../../ui/placeholders/QueryContent';
import { Skeleton } from '../../../ui/placeholders/Skeleton';
import { getFamilyVelocityControls } from './memberControls';

/** Shows the monthly limit that the family member will get if the customer approves the card. */
export function AskedLimit({ realId }: { realId: string }) {
  const [text, setText] = useState<string>();
  const [hasFailed, setHasFailed] = useState(false);
  const read = useCallback(async () => {
    // Clears the failure first, so that a retry doesn't keep showing the old error.
    setHasFailed(false);
    try {
      const limit = await getFamilyVelocityControls(realId);
      // Only a missing value means that there is no limit. A limit of 0 is still shown as an
      // amount.
      setText(limit?.value === undefined ? 'No monthly limit' : getMoney(limit.value, true));
    } catch (error) {
      if (isSessionExpired(error)) return;
      sendErrorToFirebase(error);
      setHasFailed(true);
    }
  }, [realId]);
  useEffect(() => void read(), [read]);

  return (
    <QueryContent what="the monthly limit" hasFailed={hasFailed} onRetry={read} placeholder={<Skeleton />}>
      {text && <Detail label="Monthly limit after approval" value={text} />}
    </QueryContent>
  );
}
