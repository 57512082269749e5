import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';

/** Something is on its way, which a screen reader says too. */
export const Spinner = (props: ActivityIndicatorProps) => (
  <ActivityIndicator accessibilityLabel="Loading" {...props} />
);
