import { StyleSheet, View } from 'react-native';
import { palette } from '../../../ui/theme/palette';
import { VynText } from '../../../ui/VynText';

/** "5X" badge for spending categories that earn 5 times the reward points. */
export const FiveXLogo = ({ size }: { size: number }) => (
  <View style={[styles.badge, { width: size, height: size, borderRadius: size / 2 }]}>
    <VynText fontStyle="bold" style={{ fontSize: size * 0.4 }}>
      5X
    </VynText>
  </View>
);

const styles = StyleSheet.create({
  badge: { alignItems: 'center', justifyContent: 'center', backgroundColor: palette.gold },
});
