/*
 * Renders the billed instalments as a timeline with a button that unfolds the rest. `timelineOf`
 * decides on each render which instalments are visible at first, and this component only remembers
 * whether the rest is folded.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { analytics } from '../../../platform/analytics';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import type { Emi } from '../Emi';
import { InstatlmentTimelineSingleItem } from './InstatlmentTimelineSingleItem';
import { timelineOf } from './timeline';

/**
 * Lists the instalments that are already on bills. Only the first ones are visible until the customer presses "Show
 * More".
 */
export function TenureTimeline({ emi }: { emi: Emi }) {
  const [tenureCollapsed, setTenureCollapsed] = useState(true);
  const { shown, folded } = timelineOf(emi);
  // For an ongoing EMI with five billed instalments, this gives one item at first and all five
  // after "Show More".
  const items = tenureCollapsed ? shown : [...shown, ...folded];
  // The event is chosen from the state before the press, so it names the action that the customer
  // took.
  const toggle = () => {
    analytics.event(tenureCollapsed ? 'Action_TenureShowMore' : 'Action_TenureHide');
    setTenureCollapsed(!tenureCollapsed);
  };
  if (items.length === 0) return null;
  // An item without a number gets a key from its position. The prefix keeps "at 2" distinct from
  // the key of instalment 2.
  return (
    <View style={styles.section}>
      <VynText size="m" fontStyle="bold" textAlign="left" accessibilityRole="header" style={styles.timeline}>
        EMIs billed so far
      </VynText>
      {items.map((item, index) => (
        <InstatlmentTimelineSingleItem
          key={item.instalmentNumber ?? `at ${index}`}
          item={item}
          hideDashes={index === items.length - 1}
        />
      ))}
      {folded.length > 0 && (
        <UnderlineButton
          text={tenureCollapsed ? 'Show More' : 'Hide'}
          onPress={toggle}
          btnStyle={styles.toggle}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { width: DIMENSIONS.CONTAINER_WIDTH, alignSelf: 'center' },
  timeline: { marginBottom: DIMENSIONS.SPACING.r },
  toggle: { height: 30, alignItems: 'center', justifyContent: 'center' },
});
