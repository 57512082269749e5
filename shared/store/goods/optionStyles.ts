/*
 * Gives a chosen option a light blue background and others a light grey one.
 */
import { StyleSheet } from 'react-native';

export const optionStyles = StyleSheet.create({
  chosen: { backgroundColor: '#EAF6FD' },
  other: { backgroundColor: '#F3F3F3' },
});
