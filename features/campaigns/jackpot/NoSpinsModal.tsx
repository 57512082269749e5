/*
 * Draws a drawer which tells the customer that no spins are left, above it a small slot machine
 * made of SVG shapes. It keeps no state: the parent opens it through `isVisible` and handles
 * closing in `closeModal`.
 */
import { StyleSheet } from 'react-native';
import Svg, { Circle, Path, Rect } from 'react-native-svg';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { palette } from '../../../ui/theme/palette';
import { VynText } from '../../../ui/VynText';

interface NoSpinsModalProps {
  isVisible: boolean;
  closeModal: () => void;
}

/**
 * The three windows are 10 wide and start at x = 19, 32 and 45. In the body, which spans 14 to 60,
 * this leaves gaps of 3 and a margin of 5 at both ends.
 */
export const NoSpinsModal = ({ isVisible, closeModal }: NoSpinsModalProps) => (
  <Drawer isVisible={isVisible} closeModal={closeModal} label="You are out of spins">
    <DrawerMarker />
    <Svg width={80} height={80} viewBox="0 0 80 80" fill="none">
      <Circle cx={40} cy={40} r={39} fill={palette.amberTint} />
      <Rect x={14} y={26} width={46} height={30} rx={6} fill={palette.blue} />
      {[19, 32, 45].map((x) => (
        <Rect key={x} x={x} y={32} width={10} height={18} rx={2} fill={palette.white} />
      ))}
      <Path d="M60 44H66V24" stroke={palette.deepBlue} strokeWidth={4} strokeLinecap="round" />
      <Circle cx={66} cy={22} r={5} fill={palette.gold} />
    </Svg>
    <VynText size="l" fontStyle="bold" style={styles.text}>
      You are out of spins
    </VynText>
  </Drawer>
);

const styles = StyleSheet.create({ text: { marginVertical: 16 } });
