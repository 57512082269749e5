/*
 * Shows a fixed list of tips in a drawer, as rows with a star icon. The component keeps no state:
 * the parent decides whether the drawer is visible, and both the drawer itself and the button in
 * the footer ask the parent to close it.
 */
import { StyleSheet, View } from 'react-native';
import { VynButton } from '../../../ui/buttons/VynButton';
import { Icon } from '../../../ui/icons/Icon';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { SheetScroll } from '../../../ui/sheets/SheetScroll';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { HowItWorksText } from './HowItWorksText';

/**
 * Each text also serves as the React key of its row, so no two tips may be the same.
 */
const tips = [
  'Simply copy your card number from the Quorvel app to make online purchases.',
  'Use Quorvel to make bill payments, insurance payments, subscriptions etc.',
  'You could also use it to make your daily purchases at nearby stores.',
  'You can win more than once, so use it multiple times to increase chances of winning higher reward points.',
  'Make some noise and invite your friends to Quorvel and get additional bonus reward points. Your invite link is available in the profile section of the app.',
];

interface BonanzaTipsProps {
  isVisible: boolean;
  /**
   * Has to set isVisible to false in the parent. Nothing in this component hides the drawer by
   * itself.
   */
  onPressClose: () => void;
}

/**
 * The button is passed as the footer of the scroll area and not as its last child, which keeps it
 * apart from the tips.
 */
export const BonanzaTips = ({ isVisible, onPressClose }: BonanzaTipsProps) => (
  <Drawer isVisible={isVisible} closeModal={onPressClose} label="Tips to win the bonanza!">
    <DrawerMarker />
    <SheetScroll footer={<VynButton text="Got It" onPress={onPressClose} />}>
      <View style={styles.tips}>
        <VynText size="m" fontStyle="bold" accessibilityRole="header">
          Tips to win the bonanza!
        </VynText>
        {tips.map((tip) => (
          <HowItWorksText key={tip} title={tip}>
            <Icon name="star" size={20} color={THEME.waitlist_blue} />
          </HowItWorksText>
        ))}
      </View>
    </SheetScroll>
  </Drawer>
);

const styles = StyleSheet.create({
  tips: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    gap: DIMENSIONS.SPACING.r,
    paddingBottom: DIMENSIONS.SPACING.l,
  },
});
