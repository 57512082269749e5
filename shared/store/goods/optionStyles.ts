import { StyleSheet } from 'react-native';

/** Background colours of selected and unselected options in the checkout of physical goods. */
export const optionStyles = StyleSheet.create({
  chosen: { backgroundColor: '#EAF6FD' },
  other: { backgroundColor: '#F3F3F3' },
});
