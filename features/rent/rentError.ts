/** Returns the texts of the error page for rent pages whose data couldn't be loaded. */
export const rentError = (onRetryPress: () => void) => ({
  errorTitle: 'Oh no!',
  errorDescription: 'We are unable to proceed with your request. Please Retry',
  onRetryPress,
});
