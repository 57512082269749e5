/*
 * Explains in a drawer how the 5X points are earned. The parent owns the visibility: it passes
 * `isVisible`, and the drawer asks to be closed through `close`. The steps come from a constant
 * list, and a link below them opens the legal terms.
 */
import { StyleSheet, View } from 'react-native';
import { openLegalLink } from '../../../../core/links/openLegalLink';
import { UnderlineButton } from '../../../../ui/buttons/UnderlineButton';
import type { IconName } from '../../../../ui/icons/Icon';
import { RoundIcon } from '../../../../ui/icons/RoundIcon';
import { Drawer } from '../../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../../ui/sheets/DrawerMarker';
import { DIMENSIONS } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';

/**
 * The drawer shows the steps in this order. Each icon is also the React key of its step, so two
 * steps must not share an icon. For example, a second step with 'star' would give two siblings the
 * same key.
 */
const steps: readonly { icon: IconName; description: string }[] = [
  { icon: 'store', description: 'Pay with your card in 3 eligible categories in the same month.' },
  { icon: 'lock-open', description: 'Spend at least the minimum amount in each category.' },
  { icon: 'star', description: 'You then get 5 times the points in your top 2 categories that month.' },
];

interface HowFiveXWorksProps {
  isVisible: boolean;
  /**
   * Has to set `isVisible` to false in the parent, because this component keeps no state of its
   * own and can't hide the drawer itself.
   */
  close: () => void;
}

export const HowFiveXWorks = ({ isVisible, close }: HowFiveXWorksProps) => (
  <Drawer isVisible={isVisible} closeModal={close} label="How it works">
    <DrawerMarker />
    <View style={styles.content}>
      <VynText size="m" fontStyle="bold" accessibilityRole="header">
        How it works
      </VynText>
      {steps.map(({ icon, description }) => (
        <View key={icon} style={styles.step}>
          <RoundIcon name={icon} />
          <VynText size="xxs" textAlign="left" style={styles.text}>
            {description}
          </VynText>
        </View>
      ))}
      <View style={styles.terms}>
        <VynText size="xxs">For details please refer </VynText>
        <UnderlineButton
          text="VynRewards T&C"
          fontSize="xxs"
          fontStyle="semiBold"
          onPress={() => openLegalLink('mitc')}
        />
      </View>
    </View>
  </Drawer>
);

const styles = StyleSheet.create({
  content: { width: DIMENSIONS.CONTAINER_WIDTH, gap: DIMENSIONS.SPACING.r },
  step: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.sm },
  text: { flex: 1 },
  terms: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
});
