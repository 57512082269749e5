/*
 * Renders a record of titles and values as a box that folds down to its first entry. One local
 * boolean drives the number of visible entries, the button's text and the logged action, so the
 * box is folded again after each mount.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

/**
 * Shows the details of a bill, such as the due date. Only the first detail is visible until the customer presses "View
 * more details".
 */
export function AdditionalDetails({ data }: { data: Readonly<Record<string, string>> }) {
  const [isOpen, setIsOpen] = useState(false);
  // The order of the keys decides which detail stays visible. JavaScript puts integer-like keys
  // first, then the others as they were added.
  const entries = Object.entries(data);
  if (entries.length === 0) return null;
  // Names what the next press does, not the current state: an open box offers "View less details".
  const word = isOpen ? 'less' : 'more';
  return (
    <View style={styles.box}>
      {entries.slice(0, isOpen ? entries.length : 1).map(([title, value]) => (
        <View key={title}>
          <VynText size="xxs" textAlign="left" color={THEME.text_gray}>
            {title}
          </VynText>
          <VynText fontStyle="semiBold" textAlign="left">
            {value}
          </VynText>
        </View>
      ))}
      {entries.length > 1 && (
        <UnderlineButton
          text={`View ${word} details`}
          fontSize="xxs"
          btnStyle={styles.link}
          onPress={() => {
            EventLogger.actionEvent({ action: `View_${word}_Clicked`, pageName: 'BBPSPayment' });
            setIsOpen(!isOpen);
          }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    ...PANEL_STYLE,
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    gap: DIMENSIONS.SPACING.sm,
    padding: DIMENSIONS.SPACING.r,
  },
  link: { alignSelf: 'flex-start' },
});
