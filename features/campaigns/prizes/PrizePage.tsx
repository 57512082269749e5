import type { ComponentProps } from 'react';
import { ScreenWithHeader } from '../../../ui/ScreenWithHeader';

interface PrizePageProps extends ComponentProps<typeof ScreenWithHeader> {
  onRetry: () => void;
  /** Additional sentence for the error page. */
  note?: string;
}

/** Frame of all pages that open prizes, with their common error page. */
export const PrizePage = ({ onRetry, note = '', ...page }: PrizePageProps) => (
  <ScreenWithHeader
    {...page}
    errorConfig={{
      errorTitle: 'Oh no!',
      errorDescription: `We are unable to proceed with your request. Please Retry${note && `\n${note}`}`,
      onRetryPress: onRetry,
    }}
  />
);
