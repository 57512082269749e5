import type { ScreenErrorViewProps } from '../../ui/errorPages/ScreenErrorView';

/** In the place of a page of the store that couldn't be read: `<Screen isError errorConfig={storeError(retry)} …>`. */
export const storeError = (onRetryPress: () => void): ScreenErrorViewProps => ({
  errorTitle: 'Something went wrong',
  errorDescription: 'Seems like our servers are having a bad day! Maybe some push might help?',
  retryBtnText: 'Retry Now',
  onRetryPress,
});
