import type { ScreenErrorViewProps } from '../../ui/errorPages/ScreenErrorView';

/**
 * Returns the error message for a store page that couldn't be loaded: `<Screen isError errorConfig={storeError(retry)}
 * …>`.
 */
export const storeError = (onRetryPress: () => void): ScreenErrorViewProps => ({
  errorTitle: 'Something went wrong',
  errorDescription: 'Seems like our servers are having a bad day! Maybe some push might help?',
  retryBtnText: 'Retry Now',
  onRetryPress,
});
