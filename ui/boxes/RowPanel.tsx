import { createContext, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { DIMENSIONS, PANEL_STYLE } from '../theme/THEME';

/** True for the rows inside a `RowPanel`. */
export const InRowPanel = createContext(false);

/** Shows `ActionRow`s that belong together in one panel, with a line between them. */
export const RowPanel = ({ children }: { children: ReactNode }) => (
  <View style={styles.panel}>
    <View style={styles.rows}>
      <InRowPanel value={true}>{children}</InRowPanel>
    </View>
  </View>
);

const styles = StyleSheet.create({
  panel: { width: DIMENSIONS.CONTAINER_WIDTH, alignSelf: 'center', overflow: 'hidden', ...PANEL_STYLE },
  // The panel cuts off the line above the first row, because each row draws its line at its own top.
  rows: { marginTop: -1 },
});
