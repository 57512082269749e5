import type { ComponentProps } from 'react';
import { ScreenWithHeader } from '../../../ui/ScreenWithHeader';

interface PrizePageProps extends ComponentProps<typeof ScreenWithHeader> {
  onRetry: () => void;
  /** Sentence that is added to the text of the error page. */
  note?: string;
}

/** Layout of all pages where customers open prizes. It contains the error page that these pages share. */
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
