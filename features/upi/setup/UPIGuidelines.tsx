/*
 * Renders a heading and a fixed list of tips, each as a row with an icon beside its text. The
 * component keeps no state and no timer: `usePinSet` holds `upiGuidelinesState` and stores that
 * the tips were read after 5 seconds.
 */
import { StyleSheet, View } from 'react-native';
import { AnnouncedText } from '../../../ui/AnnouncedText';
import { Icon, type IconName } from '../../../ui/icons/Icon';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';

/**
 * The icon name is also the React key of its row, so two tips must not share an icon.
 */
const guidelines: [IconName, string][] = [
  ['lock', 'Never share your UPI PIN. No one from Quorvel or your bank will ask for it.'],
  ['arrow-down-left', 'Enter your UPI PIN only to pay. You never need it to receive money.'],
  ['visibility', 'Check the name and amount before you pay.'],
];

/** Shows tips for safe payments. They only appear once, before the first account is linked to UPI. */
export const UPIGuidelines = () => (
  <View style={styles.column}>
    <AnnouncedText size="m" fontStyle="bold" accessibilityRole="header">
      Pay safely with UPI
    </AnnouncedText>
    {guidelines.map(([icon, text]) => (
      <View key={icon} style={styles.row}>
        <Icon name={icon} color={THEME.waitlist_blue} />
        <AnnouncedText textAlign="left" style={styles.text}>
          {text}
        </AnnouncedText>
      </View>
    ))}
  </View>
);

/**
 * `flex: 1` limits the text to the width beside the icon, so that a long tip wraps.
 */
const styles = StyleSheet.create({
  column: { width: DIMENSIONS.CONTAINER_WIDTH, gap: DIMENSIONS.SPACING.l, paddingTop: DIMENSIONS.SPACING.l },
  row: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.r },
  text: { flex: 1, lineHeight: 20 },
});
