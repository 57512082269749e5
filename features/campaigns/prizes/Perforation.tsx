import { StyleSheet, View } from 'react-native';
import { DashedLine } from '../../../ui/DashedLine';
import { DIMENSIONS } from '../../../ui/theme/THEME';

interface PerforationProps {
  /** Diameter of the round notches at both ends of the line. */
  notch: number;
  /** Background colour behind the ticket, which fills the notches. */
  ground: string;
}

/** Shows the tear-off line of a ticket. */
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
