/*
 * Spinner that screen readers announce as “Loading”, unless the props override the label.
 */
import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';

export const Spinner = (props: ActivityIndicatorProps) => (
  <ActivityIndicator accessibilityLabel="Loading" {...props} />
);
