/*
 * Shows a drawer that compares two ways to pay, side by side. The texts are constants, and the
 * component keeps no state: the parent decides whether the drawer is visible, and both the drawer
 * and the "Got it" button ask it to close through `onClose`.
 */
import { StyleSheet, View } from 'react-native';
import { VynButton } from '../../../ui/buttons/VynButton';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

/**
 * Serves as the drawer's label and as its visible heading, so the two can't differ.
 */
const title = 'Two ways to pay';

/**
 * The names and points are also the React keys. Names must therefore be unique in the list, and
 * points must be unique within their way.
 */
const ways = [
  {
    name: 'UPI or net banking',
    points: [
      'You pay in this app',
      'We usually confirm your payment immediately',
      'You can pay up to your bank’s daily limit',
    ],
  },
  {
    name: 'Bank transfer',
    points: [
      'You pay in your bank’s app',
      'We’ll confirm your payment within 1 working day',
      'You can also pay large amounts',
    ],
  },
];

export const WaysToPaySheet = ({ isVisible, onClose }: { isVisible: boolean; onClose: () => void }) => (
  <Drawer isVisible={isVisible} closeModal={onClose} label={title}>
    <DrawerMarker />
    <View style={styles.column}>
      <VynText size="m" fontStyle="bold" accessibilityRole="header">
        {title}
      </VynText>
      <View style={styles.ways}>
        {ways.map(({ name, points }) => (
          <View key={name} style={styles.way}>
            <VynText size="xs" fontStyle="bold" textAlign="left">
              {name}
            </VynText>
            {points.map((point) => (
              <VynText
                key={point}
                size="xxs"
                color={THEME.text_body_main}
                textAlign="left"
                style={styles.text}
              >
                {point}
              </VynText>
            ))}
          </View>
        ))}
      </View>
      <VynButton text="Got it" onPress={onClose} />
    </View>
  </Drawer>
);

/**
 * `flex: 1` on `way` gives both columns the same width, however long their texts are.
 */
const styles = StyleSheet.create({
  column: { width: DIMENSIONS.CONTAINER_WIDTH, alignItems: 'center', gap: DIMENSIONS.SPACING.r },
  ways: { flexDirection: 'row', gap: DIMENSIONS.SPACING.sm },
  way: {
    flex: 1,
    gap: DIMENSIONS.SPACING.s,
    padding: DIMENSIONS.SPACING.sm,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    backgroundColor: THEME.bg_primary_background,
  },
  text: { lineHeight: 18 },
});
