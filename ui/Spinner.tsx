import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';

/** Shows a spinner, which screen readers announce as "Loading". */
export const Spinner = (props: ActivityIndicatorProps) => (
  <ActivityIndicator accessibilityLabel="Loading" {...props} />
);
