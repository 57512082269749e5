/** In the place of a page of the rent whose data couldn't be read. */
export const rentError = (onRetryPress: () => void) => ({
  errorTitle: 'Oh no!',
  errorDescription: 'We are unable to proceed with your request. Please Retry',
  onRetryPress,
});
