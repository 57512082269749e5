/**
 * Builds the error texts together with the handler for retrying.
 */
export const rentError = (onRetryPress: () => void) => ({
  errorTitle: 'Oh no!',
  errorDescription: 'We are unable to proceed with your request. Please Retry',
  onRetryPress,
});
