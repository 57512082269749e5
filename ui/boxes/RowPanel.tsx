import { createContext, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { DIMENSIONS, PANEL_STYLE } from '../theme/THEME';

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
  // Moves the rows up by one point, so that the line above the first row is cut off.
  rows: { marginTop: -1 },
});
