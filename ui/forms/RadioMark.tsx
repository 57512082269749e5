import { StyleSheet, View } from 'react-native';
import { THEME } from '../theme/THEME';

/** The round mark of a choice, filled once it is made. */
export const RadioMark = ({ isChosen }: { isChosen: boolean }) => (
  <View style={[styles.mark, isChosen && styles.chosen]}>{isChosen && <View style={styles.dot} />}</View>
);

const styles = StyleSheet.create({
  mark: {
    width: 22,
    height: 22,
    borderRadius: 11,
    borderWidth: 2,
    borderColor: THEME.text_gray,
    alignItems: 'center',
    justifyContent: 'center',
  },
  chosen: { borderColor: THEME.waitlist_blue },
  dot: { width: 12, height: 12, borderRadius: 6, backgroundColor: THEME.waitlist_blue },
});
