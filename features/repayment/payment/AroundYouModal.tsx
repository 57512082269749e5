/*
 * Draws a drawer that promotes offers of nearby stores: an illustration, a headline, three steps
 * and a button. The parent holds the open state and the drawer only asks for it to become false,
 * whether the customer dismisses it or presses the button. The drawer needs both the parent's flag
 * and `IS_ENABLED` to be true, so a parent can run its own timing unchanged while the promotion is
 * off.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { Path, Rect } from 'react-native-svg';
import type { ScreenNavigation } from '../../../core/navigation/useNavigation';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { DashedLine } from '../../../ui/DashedLine';
import type { IconName } from '../../../ui/icons/Icon';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { Illustration } from '../../../ui/illustrations/Illustration';
import { Badge, Ground, Sparks } from '../../../ui/illustrations/parts';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { palette } from '../../../ui/theme/palette';
import { DIMENSIONS, SCREEN_HEIGHT, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface AroundYouModalProps {
  navigation: Pick<ScreenNavigation, 'push'>;
  showAroundYouModal: boolean;
  /**
   * Accepts only `false`, so this component can close itself but can't open itself. A normal
   * boolean state setter fits this type.
   */
  setShowAroundYouModal: (show: false) => void;
}

/** False because this promotion is paused. */
const IS_ENABLED = false;

/**
 * The order here is the order on screen, from left to right. Each text is also the React key, so
 * the texts must differ.
 */
const steps: readonly [IconName, string][] = [
  ['store', 'Explore Store'],
  ['redeem', 'Activate Offer'],
  ['credit-card', 'Pay with Card'],
];

/** Tells customers after a payment that they could have saved money with the offers of nearby stores. */
export function AroundYouModal({
  navigation,
  showAroundYouModal,
  setShowAroundYouModal,
}: AroundYouModalProps) {
  const close = () => setShowAroundYouModal(false);
  // Closes the drawer before navigating, because the page below stays mounted under the pushed
  // pages and would otherwise still have its drawer open when the customer comes back.
  const explore = () => {
    close();
    // Pushed first so that it lies beneath the category selector. Going back from the selector
    // then leads to this page and not straight to the payment result.
    navigation.push('DashBoardHome');
    navigation.push('AroundYouCategorySelector');
  };
  return (
    <Drawer
      isVisible={IS_ENABLED && showAroundYouModal}
      closeModal={close}
      propagateSwipe
      label="Offers around you"
    >
      <DrawerMarker />
      <View style={styles.sheet}>
        <Illustration width={DIMENSIONS.WIDTHS.IMAGE_WIDTH * 0.8}>
          <Ground fill={palette.greenTint} />
          <Sparks />
          <Rect x="96" y="104" width="128" height="88" fill={palette.white} />
          <Path d="M86 68H234L246 104H74Z" fill={palette.blue} />
          <Path d="M112 192V130H150V192" fill={palette.deepBlue} />
          <Badge mark="check" />
        </Illustration>
        <VynText size="l" fontStyle="bold" accessibilityRole="header">
          {'You could have\n'}
          <VynText size="l" fontStyle="bold" color={THEME.state_success}>
            saved big
          </VynText>
          {' on your outstanding.'}
        </VynText>
        <ScrollView contentContainerStyle={styles.steps}>
          <VynText color={THEME.text_body_main}>3 simple steps</VynText>
          <View style={styles.row}>
            <DashedLine style={styles.line} />
            {steps.map(([icon, text]) => (
              <View key={text} style={styles.step}>
                <RoundIcon name={icon} />
                <VynText size="xxs">{text}</VynText>
              </View>
            ))}
          </View>
          <VynText>
            <VynText fontStyle="bold">1 Lakh+</VynText>
            {' Active Customers'}
          </VynText>
        </ScrollView>
        <VynButton
          type={VynButtonTypes.ACTIVE}
          text="Explore Now"
          width={VynButtonWidthSize.LARGE}
          onPress={explore}
        />
      </View>
    </Drawer>
  );
}

/**
 * Width of one step, shared by the steps and the dashed line. With three steps the row is 3 × 96 =
 * 288 wide. The line is inset by 48 on both sides, so it runs from 48 to 240, which are the
 * centres of the first and the last step.
 */
const STEP = 96;
const styles = StyleSheet.create({
  sheet: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    maxHeight: SCREEN_HEIGHT * 0.7,
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.r,
  },
  steps: { alignItems: 'center', gap: DIMENSIONS.SPACING.r },
  row: { flexDirection: 'row' },
  // Line behind the icons, from the first icon to the last.
  line: { position: 'absolute', top: 20, left: STEP / 2, right: STEP / 2 },
  step: { width: STEP, alignItems: 'center', gap: DIMENSIONS.SPACING.s },
});
