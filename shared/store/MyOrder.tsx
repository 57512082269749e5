/*
 * Draws a header button for the customer's purchases and, unless it is turned off, a "?" button
 * beside it. Both open a screen through the navigation and pass the current route's name as
 * `returnScreen`, so the opened screen knows where the customer came from.
 */
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '../../core/navigation/useNavigation';
import { MIN_TOUCH_SIZE, Touchable } from '../../ui/buttons/Touchable';
import { Icon } from '../../ui/icons/Icon';
import { DIMENSIONS, THEME } from '../../ui/theme/THEME';
import { VynText } from '../../ui/VynText';

interface MyOrderProps {
  /** True to also show a "?" button that opens the introduction to the store. */
  showQuestionMark?: boolean;
  /** True to show the bills first when the order history opens. */
  isBillsSelected?: boolean;
  /**
   * Called after the app has been told to open the order history. A press on the "?" button
   * doesn't call it.
   */
  onEvent?: () => void;
}

/** Shows a button in the page header that opens the customer's order history. */
export function MyOrder({ showQuestionMark = true, isBillsSelected = false, onEvent }: MyOrderProps) {
  const navigation = useNavigation();
  // A function, so that the route's name is read at the press. A name read during the render could
  // be out of date by then.
  const returnScreen = () => navigation.currentRouteName;
  const openOrders = () => {
    navigation.navigate('OrderHistory', { returnScreen: returnScreen(), isBillsSelected });
    onEvent?.();
  };
  return (
    <View style={styles.row}>
      <Touchable onPress={openOrders} style={styles.target}>
        <View style={styles.pill}>
          <VynText size="xxs" fontStyle="semiBold" color="white">
            My Purchases
          </VynText>
        </View>
      </Touchable>
      {showQuestionMark && (
        <Touchable
          label="About the store"
          onPress={() =>
            navigation.navigate('VynStoreStories', { returnScreen: returnScreen(), ignoreSeen: true })
          }
          style={[styles.target, styles.question]}
        >
          <Icon name="help-outline" color={THEME.text_white} />
        </Touchable>
      )}
    </View>
  );
}

/**
 * The touch targets have the minimum size, not the drawn pill or icon, so these can stay small and
 * still be easy to hit.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  target: { minHeight: MIN_TOUCH_SIZE, justifyContent: 'center' },
  question: { width: MIN_TOUCH_SIZE, alignItems: 'flex-end' },
  pill: {
    paddingHorizontal: DIMENSIONS.SPACING.sm,
    paddingVertical: 6,
    borderWidth: 1,
    borderColor: THEME.text_white,
    borderRadius: 100,
  },
});
