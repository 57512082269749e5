import { LinearGradient } from 'expo-linear-gradient';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { Icon } from '../../../ui/icons/Icon';
import { palette } from '../../../ui/theme/palette';
import { DIMENSIONS, SHADOW, THEME } from '../../../ui/theme/THEME';
import { LoaderAnimation } from '../../../ui/VynLoader';
import { VynText } from '../../../ui/VynText';

interface DropZoneProps {
  /** True after the customer has picked something to pay with points: a part of the bill, or a purchase. */
  isOpen: boolean;
  /** True while the payment with points is pending. */
  isBusy: boolean;
  onLayout: (event: LayoutChangeEvent) => void;
}

/**
 * Picture of the customer's credit card. To pay with points, the customer drags an amount or a purchase onto the
 * picture.
 */
export const DropZone = ({ isOpen, isBusy, onLayout }: DropZoneProps) => (
  <View onLayout={onLayout} style={[styles.ring, isOpen && styles.open]}>
    <LinearGradient
      colors={[palette.blue, palette.deepBlue]}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 1 }}
      style={styles.card}
    >
      {isBusy ? (
        <LoaderAnimation width={40} height={40} />
      ) : (
        <Icon name="credit-card" size={32} color={THEME.text_white} />
      )}
      {!isBusy && (
        <VynText size="xxs" fontStyle="semiBold" color="white">
          {isOpen ? 'Drag your points here' : 'Your card bill'}
        </VynText>
      )}
    </LinearGradient>
  </View>
);

const styles = StyleSheet.create({
  ring: {
    width: '64%',
    maxWidth: 260,
    flexShrink: 1,
    aspectRatio: 1.6,
    minHeight: 96,
    marginTop: DIMENSIONS.SPACING.r,
    padding: 6,
    borderRadius: 22,
    borderWidth: 2,
    borderStyle: 'dashed',
    borderColor: 'transparent',
  },
  open: { borderColor: THEME.bg_button },
  card: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: DIMENSIONS.SPACING.s,
    borderRadius: 16,
    ...SHADOW.level_2,
  },
});
