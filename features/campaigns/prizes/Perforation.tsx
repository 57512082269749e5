import { StyleSheet, View } from 'react-native';
import { DashedLine } from '../../../ui/DashedLine';
import { DIMENSIONS } from '../../../ui/theme/THEME';

interface PerforationProps {
  /** How wide its round cuts are. */
  notch: number;
  /** What lies behind the ticket. */
  ground: string;
}

/** Where a ticket is torn. */
export const Perforation = ({ notch, ground }: PerforationProps) => {
  const cut = { width: notch, height: notch, borderRadius: notch / 2, backgroundColor: ground };
  return (
    <View style={[styles.perforation, { height: notch }]}>
      <View style={[cut, { marginLeft: -notch / 2 }]} />
      <DashedLine style={styles.line} />
      <View style={[cut, { marginRight: -notch / 2 }]} />
    </View>
  );
};

const styles = StyleSheet.create({
  perforation: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.xs,
  },
  line: { flex: 1 },
});
