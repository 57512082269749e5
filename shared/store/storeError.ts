import type { ScreenErrorViewProps } from '../../ui/errorPages/ScreenErrorView';

/**
 * Returns the error texts and the retry button for a store page that couldn't be loaded. Pass the result to `Screen` as
 * `errorConfig`.
 */
export const storeError = (onRetryPress: () => void): ScreenErrorViewProps => ({
  errorTitle: 'Something went wrong',
  errorDescription: 'Seems like our servers are having a bad day! Maybe some push might help?',
  retryBtnText: 'Retry Now',
  onRetryPress,
});
