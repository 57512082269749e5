/*
 * Splits a page into a list that scrolls and a button below it.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { DIMENSIONS } from '../../../ui/theme/THEME';

interface AccountPageProps {
  /**
   * This is called as a function during rendering, not mounted as a component, so a new inline
   * function on each render doesn't remount the button.
   */
  confirmBtn: () => ReactNode;
  children: ReactNode;
}

/** Shows a scrollable list of accounts above a button that always stays visible. */
export const AccountPage = ({ confirmBtn, children }: AccountPageProps) => (
  <View style={styles.page}>
    <ScrollView
      style={styles.list}
      contentContainerStyle={styles.content}
      showsVerticalScrollIndicator={false}
    >
      {children}
    </ScrollView>
    {confirmBtn()}
  </View>
);

/**
 * With `flex: 1`, the list takes the height that the button leaves.
 */
const styles = StyleSheet.create({
  page: { flex: 1, gap: DIMENSIONS.SPACING.sm },
  list: { flex: 1 },
  content: { alignItems: 'center', gap: DIMENSIONS.SPACING.r, paddingBottom: DIMENSIONS.SPACING.r },
});
