import { StyleSheet } from 'react-native';

/** The ground of what can be chosen in the checkout of goods. */
export const optionStyles = StyleSheet.create({
  chosen: { backgroundColor: '#EAF6FD' },
  other: { backgroundColor: '#F3F3F3' },
});
