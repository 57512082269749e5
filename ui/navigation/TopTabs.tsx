/*
 * Draws a row of equally styled tabs and leaves the selection to the parent. A press passes the
 * tab's name to `onSelect`, and the highlight moves only when the parent passes a new `selected`
 * name.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '../buttons/Touchable';
import { THEME } from '../theme/THEME';
import { VynText } from '../VynText';

const ACTIVE = '#0093F7';
const INACTIVE = '#A6B1C0';

interface TopTabsProps<Name extends string> {
  /** Tabs, which open routes or show different parts of a page. */
  tabs: readonly { name: Name; label: string; badge?: ReactNode }[];
  /**
   * A plain string instead of `Name`, so a route without a tab can be passed too. Then no tab is
   * highlighted.
   */
  selected: string;
  /**
   * Isn't called for the tab that is already selected. Names must be unique, because they are also
   * the React keys.
   */
  onSelect: (name: Name) => void;
}

/** Shows tabs below the header of a page, in the colour of the header. */
export function TopTabs<Name extends string>({ tabs, selected, onSelect }: TopTabsProps<Name>) {
  return (
    <View accessibilityRole="tablist" style={styles.bar}>
      {tabs.map(({ name, label, badge }) => {
        const isSelected = name === selected;
        return (
          <Touchable
            key={name}
            role="tab"
            state={{ selected: isSelected }}
            onPress={() => !isSelected && onSelect(name)}
            style={[styles.tab, isSelected && styles.selected]}
          >
            <VynText size="s" fontStyle="semiBold" color={isSelected ? 'white' : INACTIVE} numberOfLines={1}>
              {label}
            </VynText>
            {badge ? <View style={styles.badge}>{badge}</View> : null}
          </Touchable>
        );
      })}
    </View>
  );
}

/**
 * Each tab has a bottom border of 3 points, transparent unless selected, so that labels don't
 * shift when the selection changes. `selected` must come after `tab` in the style array to
 * override the colour. The badge is positioned absolutely and takes no width from the label.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', paddingHorizontal: 16, backgroundColor: THEME.tabs_top_primary },
  tab: {
    flexGrow: 1,
    flexShrink: 1,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 8,
    borderBottomWidth: 3,
    borderBottomColor: 'transparent',
  },
  badge: { position: 'absolute', top: -2, right: 0 },
  selected: { borderBottomColor: ACTIVE },
});
