import type { ComponentProps } from 'react';
import { ScreenWithHeader } from '../../../ui/ScreenWithHeader';

interface PrizePageProps extends ComponentProps<typeof ScreenWithHeader> {
  onRetry: () => void;
  /** What else there is to say of an error. */
  note?: string;
}

/** The frame of the pages on which prizes are opened, with what they all say when that isn't possible. */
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
