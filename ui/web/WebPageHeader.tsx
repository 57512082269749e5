/*
 * Draws the top row of a web page, with a title on one line and a close button, for both
 * `WebSession` and `WebSheetPage`.
 */
import { StyleSheet, View } from 'react-native';
import { MIN_TOUCH_SIZE, Touchable } from '../buttons/Touchable';
import { Icon } from '../icons/Icon';
import { DIMENSIONS } from '../theme/THEME';
import { VynText } from '../VynText';

export const WebPageHeader = ({ title, close }: { title: string; close: () => void }) => (
  <View style={styles.header}>
    <VynText
      size="r"
      fontStyle="bold"
      textAlign="left"
      numberOfLines={1}
      accessibilityRole="header"
      style={styles.title}
    >
      {title}
    </VynText>
    <Touchable label="Close" onPress={close} style={styles.close}>
      <Icon name="close" />
    </Touchable>
  </View>
);

/**
 * The title takes all the width that the button leaves, which keeps the button at the right edge.
 * There is no padding on that side, so the touch area reaches the edge.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', paddingLeft: DIMENSIONS.SPACING.l, height: 60 },
  title: { flex: 1 },
  close: {
    width: MIN_TOUCH_SIZE + 12,
    height: MIN_TOUCH_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
